import type { QUVABooking } from '@/store/quva/bookingRecords';

import { BookingStatus } from '../services/quvaRecords';
import { quvaService } from '../services/quvaService';

const paidStates: string[] = [BookingStatus.LOCKED, BookingStatus.PAID, BookingStatus.STARTED];

/** How the payment of a booking stands; "unknown" when the back end could not be asked. */
type BookingPayment = { state: 'refused' | 'open' | 'unknown' } | { state: 'paid'; booking: QUVABooking };

export const readBookingPayment = async (bookingId = ''): Promise<BookingPayment> => {
  const { isSuccessful, data: booking } = await quvaService.fetchBookingDetails(bookingId);
  if (!isSuccessful || !booking) return { state: 'unknown' };
  if (paidStates.includes(booking.state)) return { state: 'paid', booking };
  return { state: booking.state === BookingStatus.CANCELED ? 'refused' : 'open' };
};
