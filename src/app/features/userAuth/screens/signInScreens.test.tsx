/*
 * Drives the screens for signing in, setting a PIN and entering an SMS code through the app's own
 * store and navigation service, while `wire` stands in for the back end. A test sets the answers
 * it needs, opens a screen through its navigate function, then types and presses by translation
 * key. It then checks the current route and its parameters, the store, or the bodies that `wire`
 * recorded. Answers have to be set before the press that sends the request. The store outlives a
 * single test, so what one leaves there is cleared before the next.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { openScreen } from '~/src/testing/openScreen';
import { configureUserAccounts, maria, signIn } from '~/src/testing/userAccounts';
import { wire } from '~/src/testing/wire';
import {
  navigateQUVAAuthLogin,
  navigateUserAuthLogin,
  navigateUserAuthMobileVerificationCode,
  navigateUserSetPin,
} from '@/navigation/navigate';
import type { NavigationCallback } from '@/navigation/navigationCallback';
import { navigationService } from '@/navigation/navigationService';
import { dayjs } from '@/services/dates';
import { appStore } from '@/store/appStore';
import { DialogActions, DialogSelectors } from '@/store/dialog/dialogSlice';
import { LocalStorage } from '@/store/storage/LocalStorage';
import { UserActions, UserSelectors } from '@/store/user/userSlice';

import QUVAAuthLoginScreen from './QUVAAuthLoginScreen';
import UserAuthLoginScreen from './UserAuthLoginScreen';
import UserAuthMobileVerificationCodeScreen from './UserAuthMobileVerificationCodeScreen';
import UserSetPinScreen from './UserSetPinScreen';

jest.mock('expo-intent-launcher', () => ({ startActivityAsync: jest.fn() }));

/**
 * The keys are route names. A flow may end on a route that is not listed here, such as
 * `QUVABookingZones`; of those the tests check only the name and the parameters.
 */
const screens = {
  UserAuthLogin: UserAuthLoginScreen,
  QUVAAuthLogin: QUVAAuthLoginScreen,
  UserAuthMobileVerificationCode: UserAuthMobileVerificationCodeScreen,
  UserSetPin: UserSetPinScreen,
};

/** Each text reads as its key. */
const translations = new Proxy({}, { get: (_, key) => (typeof key === 'string' ? key : undefined) });

const open = (navigate: () => void) => openScreen(screens, navigate);
const route = () => navigationService.getCurrentRoute();
const press = (text: string) => fireEvent.press(screen.getByText(text));
const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
const back = () => fireEvent.press(screen.getByTestId('header-back'));

beforeEach(() => {
  configureUserAccounts({ translations });
  // One test signs in and another ends with dialogs shown. Without these two resets `isUserLogged`
  // and `isShowingDialog` could start out true and satisfy or break a later check.
  appStore.dispatch(UserActions.logout());
  appStore.dispatch(DialogActions.hideDialog());
});

/**
 * Walks through both steps of the sign-in: the first press takes the e-mail and brings up the
 * password field, the second sends both. `texts` is the prefix of the translation keys, so the
 * same walk serves both login screens.
 */
const signInToBook = async (navigate: (callback: NavigationCallback) => void, texts: string) => {
  const session = { id: maria.id, tokenUser: 'S1', isPlazanetUser: true };
  wire.on('POST', '/login', { body: session });
  wire.on('POST', '/fetch_user', { body: maria });
  wire.on('POST', '/fetch_user_coupons', { body: [] });
  // `bookNow` starts as false so that a later check for true can only pass if the sign-in itself
  // changed it.
  const extraData = { quvaConfigType: 'MEETING_PODS', bookNow: false, data: { id: '5' }, unit: { id: 3 } };
  await open(() =>
    navigate({
      navigationCallbackKey: 'USER_AUTH',
      navigationCallbackParams: { initialNavigationRouteKey: route()?.key, flowType: 'quva', extraData },
    }),
  );

  // The leading space and the capitals make the typed text differ from the account's e-mail, so
  // handing the raw input on to the booking would be noticed.
  await type(`${texts}_email_input_hint`, ' MARIA@example.com');
  await press(`${texts}_sign_in_button`);
  await type(`${texts}_password_input_hint`, 'Secret1!');
  await press(`${texts}_sign_in_button`);
};

