import { ownWords } from '@/constants/ownWords';
import { navigateUserAuthLogin, navigateUserAuthSignUpConfirmation } from '@/navigation/navigate';
import type { NavigationCallback } from '@/navigation/navigationCallback';
import { hideDialog, showErrorDialog, showMessageDialog } from '@/notices/dialogs';
import { underLoading } from '@/notices/underLoading';
import type { APIResponse } from '@/services/apiResponse';
import { getText } from '@/services/useText';
import type { StoreTask } from '@/store/appStore';
import { BaseModalActions } from '@/store/baseModal/baseModalSlice';
import type { LoginUserResponse } from '@/store/user/userRecords';
import { UserSelectors } from '@/store/user/userSlice';

import { getUnlockTime, isSessionDead } from '../services/accountErrors';
import { MobileNavigationStatus } from '../services/MobileNavigationStatus';
import { userService } from '../services/userService';
import { afterSignUp } from './authFlow';
import { completeSignIn } from './completeSignIn';
import { pendingUserToken } from './pendingUserToken';
import { requestSignInLink } from './signIn';

/** Whose number it is. */
export interface RegisteringAccount {
  /** One of `MobileNavigationStatus`. */
  type?: string;
  /** Session of an account that is not signed in yet. */
  tokenUser?: string;
  email?: string;
  callback: NavigationCallback;
}

export interface NumberRegistration extends RegisteringAccount {
  /** With its plus sign. */
  prefix: string;
  number: string;
  /** A code is on its way; another one can be asked for from this time on. */
  onCodeSent: (unlockTime?: string) => void;
  /** The visitor asks for the code once more, after a wait that the back end has set. */
  onCodeAskedAgain: () => void;
  /** The visitor wants to give another number. */
  registerOtherNumber: () => void;
}

/** A new account's token outlasts the screen, and the app, until the account is signed in. */
const getSession =
  ({ type, tokenUser }: RegisteringAccount): StoreTask<Promise<string>> =>
  async (_dispatch, getState) => {
    const own = type === MobileNavigationStatus.REGISTER ? tokenUser : UserSelectors.auth(getState())?.token;
    // The session may have ended meanwhile; the kept token can be another account's, which would get the number.
    if (type === MobileNavigationStatus.CHANGE) return own || '';
    return own || (await pendingUserToken.read()) || '';
  };

/** Shows from the press on that something happens: a second press would send a second SMS. */
const askFor = <Result>(
  account: RegisteringAccount,
  call: (session: string) => StoreTask<Promise<Result>>,
): StoreTask<Promise<Result>> => underLoading(async (dispatch) => dispatch(call(await dispatch(getSession(account)))));

const askForCode =
  (registration: NumberRegistration): StoreTask<Promise<void>> =>
  async (dispatch, getState) => {
    const { prefix, number, onCodeSent, onCodeAskedAgain } = registration;
    const smsUnsubscribe = UserSelectors.user(getState())?.smsUnsubscribe ?? false;
    const result = await dispatch(
      askFor(registration, (session) => userService.registerMobile(session, prefix, number, smsUnsubscribe)),
    );
    if (result.isSuccessful) {
      if (result.data) onCodeSent(result.data.unlockTime);
      return;
    }
    if (dispatch(offerSignInLink(registration, result))) return;
    const unlockTime = getUnlockTime(result);
    if (unlockTime === undefined) return;
    const onResendCodePress = () => {
      void dispatch(registerMobileNumber(registration));
      onCodeAskedAgain();
    };
    dispatch(BaseModalActions.showLoginMobileErrorModal({ unlockTime, onResendCodePress }));
  };

/**
 * Without a session that counts no number can be registered: a mailed link signs the account in without one. Tells whether
 * the answer was such a refusal. Who changes the number is signed in, and their session is seen to elsewhere.
 */
