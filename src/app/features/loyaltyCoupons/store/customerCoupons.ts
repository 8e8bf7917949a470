/*
 * Lets shop staff check a customer's coupon and then redeem or swap it. Each action first passes
 * whenConnected, then takes the staff member's id from the store and calls kuporaService under the
 * loading notice. A check that fails ends in a dialog, while redeeming or swapping ends on the
 * result screen whether it worked or not. The two spending actions share one flag that lets a
 * single request run at a time.
 */
import { navigateLoyaltyShopkeeperResult } from '@/navigation/navigate';
import { checkNetworkConnection } from '@/notices/checkNetworkConnection';
import { showErrorDialog, showGenericErrorDialog } from '@/notices/dialogs';
import { underLoading } from '@/notices/underLoading';
import type { APIResponse } from '@/services/apiResponse';
import { getText } from '@/services/useText';
import type { StoreTask } from '@/store/appStore';
import { LoyaltySelectors } from '@/store/loyalty/loyaltySlice';

import { kuporaService } from '../services/kuporaService';
import type { UserLoyaltyCouponValidation } from '../services/loyaltyCouponRecords';

/**
 * These words also become part of translation keys and image names in spend, so changing one
 * breaks those lookups.
 */
type Purpose = 'redeem' | 'swap';

/** Runs a task when there is a network; otherwise the visitor is told so and the answer is nothing. */
const whenConnected =
  <Value>(task: StoreTask<Promise<Value>>): StoreTask<Promise<Value | undefined>> =>
  (dispatch) =>
    new Promise((resolve) => {
      // One of the two callbacks settles the promise. Resolving with the task's own promise makes
      // the caller wait for the task and get its error if it throws.
      dispatch(
        checkNetworkConnection(
          () => resolve(dispatch(task)),
          () => resolve(undefined),
        ),
      );
    });

/** Asks whether a customer's coupon can be redeemed or swapped. Gives nothing, and tells why, when it cannot. */
export const checkCoupon = (
  couponCode: string,
  purpose: Purpose,
): StoreTask<Promise<APIResponse<UserLoyaltyCouponValidation> | undefined>> =>
  whenConnected(async (dispatch, getState) => {
    const shopkeeperId = LoyaltySelectors.shopkeeper(getState())?.id ?? '';
    const result = await dispatch(
      underLoading(() => kuporaService.validateUserLoyaltyCoupon(shopkeeperId, couponCode)),
    );
    // Here the coupon could not be judged at all, so there is no reason to tell and the general
    // dialog has to do.
    if (!result.isSuccessful || !result.data) {
      dispatch(showGenericErrorDialog());
      return undefined;
    }
    const { canRedeem, canSwap, redeemErrorMessage, swapErrorMessage } = result.data;
    // Only the asked purpose decides: a coupon that can be swapped but not redeemed passes for
    // "swap" and stops for "redeem".
    if (purpose === 'redeem' ? canRedeem : canSwap) return result;
    dispatch(showErrorDialog(null, purpose === 'redeem' ? redeemErrorMessage : swapErrorMessage));
    return undefined;
  });

/** The second code of a swap is another coupon's. */
export const tellOfEqualCodes = (): StoreTask<void> => (dispatch, getState) => {
  dispatch(showErrorDialog(null, getText(getState(), 'loyalty_shopkeeper_swap_equal_error_dialog_description_label')));
};

/**
 * Kept outside the tasks so that redeeming and swapping block each other too.
 */
let isSpending = false;

/** One at a time: a second press would redeem or swap again. */
const spend = (purpose: Purpose, request: (shopkeeperId: string) => Promise<APIResponse>): StoreTask<Promise<void>> =>
  whenConnected(async (dispatch, getState) => {
    // The flag is read after the network check and set with no await in between, so two quick
    // presses cannot both get past it. The later one ends without a notice.
    if (isSpending) return;
    isSpending = true;
    try {
      const shopkeeperId = LoyaltySelectors.shopkeeper(getState())?.id ?? '';
      const { isSuccessful } = await dispatch(underLoading(() => request(shopkeeperId)));
      // A successful redemption shows the image "redeem_success" and the title for
      // "redeem_success"; a failed one shows the image "error", which both purposes share, with a
      // title of its own.
      const outcome = isSuccessful ? 'success' : 'error';
      navigateLoyaltyShopkeeperResult({
        image: isSuccessful ? `${purpose}_success` : 'error',
        title: getText(getState(), `loyalty_shopkeeper_result_screen_${purpose}_${outcome}_title_label`),
      });
    } finally {
      // Runs after an exception as well; otherwise one failed request would block all later ones
      // until the app restarts.
      isSpending = false;
    }
  });

export const redeemCoupon = (couponCode: string): StoreTask<Promise<void>> =>
  spend('redeem', (shopkeeperId) => kuporaService.redeemUserLoyaltyCoupon(shopkeeperId, couponCode));

export const swapCoupon = (couponCode: string, additionalCode: string): StoreTask<Promise<void>> =>
  spend('swap', (shopkeeperId) => kuporaService.swapUserLoyaltyCoupon(shopkeeperId, couponCode, additionalCode));
