/*
 * Runs the main tabs inside the real root navigator, with the app's one store and scripted network
 * answers. Each test puts a configuration into the store, renders, and then changes connection,
 * account or route the way the app would. The store outlives a single test, so the setup before
 * each one resets the connection and the account. Between them the tests cover unknown sections,
 * pulling to refresh, the offline gate, the members' tab and the receipt form.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { Phone } from '~/src/testing/Phone';
import { maria, signIn } from '~/src/testing/userAccounts';
import { wire } from '~/src/testing/wire';
import { plazanetRequestHandler } from '@/features/userAuth/services/plazanetRequestHandler';
import { featureTaskLoaders } from '@/navigation/navigators/featureTaskLoaders';
import { setFeatureTaskLoaders } from '@/navigation/featureTasks';
import { RootStackNavigator } from '@/navigation/navigators/RootNavigator';
import { navigationService } from '@/navigation/navigationService';
import { appStore } from '@/store/appStore';
import { ConfigActions } from '@/store/config/configSlice';
import type { RemoteConfiguration } from '@/store/config/remoteConfiguration';
import type { ScanReceiptsFlow } from '@/store/data/receiptRecords';
import { DialogActions, DialogSelectors } from '@/store/dialog/dialogSlice';
import { NetInfoActions } from '@/store/netInfo/netInfoSlice';
import { UserActions, UserSelectors } from '@/store/user/userSlice';

// Draws documents with what only a phone has.
jest.mock('@/platform/documentViewer', () => ({ DocumentViewer: () => null }));

/**
 * The show window runs from 2020 to 2099, so the current date does not decide whether the hero
 * appears.
 */
const hero = (ID: number, headline: string) => ({
  ID,
  hero_headline: headline,
  hero_show_start_date: '01/01/2020 08:00 AM',
  hero_show_end_date: '31/12/2099 11:00 PM',
  hero_destination: 'home',
});

/**
 * The configuration has to be in the store before the render, because the navigator takes its tabs
 * from there. `sections` adds further top-level parts of the configuration, not sections of a tab.
 */
const open = (tabs: object[], sections = {}) => {
  appStore.dispatch(
    ConfigActions.setFirebaseConfig({
      _general: {
        services: {
          word_press: {
            base_url: 'http://site.test',
            endpoints: { fetch_hero_images: { url: '/heroes' }, fetch_shopping_services: { url: '/services' } },
          },
        },
      },
      translations: {
        no_internet_placeholder_button: 'Try again',
        register_for_exclusive_content_dialog_vantor_hub_disabled_title_label: 'For members',
      },
      tabs,
      ...sections,
    } as unknown as RemoteConfiguration),
  );
  return render(
    <Phone top={40}>
      <RootStackNavigator />
    </Phone>,
  );
};

/**
 * `void` keeps the dispatched action from becoming the result of the callback; `act` lets the
 * components settle before the test goes on.
 */
const connect = (isConnected: boolean) =>
  act(async () => void appStore.dispatch(NetInfoActions.update({ isConnected })));
/**
 * An array as content makes a tab of sections. The first entry has a type without a row, so each
 * test with this tab also shows that such an entry does not stop the ones after it.
 */
const home = { id: 'home', name: 'Home', content: [{ type: 'of a later version' }, { type: 'hero_slider' }] };
/**
 * An object as content makes a tab of one screen, and the row of `more_list` asks for no network.
 */
const more = {
  id: 'more',
  name: 'More',
  content: { type: 'more_list', items: [{ id: '1', type: 'more_list_navigate_item', name: 'Gift card', content: {} }] },
};

beforeEach(() => {
  appStore.dispatch(NetInfoActions.update({ isConnected: true }));
  appStore.dispatch(UserActions.logout());
  // The answers are used in order: the first load gets Summer, the next one Autumn.
  wire.on('GET', '/heroes', { body: [hero(1, 'Summer')] }, { body: [hero(2, 'Autumn')] });
});

it('shows the sections that it knows, and loads them anew on a pull', async () => {
  await open([home]);
  expect(await screen.findByText('Summer')).toBeTruthy();

  // Calls the list's refresh handler directly, in place of the pull gesture.
  await act(async () => screen.getByTestId('sections').props.refreshControl.props.onRefresh());
  expect(await screen.findByText('Autumn')).toBeTruthy();
  expect(screen.queryByText('Summer')).toBeNull();
});

