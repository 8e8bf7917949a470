/*
 * Signs in shop staff in two steps: sendPin has a code sent to the phone and opens a dialog for
 * it, and confirmPin exchanges the code for a session. Each step shows the general error dialog
 * and stops when its request fails. On success the session goes into the store and the staff area
 * is opened through its usual check.
 */
import { checkNetworkConnection } from '@/notices/checkNetworkConnection';
import { hideDialog, showConfirmSMSPinDialog, showGenericErrorDialog } from '@/notices/dialogs';
import { underLoading } from '@/notices/underLoading';
import { getText } from '@/services/useText';
import type { StoreTask } from '@/store/appStore';
import { LoyaltyActions } from '@/store/loyalty/loyaltySlice';

import { kuporaService } from '../services/kuporaService';
import { navigateLoyaltyShopkeeperArea } from './navigateLoyaltyShopkeeperArea';

/**
 * Tells the dialog how many characters the code has.
 */
const PIN_LENGTH = 6;

const confirmPin =
  (pin: string): StoreTask<Promise<void>> =>
  async (dispatch) => {
    const { isSuccessful, data } = await dispatch(
      underLoading(() => kuporaService.confirmLoyaltyShopkeeperLoginPin(pin)),
    );
    if (!isSuccessful || !data) {
      dispatch(showGenericErrorDialog());
      return;
    }
    dispatch(hideDialog());
    // This must come before the navigation, which reads the shopkeeper from the store and would
    // open the sign-in again if there were none.
    dispatch(LoyaltyActions.loginShopkeeper(data));
    // The confirmed pin brings only an id and an end; the validation done on this path adds the
    // name and the store.
    dispatch(navigateLoyaltyShopkeeperArea());
  };

const sendPin =
  (phone: string): StoreTask<Promise<void>> =>
  async (dispatch, getState) => {
    const { isSuccessful } = await dispatch(underLoading(() => kuporaService.sendLoyaltyShopkeeperLoginPin(phone)));
    if (!isSuccessful) {
      dispatch(showGenericErrorDialog());
      return;
    }
    const text = (name: string) => getText(getState(), `loyalty_shopkeeper_confirm_pin_dialog_${name}`);
    // Reached only when the code was sent. The dialog calls back with what was typed, and
    // confirmPin then handles its own failures, so its promise can be dropped.
    dispatch(
      showConfirmSMSPinDialog(
        text('title_label'),
        text('description_label'),
        text('button'),
        PIN_LENGTH,
        (pin) => void dispatch(confirmPin(pin)),
      ),
    );
  };

/** Signs a member of shop staff in with a code by SMS; the visitor's own sign-in stays as it is. */
export const signInShopkeeper =
  (phone: string): StoreTask<void> =>
  (dispatch) => {
    dispatch(checkNetworkConnection(() => dispatch(sendPin(phone))));
  };
