import { navigateSmartParkingActiveParking } from '@/navigation/navigate';
import { showSnackbar } from '@/notices/snackbar';
import { underLoading } from '@/notices/underLoading';
import { getText } from '@/services/useText';
import type { StoreTask } from '@/store/appStore';
import { AlertType } from '@/store/dealsAndRewards/dealsAndRewardsTypes';
import { LoadingSelectors } from '@/store/loading/loadingSlice';
import { LoadingTypes } from '@/store/loading/loadingTypes';
import { SmartParkingSelectors } from '@/store/smartParking/smartParkingSlice';

import { isOngoing } from '../services/paymentMethods';
import { smartParkingService } from '../services/smartParkingService';
import { refreshParkingSessions } from './fetchParkingData';

/**
 * Uses a discount for the car that is parked. Gives whether the back end took it, and nothing when it was not asked:
 * without a parked car, or while something else is under way.
 */
export const applyDiscountCode =
  (barcode: string): StoreTask<Promise<boolean | undefined>> =>
  async (dispatch, getState) => {
    const session = SmartParkingSelectors.parkingSession(getState())?.find(isOngoing);
    if (!session || LoadingSelectors.isLoading(getState(), LoadingTypes.APP)) return undefined;
    const { isSuccessful, data } = await dispatch(
      underLoading(() => smartParkingService.applyDiscountCode({ uuid: session.uuid, barcode })),
    );
    return isSuccessful && data !== undefined && data !== null;
  };

/** Back at the running session, with what came of the discount. */
export const showDiscountResult =
  (discountApplied: boolean): StoreTask<void> =>
  (dispatch, getState) => {
    const text = (key: string) => getText(getState(), `smart_parking_discount_code_screen_toast_${key}`);
    navigateSmartParkingActiveParking({ discountApplied });
    const notice = discountApplied
      ? showSnackbar(text('success_label'), AlertType.SUCCESS, true, null, false, '')
      : showSnackbar(text('error_label'), AlertType.ERROR, true, null, false, text('error_title'));
    void dispatch(notice);
    if (discountApplied) void dispatch(refreshParkingSessions());
  };
