/*
 * Checks the way from a url to its route, and what the parsers take from a link. The demo centre's
 * configuration fills the router with callbacks that note their key instead of running a handler,
 * and `open` returns the keys noted for one url. Routes, `matched` and the app store are shared
 * between the tests, so the routes are set anew before each. The receipt cases run the real
 * handler on that store.
 */
import configuredLinks from '~/demo-centre/configuration/deeplinks.json';
import { extractStoreCarLocationQRCodeLinkFromPath } from '@/features/carLocation/services/parkingCodePath';
import { deepLinkHandlers } from '@/navigation/deepLinks/deepLinkHandlers';
import { deepLinkParsers } from '@/navigation/deepLinks/deepLinkParsers';
import { DEEP_LINK_KEYS, deepLinkRouter } from '@/navigation/deepLinks/deepLinkRouter';
import type { LinkMatch } from '@/navigation/deepLinks/deepLinkRouter';
import { handleAppDeepLink } from '@/navigation/deepLinks/handleAppDeepLink';
import { extractLocationIdAndActionFromLink, parseLink } from '@/navigation/deepLinks/linkParts';
import { appStore } from '@/store/appStore';
import { ConfigActions } from '@/store/config/configSlice';
import type { RemoteConfiguration } from '@/store/config/remoteConfiguration';
import { DialogSelectors } from '@/store/dialog/dialogSlice';

let matched: { key: string; link: LinkMatch }[];

/**
 * `matched` is read right after the call, so this relies on the routes being run synchronously.
 * Text that is no link must give an empty list, not an exception.
 */
const open = (url: string) => {
  matched = [];
  handleAppDeepLink({ url });
  return matched.map(({ key }) => key);
};

const configure = (links: Record<string, { scheme: string; host: string; path_regex: string } | undefined>) => {
  deepLinkRouter.reset();
  DEEP_LINK_KEYS.forEach((key) => deepLinkRouter.addRoute(links[key], (link) => matched.push({ key, link })));
};

/** Each build of the demo centre has a scheme of its own. */
const demoLinks: typeof configuredLinks = JSON.parse(
  JSON.stringify(configuredLinks).replaceAll('{scheme}', 'centre-demo'),
);

beforeEach(() => configure(demoLinks));

// The host must equal the configured one, not just begin like it: 'gift-card.evil.test' is not
// 'gift-card'. A query that cannot be decoded, such as '%E0%A4%A', does not stop the match.
it.each([
  ['centre-demo://car-location/P2-A14/', ['store_car_location']],
  ['centre-demo://map#/directions/to/s-12', ['navigate_map']],
  ['centre-demo://user/email/change?old_email=a%40b.pt&new_email=c%40d.pt&code=&token=t', ['change_email']],
  ['centre-demo://baby-stroller/ST-01', ['book_baby_stroller']],
  ['centre-demo://user/validate?email=a%40b.pt&token=t', ['validate_user']],
  ['centre-demo://scan-receipts', ['scan_receipts']],
  ['centre-demo://parking-spot', ['parking_spot']],
  ['centre-demo://meeting-pods/', ['meeting_pods']],
  ['centre-demo://co-working', ['co_working']],
  ['centre-demo://cycling-hub', ['cycling_hub']],
  ['centre-demo://cycling-hub/reservations', ['cycling_hub_reservations']],
  ['centre-demo://user/password/forgot?email=a%2540b.pt', ['forgot_password']],
  ['centre-demo://user/login/email?email=a%2540b.pt', ['login_email']],
  ['centre-demo://gift-card', ['gift_card']],
  ['centre-demo://feedback/fashion', ['feedbackFashion']],
  ['centre-demo://feedback/hospital-teddora', ['feedbackHospitalTeddora']],
  ['other-app://gift-card', []],
  ['https://gift-card/', []],
  ['centre-demo://gift-card.evil.test/', []],
  ['centre-demo://user/validate?email=%E0%A4%A', ['validate_user']],
  ['centre-demo:', []],
  ['not a link', []],
  ['', []],
])('%s is answered by %j', (url, keys) => {
  expect(open(url)).toEqual(keys);
});

it('runs every route that fits, in their order, until a broken pattern ends it', () => {
  const route = (pathRegex: string) => ({ scheme: 'https', host: 'centre.test:8443', path_regex: pathRegex });
  // gift_card is named first here, yet change_email is expected first: DEEP_LINK_KEYS sets the
  // order. The host includes the port, so the url without ':8443' fits neither route.
  configure({ gift_card: route('gift'), change_email: route('^/gift'), parking_spot: undefined });
  expect(open('https://centre.test:8443/gift/now')).toEqual(['change_email', 'gift_card']);
  expect(open('https://centre.test/gift/now')).toEqual([]);

  // addRoute does not compile patterns; '(' throws when its turn comes in `evaluate`. change_email
  // has run by then, and gift_card, later in the order, is not reached.
  configure({ change_email: route('gift'), scan_receipts: route('('), gift_card: route('gift') });
  expect(open('https://centre.test:8443/gift')).toEqual(['change_email']);
});

