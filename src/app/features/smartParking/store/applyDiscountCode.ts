import { navigateSmartParkingActiveParking } from '@/navigation/navigate';
import { showNoInternetDialog } from '@/notices/dialogs';
import { showSnackbar } from '@/notices/snackbar';
import { underLoading } from '@/notices/underLoading';
import { isRefused } from '@/services/apiResponse';
import { getText } from '@/services/useText';
import type { StoreTask } from '@/store/appStore';
import { AlertType } from '@/store/dealsAndRewards/dealsAndRewardsTypes';
import { DialogSelectors } from '@/store/dialog/dialogSlice';
import { LoadingSelectors } from '@/store/loading/loadingSlice';
import { LoadingTypes } from '@/store/loading/loadingTypes';
import { NetInfoSelectors } from '@/store/netInfo/netInfoSlice';
import type { ParkingSession } from '@/store/smartParking/parkingRecords';
import { SmartParkingSelectors } from '@/store/smartParking/smartParkingSlice';

import { hasNewDiscount, isOngoing } from '../services/paymentMethods';
import { smartParkingService } from '../services/smartParkingService';
import { refreshParkingSessions } from './fetchParkingData';

/** What came of a discount; "unknown" when the answer was lost and the stay does not show whether it counts. */
export type DiscountOutcome = 'applied' | 'refused' | 'unknown';

const spendCode =
  (session: ParkingSession, barcode: string): StoreTask<Promise<DiscountOutcome>> =>
  async (dispatch, getState) => {
    const result = await smartParkingService.applyDiscountCode({ uuid: session.uuid, barcode });
    if (result.isSuccessful && result.data !== undefined && result.data !== null) return 'applied';
    // The answer may be lost and the code spent: then it is refused from here on, also when the phone itself sends it anew.
    await dispatch(refreshParkingSessions());
    const stay = SmartParkingSelectors.parkingSession(getState())?.find(({ uuid }) => uuid === session.uuid);
    if (stay && hasNewDiscount(session, stay)) return 'applied';
    return result.isSuccessful || isRefused(result) ? 'refused' : 'unknown';
  };

/**
 * Uses a discount for the car that is parked. Gives nothing when the back end was not asked: without a parked car or a
 * network, or while something else is under way.
 */
export const applyDiscountCode =
  (barcode: string): StoreTask<Promise<DiscountOutcome | undefined>> =>
  async (dispatch, getState) => {
    const state = getState();
    const session = SmartParkingSelectors.parkingSession(state)?.find(isOngoing);
    const isBusy = LoadingSelectors.isLoading(state, LoadingTypes.APP) || DialogSelectors.isShowingDialog(state);
    if (!session || isBusy) return undefined;
    if (!NetInfoSelectors.isNetworkConnected(state)) {
      dispatch(showNoInternetDialog());
      return undefined;
    }
    return dispatch(underLoading(spendCode(session, barcode)));
  };

/** Back at the running session, with what came of the discount. */
export const showDiscountResult =
  (outcome: DiscountOutcome): StoreTask<void> =>
  (dispatch, getState) => {
    const text = (key: string) => getText(getState(), `smart_parking_discount_code_screen_toast_${key}`);
    navigateSmartParkingActiveParking({ discountApplied: outcome === 'applied' });
    if (outcome === 'applied') {
      void dispatch(showSnackbar(text('success_label'), AlertType.SUCCESS, true, null, false, ''));
      void dispatch(refreshParkingSessions());
    } else if (outcome === 'refused') {
      void dispatch(showSnackbar(text('error_label'), AlertType.ERROR, true, null, false, text('error_title')));
    } else {
      const message = text('unknown_label') || getText(getState(), 'generic_error_dialog_description_label');
      void dispatch(showSnackbar(message, AlertType.ERROR, true, null, false, ''));
    }
  };
