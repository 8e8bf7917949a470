import { BookingStatus } from '@/features/booking/services/quvaRecords';
import { isUnderWay } from '@/features/mainTabs/services/visitorState';
import type { QUVABooking } from '@/store/quva/bookingRecords';

/** What the visitor needs in these days, the next one first. */
export const getActiveBookings = (bookings: QUVABooking[] | undefined, now: number): QUVABooking[] =>
  (bookings ?? [])
    .filter((booking) => isUnderWay(booking, booking.endDate, now))
    .sort((one, other) => (one.startDate < other.startDate ? -1 : Number(one.startDate > other.startDate)));

/** Whole seconds that are left until a time; 0 once it has passed. */
export const secondsUntil = (date: string | undefined, now: number): number =>
  Math.max(Math.floor((Date.parse(date ?? '') - now) / 1000), 0) || 0;

export enum BookingFilters {
  AVAILABLE = 'Disponível',
  ALL = 'Todos',
}

const availableStates: string[] = [BookingStatus.STARTED, BookingStatus.PAID];

export const filterBookings = (bookings: QUVABooking[], filter: BookingFilters): QUVABooking[] =>
  filter === BookingFilters.ALL ? bookings : bookings.filter(({ state }) => availableStates.includes(state));

const twoDigits = (number: number) => String(number).padStart(2, '0');

/** How long a booking lasts, such as "01h30". */
export const formatDuration = ({ startDate, endDate }: Pick<QUVABooking, 'startDate' | 'endDate'>): string => {
  const minutes = Math.floor((Date.parse(endDate) - Date.parse(startDate)) / 60_000) || 0;
  return `${twoDigits(Math.floor(minutes / 60))}h${twoDigits(minutes % 60)}`;
};

/** When an event starts on the phone's clock, such as "9h05". */
export const formatStart = ({ startDate }: Pick<QUVABooking, 'startDate'>): string => {
  const start = new Date(startDate);
  return `${start.getHours()}h${twoDigits(start.getMinutes())}`;
};

/** Whether a scanned code is that of a unit: its id stands there by itself, not as a part of another number. */
export const readUnitCode = (text: string, unitId: number): 'same' | 'inside' | undefined => {
  if (text === String(unitId)) return 'same';
  return new RegExp(`(^|\\D)${unitId}(\\D|$)`).test(text) ? 'inside' : undefined;
};
