/*
 * Feeds the centre's settings for a kind of service into the time calculations. Each task reads
 * the state when it is dispatched and returns its result at once, without changing the store.
 */
import type { RootState, StoreTask } from '@/store/appStore';
import type { QUVAConfigType } from '@/store/config/configTypes';
import type { BookingZonesConfig } from '@/store/config/remoteConfiguration';

import { type BookingTimes, getOpeningSpan, getTimesForDate, getTimesForStart } from '../services/bookingTimes';
import { getBookingSection } from './bookingSections';

/** A kind that the centre has not set up is never open. */
const notSetUp: BookingZonesConfig = {
  start_hour: '00:00',
  end_hour: '00:00',
  start_time_input_interval_minutes: 0,
  end_time_input_interval_minutes: 0,
  book_now_delay_minutes: 0,
};

/**
 * The later spread wins: a section that sets only some fields keeps the closed defaults for the
 * others, and a missing section leaves them all.
 */
const getHours = (state: RootState, kind?: QUVAConfigType): BookingZonesConfig => ({
  ...notSetUp,
  ...getBookingSection(state, kind)?.booking_zones,
});

/** The hours at which a service can be booked on the UTC day of an instant. */
export const getQUVAHours =
  (kind: QUVAConfigType | undefined, instant: number): StoreTask<{ startHour: number; endHour: number }> =>
  (_dispatch, getState) =>
    getOpeningSpan(getHours(getState(), kind), instant);

/**
 * The current time is read on dispatch, so the same date can give other times later.
 */
export const getQUVABookingTimesForSelectedDate =
  (kind: QUVAConfigType | undefined, date: number, bookNow: boolean): StoreTask<BookingTimes> =>
  (_dispatch, getState) =>
    getTimesForDate(getHours(getState(), kind), date, bookNow, Date.now());

/**
 * Needs no current time, as the start is already chosen.
 */
export const getQUVABookingTimesForSelectedStartTime =
  (
    kind: QUVAConfigType | undefined,
    date: number,
    startTime: number,
  ): StoreTask<Pick<BookingTimes, 'endTime' | 'endTimeOptions'>> =>
  (_dispatch, getState) =>
    getTimesForStart(getHours(getState(), kind), date, startTime);
