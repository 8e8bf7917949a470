import {
  dayjs,
  ISO8601_COMPLETE_DATE_FORMAT,
  ISO8601_COMPLETE_DATE_LOCAL_2_FORMAT,
  TIME_24H_1_FORMAT,
} from '@/services/dates';
import type { BookingZonesConfig } from '@/store/config/remoteConfiguration';

/*
 * When a service can be booked. Instants are milliseconds; a day that the visitor picks is 00:00 UTC of that day. The
 * configured hours are times on the phone's clock, as it goes on the day that is asked for.
 */

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;

/** A time that is offered. */
export interface QUVABookingTimeOption {
  /** The instant, ISO 8601 in UTC. */
  id: string;
  /** Its time of day, "HH:mm". */
  name: string;
}

export interface BookingTimes {
  date: number;
  /** The first that is offered; none late in the day. */
  startTime?: number;
  endTime?: number;
  startTimeOptions: QUVABookingTimeOption[];
  endTimeOptions: QUVABookingTimeOption[];
  /** The configured hours cannot be read, such as "9h": nobody knows whether something is free. */
  areHoursUnreadable?: boolean;
}

export const startOfUtcDay = (instant: number): number => Math.floor(instant / DAY) * DAY;

const toMinute = (instant: number): number => Math.floor(instant / MINUTE) * MINUTE;

/** "YYYY-MM-DD" in UTC, as days travel. */
export const toDay = (instant: number): string => dayjs.utc(instant).format(ISO8601_COMPLETE_DATE_FORMAT);

export const fromDay = (day: string): number => dayjs.utc(day).valueOf();

/** The day as it is read. A picked day is a day of the calendar, which no time zone moves. */
export const formatBookingDay = (instant?: number): string => {
  if (instant === undefined) return '';
  const date = instant === startOfUtcDay(instant) ? dayjs.utc(instant) : dayjs(instant);
  return date.format(ISO8601_COMPLETE_DATE_LOCAL_2_FORMAT);
};

/** On the phone's clock; nothing for a missing time. */
export const formatBookingTime = (instant?: number): string =>
  instant === undefined ? '' : dayjs(instant).format(TIME_24H_1_FORMAT);

const toOption = (instant: number): QUVABookingTimeOption => ({
  id: new Date(instant).toISOString(),
  name: formatBookingTime(instant),
});

/** From the first to the last instant, both included. A configuration without a step offers nothing. */
const everyMinutes = (minutes: number, first: number, last: number): number[] => {
  const step = minutes * MINUTE;
  return step > 0 && last >= first
    ? Array.from({ length: Math.floor((last - first) / step) + 1 }, (_, index) => first + index * step)
    : [];
};

/**
 * When it is "HH:mm" on the phone's clock on a day of the calendar, given by its 00:00 UTC. Around a change of the clocks
 * the hour decides, not the day: its midnight may still go by the old time.
 */
const getInstant = (day: number, time: string): number => {
  const [hours = 0, minutes = 0] = String(time).split(':').map(Number);
  const inUtc = day + (hours * 60 + minutes) * MINUTE;
  const withOffsetAt = (instant: number) => inUtc - dayjs(instant).utcOffset() * MINUTE;
  return withOffsetAt(withOffsetAt(inUtc));
};

/** The bookable hours of the UTC day that holds an instant. They may end on the next day. */
export const getOpeningSpan = (hours: BookingZonesConfig, instant: number) => {
  const day = startOfUtcDay(instant);
  const startHour = getInstant(day, hours.start_hour);
  const endHour = getInstant(day, hours.end_hour);
  return { startHour, endHour: endHour > startHour ? endHour : getInstant(day + DAY, hours.end_hour) };
};

/** West of UTC the next day has begun there before the visitor's own is over: until then their own counts. */
const toBookingDate = (instant: number): number => {
  const day = startOfUtcDay(instant);
  if (instant === day) return day;
  const ownDay = startOfUtcDay(instant + dayjs(instant).utcOffset() * MINUTE);
  return ownDay < day ? ownDay : toMinute(instant);
};

/** Each a whole step longer than the one before, up to the end of the day's hours. */
const getEndTimes = (hours: BookingZonesConfig, startTime: number, endHour: number): number[] => {
  const step = hours.end_time_input_interval_minutes;
  return everyMinutes(step, startTime + step * MINUTE, endHour);
};

/**
 * The times offered on a day; when too little of it is left, on the next one. `bookNow` adds a start in a few minutes,
 * before those of the clock's grid.
 */
export const getTimesForDate = (
  hours: BookingZonesConfig,
  instant: number,
  bookNow: boolean,
  currentTime: number,
): BookingTimes => {
  const now = toMinute(currentTime);
  const shortest = hours.end_time_input_interval_minutes * MINUTE;
  let date = startOfUtcDay(instant) > now ? startOfUtcDay(instant) : toBookingDate(instant);
  let span = getOpeningSpan(hours, date);
  if (span.endHour < now + shortest) {
    date = startOfUtcDay(date) + DAY;
    span = getOpeningSpan(hours, date);
  }

  // A picked day counts from its first hour, but nothing begins in the past.
  const earliest = date === startOfUtcDay(date) ? now : date;
  const soon = now + hours.book_now_delay_minutes * MINUTE;
  const grid = everyMinutes(hours.start_time_input_interval_minutes, span.startHour, span.endHour - shortest).filter(
    (time) => time >= earliest && (!bookNow || time > soon),
  );
  const startTimes = bookNow && soon > span.startHour ? [soon, ...grid] : grid;
  const startTime = startTimes[0];
  const endTimes = startTime === undefined ? [] : getEndTimes(hours, startTime, span.endHour);
  return {
    date,
    startTime,
    endTime: endTimes[0],
    startTimeOptions: startTimes.map(toOption),
    endTimeOptions: endTimes.map(toOption),
    ...(Number.isNaN(span.startHour + span.endHour) && { areHoursUnreadable: true }),
  };
};

/** Whether the last start that was offered has passed, as on a screen that stayed open over night. */
export const isNoStartLeft = ({ startTimeOptions }: BookingTimes, currentTime: number): boolean =>
  startTimeOptions.length > 0 && startTimeOptions.every(({ id }) => Date.parse(id) < toMinute(currentTime));

/** The ends offered after a start that the visitor has chosen. */
export const getTimesForStart = (
  hours: BookingZonesConfig,
  date: number,
  startTime: number,
): Pick<BookingTimes, 'endTime' | 'endTimeOptions'> => {
  const endTimes = getEndTimes(hours, startTime, getOpeningSpan(hours, date).endHour);
  return { endTime: endTimes[0], endTimeOptions: endTimes.map(toOption) };
};