it('has the way into the car park after a failed start too, once the list is pulled', async () => {
  const parking = { ID: 7, post_title: 'Parking' };
  // Three loads, three answers: the start fails, the first pull brings the service, the second
  // pull fails again.
  wire.on('GET', '/services', { status: 500 }, { body: [parking] }, { status: 500 });
  await open([home], { footfall: { show_smart_parking: true }, smart_parking: { shopping_service_id: parking.ID } });
  expect(await screen.findByText('Summer')).toBeTruthy();
  expect(screen.queryByText('Parking')).toBeNull();

  const pull = () => act(async () => screen.getByTestId('sections').props.refreshControl.props.onRefresh());
  await pull();
  expect(await screen.findByText('Parking')).toBeTruthy();
  await pull();
  // The failed third load must not take away what the second one brought.
  expect(screen.getByText('Parking')).toBeTruthy();
});

it('opens no gated tab offline before the visitor asks again, and closes none', async () => {
  await connect(false);
  await open([home, more]);
  expect(wire.requests('/heroes')).toEqual([]);
  // Still offline, so the press copies `false` into the gate and the placeholder stays.
  await fireEvent.press(screen.getByText('Try again'));
  await connect(true);
  // The connection alone opens nothing: the gate reads it only at its first render and on a press.
  expect(screen.getByText('Try again')).toBeTruthy();

  await fireEvent.press(screen.getByText('Try again'));
  expect(await screen.findByText('Summer')).toBeTruthy();
  await connect(false);
  expect(screen.getByText('Summer')).toBeTruthy();

  // Still offline, yet this tab opens, as its row has no network gate.
  await fireEvent.press(screen.getByText('More'));
  expect(await screen.findByText('Gift card')).toBeTruthy();
});

it('asks a guest on a tab for members to sign in, also after the sign-out', async () => {
  const title = () => (DialogSelectors.dialogProps(appStore.getState()) as { title?: string } | undefined)?.title;
  setFeatureTaskLoaders(featureTaskLoaders);
  signIn(maria);
  await open([{ id: 'club', name: 'Club', content: { type: 'exclusive_content', exclusive_channel_id: 1 } }]);
  expect(title()).toBeUndefined();

  await act(async () => void appStore.dispatch(UserActions.logout()));
  // The invitation first awaits an import and any running sign-in, so the dialog comes some time
  // after the sign-out.
  await waitFor(() => expect(title()).toBe('For members'));
});

it('asks nobody on a tab for members whose session is renewed', async () => {
  let signInAgain = () => {};
  const answer = new Promise<void>((resolve) => (signInAgain = resolve));
  const silentSignIn = () => async () => {
    appStore.dispatch(UserActions.logout());
    await answer;
    signIn(maria, 'session-2');
  };
  setFeatureTaskLoaders({ ...featureTaskLoaders, silentSignIn: async () => silentSignIn });
  signIn(maria);
  // Clears a dialog that an earlier test may have left in the shared store, which would spoil the
  // last check.
  appStore.dispatch(DialogActions.hideDialog());
  await open([{ id: 'club', name: 'Club', content: { type: 'exclusive_content', exclusive_channel_id: 1 } }]);
  const deadSession = { isSuccessful: false, status: 401, data: { value: [{ errorCode: '10000' }] } };
  const call = appStore.dispatch(plazanetRequestHandler.makeRequest<unknown>(async () => deadSession));
  // Gives the guest's invitation time to appear while the renewal is still pending; it has to wait
  // for the end of that sign-in.
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(UserSelectors.isUserLogged(appStore.getState())).toBe(false);

  signInAgain();
  // The request settles after the renewal, so the checks below see the final state.
  await act(async () => void (await call));
  expect(UserSelectors.isUserLogged(appStore.getState())).toBe(true);
  expect(DialogSelectors.isShowingDialog(appStore.getState())).toBe(false);
});

it('a receipt tab that a guest opened knows who has signed in meanwhile, and opens the camera only in view', async () => {
  const params = () => navigationService.getCurrentRoute()?.params as { filledForm?: ScanReceiptsFlow['filledForm'] };
  const receipts = { id: 'receipts', name: 'Receipts', content: { type: 'scan_receipts', campaign_id: 'spring' } };
  await open([receipts, more], { scan_receipts: { campaigns: [{ campaign_id: 'spring', form: {} }] } });
  // Covers the receipt tab, so that the sign-in happens while the tab has no focus.
  await act(async () => navigationService.navigate('Contacts'));
  await act(async () => void signIn(maria));
  // The account has changed, but the form must not start anew and open the camera over Contacts.
  expect(navigationService.getCurrentRoute()?.name).toBe('Contacts');

  await act(async () => navigationService.goBack());
  // Back in focus, the tab sees that the fields differ from the guest's empty ones, and the
  // renewed form leads on to the camera.
  await waitFor(() => expect(navigationService.getCurrentRoute()?.name).toBe('ScanReceiptsCamera'));
  expect(params().filledForm?.fields.email).toBe(maria.email);
});
