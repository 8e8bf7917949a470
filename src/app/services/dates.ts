import dayjs, { type ConfigType } from 'dayjs';
import 'dayjs/locale/de';
import 'dayjs/locale/en-gb';
import 'dayjs/locale/es';
import 'dayjs/locale/fr';
import 'dayjs/locale/it';
import portuguese from 'dayjs/locale/pt';
import 'dayjs/locale/pt-br';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import utc from 'dayjs/plugin/utc';

dayjs.extend(utc);
dayjs.extend(customParseFormat);
dayjs.extend(advancedFormat);

// The library's own list writes Saturday without its accent.
portuguese.weekdaysShort = ['dom', 'seg', 'ter', 'qua', 'qui', 'sex', 'sáb'];

/** The date library with the plugins and locales that the app uses; import it from here. */
export { dayjs };

export const ISO8601_COMPLETE_DATE_FORMAT = 'YYYY-MM-DD';
export const ISO8601_COMPLETE_DATE_TIME_1_FORMAT = 'YYYY-MM-DDTHH:mm:ss';
export const ISO8601_COMPLETE_DATE_TIME_2_FORMAT = 'YYYY-MM-DD HH:mm:ss';
export const ISO8601_COMPLETE_DATE_LOCAL_1_FORMAT = 'DD/MM/YYYY';
export const ISO8601_COMPLETE_DATE_LOCAL_2_FORMAT = 'DD MMM YYYY';
export const ISO8601_COMPLETE_DATE_LOCAL_3_FORMAT = 'DD MMMM YYYY';
export const ISO8601_COMPLETE_DATE_LOCAL_4_FORMAT = 'D/M/YYYY';
export const TIME_24H_1_FORMAT = 'HH:mm';
export const TIME_24H_2_FORMAT = 'HH:mm:ss';

/** Locale of every month and day name from now on; a name without data leaves the one before. */
export const setDateLocale = (name?: string) => {
  dayjs.locale(name);
};

/** In the phone's time zone; a number counts as Unix time in seconds. What cannot be read gives an empty text. */
export const getDateHourFormatted = (value: ConfigType, pattern: string): string => {
  if (value === undefined || value === null || value === '') return '';
  const date = Number.isFinite(value) ? dayjs.unix(value as number) : dayjs(value);
  return date.isValid() ? date.format(pattern) : '';
};

/** Duration as hours and minutes ("2h05"); numbers count as milliseconds. What cannot be read gives an empty text. */
export const calculateDateDifference = (start: ConfigType, end: ConfigType): string => {
  const minutes = dayjs(end).diff(dayjs(start), 'minute');
  return Number.isNaN(minutes) ? '' : `${Math.floor(minutes / 60)}h${String(minutes % 60).padStart(2, '0')}`;
};

/** The last day of a deal or coupon, which is told in UTC. What never ends, or cannot be read, gives an empty text. */
export const formatLastDay = (date: ConfigType, pattern: string): string => {
  const day = dayjs.utc(date ?? null);
  return day.isValid() ? day.format(pattern) : '';
};

export const formatExpiryDate = (date: ConfigType): string => formatLastDay(date, ISO8601_COMPLETE_DATE_LOCAL_2_FORMAT);
