/*
 * Runs the steps that prove a visitor's mobile number: asking for a code, checking the typed one
 * and asking for another. Each step is a store task that calls the user service under the loading
 * indicator, so a screen dispatches it and awaits the end. Sending and confirming first settle
 * which session token to use, and only confirming reports a result to its caller; resending tells
 * the visitor the outcome in a dialog.
 */
import { DEFAULT_COUNTRY_PREFIX } from '@/constants/Countries';
import { showErrorDialog, showMessageDialog } from '@/notices/dialogs';
import { underLoading } from '@/notices/underLoading';
import { getText } from '@/services/useText';
import type { StoreTask } from '@/store/appStore';
import { UserSelectors } from '@/store/user/userSlice';

import { userService } from '../services/userService';
import { pendingUserToken } from './pendingUserToken';

/**
 * An empty token in the store counts as missing because of ||, so the pending token is read then
 * too; with neither, the session is an empty string and the request still goes out.
 */
const getSession = (): StoreTask<Promise<string>> => async (_dispatch, getState) =>
  UserSelectors.auth(getState())?.token || (await pendingUserToken.read()) || '';

/** Sends a code to the account's own mobile number. Whether it arrives, the visitor sees. */
export const sendVerificationCode = (): StoreTask<Promise<void>> => async (dispatch, getState) => {
  const session = await dispatch(getSession());
  const user = UserSelectors.user(getState());
  const { countryCode, phoneNumber = '', smsUnsubscribe = false } = user ?? {};
  await dispatch(
    // The call also registers the number, so it has to say again whether messages are wanted there.
    underLoading(
      userService.registerMobile(session, countryCode || DEFAULT_COUNTRY_PREFIX, phoneNumber, smsUnsubscribe),
    ),
  );
};

/** Tells whether the code is right; a wrong one is explained. */
export const confirmVerificationCode =
  (code: string): StoreTask<Promise<boolean>> =>
  async (dispatch, getState) => {
    const session = await dispatch(getSession());
    const { isSuccessful, data } = await dispatch(underLoading(userService.registerConfirmationMobile(session, code)));
    // Success of the call is not enough: the returned data must be truthy as well, so an answered
    // request with false in it ends in the error dialog.
    if (isSuccessful && data) return true;
    dispatch(showErrorDialog(null, getText(getState(), 'validate_user_error_dialog_description_label')));
    return false;
  };

export const resendVerificationCode = (): StoreTask<Promise<void>> => async (dispatch, getState) => {
  const session = UserSelectors.auth(getState())?.token ?? '';
  const { isSuccessful } = await dispatch(underLoading(userService.resendRegisterConfirmationMobile(session)));
  const text = (key: string) => getText(getState(), key);
  dispatch(
    isSuccessful
      ? showMessageDialog(
          text('mobile_register_screen_resend_code_success'),
          null,
          text('validate_user_success_dialog_button'),
        )
      : showErrorDialog(null, text('mobile_register_screen_send_code_error')),
  );
};
