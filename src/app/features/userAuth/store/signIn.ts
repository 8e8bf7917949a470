import { AuthFlowResultType, AuthFlowType, type AuthFlow } from '@/constants/authFlowTypes';
import { TrackingEventActions, TrackingEventCategories, trackEvent } from '@/navigation/analytics';
import {
  navigateGenericErrors,
  navigateUserAuthMobileRegister,
  navigateUserAuthMobileVerificationCode,
  navigateUserSetPin,
} from '@/navigation/navigate';
import type { NavigationCallback } from '@/navigation/navigationCallback';
import { showErrorDialog, showGenericErrorDialog, showMessageDialog } from '@/notices/dialogs';
import { underLoading } from '@/notices/underLoading';
import { getText } from '@/services/useText';
import type { StoreTask } from '@/store/appStore';
import { BaseModalActions } from '@/store/baseModal/baseModalSlice';

import { AccountError, getUnlockTime } from '../services/accountErrors';
import { generateLoginByEmailDeeplinkURL } from '../services/emailLinks';
import { MobileNavigationStatus } from '../services/MobileNavigationStatus';
import { toBase64 } from '../services/urlEncoding';
import { userService } from '../services/userService';
import { openEmailApp } from './openEmailApp';
import { pendingUserToken } from './pendingUserToken';

interface MobileSignIn {
  /** With its "+". */
  prefix: string;
  mobileNumber: string;
  callback: NavigationCallback;
  /** Runs when a code is on its way. */
  storeExpiry?: () => Promise<void>;
  /** Offered to a visitor who has asked for too many codes, once the time is up. */
  onResendCodePress: () => void;
}

/** Leads on to the PIN, when the account has one, or sends a code by SMS. */
export const signInByMobile =
  ({ prefix, callback, storeExpiry, onResendCodePress, ...typed }: MobileSignIn): StoreTask<Promise<void>> =>
  async (dispatch) => {
    // A pasted number often brings a blank along.
    const mobileNumber = typed.mobileNumber.trim();
    const digits = prefix.replace('+', '');
    const pin = await dispatch(underLoading(userService.validateUserHasPin(toBase64(digits), toBase64(mobileNumber))));
    if (pin.isSuccessful && pin.data?.hasPin) {
      navigateUserSetPin({ ...callback, login: true, countryCode: digits, phoneNumber: mobileNumber });
      return;
    }
    const sent = await dispatch(underLoading(userService.loginMobile(prefix, mobileNumber)));
    const unlockTime = getUnlockTime(sent);
    if (unlockTime !== undefined) {
      dispatch(BaseModalActions.showLoginMobileErrorModal({ unlockTime, onResendCodePress }));
      return;
    }
    if (sent.status === undefined) {
      dispatch(showGenericErrorDialog());
      return;
    }
    // Refused for another reason, it looks as if a code came: nobody learns here which numbers have an account.
    await storeExpiry?.();
    navigateUserAuthMobileVerificationCode({
      ...callback,
      mobileNumber,
      countryCode: prefix,
      unlockTime: (sent.isSuccessful && sent.data?.unlockTime) || '',
    });
  };

/** Has a link mailed that signs the visitor in without a password. */
export const requestSignInLink =
  (email: string, { navigationCallbackKey, navigationCallbackParams }: NavigationCallback): StoreTask<Promise<void>> =>
  async (dispatch, getState) => {
    const text = (key: string) => getText(getState(), key);
    const link = dispatch(
      generateLoginByEmailDeeplinkURL({
        email,
        navigationCallbackKey,
        navigationCallbackParams: { ...navigationCallbackParams, flowResultType: AuthFlowResultType.LOGIN },
      }),
    );
    const { isSuccessful } = await dispatch(underLoading(userService.loginEmail(email, link)));
    dispatch(
      isSuccessful
        ? showMessageDialog(
            text('login_screen_without_password_success_label'),
            text('forgot_password_confirmation_screen_title_label'),
            text('sign_up_confirmation_screen_go_to_app_button'),
            () => void dispatch(openEmailApp()),
          )
        : showErrorDialog(null, text('mobile_verification_code_screen_error_label')),
    );
  };

/** The password was right, but the account is not complete: goes to where that is mended. */
export const completeAccount =
  (code: string | undefined, typedEmail: string, callback: NavigationCallback): StoreTask<Promise<void>> =>
  async (_dispatch, getState) => {
    const email = typedEmail.trim();
    if (code === AccountError.EMAIL_NOT_CONFIRMED) {
      navigateGenericErrors({
        description: getText(getState(), 'validate_user_email_error_dialog_description_label'),
        data: { ...callback, email, token: '' },
        useTwoFactorToken: true,
      });
    } else if (code === AccountError.NO_MOBILE_NUMBER) {
      await pendingUserToken.keepOnlyFor(email);
      navigateUserAuthMobileRegister({ ...callback, type: MobileNavigationStatus.REGISTER, email, unlockTime: '' });
    }
  };

/** The account is there, but it can only be signed in with a mobile number. */
export const registerMobileOf = async (
  email: string,
  tokenUser: string,
  callback: NavigationCallback,
): Promise<void> => {
  await pendingUserToken.storeOwner(email);
  navigateUserAuthMobileRegister({ ...callback, type: MobileNavigationStatus.LOGIN, tokenUser, email, unlockTime: '' });
};

export const trackSignIn = (email: string, flowType?: AuthFlow): void =>
  trackEvent({
    eventCategory: TrackingEventCategories.AUTHENTICATION_FLOW,
    eventAction:
      flowType === AuthFlowType.APPLY_COUPON ? TrackingEventActions.LOGIN_FOR_APPLY_COUPON : TrackingEventActions.LOGIN,
    eventName: email,
  });
