import { useEffect, useState } from 'react';

import { useHasFocus } from '@/components/screen/useHasFocus';

import { findCouponEnd } from '../services/couponRules';

const SECOND = 1000;
const longestTimer = 2 ** 31 - 1;

const twoDigits = (number: number) => String(number).padStart(2, '0');

/**
 * Counts down the minutes for which a used coupon counts in the shop. The clock decides, so the time that the phone
 * slept is gone too. While the screen is covered only the end is noticed.
 */
export const useCouponClock = (useTime: string | undefined, minutes: number) => {
  const end = findCouponEnd(useTime, minutes);
  const hasFocus = useHasFocus();
  const [now, setNow] = useState(Date.now);

  useEffect(() => {
    const left = end - Date.now();
    if (Number.isNaN(end) || end < now) return undefined;
    const isShownLate = Math.floor(left / SECOND) !== Math.floor((end - now) / SECOND);
    const untilNextSecond = isShownLate ? 0 : (left % SECOND) + 1;
    const timer = setTimeout(() => setNow(Date.now()), Math.min(hasFocus ? untilNextSecond : left + 1, longestTimer));
    return () => clearTimeout(timer);
  }, [end, hasFocus, now]);

  const secondsLeft = Math.max(Math.floor((end - now) / SECOND), 0) || 0;
  return {
    /** Whether it still counts; false too when nobody knows since when it does. */
    isValid: end >= now,
    /** False without a time of use: then there is nothing to count. */
    isRunning: !Number.isNaN(end),
    hasFocus,
    secondsLeft,
    /** Minutes, also beyond an hour, and seconds. */
    label: `${twoDigits(Math.floor(secondsLeft / 60))}:${twoDigits(secondsLeft % 60)}`,
    /** Of the whole time, from 0 to 1. */
    passedShare: minutes > 0 ? 1 - secondsLeft / (minutes * 60) : 1,
  };
};
