/*
 * Follows the payment of one booking and opens the result screen that fits its outcome.
 * `usePaymentWait` runs the waiting, while this hook supplies the check and the endings; each
 * ending runs `onEnd` first and then navigates.
 */
import { useRef } from 'react';

import { type PaymentStanding, usePaymentWait } from '@/components/payment/usePaymentWait';
import { navigateQUVABookingResult } from '@/navigation/navigate';
import type { ParamsOf } from '@/navigation/routeParams';
import { useAppDispatch } from '@/store/hooks';

import { scheduleQUVABookingNotifications } from '../store/bookingReminders';
import { readBookingPayment } from '../store/readBookingPayment';

/** How long the visitor has to approve the payment. */
export const PAYMENT_SECONDS = 300;

/**
 * `type` and `reason` are left out because the endings set them.
 */
interface BookingPaymentWait extends Omit<ParamsOf<'QUVABookingResult'>, 'type' | 'reason'> {
  /** Runs before the result shows. */
  onEnd?: () => void;
}

/** Waits until a booking is paid, refused or given up, and shows which. */
export const useBookingPaymentWait = ({ onEnd, bookingName, ...booking }: BookingPaymentWait) => {
  const dispatch = useAppDispatch();
  // Kept in a ref, so it lasts across renders without causing one.
  const hasReminders = useRef(false);

  const confirm = () => {
    onEnd?.();
    navigateQUVABookingResult({ ...booking, bookingName, type: 'success', reason: 'booking_confirmed' });
  };

  // Serves a refused payment and one whose time ran out alike.
  const fail = () => {
    onEnd?.();
    navigateQUVABookingResult({ ...booking, bookingName, type: 'error', reason: 'booking_payment_error' });
  };

  const leaveOpen = () => {
    onEnd?.();
    navigateQUVABookingResult({ ...booking, type: 'error', reason: 'booking_unconfirmed' });
  };

  // Returns an ending without running it, or the payment's state when it is neither paid nor
  // refused.
  const check = async (): Promise<PaymentStanding> => {
    const payment = await readBookingPayment(booking.bookingId);
    if (payment.state === 'refused') return fail;
    if (payment.state !== 'paid') return payment.state;
    return () => {
      // The mark is set before the dispatch, so running this ending again schedules no second set
      // of reminders. Without a config type there are none, but the booking is still confirmed.
      if (booking.quvaConfigType && !hasReminders.current) {
        hasReminders.current = true;
        void dispatch(scheduleQUVABookingNotifications(booking.quvaConfigType, payment.booking));
      }
      confirm();
    };
  };

  return usePaymentWait({ seconds: PAYMENT_SECONDS, check, onTimeOut: fail, onUnknown: leaveOpen });
};
