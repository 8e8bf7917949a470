/*
 * Runs the navigate functions against a real navigation container and the app's own store, and
 * checks where the visitor ends up. Each test sets the tabs, connection, account or feature tasks
 * it needs, takes a step through `go`, and then reads the current route, the stack, the dialog
 * state or the tracking requests that `wire` has recorded. Store, task loaders and container
 * reference outlive a single test, so they are set back before each one.
 */
import {
  createNavigatorFactory,
  NavigationContainer,
  StackRouter,
  useNavigationBuilder,
} from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { wire } from '~/src/testing/wire';
import { TrackingScreens } from '@/navigation/analytics';
import { setFeatureTaskLoaders } from '@/navigation/featureTasks';
import type { FeatureTaskLoaders } from '@/navigation/featureTasks';
import {
  _withAnalytics,
  navigateArticleDetails,
  navigateContacts,
  navigateExclusiveContentTab,
  navigateMain,
  navigateMapTab,
  navigateQUVABookingResult,
  navigateQUVABookingZones,
  navigateShoppingInfo,
  navigateStoreDetails,
  navigateStoresTab,
  navigateWebView,
} from '@/navigation/navigate';
import { navigationHelpers } from '@/navigation/navigationHelpers';
import { navigationService } from '@/navigation/navigationService';
import { returnHere } from '@/navigation/returnHere';
import { getMainTabScreenRouteName, ROUTE_NAMES } from '@/navigation/routeNames';
import type { NetworkReport } from '@/platform/network';
import { appStore } from '@/store/appStore';
import type { StoreTask } from '@/store/appStore';
import { ConfigActions } from '@/store/config/configSlice';
import { QUVAConfigType } from '@/store/config/configTypes';
import type { RemoteConfiguration } from '@/store/config/remoteConfiguration';
import { DialogSelectors } from '@/store/dialog/dialogSlice';
import { NetInfoActions } from '@/store/netInfo/netInfoSlice';
import type { User } from '@/store/user/userRecords';
import { UserActions } from '@/store/user/userSlice';

/** Keeps the stack and draws nothing: drawing a hundred screens takes longer than a test may on a busy machine. */
const UndrawnStack = ({ children }: { children: ReactNode }) => {
  // The hook registers the routes and keeps their state in the container; with null as content no
  // screen component is ever mounted.
  const { NavigationContent } = useNavigationBuilder(StackRouter, { children });
  return <NavigationContent>{null}</NavigationContent>;
};
const Stack = createNavigatorFactory(UndrawnStack)();
/**
 * The very reference that `navigationService` works with, so the functions under test steer the
 * container rendered here.
 */
const { ref: containerRef } = navigationService;
const Screen = () => null;
/**
 * There is no tab navigator here: the tabs are plain routes of the stack, "shops" as
 * `MAIN_shops_TAB`. A test can only switch to a tab whose id is in this list.
 */
const tabRoutes = ['shops', 'club'].map(getMainTabScreenRouteName);

/**
 * The tracking address comes with every set of tabs, so that clicks on tabs reach the `/hit` that
 * `wire` answers.
 */
const configureTabs = (tabs: object[]) =>
  appStore.dispatch(
    ConfigActions.setFirebaseConfig({
      tabs,
      _general: { services: { piwik: { base_url: 'http://hits.test', endpoints: { track: { url: '/hit' } } } } },
    } as unknown as RemoteConfiguration),
  );

const setConnected = (isConnected: boolean) =>
  appStore.dispatch(NetInfoActions.update({ isConnected } as NetworkReport));

/**
 * Leaves out the route's key, which the navigator generates and no exact comparison could foresee.
 */
const current = () => {
  const { name, params } = navigationService.getCurrentRoute()!;
  return { name, params };
};

/** Runs a navigate function, whichever shape it has. */
const go = (step: () => unknown) =>
  act(async () => {
    // Plain openers have acted by now and return nothing; gated ones and tab switchers return a
    // task that does nothing until it is dispatched. Awaiting it lets lazily loaded feature tasks
    // finish before the test looks.
    const task = step();
    if (typeof task === 'function') {
      await appStore.dispatch(task as StoreTask<unknown>);
    }
  });

const setTasks = (tasks: object) => setFeatureTaskLoaders(tasks as FeatureTaskLoaders);

