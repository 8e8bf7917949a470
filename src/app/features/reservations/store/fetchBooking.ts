import { quvaService } from '@/features/booking/services/quvaService';
import { canExtendQUVABooking } from '@/features/booking/store/canExtendQUVABooking';
import type { StoreTask } from '@/store/appStore';
import type { QUVAConfigType } from '@/store/config/configTypes';
import type { QUVABooking } from '@/store/quva/bookingRecords';

export interface FreshBooking {
  booking: QUVABooking;
  canExtendBooking: boolean;
}

/** A booking as it stands now, and whether it can go on after its end; nothing when it cannot be had. */
export const fetchBooking =
  (kind: QUVAConfigType | undefined, booking: QUVABooking): StoreTask<Promise<FreshBooking | undefined>> =>
  async (dispatch) => {
    const [details, extension] = await Promise.allSettled([
      quvaService.fetchBookingDetails(booking.uuid),
      kind ? dispatch(canExtendQUVABooking(kind, booking)) : false,
    ]);
    const found = details.status === 'fulfilled' && details.value.isSuccessful ? details.value.data : undefined;
    return found && { booking: found, canExtendBooking: extension.status === 'fulfilled' && extension.value };
  };
