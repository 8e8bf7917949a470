/*
 * Takes a new account from the sign-up form through the mailed code and the mobile number to the
 * confirmation, with `wire` answering for the back end. Helpers find fields, buttons and
 * checkboxes by their labels, and the results are read from the current route, the dialog and
 * modal in the store, and the recorded requests. Where a call is given several answers they are
 * used in order, which is how a failure followed by a retry is played. Fake timers, the store and
 * the pending token are shared state and are set up anew before each test.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { openScreen } from '~/src/testing/openScreen';
import { configureUserAccounts, maria, signIn } from '~/src/testing/userAccounts';
import { wire } from '~/src/testing/wire';
import type { AuthFlow } from '@/constants/authFlowTypes';
import {
  navigateContacts,
  navigateUserAuthMobileRegister,
  navigateUserAuthSignUp,
  navigateUserAuthSignUpConfirmation,
  navigateUserAuthSignUpEmailCodeConfirmation,
} from '@/navigation/navigate';
import { navigationService } from '@/navigation/navigationService';
import type { LoginMobileErrorModalProps } from '@/notices/baseModalProps';
import type { MessageDialogProps } from '@/notices/dialogProps';
import { appStore } from '@/store/appStore';
import { BaseModalActions, BaseModalSelectors } from '@/store/baseModal/baseModalSlice';
import { DialogActions, DialogSelectors } from '@/store/dialog/dialogSlice';
import { UserActions, UserSelectors } from '@/store/user/userSlice';

import { pendingUserToken } from '../store/pendingUserToken';
import UserAuthMobileRegisterScreen from './UserAuthMobileRegisterScreen';
import UserAuthSignUpConfirmationScreen from './UserAuthSignUpConfirmationScreen';
import UserAuthSignUpEmailCodeConfirmationScreen from './UserAuthSignUpEmailCodeConfirmationScreen';
import UserAuthSignUpScreen from './UserAuthSignUpScreen';

jest.mock('expo-intent-launcher', () => ({ startActivityAsync: jest.fn() }));

const screens = {
  UserAuthSignUp: UserAuthSignUpScreen,
  UserAuthSignUpEmailCodeConfirmation: UserAuthSignUpEmailCodeConfirmationScreen,
  UserAuthMobileRegister: UserAuthMobileRegisterScreen,
};

/** Each text reads as its key. */
const translations = new Proxy({}, { get: (_, key) => (typeof key === 'string' ? key : undefined) });
/**
 * The terms stand in the list and the newsletter in a field of its own. The form needs the first
 * and can do without the second.
 */
const vantor_hub_auth = {
  sign_up: {
    consent_items: [{ id: 'terms', string: 'the terms' }],
    newsletter_consent_item: { id: 'newsletter', string: 'the newsletter' },
  },
};

const route = () => navigationService.getCurrentRoute();
/**
 * Looked up by role, so that `toBeDisabled` reads the state of the button itself and not of a text
 * inside it.
 */
const button = (label: string) => screen.getByRole('button', { name: label });
const press = (label: string) => fireEvent.press(button(label));
const tick = (label: string) => fireEvent.press(screen.getByRole('checkbox', { name: label }));
const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
/**
 * Reads the store at each call. Call it again after a wait instead of holding on to a result,
 * which would still be the earlier dialog.
 */
const dialog = () => DialogSelectors.dialogProps(appStore.getState()) as MessageDialogProps | undefined;
const fillIn = async (email: string) => {
  await type('sign_up_screen_email_input_hint', email);
  await type('sign_up_screen_password_input_hint', 'Secret1!');
  await type('sign_up_screen_confirm_password_input_hint', 'Secret1!');
};

beforeEach(async () => {
  // The hints of the fields float for a while after the typing.
  jest.useFakeTimers();
  configureUserAccounts({ translations, vantor_hub_auth });
  appStore.dispatch(UserActions.logout());
  appStore.dispatch(DialogActions.hideDialog());
  appStore.dispatch(BaseModalActions.hideBaseModal());
  // The token is kept outside the store, so `logout` alone is not relied on to remove it. One left
  // over would change which token a registration sends.
  await pendingUserToken.remove();
});

afterEach(() => jest.useRealTimers());