const offerSignInLink =
  ({ type, email, callback }: RegisteringAccount, answer: APIResponse): StoreTask<boolean> =>
  (dispatch, getState) => {
    if (!isSessionDead(answer) || type === MobileNavigationStatus.CHANGE) return false;
    const text = (key: string) => getText(getState(), key);
    dispatch(
      showErrorDialog(
        text('mobile_register_screen_no_session_title') || null,
        text('mobile_register_screen_no_session_description') || null,
        text('login_screen_without_password_button') || null,
        () => {
          dispatch(hideDialog());
          if (email) void dispatch(requestSignInLink(email, callback));
          else navigateUserAuthLogin(callback);
        },
      ),
    );
    return true;
  };

/** Lets the back end send a code to the number; one that another account has moves only when the visitor wants it. */
export const registerMobileNumber =
  (typed: NumberRegistration): StoreTask<Promise<void>> =>
  async (dispatch, getState) => {
    const registration = { ...typed, number: typed.number.trim() };
    const { prefix, number, registerOtherNumber } = registration;
    let hasSession = false;
    const result = await dispatch(
      askFor(registration, (session) => {
        hasSession = session !== '';
        return userService.verifyMobile(session, prefix, number);
      }),
    );
    const { isSuccessful, data } = result;
    if (dispatch(offerSignInLink(registration, result))) return;
    if (!isSuccessful || !data) {
      const description = hasSession ? ownWords.registrationFailed : ownWords.registrationIncomplete;
      dispatch(showErrorDialog(null, description));
      return;
    }
    if (!data.phoneAlreadyExists) {
      await dispatch(askForCode(registration));
      return;
    }
    const text = (key: string) => getText(getState(), key);
    dispatch(
      showMessageDialog(
        text('mobile_register_screen_mobile_other_account'),
        text('mobile_register_screen_want_to_register'),
        text('mobile_register_screen_same_number'),
        () => {
          dispatch(hideDialog());
          void dispatch(askForCode(registration));
        },
        text('mobile_register_screen_different_number'),
        () => {
          dispatch(hideDialog());
          registerOtherNumber();
        },
      ),
    );
  };

/** Gives the sign-in that a right code opens; nothing, and a dialog, after a wrong one. */
export const confirmMobileNumber =
  (account: RegisteringAccount, code: string): StoreTask<Promise<LoginUserResponse | undefined>> =>
  async (dispatch, getState) => {
    const result = await dispatch(askFor(account, (session) => userService.registerConfirmationMobile(session, code)));
    if (result.isSuccessful && result.data) return result.data;
    if (dispatch(offerSignInLink(account, result))) return undefined;
    dispatch(showErrorDialog(null, getText(getState(), 'mobile_register_screen_error_label')));
    return undefined;
  };

/** Signs the visitor in and shows that all is done; false when the account could not be fetched. */
export const completeMobileRegistration =
  (
    login: LoginUserResponse,
    { navigationCallbackKey, navigationCallbackParams }: NavigationCallback,
  ): StoreTask<Promise<boolean>> =>
  async (dispatch) => {
    const { isSignedIn } = await dispatch(completeSignIn(login));
    if (!isSignedIn) return false;
    await pendingUserToken.remove();
    navigateUserAuthSignUpConfirmation({
      navigationCallbackKey,
      navigationCallbackParams: afterSignUp(navigationCallbackParams, ''),
      email: '',
      success: true,
    });
    return true;
  };

/** Another code for the same number. */
export const resendMobileCode =
  (account: RegisteringAccount): StoreTask<Promise<void>> =>
  async (dispatch, getState) => {
    const result = await dispatch(askFor(account, userService.resendRegisterConfirmationMobile));
    if (dispatch(offerSignInLink(account, result)) || !result.isSuccessful) return;
    const text = (key: string) => getText(getState(), key);
    dispatch(
      showMessageDialog(
        text('mobile_register_screen_resend_code_success'),
        null,
        text('validate_user_success_dialog_button'),
      ),
    );
  };