// Both cases use one store, and nothing here closes a dialog, so the case that expects none has to
// come first.
it.each([
  ['has no receipt campaigns at all, nothing happens', {}, false],
  ['has none just now, the visitor is told', { scan_receipts: { campaigns: [] } }, true],
])('where the centre %s', async (_case, configuration, isTold) => {
  appStore.dispatch(ConfigActions.setFirebaseConfig(configuration as unknown as RemoteConfiguration));
  await appStore.dispatch(deepLinkHandlers.handleScanReceipts());
  expect(DialogSelectors.isShowingDialog(appStore.getState())).toBe(isTold);
});

describe('what a link carries', () => {
  const flow = {
    initialNavigationRouteKey: 'StoreDetails-1',
    flowType: 'quva',
    flowResultType: 'login',
    extraData: {
      email: 'ana+centro@exemplo.pt',
      quvaConfigType: 'CHRISTMAS',
      bookNow: true,
      data: { id: 7, discount: '50%' },
    },
  };
  const json = JSON.stringify(flow);
  const once = encodeURIComponent;
  const queryOf = (pairs: string) => parseLink(`centre-demo://user/validate?${pairs}`).query;

  // Reading the query takes off one layer. Encoded once, the text is then JSON; encoded twice, it
  // still starts with '%7B', so JSON.parse fails and the parser decodes it again.
  it.each([
    ['once', once(json)],
    ['twice', once(once(json))],
  ])('the flow is read when it is encoded %s', (_times, text) => {
    expect(
      deepLinkParsers.parseLoginByEmailRouteDeepLink(
        queryOf(
          `email=${once('ana+centro@exemplo.pt')}&navigation_callback_key=USER_AUTH&navigation_callback_params=${text}&token=a%2Bb`,
        ),
      ),
    ).toEqual({
      email: 'ana+centro@exemplo.pt',
      navigationCallbackKey: 'USER_AUTH',
      navigationCallbackParams: flow,
      token: 'a+b',
    });
  });

  it('only known fields of the right kind get in', () => {
    const foreign = {
      initialNavigationRouteKey: { key: 1 },
      flowType: ['standard'],
      rovantaData: { promotionId: 'x' },
      extraData: { email: 5, data: 'https://evil.test' },
      analyticsScreenPath: ['x'],
    };
    const { navigationCallbackParams } = deepLinkParsers.parseValidateUserRouteDeepLink(
      queryOf(`navigation_callback_params=${once(JSON.stringify(foreign))}`),
    );
    // toEqual passes over undefined fields: extraData does have email, quvaConfigType, bookNow and
    // data, each of them undefined here.
    expect(navigationCallbackParams).toEqual({ initialNavigationRouteKey: null, extraData: {} });
  });

  // The first three fail as JSON, before and after decoding. '[1]' and 'null' are valid JSON and
  // are refused for not being records.
  it.each([
    '',
    'navigation_callback_params=',
    'navigation_callback_params=%7Bbroken',
    'navigation_callback_params=[1]',
    'navigation_callback_params=null',
  ])('a link without a readable flow (%s) is refused', (query) =>
    expect(() => deepLinkParsers.parseValidateUserRouteDeepLink(queryOf(query))).toThrow(),
  );

  it('e-mails are decoded once more, and stay as they are when that cannot be', () => {
    const emailOf = (text: string) =>
      deepLinkParsers.parseForgotUserPasswordRouteDeepLink(queryOf(`email=${text}`)).email;
    expect([emailOf('ana%2540exemplo.pt'), emailOf('ana%40exemplo.pt'), emailOf('100%25@exemplo.pt')]).toEqual([
      'ana@exemplo.pt',
      'ana@exemplo.pt',
      '100%@exemplo.pt',
    ]);
    const validation = queryOf('email=ana%2540exemplo.pt&navigation_callback_params=%7B%7D');
    expect(deepLinkParsers.parseValidateUserRouteDeepLink(validation).email).toBe('ana@exemplo.pt');
  });

  it('a place on the map, a place in the car park', () => {
    // What follows the action is the id as a whole, so 's/1' keeps its slash; an unknown action
    // gives neither id nor action.
    const placeOf = (hash: string) => extractLocationIdAndActionFromLink({ hash });
    expect(placeOf('#/location/s-1')).toEqual(['s-1', 'SET_LOCATION']);
    expect(placeOf('#/directions/from/s-1')).toEqual(['s-1', 'DIRECTIONS_FROM']);
    expect(placeOf('#/directions/to/s/1')).toEqual(['s/1', 'DIRECTIONS_TO']);
    expect(placeOf('#/elsewhere/s-1')).toEqual([undefined, undefined]);
    expect(extractStoreCarLocationQRCodeLinkFromPath('//p2/a14//')).toBe('p2/a14');
    expect(extractStoreCarLocationQRCodeLinkFromPath('/Pilar%20%C3%81%201')).toBe('Pilar Á 1');
  });
});
