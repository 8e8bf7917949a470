/*
 * Tests the account actions against the real store: changing the password, saving details,
 * deleting the account and opening menu entries. Server answers are set on wire, and the checks
 * look at what was sent, at the session in the store, at stored sign-ins and at dialogs. Most
 * tests dispatch an action directly; the one about the switches goes through the profile screen.
 * Each starts from the setup in beforeEach and replaces only the answers that it is about.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { openScreen } from '~/src/testing/openScreen';
import { configureUserAccounts, maria, signIn } from '~/src/testing/userAccounts';
import { wire } from '~/src/testing/wire';
import { savedSignIn } from '@/features/userAuth/store/savedSignIn';
import { navigateUserEditProfile } from '@/navigation/navigate';
import { navigationService } from '@/navigation/navigationService';
import { appStore } from '@/store/appStore';
import { DialogActions, DialogSelectors } from '@/store/dialog/dialogSlice';
import { LocalStorage } from '@/store/storage/LocalStorage';
import { UserActions, UserSelectors } from '@/store/user/userSlice';

import UserEditProfileScreen from '../screens/UserEditProfileScreen';
import { changePassword } from './changeCredentials';
import { offerAccountDeletion } from './deleteAccount';
import { saveAccount } from './saveAccount';
import { openSubMenuItem } from './subMenuItems';

// Jest lifts this call above the imports, so the modules under test already see these values when
// they load.
jest.mock('@/platform/buildValues', () => ({
  buildValues: { OUTSIDE_SERVICES: 'demo', DEMO_CENTRE_URL: 'http://centre.test' },
}));

/**
 * Waits 20 ms for actions whose end the test cannot await, as saveAccount and the deletion are
 * dispatched without a promise to hold on to here.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve, 20));
const isDialogShown = () => DialogSelectors.isShowingDialog(appStore.getState());
const token = () => UserSelectors.auth(appStore.getState())?.token;

// The store outlives a single test, so configuration, dialog and sign-in are set afresh each time.
// The access token's end lies 1,000,000 ms ahead, some 16 minutes, so it does not run out during a
// test.
beforeEach(() => {
  configureUserAccounts();
  appStore.dispatch(DialogActions.hideDialog());
  wire.on('POST', '/request_token', { body: { accessToken: 'a', expiresIn: Date.now() + 1e6 } });
  signIn();
});

describe('a new password', () => {
  const answer = (status: number, body?: unknown) => wire.on('PUT', '/reset_password_loggedin', { status, body });

  // Two ways to the same end: the answer itself carries the new session, or no answer arrives and
  // a sign-in with the new password proves that the change was made.
  test.each([
    ['the answer', { body: { tokenUser: 'session-2' } }],
    ['a sign-in, as the answer was lost,', { none: true }],
  ])('is what the device signs in with from then on, with the session of %s', async (_name, changed) => {
    // The old password is saved first, so the last check shows that it was replaced and not merely
    // written for the first time.
    await savedSignIn.write(maria.email, 'Old-pass1');
    wire.on('PUT', '/reset_password_loggedin', changed);
    // Accepts only the new password; a sign-in with the old one would get 400 and no session.
    wire.on('POST', '/login', ({ body }) =>
      (body as { password: string }).password === 'New-pass1'
        ? { body: { id: maria.id, tokenUser: 'session-2' } }
        : { status: 400 },
    );
    expect(await appStore.dispatch(changePassword('Old-pass1', 'New-pass1'))).toBe('changed');
    expect(token()).toBe('session-2');
    // The session has to be in the device's storage too and not only in memory, or a restart would
    // bring back the old one.
    expect((await LocalStorage.getUserState())?.auth?.token).toBe('session-2');
    expect(await savedSignIn.read()).toMatchObject({ username: maria.email, password: 'New-pass1' });
  });

  test.each([
    [204, undefined],
    [200, { tokenUser: '' }],
  ])('without a new session leaves the old one (%s)', async (status, body) => {
    // With no saved sign-in to begin with, the final null shows that a password change does not
    // create one.
    await savedSignIn.remove();
    answer(status, body);
    // An answer without a body and one with an empty token both count as changed, yet neither may
    // replace session-1.
    expect(await appStore.dispatch(changePassword('Old-pass1', 'New-pass1'))).toBe('changed');
    expect(token()).toBe('session-1');
    expect(await savedSignIn.read()).toBeNull();
  });

  test.each([
    [400, { status: 401 }, 'wrongPassword'],
    [401, {}, 'wrongPassword'],
    [500, {}, 'failed'],
  ])('is refused with %s %j', async (status, body, expected) => {
    answer(status, body);
    // A sign-in with the new password is refused as well, so should one be tried, it cannot make a
    // refusal look like a change.
    wire.on('POST', '/login', { status: 400, body: { errors: { 10001: [] } } });
    expect(await appStore.dispatch(changePassword('x', 'New-pass1'))).toBe(expected);
    expect(token()).toBe('session-1');
  });

  test('signs nobody in again who was signed out while its answer was looked for', async () => {
    wire.on('PUT', '/reset_password_loggedin', { none: true });
    // Signing out inside the handler places it exactly between the sign-in's request and its
    // answer. The answer still brings session-2, which must not be taken up any more.
    wire.on('POST', '/login', () => {
      appStore.dispatch(UserActions.logout());
      return { body: { id: maria.id, tokenUser: 'session-2' } };
    });
    expect(await appStore.dispatch(changePassword('Old-pass1', 'New-pass1'))).toBe('failed');
    expect(token()).toBeUndefined();
  });
});

test('changed details go out over the rest of the account, as it is by now', async () => {
  // The answers are used in turn: the first save fails and the second succeeds.
  wire.on('PUT', '/edit_user', { status: 500 }, { status: 204 });
  // Stands for an account that was edited on another device; smsUnsubscribe is not among the
  // details saved below, so it can reach the request only from the account.
  const changedElsewhere = { ...maria, gender: 1, name: 'Ana', smsUnsubscribe: true };
  wire.on('POST', '/fetch_user', { status: 500 }, { body: changedElsewhere });
  appStore.dispatch(saveAccount({ name: 'Ana', locality: '' }));
  await settle();
  expect(isDialogShown()).toBe(true);
  // A failed save must not leave the new name in the store.
  expect(UserSelectors.user(appStore.getState())?.name).toBe('Maria');
  expect(wire.requests('/edit_user')[0].body).toMatchObject({ surname: 'Reis', gender: 1, tokenUser: 'session-1' });

  appStore.dispatch(saveAccount({ name: 'Ana', locality: '' }));
  await settle();
  // Only name and locality were handed over; the rest is filled in from the account. The empty
  // locality has to be sent as it is and not be mistaken for a missing value.
  expect(wire.requests('/edit_user')[1].body).toMatchObject({
    email: maria.email,
    name: 'Ana',
    surname: 'Reis',
    gender: 1,
    locality: '',
    dateOfBirth: maria.dateOfBirth,
    smsUnsubscribe: true,
    tokenUser: 'session-1',
  });
  expect(UserSelectors.user(appStore.getState())?.name).toBe('Ana');
});

test('a switch that was not turned stays as it was set on another phone', async () => {
  // The proxy answers each text lookup with its own key, so the test can find labels and buttons
  // by key.
  configureUserAccounts({ translations: new Proxy({}, { get: (_, key) => String(key) }) });
  signIn({ ...maria, newsletter: true, smsUnsubscribe: false });
  // The phone still has smsUnsubscribe as false while the server says true; only the newsletter is
  // pressed, so the request must carry the server's value for the other.
  wire.on('POST', '/fetch_user', { body: { ...maria, newsletter: true, smsUnsubscribe: true } });
  wire.on('PUT', '/edit_user', { status: 204 });
  await openScreen({ UserEditProfile: UserEditProfileScreen }, navigateUserEditProfile);
  await fireEvent.press(screen.getByLabelText(/newsletter/));
  await fireEvent.press(screen.getByText('edit_profile_screen_save_changes_button'));
  await waitFor(() => expect(wire.requests('/edit_user')).toHaveLength(1));
  // Turning the newsletter from true gives false, and the untouched switch goes out as true
  // although the screen was opened with false.
  expect(wire.requests('/edit_user')[0].body).toMatchObject({ newsletter: false, smsUnsubscribe: true });
});

test.each([
  [200, false],
  [500, true],
])('an account deletion answered with %s', async (status, isErrorShown) => {
  // No screen is mounted in this test, so the navigation is replaced and only counted.
  const reset = jest.spyOn(navigationService, 'reset').mockReturnValue(undefined);
  wire.on('POST', '/fetch_user', { body: { id: maria.id } });
  wire.on('PUT', '/anonymize_user', { status, body: {} });
  // This only opens the question; the deletion starts with the dialog's action button, whose
  // handler is read from the store.
  appStore.dispatch(offerAccountDeletion());
  const { onActionButtonPress } = DialogSelectors.dialogProps(appStore.getState()) as unknown as {
    onActionButtonPress: () => void;
  };
  // Pressed twice in a row to show that a double tap sends one request and resets the navigation
  // once.
  onActionButtonPress();
  onActionButtonPress();
  await settle();
  expect(wire.requests('/anonymize_user')).toHaveLength(1);
  // Holds for both rows of the table: after a 500 the visitor is signed out as well, and only the
  // error dialog tells the two apart.
  expect(UserSelectors.isUserLogged(appStore.getState())).toBe(false);
  expect(reset).toHaveBeenCalledTimes(1);
  expect(isDialogShown()).toBe(isErrorShown);
  reset.mockRestore();
});

test('rows of the benefits lead a visitor on where there is a campaign, and an unknown row nowhere', () => {
  const navigate = jest.spyOn(navigationService, 'navigate').mockReturnValue(undefined);
  // Clears earlier calls first, so undefined means that this entry did not navigate. Only the
  // route name and its parameters are returned.
  const open = (type: string) => {
    navigate.mockClear();
    appStore.dispatch(openSubMenuItem(type));
    return navigate.mock.lastCall?.slice(0, 2);
  };
  expect(open('receipts_history')).toBeUndefined();
  expect(open('consents')).toBeUndefined();
  // Each plain object inherits a toString, so a bare lookup by type would find a function here
  // instead of nothing.
  expect(open('toString')).toBeUndefined();
  expect(open('rewards_history')).toEqual(['UserPromotionsWallet', expect.objectContaining({ tab: 'Archive' })]);

  const campaign = { campaign_id: 'c' };
  const tab = (id: string, content: object) => ({ id, name: id, content });
  // With a receipt campaign and a data protection link configured, the two entries that led
  // nowhere above now have a target.
  configureUserAccounts({
    scan_receipts: { campaigns: [campaign] },
    tabs: [tab('a', []), tab('b', []), tab('c', { type: 'user_rewards', campaign_id: 'c' })] as never,
    vantor_hub_auth: {
      sign_up: { consent_items: [{ id: 'x', string: '', links: { data_protection: { label: '', url: 'u' } } }] },
    },
  });
  expect(open('receipts_history')).toEqual([
    'ScanReceiptsHistory',
    expect.objectContaining({ campaignConfig: campaign }),
  ]);
  expect(open('consents')).toEqual(['WebView', expect.objectContaining({ url: 'u', typeUri: 'application/pdf' })]);
  // Gives the real navigate back, since a spy left in place would reach into later tests.
  navigate.mockRestore();
});
