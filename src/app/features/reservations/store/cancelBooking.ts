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

/** A canceled booking takes along what would have reminded of it. */
const showCanceled =
  (cancellation: Cancellation, ownScreen?: string): StoreTask<void> =>
  (dispatch) => {
    const { quvaConfigType, booking } = cancellation;
    if (quvaConfigType) void dispatch(cancelQUVABookingNotification(quvaConfigType, booking.uuid));
    // In place of the booking's own screen: the way back must not lead to what is gone.
    navigationService.close(ownScreen);
    navigateQUVABookingResult({ ...resultOf(cancellation), type: 'success', reason: 'booking_canceled' });
  };

/** True also when the answer was lost, or when another phone was quicker: the booking itself tells. */
const cancelAndCheck = async (bookingId: string): Promise<boolean> => {
  const { isSuccessful } = await quvaService.cancelBooking(bookingId);
  if (isSuccessful) return true;
  const { data } = await quvaService.fetchBookingDetails(bookingId);
  return data?.state === BookingStatus.CANCELED;
};

/** Cancels a booking at once. */
export const cancelBooking =
  (cancellation: Cancellation, ownScreen = getOwnScreen()): StoreTask<Promise<void>> =>
  async (dispatch, getState) => {
    if (await dispatch(underLoading(() => cancelAndCheck(cancellation.booking.uuid)))) {
      dispatch(showCanceled(cancellation, ownScreen));
      return;
    }
    const key = 'quva_booking_details_cancel_error_dialog_description_label';
    dispatch(showErrorDialog(null, getText(getState(), key)));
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
    } else if (data.state === BookingStatus.CANCELED) {
      dispatch(showCanceled(cancellation, ownScreen));
    } else if (data.state === BookingStatus.PAID || getServiceGroup(quvaConfigType) === 'event') {
      await dispatch(cancelBooking(cancellation, ownScreen));
    } else {
      navigateQUVABookingResult({ ...resultOf(cancellation), type: 'error', reason: 'booking_canceled_error' });
    }
  };
