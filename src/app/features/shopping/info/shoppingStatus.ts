import type { Dayjs } from 'dayjs';

import { dayjs, ISO8601_COMPLETE_DATE_FORMAT, TIME_24H_1_FORMAT } from '@/services/dates';
import { englishWeekDays } from '@/services/weekDays';
import type {
  ShoppingInfo,
  ShoppingInfoSpecialHours,
  ShoppingInfoWeeklyHours,
  ShoppingOpeningHours,
} from '@/store/shopping/shoppingRecords';

type HoursEntry = ShoppingInfoSpecialHours | ShoppingInfoWeeklyHours;

/** Never true with a date that could not be read. */
const isBetween = (now: Dayjs, start: Dayjs, end: Dayjs) =>
  start.valueOf() <= now.valueOf() && now.valueOf() <= end.valueOf();

/** The hours that count on a day: the first special period that covers it, else all weekly entries that name it. */
export const getHoursEntries = (info: ShoppingInfo, now: Dayjs): HoursEntry[] => {
  const special = info.centerSpecialHoursList?.find(({ startDay, endDay }) =>
    isBetween(now, dayjs(startDay).startOf('day'), dayjs(endDay).endOf('day')),
  );
  if (special) return [special];
  const today = englishWeekDays[now.day()];
  return info.centerWeeklyHoursList?.filter(({ weekDays }) => weekDays?.includes(today)) ?? [];
};

export const getShoppingOpeningHours = ({
  isClosedAllDay,
  startHour,
  endHour,
}: HoursEntry): ShoppingOpeningHours | undefined =>
  !isClosedAllDay && startHour && endHour ? { startHour, endHour } : undefined;

/** Whether the centre is open now, by today's hours. Hours that end before they start run past midnight. */
export const getShoppingStatus = (hours: ShoppingOpeningHours | undefined, now: Dayjs): boolean => {
  if (!hours) return false;
  const day = now.format(ISO8601_COMPLETE_DATE_FORMAT);
  const [start, end] = [hours.startHour, hours.endHour].map((hour) =>
    dayjs(`${day} ${hour}`, `${ISO8601_COMPLETE_DATE_FORMAT} ${TIME_24H_1_FORMAT}`),
  );
  return isBetween(now, start, end.isBefore(start) ? end.add(1, 'day') : end);
};
