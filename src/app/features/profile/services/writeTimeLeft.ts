/*
 * Writes the time left until a date as a countdown that never falls below zero.
 */
import { dayjs } from '@/services/dates';

const twoDigits = (number: number) => String(number).padStart(2, '0');

/** Hours, minutes and seconds until a date: "05:09:00". */
export const writeTimeLeft = (date: string | undefined, now: number): string => {
  // A missing date becomes null, which dayjs takes as invalid; its difference is NaN and `|| 0`
  // makes it zero. A past date gives a negative difference, which `Math.max` lifts to zero.
  const seconds = Math.max(dayjs(date ?? null).diff(now, 'second') || 0, 0);
  // Hours aren't cut at a day: 90000 seconds give "25:00:00".
  return [Math.floor(seconds / 3600), Math.floor(seconds / 60) % 60, seconds % 60].map(twoDigits).join(':');
};