it('gives a booking back what it needs, under the e-mail of the account', async () => {
  await signInToBook(navigateQUVAAuthLogin, 'quva_auth_login_screen');

  await waitFor(() => expect(route()?.name).toBe('QUVABookingZones'));
  expect(route()?.params).toMatchObject({
    quvaConfigType: 'MEETING_PODS',
    email: maria.email,
    data: { id: '5' },
    unit: { id: 3 },
    bookNow: true,
  });
  // The app reads this text and the usual one alike.
  const expiry = await LocalStorage.getUserTokenExpireDate();
  // This is the shape of `Date.prototype.toString` up to the offset, without the zone name in
  // brackets that usually follows.
  expect(expiry).toMatch(/^[A-Z][a-z]{2} [A-Z][a-z]{2} \d\d \d{4} \d\d:\d\d:\d\d GMT[+-]\d{4}$/);
  // `Math.abs` accepts a moment on either side of now: 59 seconds early or late passes, 60 does
  // not.
  expect(Math.abs(dayjs(expiry).diff(dayjs(), 'second'))).toBeLessThan(60);
});

it('goes on with a booking also for who has come from the sign-up', async () => {
  await signInToBook(navigateUserAuthLogin, 'login_screen');
  await waitFor(() => expect(route()?.name).toBe('QUVABookingZones'));
  expect(route()?.params).toMatchObject({ quvaConfigType: 'MEETING_PODS', email: maria.email, unit: { id: 3 } });
});

it('goes back from the password to the e-mail, and from there to where the visitor came from', async () => {
  await open(() =>
    navigateUserAuthLogin({
      navigationCallbackKey: 'USER_AUTH',
      navigationCallbackParams: {
        initialNavigationRouteKey: null,
        flowType: 'standard',
        extraData: { email: 'a@b.pt' },
      },
    }),
  );
  // Nothing has been typed yet, so this press gets to the password only because the field was
  // filled from `extraData.email`.
  await press('login_screen_sign_in_button');
  await type('login_screen_password_input_hint', 'Secret1!');
  await back();
  expect(screen.queryByLabelText('login_screen_password_input_hint')).toBeNull();
  await press('login_screen_sign_in_button');
  // Going back drops the password: 'Secret1!' was typed before, yet the field comes up empty the
  // second time.
  expect(screen.getByLabelText('login_screen_password_input_hint').props.value).toBe('');
  // The first step back leaves the password for the e-mail, the second leaves the screen. With no
  // initial route key given, that ends on `Main`.
  await back();
  await back();
  expect(route()?.name).toBe('Main');
});

it('goes on with the e-mail when the phone fills in a number as well', async () => {
  await open(() => navigateUserAuthLogin({ navigationCallbackKey: 'USER_AUTH' }));
  const email = screen.getByLabelText('login_screen_email_input_hint');
  const number = screen.getByLabelText('login_screen_mobile_number_input_hint');
  // Both handlers come from the same render and run inside one `act`, so the second cannot see
  // state that the first has set. Two separate `fireEvent` calls would render in between and miss
  // this case.
  await act(async () => {
    email.props.onChangeText(maria.email);
    number.props.onChangeText(maria.phoneNumber);
  });
  await press('login_screen_sign_in_button');
  expect(screen.getByLabelText('login_screen_password_input_hint')).toBeTruthy();
});