beforeEach(async () => {
  wire.on('GET', '/hit', {});
  configureTabs([]);
  setConnected(true);
  appStore.dispatch(UserActions.logout());
  // Some tests expect a dialog to be showing; one left over from an earlier test would let them
  // pass wrongly.
  appStore.dispatch({ type: 'DIALOG/HIDE_DIALOG' });
  setTasks({});
  // The stack starts on its first screen. Tests that expect to have stayed on `Main` rely on that
  // name leading `ROUTE_NAMES`.
  await render(
    <NavigationContainer ref={containerRef}>
      <Stack.Navigator>
        {[...ROUTE_NAMES, ...tabRoutes].map((name) => (
          <Stack.Screen key={name} name={name} component={Screen} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );
});

it('opens a screen that exists, under a name that analytics knows, with every function', async () => {
  // A guest would be offered registration instead of the exclusive content, and the centre
  // information opens only after a successful answer.
  appStore.dispatch(UserActions.login({ id: '1', token: 't' }, { id: '1' } as User));
  setTasks({ getAndFetchShoppingInfo: async () => () => async () => ({ isSuccessful: true }) });
  // Taken out because they cannot meet the check in the loop: with no tabs configured the store
  // and rewards switchers go nowhere, `navigateAny` wants a route name, and the map opens without
  // a screen path.
  const {
    navigateAny,
    navigateStoreTab,
    navigateRewardsTab,
    navigateMapTab: toMap,
    _withAnalytics: _path,
    ...openers
  } = navigationHelpers;
  const known = Object.values<string>(TrackingScreens);
  const opened = new Set<string>();

  for (const [name, open] of Object.entries(openers)) {
    await go(() => (open as (params: object) => unknown)({}));
    const { name: route, params } = current();
    opened.add(route);
    // The function's name stands in both lists so that a failure tells which one broke. Exactly
    // one match is wanted: an unknown path gives an empty list, a name listed twice in
    // `TrackingScreens` gives two.
    expect([
      name,
      known.filter((screen) => screen === (params as { analyticsScreenPath: string[] }).analyticsScreenPath[0]),
    ]).toEqual([name, [expect.any(String)]]);
  }
  await go(toMap);
  expect(current()).toEqual({ name: 'Map', params: undefined });
  // A route added to `ROUTE_NAMES` fails here until one of the navigate functions opens it.
  expect(ROUTE_NAMES.filter((route) => route !== 'Map' && !opened.has(route))).toEqual([]);
});

it('adds the screen path to a copy of the parameters', async () => {
  const params = { id: '5', analyticsScreenPath: ['old'] };
  await go(() => navigateStoreDetails(params));
  expect(current()).toEqual({ name: 'StoreDetails', params: { id: '5', analyticsScreenPath: ['store_details'] } });
  expect(params.analyticsScreenPath).toEqual(['old']);
  expect(_withAnalytics(['a'])).toEqual({ analyticsScreenPath: ['a'] });

  // Stands for a button that hands its press event to the handler; `bare` must keep it out of the
  // route's parameters.
  await go(() => (navigateContacts as (event: object) => void)({ nativeEvent: {} }));
  expect(current().params).toEqual({ analyticsScreenPath: ['contacts'] });

  await go(() => navigateQUVABookingResult({ type: 'error' }));
  expect(current().params).toMatchObject({ analyticsScreenPath: ['quva_booking_result_error'] });
});

it('stacks articles up, and leaves the main tabs alone after a reset', async () => {
  const article = { type: 'FASHION', data: {} } as Parameters<typeof navigateArticleDetails>[0];
  await go(() => navigateArticleDetails(article));
  await go(() => navigateArticleDetails(article));
  // `Main` and two articles; going back to the article already open would leave two routes.
  expect(containerRef.getRootState()?.routes).toHaveLength(3);
  await go(() => navigateMain(true));
  expect(containerRef.getRootState()?.routes).toMatchObject([
    { name: 'Main', params: { analyticsScreenPath: ['main'] } },
  ]);
});

it('leads back out of a screen that a second press opens over itself', async () => {
  const open = (quvaConfigType: QUVAConfigType) =>
    go(() => navigateQUVABookingZones({ ...returnHere(), quvaConfigType }));
  // Key of `Main`, where the flow begins and where it must still lead back to after all three
  // presses.
  const { key } = navigationService.getCurrentRoute()!;
  await open(QUVAConfigType.PARKING_SPOT);
  await open(QUVAConfigType.MEETING_PODS);
  // The third press shows that a kept way back is itself kept: the screen opened by the second
  // must hold the key of `Main`, not its own.
  await open(QUVAConfigType.MEETING_PODS);
  expect(current().params).toMatchObject({
    quvaConfigType: QUVAConfigType.MEETING_PODS,
    navigationCallbackParams: { initialNavigationRouteKey: key },
  });
});

it('leaves the walkthrough and what was opened from it for good', async () => {
  await go(() => navigationService.reset({ index: 0, routes: [{ name: 'Walkthrough' }] }));
  await go(() => navigateContacts());
  // No reset is asked for, yet the stack is replaced, because `Main` is not in it.
  await go(() => navigateMain());
  expect(containerRef.getRootState()?.routes).toMatchObject([{ name: 'Main' }]);
});

it('tells an offline visitor so instead of opening what needs the network', async () => {
  setConnected(false);
  await go(() => navigateWebView({ url: 'https://a.test' }));
  expect(current().name).toBe('Main');
  expect(DialogSelectors.isShowingDialog(appStore.getState())).toBe(true);
});

it('shows a web page without the title and the kind of the one before', async () => {
  await go(() => navigateWebView({ url: 'https://a.test', title: 'A', typeUri: 'application/pdf' }));
  await go(() => navigateWebView({ url: 'https://b.test' }));
  // `toEqual` passes over undefined values, so the title and kind that `navigateWebView` blanks
  // out count as absent.
  expect(current().params).toEqual({ url: 'https://b.test', analyticsScreenPath: ['web_view'] });
});

it('stays and says so when the centre information cannot be had', async () => {
  setTasks({ getAndFetchShoppingInfo: async () => () => async () => ({ isSuccessful: false }) });
  await go(() => navigateShoppingInfo({ scrollToSection: 'contacts' }));
  expect(current().name).toBe('Main');
  expect(DialogSelectors.isShowingDialog(appStore.getState())).toBe(true);
});

describe('tab switchers', () => {
  const tabEvents = () => wire.requests('/hit').map(({ query }) => [query.e_c, query.e_a, query.e_n]);

  it('take the first tab with the wanted content, else the screen of its own', async () => {
    configureTabs([
      { id: 'home', name: 'Home', content: [{ type: 'stores_list' }] },
      { id: 'none', name: 'None' },
      { id: 'shops', name: 'Lojas', content: { type: 'stores_list' } },
      { id: 'other', name: 'Mais lojas', content: { type: 'stores_list' } },
    ]);
    // "Home" is passed over because its content is a list, "None" because it has no content; of
    // the two that fit, the earlier wins.
    await go(() => navigateStoresTab());
    expect(current()).toEqual({ name: 'MAIN_shops_TAB', params: undefined });
    expect(tabEvents()).toEqual([['tabs', 'click', 'Lojas']]);

    configureTabs([]);
    await go(() => navigateStoresTab());
    expect(current()).toEqual({
      name: 'StoresList',
      params: { withBooking: false, analyticsScreenPath: ['stores_list'] },
    });
    await go(() => navigateMapTab());
    expect(current().name).toBe('Map');
    // Still the one click from before: opening a screen in place of a missing tab is not counted
    // as a tab click.
    expect(tabEvents()).toHaveLength(1);
  });

  it('offer a guest to register for exclusive content, and count the press offline too', async () => {
    const register = jest.fn();
    // The loader gives a function that makes the task, and the mock is that task: it is called
    // when the store runs it.
    setTasks({ showRegisterForExclusiveContentDialog: async () => () => register });
    configureTabs([{ id: 'club', name: 'Clube', content: { type: 'exclusive_content' } }]);

    await go(() => navigateExclusiveContentTab({ channelId: '3' }));
    expect(register).toHaveBeenCalledTimes(1);
    expect(current().name).toBe('Main');

    setConnected(false);
    await go(() => navigateExclusiveContentTab());
    expect(register).toHaveBeenCalledTimes(1);
    // One click as a guest and one offline: the click is tracked before account and network are
    // looked at.
    expect(tabEvents()).toHaveLength(2);

    setConnected(true);
    appStore.dispatch(UserActions.login({ id: '1', token: 't' }, { id: '1' } as User));
    await go(() => navigateExclusiveContentTab({ channelId: '3' }));
    // The `channelId` goes only to the separate screen; a tab is opened without parameters.
    expect(current()).toEqual({ name: 'MAIN_club_TAB', params: undefined });
  });
});
