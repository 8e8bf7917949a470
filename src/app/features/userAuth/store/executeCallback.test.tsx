/*
 * Runs executeCallback on a real navigation tree and compares the screens that are left. Each test
 * begins signed in, on the sign-in screen, with Main and Contacts below it. The helper end
 * dispatches a flow's record and moves the fake clock past the waits between screens; stack and
 * topParams then read the outcome. Where a flow started is known by a route key, which navigation
 * generates, so the tests take it from the running tree.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';

import { configureUserAccounts, maria, signIn } from '~/src/testing/userAccounts';
import { AuthFlowResultType, type AuthFlow } from '@/constants/authFlowTypes';
import { openFestivalPage } from '@/features/festival/store/openFestivalPage';
import { setFeatureTaskLoaders } from '@/navigation/featureTasks';
import { navigateContacts, navigateUserAuthLogin } from '@/navigation/navigate';
import type { NavigationCallbackKey, NavigationCallbackParams } from '@/navigation/navigationCallback';
import { navigationService } from '@/navigation/navigationService';
import { getMainTabScreenRouteName, ROUTE_NAMES } from '@/navigation/routeNames';
import { appStore, type StoreTask } from '@/store/appStore';
import { BaseModalActions, BaseModalSelectors } from '@/store/baseModal/baseModalSlice';
import type { RemoteConfiguration } from '@/store/config/remoteConfiguration';
import { DialogActions, DialogSelectors } from '@/store/dialog/dialogSlice';
import type { User } from '@/store/user/userRecords';
import { LocalStorage } from '@/store/storage/LocalStorage';
import { UserActions } from '@/store/user/userSlice';

import { afterBookingSignIn } from './authFlow';
import { executeCallback } from './executeCallback';

const { dispatch, getState } = appStore;
const { ref } = navigationService;
const Stack = createNativeStackNavigator();
const Tabs = createBottomTabNavigator();
/**
 * The screens draw nothing: only their names, keys and params matter here.
 */
const Screen = () => null;
/**
 * Derived with the app's own function, so the tabs below bear the names that the app navigates to.
 */
const [homeTab, rewardsTab] = ['home', 'rewards'].map(getMainTabScreenRouteName);
/**
 * Tabs inside the stack, so that a flow can also start from or return to a single tab.
 */
const Main = () => (
  <Tabs.Navigator>
    <Tabs.Screen name={homeTab} component={Screen} />
    <Tabs.Screen name={rewardsTab} component={Screen} />
  </Tabs.Navigator>
);

/**
 * Holds only a few parts of a configuration, hence the cast: a tab for the rewards, the festival
 * address, to which the email is appended, and one receipt campaign.
 */
const configuration = {
  tabs: [{ id: 'rewards', name: 'Vantagens', content: { type: 'user_rewards' } }],
  translations: { tarzio_webview_url: 'https://festival.test/?m=' },
  scan_receipts: { campaigns: [{ campaign_id: 'c' }] },
} as unknown as RemoteConfiguration;

/**
 * Reads the root only, so a tab within Main shows up here as 'Main'.
 */
const stack = () => ref.getRootState()!.routes.map(({ name }) => name);
const top = () => ref.getRootState()!.routes.at(-1)!;
const topParams = () => top().params as Record<string, unknown>;
/**
 * The result of the step is dropped on purpose: a step that waits for a timer would otherwise hold
 * up act for good, as the fake clock stands still until end moves it.
 */
const go = (step: () => unknown) => act(async () => void step());

/** Long enough for every wait between two screens. */
const end = async (params: NavigationCallbackParams, key = 'USER_AUTH') => {
  // The cast lets a test pass a key that the app does not have, such as 'OTHER'.
  await go(() => dispatch(executeCallback(key as NavigationCallbackKey, params)));
  // The async form lets promises settle between the timers, so a wait that begins after another
  // one is reached too.
  await act(() => jest.advanceTimersByTimeAsync(1000));
};

let startKey: string;

