import { dayjs } from './dates';

/** As back ends name them, whatever language the app speaks; places as `Date` counts them. */
export const englishWeekDays = ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat'] as const;

/** Name of a week day in the language of the dates, Sunday at 0: "ddd" for the short one, "dddd" for the whole. */
export const getWeekDayName = (index: number, pattern: 'ddd' | 'dddd'): string => dayjs().day(index).format(pattern);

/** The whole name as it stands by itself: some languages write it small within a sentence. */
export const getWeekDayTitle = (index: number): string => {
  const name = getWeekDayName(index, 'dddd');
  return `${name.charAt(0).toUpperCase()}${name.slice(1)}`;
};
