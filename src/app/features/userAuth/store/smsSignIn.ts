import type { NavigationCallback } from '@/navigation/navigationCallback';
import { showErrorDialog, showMessageDialog } from '@/notices/dialogs';
import { underLoading } from '@/notices/underLoading';
import { getText } from '@/services/useText';
import type { StoreTask } from '@/store/appStore';
import type { LoginUserResponse } from '@/store/user/userRecords';

import { userService } from '../services/userService';
import { afterBookingSignIn } from './authFlow';
import { completeSignIn } from './completeSignIn';
import { executeCallback } from './executeCallback';

/** Gives the sign-in that the code of an SMS opens; nothing, and a dialog, after a wrong one. */
export const confirmSmsCode =
  (code: string): StoreTask<Promise<LoginUserResponse | undefined>> =>
  async (dispatch, getState) => {
    const { isSuccessful, data } = await dispatch(underLoading(userService.loginConfirmation(code)));
    if (isSuccessful && data) return data;
    dispatch(showErrorDialog(null, getText(getState(), 'mobile_verification_code_screen_error_label')));
    return undefined;
  };

/** Signs the visitor in and goes on with the flow that asked for it. */
export const completeSmsSignIn =
  (
    login: LoginUserResponse,
    { navigationCallbackKey, navigationCallbackParams }: NavigationCallback,
  ): StoreTask<Promise<void>> =>
  async (dispatch) => {
    const { user, isSignedIn } = await dispatch(completeSignIn(login));
    if (!isSignedIn) return;
    const ended = afterBookingSignIn(navigationCallbackParams, user?.email ?? '');
    dispatch(executeCallback(navigationCallbackKey, ended));
  };

/** Sends another code; gives the time from which the next one can be asked for, empty when there is none. */
export const resendSmsCode =
  (countryCode: string, mobileNumber: string): StoreTask<Promise<string>> =>
  async (dispatch, getState) => {
    const { isSuccessful, data } = await dispatch(underLoading(userService.loginMobile(countryCode, mobileNumber)));
    if (!isSuccessful || !data) return '';
    const text = (key: string) => getText(getState(), key);
    dispatch(
      showMessageDialog(
        text('mobile_verification_code_screen_resend_code_success'),
        null,
        text('mobile_verification_code_screen_resend_code_success_button_label'),
      ),
    );
    return data.unlockTime ?? '';
  };