it('saves a new PIN that was typed twice alike, also at the second try', async () => {
  signIn();
  // The answers are used in this order: the first save fails, the second succeeds.
  wire.on('PUT', '/set_pin', { status: 500 }, { status: 204 });
  await open(() => navigateUserSetPin({ navigationCallbackKey: 'USER_AUTH' }));
  const enter = (pin: string) => fireEvent.changeText(screen.getByTestId('otp-input'), pin);

  await enter('1357');
  await press('user_set_pin_screen_button_label');
  await enter('1358');
  await press('user_set_pin_screen_confirmationbutton_label');
  expect(screen.getByText('user_set_pin_screen_pin_error_label')).toBeTruthy();
  // 1357 and 1358 differ, so the mistake has to be caught on the device, before a request goes
  // out.
  expect(wire.requests('/set_pin')).toEqual([]);

  // Only the repetition is typed again; the first 1357 must have survived the mismatch.
  await enter('1357');
  await press('user_set_pin_screen_confirmationbutton_label');
  await waitFor(() => expect(DialogSelectors.state(appStore.getState()).dialogType).toBeTruthy());
  // Pressed again without typing, so the PIN must also survive the failed save. That makes two
  // requests with the same body.
  await press('user_set_pin_screen_confirmationbutton_label');
  await waitFor(() => expect(route()?.name).toBe('UserSetPinConfirmation'));
  expect(wire.requests('/set_pin').map(({ body }) => body)).toEqual(
    Array(2).fill({ pin: '1357', tokenUser: 'session-1' }),
  );
});

it('signs in with the code of an SMS, also with a later one, and goes on with the booking', async () => {
  const isDialogShown = () => DialogSelectors.isShowingDialog(appStore.getState());
  const session = { id: maria.id, tokenUser: 'S1', isPlazanetUser: true };
  wire.on('POST', '/confirm_login', { status: 400 }, { body: session });
  // The new unlock time lies a minute ahead, which is why the label with the missing seconds is
  // expected after the resend.
  wire.on('PUT', '/login_mobile', { body: { unlockTime: dayjs().add(1, 'minute').toISOString() } });
  wire.on('POST', '/fetch_user', { body: maria });
  wire.on('POST', '/fetch_user_coupons', { body: [] });
  // The unlock time is already one second past, so that another code can be asked for at once.
  await open(() =>
    navigateUserAuthMobileVerificationCode({
      countryCode: '+351',
      mobileNumber: '912345678',
      unlockTime: dayjs().subtract(1, 'second').toISOString(),
      navigationCallbackKey: 'USER_AUTH',
      navigationCallbackParams: {
        initialNavigationRouteKey: route()?.key ?? null,
        flowType: 'quva',
        extraData: { quvaConfigType: 'MEETING_PODS', unit: { id: 3 } },
      },
    }),
  );
  const enter = async (code: string) => {
    await fireEvent.changeText(screen.getByTestId('otp-input'), code);
    await press('mobile_verification_code_screen_button_label');
  };

  await enter('AAAAAA');
  await waitFor(() => expect(isDialogShown()).toBe(true));
  expect(UserSelectors.isUserLogged(appStore.getState())).toBe(false);

  // The dialog of the refused code has to go first; otherwise the next wait would pass at once
  // without the resend having done anything.
  appStore.dispatch(DialogActions.hideDialog());
  await press('mobile_verification_code_screen_resend_code_label');
  await waitFor(() => expect(isDialogShown()).toBe(true));
  expect(wire.requests('/login_mobile').map(({ body }) => body)).toEqual([
    { countryCode: '+351', phoneNumber: '912345678' },
  ]);
  expect(screen.getByText('mobile_verification_code_screen_resend_code_missing_seconds_label')).toBeTruthy();

  await enter('BBBBBB');
  await waitFor(() => expect(route()?.name).toBe('QUVABookingZones'));
  expect(route()?.params).toMatchObject({ quvaConfigType: 'MEETING_PODS', email: maria.email, unit: { id: 3 } });
  expect(UserSelectors.auth(appStore.getState())?.token).toBe('S1');
  // Both codes went out in the order they were typed, so the refused one did not block the later
  // one.
  expect(wire.requests('/confirm_login').map(({ body }) => body)).toEqual([{ token: 'AAAAAA' }, { token: 'BBBBBB' }]);
});
