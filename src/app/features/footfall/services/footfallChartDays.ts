/*
 * Converts a date to its week-day key, and a key to its place in the week.
 */
import { dayjs } from '@/services/dates';

import { FootfallDailyChartDataDayOfWeek } from './footfallRecords';

/**
 * Must keep the enum's order: dayjs numbers days from 0 for Sunday, and that number is the index
 * here.
 */
const days = Object.values(FootfallDailyChartDataDayOfWeek);

export const toFootfallChartDataDayOfWeek = (date: Parameters<typeof dayjs>[0]): FootfallDailyChartDataDayOfWeek =>
  days[dayjs(date).day()];

/** Sunday at 0. */
export const indexOfFootfallChartDataDayOfWeek = (day: string): number | undefined => {
  const index = days.findIndex((one) => one === day);
  return index < 0 ? undefined : index;
};
