import { BookingStatus } from '@/features/booking/services/quvaRecords';
import { quvaService } from '@/features/booking/services/quvaService';
import { getServiceGroup } from '@/features/booking/services/serviceGroups';
import { cancelQUVABookingNotification } from '@/features/booking/store/bookingReminders';
import { navigateQUVABookingResult } from '@/navigation/navigate';
import { navigationService } from '@/navigation/navigationService';
import type { ParamsOf } from '@/navigation/routeParams';
import { showErrorDialog, showGenericErrorDialog } from '@/notices/dialogs';
import { underLoading } from '@/notices/underLoading';
import { getText } from '@/services/useText';
import type { StoreTask } from '@/store/appStore';

type Cancellation = ParamsOf<'QUVABookingDetailsCancel'>;

const resultOf = ({ navigationCallbackKey, navigationCallbackParams, quvaConfigType, booking }: Cancellation) => ({
  navigationCallbackKey,
  navigationCallbackParams,
  quvaConfigType,
  bookingId: booking.uuid,
});

const getOwnScreen = () => navigationService.getCurrentRoute()?.key;

/** Cancels a booking at once, and what would have reminded of it. */
export const cancelBooking =
  (cancellation: Cancellation, ownScreen = getOwnScreen()): StoreTask<Promise<void>> =>
  async (dispatch, getState) => {
    const { quvaConfigType, booking } = cancellation;
    const { isSuccessful } = await dispatch(underLoading(() => quvaService.cancelBooking(booking.uuid)));
    if (!isSuccessful) {
      const key = 'quva_booking_details_cancel_error_dialog_description_label';
      dispatch(showErrorDialog(null, getText(getState(), key)));
      return;
    }
    if (quvaConfigType) void dispatch(cancelQUVABookingNotification(quvaConfigType, booking.uuid));
    // In place of the booking's own screen: the way back must not lead to what is gone.
    navigationService.close(ownScreen);
    navigateQUVABookingResult({ ...resultOf(cancellation), type: 'success', reason: 'booking_canceled' });
  };

/** Cancels what can still be canceled by now: only events also once they have begun. */
export const cancelFreshBooking =
  (cancellation: Cancellation): StoreTask<Promise<void>> =>
  async (dispatch) => {
    const { quvaConfigType, booking } = cancellation;
    // A link may open another screen while the booking is fetched.
    const ownScreen = getOwnScreen();
    const { isSuccessful, data } = await dispatch(underLoading(() => quvaService.fetchBookingDetails(booking.uuid)));
    if (!isSuccessful || !data) {
      dispatch(showGenericErrorDialog());
    } else if (data.state === BookingStatus.PAID || getServiceGroup(quvaConfigType) === 'event') {
      await dispatch(cancelBooking(cancellation, ownScreen));
    } else {
      navigateQUVABookingResult({ ...resultOf(cancellation), type: 'error', reason: 'booking_canceled_error' });
    }
  };
