import { toDay } from './bookingTimes';
import type { QUVAUnitSlot } from './quvaRecords';
import { getSlotStart } from './slots';

/*
 * The cells of the older calendar, in which a unit's day is a row of times. All times of day are in UTC, as the back end
 * writes them; only the labels follow the phone's clock.
 */

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;

export type IndicatorType = 'available' | 'unavailable' | 'selected' | 'selected_but_unavailable';

export type CalendarCell = Pick<QUVAUnitSlot, 'startDate' | 'duration'>;

const startOfHour = (instant: number) => Math.floor(instant / HOUR) * HOUR;

interface OpeningSpan {
  startHour: number;
  endHour: number;
}

/** Every slot length from the opening hour, or from the coming hour, to the end of the day. */
export const getTimedCells = ({ startHour, endHour }: OpeningSpan, duration: number, now: number): CalendarCell[] => {
  if (!(duration > 0)) return [];
  const soon = now + HOUR;
  const isToday = toDay(soon) === toDay(startHour) && startOfHour(soon) >= startOfHour(startHour);
  const first = isToday ? startOfHour(soon) : startHour;
  const count = Math.max(Math.floor((endHour - first) / (duration * MINUTE)) + 1, 0);
  const cutOff = Math.floor((soon - duration * MINUTE) / MINUTE) * MINUTE;
  return Array.from({ length: count }, (_, index) => first + index * duration * MINUTE)
    .filter((instant) => instant >= cutOff)
    .map((instant) => ({ startDate: new Date(instant).toISOString().slice(11, 19), duration }));
};

/** Whether the last free slot of the day begins in an hour that has not begun. */
export const hasSlotsLeft = (freeSlots: QUVAUnitSlot[], day: number, now: number): boolean =>
  freeSlots.some((slot) => now < startOfHour(getSlotStart(day, slot)));

interface Selection {
  isOwnUnit: boolean;
  startTime?: number;
  endTime?: number;
}

/** How the cell of an instant looks; nothing for one of a person that began more than an hour ago. */
export const getIndicatorType = (
  instant: number,
  isFree: boolean,
  { isOwnUnit, startTime, endTime }: Selection,
  isPersonalShopper: boolean,
  now: number,
): IndicatorType | undefined => {
  if (isPersonalShopper && instant + HOUR < now) return undefined;
  const place = isPersonalShopper ? instant + HOUR : instant;
  const isSelected =
    isOwnUnit &&
    startTime !== undefined &&
    endTime !== undefined &&
    (isPersonalShopper ? place > startTime : place >= startTime) &&
    place < endTime + HOUR;
  if (isSelected) return isFree ? 'selected' : 'selected_but_unavailable';
  return isFree ? 'available' : 'unavailable';
};
