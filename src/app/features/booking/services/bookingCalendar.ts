/*
 * Works out how the days of a booking calendar are marked and between which days a visitor can
 * pick. Without a group, or for a zone, only the chosen day is marked. Otherwise the days come
 * from two lists per unit, the free ones and all of them; what is in the second but not in the
 * first counts as taken. The marks go into one record step by step, so the order of the steps
 * decides which mark a day keeps.
 */
import { fromDay, toDay } from './bookingTimes';
import type { QUVAUnitDays } from './quvaRecords';
import type { ServiceGroup } from './serviceGroups';

/** "available" has free slots, "unavailable" only taken ones, "inactive" none at all. */
export type DayMark = 'available' | 'chosen' | 'unavailable' | 'inactive';

export interface CalendarDays {
  marks: Record<string, DayMark>;
  /** First and last day that can be picked; either may be open. */
  minDate?: string;
  maxDate?: string;
}

interface CalendarChoice {
  group?: ServiceGroup;
  /** Days are "YYYY-MM-DD". */
  chosenDay: string;
  today: string;
  unitId?: number;
  unitsFreeDays?: QUVAUnitDays[];
  unitsAllDays?: QUVAUnitDays[];
}

const DAY = 24 * 60 * 60 * 1000;

const allDatesOf = (list: QUVAUnitDays[] = []): string[] => list.flatMap(({ dates }) => dates ?? []);

const datesOf = (unitId: number | undefined, list: QUVAUnitDays[] = []): string[] =>
  list.find(({ id }) => id === unitId)?.dates ?? [];

/** Days written like this sort as texts. */
const firstOf = (dates: string[]): string | undefined => [...dates].sort()[0];
const lastOf = (dates: string[]): string | undefined => [...dates].sort().at(-1);

const everyDay = (first?: string, last?: string): string[] => {
  if (!first || !last) return [];
  // Both ends count: from the 8th to the 14th is a difference of 6 days and a length of 7. A last
  // day before the first gives 0 and so no days.
  const length = Math.max(Math.round((fromDay(last) - fromDay(first)) / DAY) + 1, 0);
  return Array.from({ length }, (_, index) => toDay(fromDay(first) + index * DAY));
};

const markDays = (marks: Record<string, DayMark>, days: string[], mark: DayMark) => {
  for (const day of days) marks[day] = mark;
};

/** How a month looks to a visitor who chooses a day for a service. */
export const getCalendarDays = ({
  group,
  chosenDay,
  today,
  unitId,
  unitsFreeDays,
  unitsAllDays,
}: CalendarChoice): CalendarDays => {
  const firstEntry = unitsFreeDays?.[0]?.dates ?? [];
  const isBySlots = group !== undefined && group !== 'zone';
  if (!isBySlots) return { marks: { [chosenDay]: 'chosen' }, minDate: today, maxDate: firstEntry.at(-1) };

  const isForAnybody = group !== 'event' && unitId === undefined;
  const free = isForAnybody ? allDatesOf(unitsFreeDays) : datesOf(unitId, unitsFreeDays);
  const all = isForAnybody ? allDatesOf(unitsAllDays) : datesOf(unitId, unitsAllDays);
  const taken = all.filter((day) => !free.includes(day));

  // Later marks win over earlier ones.
  const marks: Record<string, DayMark> = {};
  markDays(marks, free, 'available');
  // For a single unit the span below begins at its own first day, which may be later than today,
  // so today needs its own mark.
  if (!isForAnybody && !free.includes(today)) marks[today] = 'inactive';
  marks[chosenDay] = 'chosen';
  // Runs after the chosen mark, so a chosen day that is taken shows as unavailable.
  markDays(marks, taken, 'unavailable');
  if (all.length > 1) {
    const span = everyDay(isForAnybody ? today : firstOf(all), lastOf(all));
    markDays(
      marks,
      span.filter((day) => !free.includes(day) && !taken.includes(day)),
      'inactive',
    );
  }

  if (isForAnybody) return { marks, minDate: firstOf(free), maxDate: lastOf(free) };
  if (group === 'event' && unitsFreeDays) return { marks, minDate: firstEntry[0], maxDate: firstEntry.at(-1) };
  if (group !== 'event' && unitsFreeDays?.some(({ id }) => id === unitId)) {
    // These dates are read as they come, without firstOf and lastOf, so the unit's free days have
    // to be in ascending order for the limits to be right.
    return { marks, minDate: free[0], maxDate: free.at(-1) };
  }
  return { marks, minDate: today, maxDate: firstEntry.at(-1) };
};
