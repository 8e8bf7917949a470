import { navigateQUVABookingDetailsFromHistory } from '@/navigation/navigate';
import type { NavigationCallback } from '@/navigation/navigationCallback';
import { returnHere } from '@/navigation/returnHere';
import { showGenericErrorDialog } from '@/notices/dialogs';
import { underLoading } from '@/notices/underLoading';
import type { StoreTask } from '@/store/appStore';
import type { QUVAConfigType } from '@/store/config/configTypes';
import type { QUVABooking } from '@/store/quva/bookingRecords';

import { isOver } from '../services/bookingStates';
import { fetchBooking } from './fetchBooking';

interface HistoryEntry extends NavigationCallback {
  quvaConfigType?: QUVAConfigType;
  booking: QUVABooking;
}

/**
 * Opens what the visitor can still use. For a booking that is over it answers true: a summary says all about it. The
 * state in the list decides, because that is what the visitor has seen.
 */
export const openHistoryEntry =
  ({
    quvaConfigType,
    booking,
    navigationCallbackKey,
    navigationCallbackParams,
  }: HistoryEntry): StoreTask<Promise<boolean>> =>
  async (dispatch) => {
    const wayBack = returnHere();
    const fresh = await dispatch(underLoading(fetchBooking(quvaConfigType, booking)));
    if (!fresh) {
      dispatch(showGenericErrorDialog());
      return false;
    }
    if (isOver(booking.state)) return true;
    navigateQUVABookingDetailsFromHistory({
      navigationCallbackKey,
      navigationCallbackParams: { ...navigationCallbackParams, ...wayBack.navigationCallbackParams },
      quvaConfigType,
      ...fresh,
    });
    return false;
  };
