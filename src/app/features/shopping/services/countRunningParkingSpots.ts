/*
 * Counts the visitor's parking reservations in a running state, with 0 when the store holds none.
 */
import type { RootState } from '@/store/appStore';
import { QUVAConfigType } from '@/store/config/configTypes';
import { QUVASelectors } from '@/store/quva/quvaSlice';

/**
 * Compared exactly; bookings in any other state are left out.
 */
const runningStates = ['paid', 'started', 'locked'];

/** How many reserved parking spots the visitor has now. */
export const countRunningParkingSpots = (state: RootState): number =>
  (QUVASelectors.quvaVisitorReservations(state, QUVAConfigType.PARKING_SPOT) ?? []).filter((booking) =>
    runningStates.includes(booking.state),
  ).length;
