/**
 * The days of an all-day entry as calendars write them: from the first day up to, and not with, the day after the last.
 * Given are the local midnights of both.
 */
export const getCalendarDays = (startDate: string, endDate: string) => {
  const dayOf = (text: string, daysLater = 0) => {
    const date = new Date(text);
    return new Date(Date.UTC(date.getFullYear(), date.getMonth(), date.getDate() + daysLater));
  };
  return { start: dayOf(startDate), end: dayOf(endDate, 1) };
};
