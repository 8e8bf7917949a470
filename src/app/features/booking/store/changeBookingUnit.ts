/*
 * Sends the change under the loading overlay, then shows either an error dialog or the result
 * screen.
 */
import { navigateQUVABookingResult } from '@/navigation/navigate';
import type { ParamsOf } from '@/navigation/routeParams';
import { showGenericErrorDialog } from '@/notices/dialogs';
import { underLoading } from '@/notices/underLoading';
import type { StoreTask } from '@/store/appStore';
import type { QUVAUnit } from '@/store/quva/bookingRecords';

import { quvaService } from '../services/quvaService';

/** Moves the booking that the booking screen was opened for to another unit. */
export const changeBookingUnit =
  (params: ParamsOf<'QUVABookingZones'>, unit?: QUVAUnit): StoreTask<Promise<void>> =>
  async (dispatch) => {
    const { changeBookingUnitData, navigationCallbackKey, navigationCallbackParams, quvaConfigType } = params;
    // Without change data the screen wasn't opened to move a booking, and without a unit there is
    // nowhere to move it: nothing is sent or shown.
    if (!changeBookingUnitData || !unit) return;
    const change = { ...changeBookingUnitData, unitId: unit.id };
    const { isSuccessful } = await dispatch(underLoading(() => quvaService.changeBookingUnit(change)));
    // The visitor stays on the screen and can choose again.
    if (!isSuccessful) {
      dispatch(showGenericErrorDialog());
      return;
    }
    // The booking keeps its id, and the callback is handed on unchanged from the screen's own
    // params.
    navigateQUVABookingResult({
      navigationCallbackKey,
      navigationCallbackParams,
      quvaConfigType,
      type: 'success',
      reason: 'booking_confirmed',
      bookingId: changeBookingUnitData.bookingId,
    });
  };