beforeEach(async () => {
  // Comes before the steps that may set a timer; one set on the real clock would not be moved by
  // end.
  jest.useFakeTimers();
  configureUserAccounts(configuration);
  // The tests share one store, so a dialog or modal left open by an earlier test has to be closed.
  dispatch(DialogActions.hideDialog());
  dispatch(BaseModalActions.hideBaseModal());
  // The festival page is opened by the real task. The receipt flow is replaced by one that reports
  // a campaign and an empty form at once.
  setFeatureTaskLoaders({
    openFestivalPage: async () => openFestivalPage,
    startScanReceiptsFlow:
      async () =>
      (_id, _showOnboarding, onReady): StoreTask<void> =>
      () =>
        onReady({
          campaignConfig: { campaign_id: 'c' },
          filledForm: { fields: { email: '', name: '', phone: '', vat: '' }, consents: [] },
        }),
  });
  signIn();
  // Every route name of the app is registered, so each target can be reached. The
  // navigationInChildEnabled flag lets navigate find a screen of a nested navigator by its name
  // alone.
  await render(
    <NavigationContainer ref={ref} navigationInChildEnabled>
      <Stack.Navigator>
        {ROUTE_NAMES.map((name) => (
          <Stack.Screen key={name} name={name} component={name === 'Main' ? Main : Screen} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );
  // The order matters: the stack is cut down to Main, Contacts is opened as the start of the flow,
  // and its key is read while it is on top, before the sign-in covers it.
  await go(() => navigationService.reset({ index: 0, routes: [{ name: 'Main' }] }));
  await go(navigateContacts);
  startKey = navigationService.getCurrentRoute()!.key;
  await go(() => navigateUserAuthLogin({}));
});

afterEach(() => jest.useRealTimers());

const start = ['Main', 'Contacts'];

// Each row gives the flow, the stack after a sign-in and the stack when the visitor leaves without
// one. For 'gift_card' the first is the start with GiftCard on top, the second the start alone.
it.each<[flowType: string, afterSignIn: string[], left: string[]]>([
  ['standard', start, start],
  ['apply_coupon', start, start],
  ['onboarding', ['Main'], ['Main']],
  ['main', ['Main'], ['Main']],
  ['deal_and_rewards', ['Main'], ['Main']],
  ['rovanta', ['Main', 'PromotionDetails'], ['Main', 'PromotionDetails']],
  ['rovanta_associate_card', [...start, 'RovantaAssociateCard'], start],
  ['christmas', ['Main', 'SpecialEventServicesList'], ['Main', 'SpecialEventServicesList']],
  ['hospital_teddora', ['Main', 'SpecialEventServicesList'], start],
  ['christmas_queue', [...start, 'WebView'], start],
  ['hospital_teddora_queue', [...start, 'WebView'], start],
  ['tarzio', [...start, 'TarzioLandingPage', 'WebView'], [...start, 'TarzioLandingPage']],
  ['gift_card', [...start, 'GiftCard'], start],
  ['scan_receipts', [...start, 'ScanReceiptsForm'], start],
  ['baby_stroller', ['Main', 'BookBabyStrollerCamera'], start],
  ['quva', [...start, 'QUVABookingZones'], start],
  // Nothing of these is built yet: the visitor gets to the main tabs all the same.
  ['smart_parking', ['Main'], ['Main']],
  ['constructor', ['Main'], ['Main']],
])('%s goes on after a sign-in, and ends without one', async (flowType, afterSignIn, left) => {
  // One record serves all the rows; the fields are the sum of what the various flows read.
  const params = {
    initialNavigationRouteKey: startKey,
    flowType: flowType as AuthFlow,
    extraData: { email: maria.email, quvaConfigType: 'MEETING_PODS', data: { link: 'https://queue.test/?p=' } },
  };
  await end({ ...params, flowResultType: AuthFlowResultType.LOGIN });
  expect(stack()).toEqual(afterSignIn);

  // The second half needs a guest and a fresh stack. Contacts is opened anew and has another key,
  // so startKey from the setup would no longer be found.
  dispatch(UserActions.logout());
  await go(() => navigationService.reset({ index: 0, routes: [{ name: 'Main' }] }));
  await go(navigateContacts);
  const initialNavigationRouteKey = navigationService.getCurrentRoute()!.key;
  await go(() => navigateUserAuthLogin({}));
  await end({ ...params, initialNavigationRouteKey });
  expect(stack()).toEqual(left);
});

it('leads on to smart parking, but does not invite once more who has left the sign-in', async () => {
  // Stands for the task that the loaded function returns, so the count tells whether the flow was
  // entered and not merely loaded.
  const enter = jest.fn(() => undefined);
  setFeatureTaskLoaders({ handleSmartParkingNavigation: async () => () => enter });
  dispatch(UserActions.logout());
  await end({ initialNavigationRouteKey: null, flowType: 'smart_parking' });
  expect(enter).not.toHaveBeenCalled();
  signIn();
  await end({ initialNavigationRouteKey: null, flowType: 'smart_parking', flowResultType: AuthFlowResultType.LOGIN });
  expect(enter).toHaveBeenCalledTimes(1);
});

it('returns to the tab that the flow started from, or to the main tabs without a start', async () => {
  await go(() => navigationService.navigate('Main'));
  await go(() => dispatch(executeCallback('USER_AUTH', { flowType: 'deal_and_rewards' })));
  // The current route is the tab itself, so this key belongs to a route within Main and not to one
  // of the root stack.
  const tabKey = navigationService.getCurrentRoute()!.key;
  expect(navigationService.getCurrentRoute()!.name).toBe(rewardsTab);

  await go(() => navigateUserAuthLogin({}));
  const extraData = { email: maria.email, quvaConfigType: 'OBRU' };
  await end({ initialNavigationRouteKey: tabKey, flowType: 'quva', flowResultType: 'login', extraData });
  expect(stack()).toEqual(['Main', 'QUVAZonesList']);
  await go(navigationService.goBack);
  // The key and not the name is compared: a tab that was merely opened anew would have the same
  // name.
  expect(navigationService.getCurrentRoute()!.key).toBe(tabKey);

  await go(() => navigateUserAuthLogin({}));
  await end({ initialNavigationRouteKey: null, flowType: 'standard' });
  expect(stack()).toEqual(['Main']);
});

it('resumes a booking with what was chosen before, also when the start is gone', async () => {
  const unit = { id: 1 };
  // The choice travels in extraData. bookNow is false here, but afterBookingSignIn does not carry
  // it over, and since it counts as true when absent, the screen below gets true.
  const chosen = { quvaConfigType: 'MEETING_PODS', data: { id: 5 }, unit, unitsFreeDays: [1], unitsAllDays: [2] };
  const extraData = { ...chosen, bookNow: false };
  // No route has the key 'gone', so the booking opens directly on Main. The key is still handed on
  // to the booking's own callback.
  await end(afterBookingSignIn({ initialNavigationRouteKey: 'gone', flowType: 'quva', extraData }, maria.email));
  expect(stack()).toEqual(['Main', 'QUVABookingZones']);
  expect(topParams()).toMatchObject({
    ...chosen,
    email: maria.email,
    bookNow: true,
    navigationCallbackKey: 'QUVA',
    navigationCallbackParams: { initialNavigationRouteKey: 'gone' },
  });
});

it('ends a booking at its start, or begins a new one there', async () => {
  // Both runs use this record. With a quvaConfigType a new booking opens on top of the start;
  // without one the flow just ends there.
  const params = { initialNavigationRouteKey: startKey, flowResultType: AuthFlowResultType.NEW_BOOKING };
  await end({ ...params, extraData: { quvaConfigType: 'OBRU' } }, 'QUVA');
  expect(stack()).toEqual([...start, 'QUVABookingZones']);
  await end(params, 'QUVA');
  expect(stack()).toEqual(start);
});

// All rows end with a successful sign-in, so it is the start, the type or the callback key that
// sends the visitor to the main tabs.
it.each<[what: string, key: string, params: NavigationCallbackParams]>([
  ['start is gone', 'USER_AUTH', { initialNavigationRouteKey: 'gone', flowType: 'standard' }],
  ['start is empty', 'USER_AUTH', { initialNavigationRouteKey: '', flowType: 'christmas_queue' }],
  ['flow has no type', 'USER_AUTH', {}],
  ['callback is unknown', 'OTHER', { flowType: 'standard' }],
])('leaves the sign-in for the main tabs when the %s', async (_what, key, params) => {
  await end({ ...params, flowResultType: AuthFlowResultType.LOGIN }, key);
  expect(stack()).toEqual(['Main']);
});

it('puts the visitor’s data into a web address only in a form that cannot change it', async () => {
  // A bare '&' would end the parameter and begin another one. It becomes '%26', while '+' and '@'
  // stay as they are in this address.
  signIn({ ...maria, email: 'a&b+c@x.pt' });
  await end({ flowType: 'tarzio' });
  expect(topParams().url).toBe('https://festival.test/?m=a%26b+c@x.pt');

  const data = { link: 'https://queue.test/?p=', serviceTitle: 'Fila' };
  await end({ initialNavigationRouteKey: startKey, flowType: 'christmas_queue', extraData: { data } });
  // Here the '+' of the phone number is encoded as '%2B', because a plus sign in a query is
  // commonly read as a space.
  expect(topParams()).toMatchObject({ url: 'https://queue.test/?p=%2B351912345678', title: 'Fila' });
});

it('opens the benefit without its data', async () => {
  await end({ flowType: 'rovanta' });
  // Compared with toEqual, so a further param with a value would fail the test as well.
  expect(topParams()).toEqual({ promotionId: '', fromWallet: false, missionId: 0, rewardId: '', isRovanta: true });
});

it('says so when no receipt campaign runs', async () => {
  // Replaces the configuration of the setup, and with it the only campaign.
  configureUserAccounts({});
  await end({ flowType: 'scan_receipts', flowResultType: 'login' });
  expect(DialogSelectors.isShowingDialog(getState())).toBe(true);
});

it('asks for missing data from the second sign-in on', async () => {
  const isAsked = () => BaseModalSelectors.isShowingBaseModal(getState());
  signIn({ ...maria, gender: undefined } as User);
  // Storage may outlast a test, so the list is emptied to make the next sign-in count as the
  // first. The run without a result type does not count; the first login is noted without a
  // question, and the second one asks.
  await LocalStorage.storeUserAskInfo([]);
  await end({ flowType: 'standard' });
  await end({ flowType: 'standard', flowResultType: 'login' });
  expect(isAsked()).toBe(false);
  await end({ flowType: 'standard', flowResultType: 'login' });
  expect(isAsked()).toBe(true);
});
