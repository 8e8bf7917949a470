import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useHasFocus } from '@/components/screen/useHasFocus';
import { BookingStatus } from '@/features/booking/services/quvaRecords';
import { settle } from '@/navigation/settle';
import type { ParamsOf } from '@/navigation/routeParams';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { QUVASelectors } from '@/store/quva/quvaSlice';

import { fetchBooking } from '../store/fetchBooking';

/** The back end needs a moment to notice that a booking has started or ended. */
const BACK_END_PAUSE = 2000;

interface BookingRefresh {
  params: ParamsOf<'QUVABookingDetails'>;
  /** Holds refreshes back: a payment that is under way must not lose its screen. */
  isHeldBack: boolean;
  onStart: () => void;
  onFinished: () => void;
}

/**
 * Fetches the shown booking anew, one time after the other once its end has come, for as long as the screen is in view.
 * An answer for a screen that was covered meanwhile counts for nothing.
 */
export const useBookingRefresh = ({ params, isHeldBack, onStart, onFinished }: BookingRefresh) => {
  const { quvaConfigType, booking } = params;
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const hasFocus = useHasFocus();
  /** Another record after each of the regular loads. */
  const listed = useAppSelector(
    (state) =>
      quvaConfigType &&
      QUVASelectors.quvaVisitorReservations(state, quvaConfigType)?.find(({ uuid }) => uuid === booking.uuid),
  );
  const [isRefreshing, setIsRefreshing] = useState(false);
  const isRunning = useRef(false);
  const isWanted = useRef(false);

  useEffect(() => {
    // Also when the screen closes.
    const forget = () => {
      isWanted.current = false;
    };
    return hasFocus ? forget : undefined;
  }, [hasFocus]);

  const refresh = async () => {
    if (isRunning.current || isHeldBack) return;
    isRunning.current = true;
    isWanted.current = true;
    onStart();
    setIsRefreshing(true);
    await settle(BACK_END_PAUSE);
    const fresh = await dispatch(fetchBooking(quvaConfigType, booking));
    isRunning.current = false;
    setIsRefreshing(false);
    if (!fresh || !isWanted.current) return;
    navigation.setParams(fresh as never);
    if (fresh.booking.state === BookingStatus.FINISHED) onFinished();
  };

  // The one look at the countdown's end may have come too early, or was lost.
  const hasMissedStart = booking.state === BookingStatus.PAID && listed?.state === BookingStatus.STARTED;
  const refreshAfterStart = useEffectEvent(() => void refresh());
  useEffect(() => {
    if (hasFocus && hasMissedStart) refreshAfterStart();
  }, [hasFocus, hasMissedStart, listed]);

  const refreshAfterEnd = useEffectEvent(() => {
    if (Date.now() >= Date.parse(booking.endDate)) void refresh();
  });
  useEffect(() => {
    if (!hasFocus) return undefined;
    const timer = setInterval(() => refreshAfterEnd(), 1000);
    return () => clearInterval(timer);
  }, [hasFocus]);

  return { isRefreshing, refresh: () => void refresh() };
};
