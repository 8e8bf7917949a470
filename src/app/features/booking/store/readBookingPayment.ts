import type { QUVABooking } from '@/store/quva/bookingRecords';

import { BookingStatus } from '../services/quvaRecords';
import { quvaService } from '../services/quvaService';

/** Whoever comes back late from the bank's app may find their booking over. */
const paidStates: string[] = [BookingStatus.LOCKED, BookingStatus.PAID, BookingStatus.STARTED, BookingStatus.FINISHED];

export const isPaid = ({ state }: QUVABooking): boolean => paidStates.includes(state);

/** How the payment of a booking stands; "unknown" when the back end could not be asked. */
type BookingPayment = { state: 'refused' | 'open' | 'unknown' } | { state: 'paid'; booking: QUVABooking };

export const readBookingPayment = async (bookingId = ''): Promise<BookingPayment> => {
  const { isSuccessful, data: booking } = await quvaService.fetchBookingDetails(bookingId);
  if (!isSuccessful || !booking) return { state: 'unknown' };
  if (isPaid(booking)) return { state: 'paid', booking };
  return { state: booking.state === BookingStatus.CANCELED ? 'refused' : 'open' };
};
