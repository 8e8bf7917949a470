import type { CalendarAnswer, CalendarEntry } from './calendar';
import { getCalendarDays } from './calendarDays';

export type { CalendarAnswer, CalendarEntry };

type Day = [number, number, number];
const toDay = (date: Date): Day => [date.getUTCFullYear(), date.getUTCMonth() + 1, date.getUTCDate()];

const getTimes = ({ allDay, startDate, endDate }: CalendarEntry) => {
  if (!allDay) return { start: Date.parse(startDate), end: Date.parse(endDate) };
  const { start, end } = getCalendarDays(startDate, endDate);
  return { start: toDay(start), end: toDay(end) };
};

/** A browser reaches no calendar, but every calendar opens such a file. */
const download = async (entry: CalendarEntry): Promise<void> => {
  const { createEvent } = await import('ics');
  const { title, url, notes } = entry;
  const { error, value } = createEvent({
    ...getTimes(entry),
    // A file that is opened twice changes the entry instead of adding another.
    uid: encodeURIComponent(`${entry.startDate} ${title}`),
    productId: 'centre-app',
    title,
    url,
    description: notes,
  });
  if (!value) throw error ?? new Error('No calendar file');

  const address = URL.createObjectURL(new Blob([value], { type: 'text/calendar;charset=utf-8' }));
  const link = document.createElement('a');
  link.href = address;
  link.download = `${title.replace(/[^\p{L}\p{N}]+/gu, ' ').trim() || 'evento'}.ics`;
  link.click();
  // The browser reads the file after the click.
  setTimeout(() => URL.revokeObjectURL(address), 60_000);
};

export const calendar = {
  addEventToCalendar: async (entry: CalendarEntry): Promise<CalendarAnswer> => {
    await download(entry);
    return 'saved';
  },
  saveEvent: download,
};
