import { type AuthFlow, AuthFlowType } from '@/constants/authFlowTypes';
import { TrackingEventActions, TrackingEventCategories, trackEvent } from '@/navigation/analytics';
import {
  navigateUserAuthLogin,
  navigateUserAuthMobileRegister,
  navigateUserAuthSignUpEmailCodeConfirmation,
} from '@/navigation/navigate';
import type { NavigationCallback } from '@/navigation/navigationCallback';
import { hideDialog, showErrorDialog, showGenericErrorDialog, showMessageDialog } from '@/notices/dialogs';
import { underLoading } from '@/notices/underLoading';
import { isRefused } from '@/services/apiResponse';
import { addPushTag } from '@/services/push';
import { fillPlaceholders, hideEmail } from '@/services/texts';
import { getText } from '@/services/useText';
import type { StoreTask } from '@/store/appStore';

import { getUnlockTime } from '../services/accountErrors';
import { MobileNavigationStatus } from '../services/MobileNavigationStatus';
import { userService } from '../services/userService';
import { afterSignUp } from './authFlow';
import { pendingUserToken } from './pendingUserToken';

const ACCOUNT_EXISTS = 409;
const TOO_MANY_REQUESTS = 429;

export interface SignUpForm {
  firstName: string;
  lastName: string;
  email: string;
  password: string;
  newsletter: boolean;
}

/** The account exists: its owner signs in and goes on with the same flow. */
const offerSignIn =
  (email: string, callback: NavigationCallback): StoreTask<void> =>
  (dispatch, getState) => {
    const description = getText(getState(), 'sign_up_error_dialog_user_exist_description_label');
    dispatch(
      showErrorDialog(null, fillPlaceholders(description, { email: hideEmail(email) }), null, () => {
        dispatch(hideDialog());
        navigateUserAuthLogin(callback);
      }),
    );
  };

const trackSignUp = (email: string, flowType?: AuthFlow) => {
  const isForCoupon = flowType === AuthFlowType.APPLY_COUPON;
  trackEvent({
    eventCategory: TrackingEventCategories.AUTHENTICATION_FLOW,
    eventAction: isForCoupon ? TrackingEventActions.REGISTER_FOR_APPLY_COUPON : TrackingEventActions.REGISTER,
    eventName: email,
  });
  addPushTag('register');
};

const goOnToMailedCode = (email: string, { navigationCallbackKey, navigationCallbackParams }: NavigationCallback) =>
  navigateUserAuthSignUpEmailCodeConfirmation({
    navigationCallbackKey,
    navigationCallbackParams: afterSignUp(navigationCallbackParams, email),
    email,
    unlockTime: '',
  });

/** The account that waits for its mailed code: who goes back and sends the same form again has not lost it. */
let unconfirmed: Pick<SignUpForm, 'email' | 'password'> | undefined;

/** Creates an account and goes on to the code that was mailed; nobody is signed in yet. */
export const signUp =
  (form: SignUpForm, callback: NavigationCallback): StoreTask<Promise<void>> =>
  async (dispatch, getState) => {
    const email = form.email.trim();
    try {
      const { isSuccessful, status } = await dispatch(
        userService.signUp({
          email,
          password: form.password,
          name: form.firstName.trim(),
          surname: form.lastName.trim(),
          newsletter: form.newsletter,
          uri: '',
          smsUnsubscribe: false,
          useTwoFactorToken: true,
        }),
      );
      if (isSuccessful) {
        unconfirmed = { email, password: form.password };
        trackSignUp(email, callback.navigationCallbackParams?.flowType);
        goOnToMailedCode(email, callback);
      } else if (status === ACCOUNT_EXISTS && unconfirmed?.email === email && unconfirmed.password === form.password) {
        goOnToMailedCode(email, callback);
      } else if (status === ACCOUNT_EXISTS) {
        dispatch(offerSignIn(email, callback));
      } else {
        dispatch(showErrorDialog(null, getText(getState(), 'sign_up_error_dialog_description_label')));
      }
    } catch {
      dispatch(showGenericErrorDialog());
    }
  };

/** Confirms the new address. Gives the way on to the mobile number; nothing, and a dialog, after a wrong code. */
export const confirmEmailCode =
  (
    code: string,
    email: string,
    { navigationCallbackKey, navigationCallbackParams }: NavigationCallback,
  ): StoreTask<Promise<(() => void) | undefined>> =>
  async (dispatch, getState) => {
    // Before the call: its answer may be lost, and no code counts twice.
    unconfirmed = undefined;
    const { isSuccessful, data } = await dispatch(underLoading(userService.confirmSignUp(code)));
    if (!isSuccessful) {
      dispatch(showErrorDialog(null, getText(getState(), 'sign_up_confirmation_screen_email_code_error_label')));
      return undefined;
    }
    const tokenUser = data?.token;
    await (tokenUser ? pendingUserToken.storeOwner(email) : pendingUserToken.keepOnlyFor(email));
    return () =>
      navigateUserAuthMobileRegister({
        navigationCallbackKey,
        navigationCallbackParams,
        type: MobileNavigationStatus.REGISTER,
        tokenUser,
        email,
        unlockTime: '',
      });
  };

/**
 * Has the code mailed again. It is refused for an account that needs none any more, as when the answer to the right code was
 * lost; any other failure is not told.
 */
export const resendEmailCode =
  (email: string, callback: NavigationCallback): StoreTask<Promise<void>> =>
  async (dispatch, getState) => {
    const result = await dispatch(underLoading(userService.resendConfirmSignUp(email, '', true)));
    // Who only asks too often still needs the code.
    const isTooEarly = result.status === TOO_MANY_REQUESTS || getUnlockTime(result) !== undefined;
    if (isRefused(result) && !isTooEarly) dispatch(offerSignIn(email, callback));
    if (!result.isSuccessful) return;
    addPushTag('register');
    const text = (key: string) => getText(getState(), key);
    dispatch(
      showMessageDialog(
        text('sign_up_confirmation_screen_send_code_success'),
        null,
        text('edit_profile_success_dialog_button'),
      ),
    );
  };