describe('the sign-up', () => {
  const open = (flowType: AuthFlow, rest: object = {}) =>
    openScreen(screens, () => {
      // Puts a screen between `Main` and the sign-up, so that going back one step can be told from
      // going back to the start.
      navigateContacts();
      navigateUserAuthSignUp({
        navigationCallbackKey: 'USER_AUTH',
        navigationCallbackParams: { flowType, extraData: { bookNow: false } },
        ...rest,
      });
    });

  it.each<[AuthFlow, boolean]>([
    ['apply_coupon', true],
    ['quva', false],
  ])('for %s: names are needed: %s, and so are the terms', async (flowType, needsNames) => {
    await open(flowType);
    // A function, so that each check finds the button as it is after the latest render.
    const submit = () => button('sign_up_screen_sign_up_button');
    await fillIn('a@b.pt');
    await tick('the newsletter');
    // Passwords and newsletter alone are not enough; the terms are still open.
    expect(submit()).toBeDisabled();
    await tick('the terms');
    if (needsNames) {
      await type('sign_up_screen_first_name_input_hint', 'Ana');
      // A single space does not count as a last name.
      await type('sign_up_screen_last_name_input_hint', ' ');
      expect(submit()).toBeDisabled();
      await type('sign_up_screen_last_name_input_hint', 'Reis');
    }
    expect(submit()).toBeEnabled();
    // A second press takes the tick away, and the button has to follow.
    await tick('the terms');
    expect(submit()).toBeDisabled();
  });

  it('keeps the form after a failure, and hands the flow on to the mailed code after a success', async () => {
    wire.on('POST', '/sign_up', { status: 500 }, { status: 201, body: {} });
    await open('quva');
    await fillIn(' a@b.pt ');
    await tick('the terms');
    await press('sign_up_screen_sign_up_button');
    await waitFor(() => expect(dialog()?.description).toBe('sign_up_error_dialog_description_label'));
    expect(route()?.name).toBe('UserAuthSignUp');

    // Nothing is filled in again, so this press succeeds only if the failed attempt left the
    // fields and the tick as they were.
    await press('sign_up_screen_sign_up_button');
    await waitFor(() => expect(route()?.name).toBe('UserAuthSignUpEmailCodeConfirmation'));
    // The flow gains two things on the way: `flowResultType`, and the e-mail inside `extraData`,
    // next to the `bookNow` that was already there.
    expect(route()?.params).toMatchObject({
      email: 'a@b.pt',
      unlockTime: '',
      navigationCallbackKey: 'USER_AUTH',
      navigationCallbackParams: {
        flowType: 'quva',
        flowResultType: 'sign_up_confirmation',
        extraData: { bookNow: false, email: 'a@b.pt' },
      },
    });
  });

  // A 400 leads to the sign-in only when it does not complain about `unlock_time`. The last row
  // has the same status as the first but no dialog, so the status alone cannot decide.
  it.each([
    ['refused', 'is led to the sign-in', { status: 400 }, 'sign_up_error_dialog_user_exist_description_label'],
    ['lost', 'is told nothing', { status: 500 }, undefined],
    ['one too many', 'is told nothing', { status: 429 }, undefined],
    ['too early', 'is told nothing', { status: 400, body: { errors: { unlock_time: [''] } } }, undefined],
  ])('who asks for another mailed code, which is %s, %s', async (_how, _what, answer, description) => {
    wire.on('PUT', '/resend_confirm_sign_up', answer);
    const unlockTime = new Date(Date.now() - 1000).toISOString();
    await openScreen(screens, () => navigateUserAuthSignUpEmailCodeConfirmation({ email: 'a@b.pt', unlockTime }));
    await press('mobile_verification_code_screen_resend_code_label');
    await waitFor(() => expect(wire.requests('/resend_confirm_sign_up')).toHaveLength(1));
    // Lets whatever is still waiting on a timer run before the dialog is read. Without it the rows
    // that expect none could pass merely by looking too early.
    await act(async () => jest.runOnlyPendingTimers());
    expect(dialog()?.description).toBe(description);
    if (!description) return;
    await act(async () => dialog()?.onActionButtonPress?.());
    expect(route()?.name).toBe('UserAuthLogin');
  });

  // The stack is Main, Contacts, sign-up in both rows. Going back normally removes the sign-up
  // only; after the walkthrough it removes Contacts as well.
  it.each([
    [false, ['Main', 'Contacts']],
    [true, ['Main']],
  ])('goes back; opened by the walkthrough: %s', async (fromOnboarding, left) => {
    await open('onboarding', { fromOnboarding });
    await fireEvent.press(screen.getByTestId('header-back'));
    expect(navigationService.ref.getRootState()?.routes.map(({ name }) => name)).toEqual(left);
  });
});

