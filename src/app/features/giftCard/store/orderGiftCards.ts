import { hideDialog, showErrorDialog, showMessageDialog } from '@/notices/dialogs';
import { type APIResponse, isAnswerLost } from '@/services/apiResponse';
import { getText } from '@/services/useText';
import type { RootState, StoreTask } from '@/store/appStore';
import { DialogSelectors } from '@/store/dialog/dialogSlice';
import { LocalStorage } from '@/store/storage/LocalStorage';
import { UserSelectors } from '@/store/user/userSlice';

import type { GiftCardOrder, GiftCardOrderRequest } from '../services/giftCardRecords';
import { giftCardService } from '../services/giftCardService';

const accountOf = (state: RootState) => String(UserSelectors.auth(state)?.id ?? '');

/** The open orders of this start, also where the device keeps nothing. */
let ordersHere: Record<string, string> = {};

/** The opening of the last question whether to order again. */
let question: number | undefined;

/** Asks whoever may have ordered already; all others order at once. */
export const beforeOrder =
  (order: () => void): StoreTask<Promise<void>> =>
  async (dispatch, getState) => {
    const openOrders = Object.values({ ...(await LocalStorage.getOpenGiftCardOrders()), ...ordersHere });
    if (!openOrders.includes(accountOf(getState()))) {
      order();
      return;
    }
    const text = (key: string) => getText(getState(), key);
    const orderAgain = () => {
      dispatch(hideDialog());
      order();
    };
    dispatch(
      showMessageDialog(
        text('gift_card_second_order_title') || text('generic_error_dialog_title_label'),
        text('gift_card_second_order_description') || text('generic_error_dialog_description_label'),
        text('gift_card_second_order_button') || text('gift_card_payment_methods_screen_mb_way_button_label'),
        orderAgain,
        text('general_list_cancel_button'),
      ),
    );
    question = DialogSelectors.opening(getState());
  };

/**
 * Sends an order off. When its answer is lost, the visitor learns that it may have arrived. The device notes it before: the
 * visitor may go back or close the app while it is on its way.
 */
export const orderGiftCards =
  (order: GiftCardOrderRequest): StoreTask<Promise<APIResponse<GiftCardOrder>>> =>
  async (dispatch, getState) => {
    const account = accountOf(getState());
    const start = new Date().toISOString();
    const note = (change: (orders: Record<string, string>) => Record<string, string>) => {
      ordersHere = change(ordersHere);
      return LocalStorage.updateOpenGiftCardOrders((orders) => change(orders ?? {}));
    };
    await note((orders) => ({ ...orders, [start]: account }));
    const forget = (isSettled: (time: string, from: string) => boolean) =>
      note((orders) => Object.fromEntries(Object.entries(orders).filter(([time, from]) => !isSettled(time, from))));

    const result = await giftCardService.createOrder(order);
    const { isSuccessful, data, message } = result;
    if (isSuccessful && data) {
      // Whoever has ordered again knows of the orders before.
      await forget((time, from) => from === account && time <= start);
    } else if (!isSuccessful && (message || !isAnswerLost(result))) {
      // A refusal in the shop's own words is certain, whatever its status.
      await forget((time) => time === start);
    } else {
      const text = (key: string) => getText(getState(), key);
      dispatch(
        showErrorDialog(
          text('gift_card_order_unconfirmed_title') || null,
          text('gift_card_order_unconfirmed_description') || null,
        ),
      );
    }
    // What is asked there has its answer now.
    if (question !== undefined && DialogSelectors.opening(getState()) === question) dispatch(hideDialog());
    return result;
  };
