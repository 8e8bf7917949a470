/*
 * Asks the programme to mail a coupon's codes to the visitor and tells the outcome in a dialog.
 * The request starts only once the network check has passed, and it runs under the loading notice.
 * The task itself returns at once.
 */
import { checkNetworkConnection } from '@/notices/checkNetworkConnection';
import { showGenericErrorDialog, showMessageDialog } from '@/notices/dialogs';
import { underLoading } from '@/notices/underLoading';
import { getText } from '@/services/useText';
import type { StoreTask } from '@/store/appStore';
import type { UserLoyaltyCoupon } from '@/store/user/userRecords';

import { kuporaService } from '../services/kuporaService';

/** Has the codes of a prize mailed to the visitor. */
export const emailCouponCodes =
  ({ userId, couponCode }: UserLoyaltyCoupon): StoreTask<void> =>
  (dispatch, getState) => {
    // Completes the keys of this one dialog, so the calls below name only their last part.
    const text = (name: string) =>
      getText(getState(), `loyalty_coupon_details_screen_send_coupon_codes_dialog_${name}`);
    const send = async () => {
      const { isSuccessful } = await dispatch(
        underLoading(() => kuporaService.sendUserLoyaltyCouponCodeToEmail(userId, couponCode)),
      );
      dispatch(
        isSuccessful
          ? showMessageDialog(text('title_label'), text('description_label'), text('button'))
          : showGenericErrorDialog(),
      );
    };
    // The check takes a plain callback, so the promise of send is dropped on purpose; send reports
    // its outcome itself.
    dispatch(checkNetworkConnection(() => void send()));
  };
