/*
 * Turns one opening-hours row of the back end into a record with its days, its hours and a ready
 * line of text. The mapper takes the templates from the app store, looks up the row's day names in
 * the configured `day_name_map` and turns the numbers into short names in the current locale. The
 * label is then filled in two steps, first the days and the hours, then both into one line. Locale
 * and configuration are read while mapping, so a finished label keeps the language it was made in.
 */
import { dayjs } from '@/services/dates';
import { readText } from '@/services/outsideData';
import { getLUMOAPIService } from '@/services/serviceRegistry';
import { fillPlaceholders } from '@/services/texts';
import { getWeekDayName } from '@/services/weekDays';
import { appStore } from '@/store/appStore';
import { ConfigSelectors } from '@/store/config/configSlice';
import type { StoreOpeningHours } from '@/store/data/storeRecords';

import type { StoreOpeningHoursDTO } from './storeRecords';

type Template =
  | 'same_day_format'
  | 'two_days_format'
  | 'several_days_format'
  | 'hours_format'
  | 'closed_day_hours_format'
  | 'label_format';

const daysOfTheWeek = 7;
const closedAllDay = '00:00';

const getTemplates = (): Record<Template, string> => {
  const templates = ConfigSelectors.translationsConfig(
    appStore.getState(),
  )?.store_details_screen_opening_hours_item_label;
  if (!templates) throw new TypeError('There are no texts for opening hours.');
  return templates as Record<Template, string>;
};

/** Short name in the language of the app; a whole week counts from the day on which its weeks begin. */
const weekDayByIndex = (index: number | undefined, isWholeWeek: boolean): string | undefined => {
  if (index === undefined) return undefined;
  // With `weekStart` 1, a whole week's index 0 becomes 1 and index 6 becomes (6 + 1) % 7 = 0.
  // Shorter lists keep their own days, so nothing is shifted there.
  const firstDay = isWholeWeek ? (dayjs.Ls[dayjs.locale()]?.weekStart ?? 0) : 0;
  return getWeekDayName((index + firstDay) % daysOfTheWeek, 'ddd');
};

const _getOpeningHoursLabel = (
  templates: Record<Template, string>,
  { days, startDay, endDay, startHour, endHour }: StoreOpeningHours,
): string | undefined => {
  // A first or last day without a known name leaves the row without a label, but the row itself is
  // kept.
  if (!startDay || !endDay) return undefined;
  const range = days.length === 2 ? templates.two_days_format : templates.several_days_format;
  // The names decide before the count does: "Mo,Mo" has two entries but is written as one day.
  const dayFormat =
    startDay === endDay
      ? fillPlaceholders(templates.same_day_format, { day: startDay })
      : fillPlaceholders(range, { startDay, endDay });
  const hourFormat =
    startHour && endHour
      ? fillPlaceholders(templates.hours_format, { startHour, endHour })
      : templates.closed_day_hours_format;
  return fillPlaceholders(templates.label_format, { dayFormat, hourFormat });
};

/** Fails when the configuration has no texts for the line. */
export const mapFetchStoresOpeningHoursResponse = (row: StoreOpeningHoursDTO): StoreOpeningHours => {
  const templates = getTemplates();
  const dayNumbers = getLUMOAPIService()?.endpoints.fetch_stores_opening_hours?.day_name_map;
  // Splitting gives at least one entry even when the name is missing, so `days[0]` below is there.
  const days = (readText(row.day_name) ?? '').split(',');
  const nameOf = (day: string) => weekDayByIndex(dayNumbers?.[day], days.length === daysOfTheWeek);
  const [start, end] = [readText(row.start), readText(row.end)];
  // Only the start decides: "00:00" to "23:59" counts as closed, while "10:00" to "00:00" keeps
  // both hours.
  const isClosed = start === closedAllDay;

  const openingHours: StoreOpeningHours = {
    id: row.id,
    scheduleId: row.schedule_id,
    days,
    startHour: (!isClosed && start) || undefined,
    endHour: (!isClosed && end) || undefined,
    startDay: nameOf(days[0]),
    endDay: nameOf(days[days.length - 1]),
  };
  return { ...openingHours, label: _getOpeningHoursLabel(templates, openingHours) };
};
