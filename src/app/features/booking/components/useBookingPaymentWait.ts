import { useRef } from 'react';

import { usePaymentWait } from '@/components/payment/usePaymentWait';
import { navigateQUVABookingResult } from '@/navigation/navigate';
import type { ParamsOf } from '@/navigation/routeParams';
import { useAppDispatch } from '@/store/hooks';

import { BookingStatus } from '../services/quvaRecords';
import { quvaService } from '../services/quvaService';
import { scheduleQUVABookingNotifications } from '../store/bookingReminders';

/** How long the visitor has to approve the payment. */
export const PAYMENT_SECONDS = 300;

const confirmedStates: string[] = [BookingStatus.LOCKED, BookingStatus.PAID, BookingStatus.STARTED];

interface BookingPaymentWait extends Omit<ParamsOf<'QUVABookingResult'>, 'type' | 'reason'> {
  /** Runs before the result shows. */
  onEnd?: () => void;
}

/** Waits until a booking is paid, refused or given up, and shows which. */
export const useBookingPaymentWait = ({ onEnd, bookingName, ...booking }: BookingPaymentWait) => {
  const dispatch = useAppDispatch();
  const hasReminders = useRef(false);

  const confirm = () => {
    onEnd?.();
    navigateQUVABookingResult({ ...booking, bookingName, type: 'success', reason: 'booking_confirmed' });
  };

  const fail = () => {
    onEnd?.();
    navigateQUVABookingResult({ ...booking, type: 'error', reason: 'booking_payment_error' });
  };

  const check = async () => {
    const { isSuccessful, data } = await quvaService.fetchBookingDetails(booking.bookingId ?? '');
    if (!isSuccessful || !data) return undefined;
    if (data.state === BookingStatus.CANCELED) return fail;
    if (!confirmedStates.includes(data.state)) return undefined;
    return () => {
      if (booking.quvaConfigType && !hasReminders.current) {
        hasReminders.current = true;
        void dispatch(scheduleQUVABookingNotifications(booking.quvaConfigType, data));
      }
      confirm();
    };
  };

  return usePaymentWait({ seconds: PAYMENT_SECONDS, check, onTimeOut: fail });
};
