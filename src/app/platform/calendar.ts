import { getCalendars, getDefaultCalendarSync, requestCalendarPermissions } from 'expo-calendar';
import { createEventInCalendarAsync } from 'expo-calendar/legacy';
import { Platform } from 'react-native';

import { getCalendarDays } from './calendarDays';

export interface CalendarEntry {
  title: string;
  /** ISO 8601; of an all-day entry the midnight with which its first day begins. */
  startDate: string;
  /** ISO 8601; of an all-day entry the midnight with which its last day begins. */
  endDate: string;
  allDay?: boolean;
  notes?: string;
  /** Only iOS has a field for it. */
  url?: string;
}

export type CalendarAnswer = 'saved' | 'cancelled' | 'refused';

const isIOS = Platform.OS === 'ios';

/** Android reads the days of an all-day entry in UTC: local midnights would lie on the day before. */
const toSystemEntry = (entry: CalendarEntry) => {
  if (isIOS || !entry.allDay) return entry;
  const { start, end } = getCalendarDays(entry.startDate, entry.endDate);
  return { ...entry, startDate: start, endDate: end, timeZone: 'UTC' };
};

/** Since version 17 the dialog of iOS needs no permission; that of Android never did. */
const isDialogFree = !isIOS || Number.parseInt(String(Platform.Version), 10) >= 17;

const mayWrite = async () => (await requestCalendarPermissions(true)).granted;

const findCalendar = async () => {
  if (isIOS) return getDefaultCalendarSync();
  const writable = (await getCalendars()).filter(({ allowsModifications }) => allowsModifications);
  return writable.find(({ isPrimary }) => isPrimary) ?? writable[0];
};

export const calendar = {
  /** Shows the phone's own dialog for a new entry, filled in. Android does not tell what the visitor did there. */
  addEventToCalendar: async (entry: CalendarEntry): Promise<CalendarAnswer> => {
    if (!isDialogFree && !(await mayWrite())) return 'refused';
    const { action } = await createEventInCalendarAsync(toSystemEntry(entry));
    return action === 'canceled' || action === 'deleted' ? 'cancelled' : 'saved';
  },

  /** Saves an entry without a dialog; asks for the permission first. Rejects when nothing was saved. */
  saveEvent: async (entry: CalendarEntry): Promise<void> => {
    const target = (await mayWrite()) ? await findCalendar() : undefined;
    if (!target) throw new Error('There is no calendar to write to.');
    await target.createEvent(toSystemEntry(entry));
  },
};
