import { hideDialog, showErrorDialog, showMessageDialog } from '@/notices/dialogs';
import { type APIResponse, isAnswerLost } from '@/services/apiResponse';
import { getText } from '@/services/useText';
import type { StoreTask } from '@/store/appStore';

import type { GiftCardOrder, GiftCardOrderRequest } from '../services/giftCardRecords';
import { giftCardService } from '../services/giftCardService';

/** Whether an order is out whose answer was lost. It outlives the screen: the visitor may go back and come again. */
let mayHaveArrived = false;

/** Asks whoever may have ordered already; all others order at once. */
export const beforeOrder =
  (order: () => void): StoreTask<void> =>
  (dispatch, getState) => {
    if (!mayHaveArrived) {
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
  };

/** Sends an order off. When its answer is lost, the visitor learns that it may have arrived. */
export const orderGiftCards =
  (order: GiftCardOrderRequest): StoreTask<Promise<APIResponse<GiftCardOrder>>> =>
  async (dispatch, getState) => {
    const result = await giftCardService.createOrder(order);
    const { isSuccessful, data, message } = result;
    if (isSuccessful && data) {
      mayHaveArrived = false;
    } else if (isSuccessful || (isAnswerLost(result) && !message)) {
      // A refusal in the shop's own words is certain, whatever its status.
      mayHaveArrived = true;
      const text = (key: string) => getText(getState(), key);
      dispatch(
        showErrorDialog(
          text('gift_card_order_unconfirmed_title') || null,
          text('gift_card_order_unconfirmed_description') || null,
        ),
      );
    }
    return result;
  };
