/*
 * Renders the root navigator with the app's real store and a small configuration, and checks where
 * it opens, what it reports and when it shows the startup page. `open` must fill the store before
 * it renders, since the tabs come from the configuration. The results are read in three places:
 * the route in focus, the requests that reached `/hit`, and the dialog state in the store.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { Phone } from '~/src/testing/Phone';
import { wire } from '~/src/testing/wire';
import { navigateAny, navigateContacts, navigateStoreDetails } from '@/navigation/navigate';
import { navigationService } from '@/navigation/navigationService';
import { RootStackNavigator } from '@/navigation/navigators/RootNavigator';
import { backButton } from '@/platform/backButton';
import { appStore } from '@/store/appStore';
import { ConfigActions } from '@/store/config/configSlice';
import type { RemoteConfiguration } from '@/store/config/remoteConfiguration';
import { DataActions } from '@/store/data/dataSlice';
import { DialogSelectors } from '@/store/dialog/dialogSlice';
import { NavActions } from '@/store/nav/navSlice';

/**
 * One tab for each kind of content: an empty list, a typed object, an action that leads elsewhere,
 * and none at all. The cast allows leaving out the rest of the configuration.
 */
const configuration = {
  _general: { services: { piwik: { base_url: 'http://hits.test', endpoints: { track: { url: '/hit' } } } } },
  tabs: [
    { id: 'home', name: 'Início', content: [] },
    { id: 'stores', name: 'Lojas', content: { type: 'stores_list' } },
    { id: 'gift', name: 'Oferta', content: { type: 'navigate_action', navigate_to: 'gift_card' } },
    { id: 'empty', name: 'Vazio' },
  ],
  startup_web_view: { url: 'https://centre.test/hello', show_after_app_opened_count: 3, show_after_seconds: 5 },
} as unknown as RemoteConfiguration;

/**
 * Leaving out the argument stores an undefined flag, which is a case of its own in the first test.
 */
const open = (isWalkthroughShown?: boolean) => {
  appStore.dispatch(ConfigActions.setFirebaseConfig(configuration));
  appStore.dispatch(NavActions.setWalkthroughShownState(isWalkthroughShown as boolean));
  return render(
    <Phone>
      <RootStackNavigator />
    </Phone>,
  );
};

const go = (step: () => void) => act(async () => step());
const press = (label: string) => fireEvent.press(screen.getByText(label));
const current = () => navigationService.getCurrentRoute()?.name;
/**
 * Values of one query field over all hits, in order; a hit without that field adds nothing, so
 * screen views and tab presses can be checked apart.
 */
const sent = (field: string) => wire.requests('/hit').flatMap(({ query }) => query[field] ?? []);

beforeEach(() => wire.on('GET', '/hit', {}));

// Only an explicit false opens the walkthrough; an unset flag counts like true.
it.each([
  [false, 'Walkthrough'],
  [true, 'MAIN_home_TAB'],
  [undefined, 'MAIN_home_TAB'],
])('with the walkthrough flag %s it opens on %s', async (flag, route) => {
  await open(flag);
  expect(current()).toBe(route);
});

it('reports every screen but the first, once a visit', async () => {
  await open(true);
  expect(sent('action_name')).toEqual([]);

  await press('Lojas');
  await go(() => navigateStoreDetails({ id: '1' }));
  await go(navigateContacts);
  // Coming back to the store is a new visit and is reported again, whereas changing the parameters
  // of the screen in view is not.
  await go(() => navigationService.goBack());
  await go(() => navigationService.ref.setParams({ note: 'nothing new to see' }));
  await go(() => navigateStoreDetails({ id: '2' }));
  expect(sent('action_name')).toEqual([
    'main_stores_tab',
    'store_details',
    'contacts',
    'store_details',
    'store_details',
  ]);
});

it('enters a tab, or runs what stands for it, and counts every press', async () => {
  await open(true);
  await press('Lojas');
  await press('Lojas');
  await press('Vazio');
  expect(current()).toBe('MAIN_stores_TAB');

  // The action opens its screen without entering the gift tab, so the back button leads to the
  // stores tab, which was open before.
  await press('Oferta');
  expect(current()).toBe('GiftCardLandingPage');
  await go(() => void backButton.press());
  expect(current()).toBe('MAIN_stores_TAB');
  expect(sent('e_n')).toEqual(['Lojas', 'Lojas', 'Vazio', 'Oferta']);

  await go(() => navigateAny('MAIN_home_TAB'));
  // On the first tab with nothing above it, the press is not handled.
  expect(backButton.press()).toBe(false);
});

it('shows the page of the centre some seconds after the third opening, but not over another screen', async () => {
  // The status bar's immediates outlive the test, and a real one cannot be cleared with a fake one's id.
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'clearImmediate'] });
  const isShown = () => DialogSelectors.isShowingDialog(appStore.getState());
  try {
    // Two openings are below the three required, so even six seconds, more than the delay of five,
    // show nothing.
    appStore.dispatch(DataActions.setAppOpenedCount(2));
    await open(true);
    await act(() => jest.advanceTimersByTimeAsync(6000));
    expect(isShown()).toBe(false);

    // The third opening starts the wait; 4.9 seconds are just too short.
    await go(() => void appStore.dispatch(DataActions.incrementAppOpenedCount()));
    await act(() => jest.advanceTimersByTimeAsync(4900));
    expect(isShown()).toBe(false);

    // The five seconds run out while another tab is open, and the page is held back. Once home is
    // in view again, one second is enough, so the full delay is not waited for anew.
    await press('Lojas');
    await act(() => jest.advanceTimersByTimeAsync(3000));
    expect(isShown()).toBe(false);
    await press('Início');
    await act(() => jest.advanceTimersByTimeAsync(1000));
    expect(DialogSelectors.dialogProps(appStore.getState())).toMatchObject({ url: 'https://centre.test/hello' });
  } finally {
    // Runs also when an expectation fails, so that no fake clock is left behind for other tests.
    jest.useRealTimers();
  }
});