describe('the mobile registration', () => {
  const open = (params: Parameters<typeof navigateUserAuthMobileRegister>[0]) =>
    openScreen(screens, () => navigateUserAuthMobileRegister(params));
  // The spaces around the number are deliberate; a later test expects '912345678' in the requests.
  const register = async (button: string) => {
    await type('login_screen_mobile_number_input_hint', ' 912345678 ');
    await press(button);
  };
  const sessions = (path: string) => wire.requests(path).map(({ body }) => (body as { tokenUser: string }).tokenUser);

  // Shows which token wins. A registration takes the one from the parameters ('new' before
  // 'kept'), then the stored one. A change of number takes the session's and ignores a stored one,
  // as the last row shows. Without a token the request still goes out, and its failure is
  // explained as missing information.
  it.each([
    ['register', undefined, undefined, '', /^Missing information/],
    ['register', undefined, 'kept', 'kept', /^There was an error/],
    ['register', 'new', 'kept', 'new', /^There was an error/],
    ['change', undefined, 'kept', 'session-1', /^There was an error/],
    ['change', undefined, 'kept', '', /^Missing information/],
  ])('to %s with the token %s, or %s from before, asks as %s', async (mode, tokenUser, kept, used, message) => {
    // Signs in only for the row that expects the session's token; the other row for a change has
    // to run without a session.
    if (used === 'session-1') signIn();
    if (kept) await pendingUserToken.store(kept);
    wire.on('POST', '/mobile_verify', { status: 400, body: {} });
    const notRegist = mode === 'change';
    await open({ type: mode, tokenUser, notRegist });
    // The steps belong to the registration: three are marked as active there and none when a
    // number is changed.
    expect(screen.queryAllByTestId('step-active')).toHaveLength(notRegist ? 0 : 3);
    await register(`mobile_register_screen_${mode}_button_label`);
    await waitFor(() => expect(dialog()?.description).toMatch(message));
    expect(sessions('/mobile_verify')).toEqual([used]);
  });

  it('keeps the choice about messages when the number changes', async () => {
    // The flag is set to true on the account and appears nowhere in the form, so the request can
    // only have it from the signed-in user.
    signIn({ ...maria, smsUnsubscribe: true });
    // With `phoneAlreadyExists` false the flow goes straight on to `/mobile_register`; true would
    // first bring up a dialog, as in the last test of this group.
    wire.on('POST', '/mobile_verify', { body: { phoneAlreadyExists: false } });
    wire.on('POST', '/mobile_register', { body: {} });
    await open({ type: 'change', notRegist: true });
    await register('mobile_register_screen_change_button_label');
    await waitFor(() => expect(wire.requests('/mobile_register')).toHaveLength(1));
    expect(wire.requests('/mobile_register')[0].body).toMatchObject({ smsUnsubscribe: true });
  });

  it('waits as long as the back end wants, then asks again', async () => {
    const unlockTime = new Date(Date.now() + 90_000).toISOString();
    wire.on('POST', '/mobile_verify', { body: { phoneAlreadyExists: false } });
    // The first answer refuses with a time 90 seconds ahead, under a key in mixed case, which
    // `getUnlockTime` matches regardless of case. The second accepts and gives the next time,
    // about 30 seconds ahead.
    wire.on(
      'POST',
      '/mobile_register',
      { status: 400, body: { errors: { Unlock_Time: [unlockTime] } } },
      { body: { unlock_time: new Date(Date.now() + 30_500).toISOString() } },
    );
    await open({ type: 'register', tokenUser: 'new' });
    await register('mobile_register_screen_register_button_label');
    const modal = () => BaseModalSelectors.baseModalProps(appStore.getState()) as LoginMobileErrorModalProps;
    await waitFor(() => expect(modal()?.unlockTime).toBe(unlockTime));

    await act(async () => modal().onResendCodePress());
    expect(screen.getByTestId('otp-input')).toBeTruthy();
    await waitFor(() => expect(wire.requests('/mobile_register')).toHaveLength(2));
    // Asking again repeats the whole pair of calls, the check of the number as well as the
    // registration.
    expect(wire.requests('/mobile_verify')).toHaveLength(2);
    // The pattern matches both paths, so the set collapses to one entry only if each request had
    // the same trimmed number.
    const numbers = wire.requests(/mobile_/).map(({ body }) => (body as { phoneNumber: string }).phoneNumber);
    expect(new Set(numbers)).toEqual(new Set(['912345678']));
  });

  it('offers a mailed link wherever it turns out that the session has ended', async () => {
    // Both parts matter to `isSessionDead`: a 401 without the code 10000 in the first entry of
    // `value` would not count as an ended session.
    const dead = { status: 401, body: { value: [{ errorCode: '10000' }] } };
    wire.on('POST', '/mobile_verify', { body: { phoneAlreadyExists: false } });
    wire.on('POST', '/mobile_register', dead, { body: { unlock_time: new Date().toISOString() } });
    wire.on('POST', '/mobile_register_confirmation', dead);
    wire.on('PUT', '/mobile_resend_register_confirmation', dead);
    // Nobody is signed in here, so the address for the link has to come from this parameter.
    await open({ type: 'register', tokenUser: 'new', email: maria.email });
    // Accepts the offer and waits for the dialog that follows, so that the request for the link is
    // done before the test moves on.
    const takeOffer = async () => {
      await waitFor(() => expect(dialog()?.title).toBe('mobile_register_screen_no_session_title'));
      await act(async () => dialog()?.onActionButtonPress?.());
      await waitFor(() => expect(dialog()?.description).toBe('mobile_verification_code_screen_error_label'));
    };
    await register('mobile_register_screen_register_button_label');
    await takeOffer();

    // The second answer to `/mobile_register` succeeds, which opens the code entry. The resend and
    // the confirmation then run into the ended session too, making three offers and three links in
    // all.
    await press('mobile_register_screen_register_button_label');
    await waitFor(() => expect(screen.getByTestId('otp-input')).toBeTruthy());
    await press('mobile_verification_code_screen_resend_code_label');
    await takeOffer();
    await fireEvent.changeText(screen.getByTestId('otp-input'), 'ab12cd');
    await press('mobile_verification_code_screen_login_button_label');
    await takeOffer();
    const links = wire.requests('/login_email').map(({ body }) => (body as { email: string }).email);
    expect(links).toEqual(Array(3).fill(maria.email));
  });

  it('signs the visitor in once the account can be read, and forgets the token', async () => {
    wire.on('POST', '/mobile_verify', { body: { phoneAlreadyExists: true } });
    wire.on('POST', '/mobile_register', { body: { token: 'x' } });
    // A code counts once.
    wire.on('POST', '/mobile_register_confirmation', { body: { id: maria.id, tokenUser: 'S2' } }, { status: 400 });
    // The code is accepted but the account cannot be read at first. A second confirmation would
    // get a 400, so the retry has to go on from the session already received.
    wire.on('POST', '/fetch_user', { status: 500 }, { body: maria });
    wire.on('POST', '/fetch_user_coupons', { body: [] });
    await open({
      type: 'register',
      tokenUser: 'new',
      navigationCallbackParams: { flowType: 'quva', extraData: { email: maria.email, quvaConfigType: 'OBRU' } },
    });
    await register('mobile_register_screen_register_button_label');
    await waitFor(() => expect(dialog()?.title).toBe('mobile_register_screen_mobile_other_account'));
    // The number belongs to another account; only accepting the dialog lets the registration
    // continue.
    await act(async () => dialog()?.onActionButtonPress?.());
    await waitFor(() => expect(screen.getByTestId('otp-input')).toBeTruthy());

    await fireEvent.changeText(screen.getByTestId('otp-input'), 'ab12c');
    // Five characters leave the button disabled, the sixth enables it.
    expect(button('mobile_verification_code_screen_login_button_label')).toBeDisabled();
    await fireEvent.changeText(screen.getByTestId('otp-input'), 'ab12cd');
    await press('mobile_verification_code_screen_login_button_label');
    await waitFor(() => expect(wire.requests('/fetch_user')).toHaveLength(1));
    // The code must still be in the field, because the next press comes without any typing.
    await waitFor(() => expect(screen.getByTestId('otp-input').props.value).toBe('ab12cd'));
    expect(UserSelectors.isUserLogged(appStore.getState())).toBe(false);

    await press('mobile_verification_code_screen_login_button_label');
    await waitFor(() => expect(route()?.name).toBe('UserAuthSignUpConfirmation'));
    // The e-mail went in as that of `maria` and is expected to come out empty, while
    // `quvaConfigType` passes through unchanged.
    expect(route()?.params).toMatchObject({
      success: true,
      navigationCallbackParams: {
        flowResultType: 'sign_up_confirmation',
        extraData: { email: '', quvaConfigType: 'OBRU' },
      },
    });
    // The confirmation goes out under the token of the registration, 'new'. Only its answer brings
    // 'S2', the token the visitor is signed in with.
    expect(wire.requests('/mobile_register_confirmation')[0].body).toMatchObject({ token: 'ab12cd', tokenUser: 'new' });
    expect(UserSelectors.auth(appStore.getState())?.token).toBe('S2');
    expect(await pendingUserToken.read()).toBeNull();
  });
});

it('ends on the screen that asked for the account', async () => {
  await openScreen({ UserAuthSignUpConfirmation: UserAuthSignUpConfirmationScreen }, () => {
    // Has to come before the next call: `route()` is read while its arguments are built, and must
    // already give the key of Contacts.
    navigateContacts();
    navigateUserAuthSignUpConfirmation({
      navigationCallbackKey: 'USER_AUTH',
      navigationCallbackParams: { flowType: 'apply_coupon', initialNavigationRouteKey: route()?.key },
    });
  });
  await press('sign_up_confirmation_screen_success_button_label');
  await waitFor(() => expect(route()?.name).toBe('Contacts'));
});
