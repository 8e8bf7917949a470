/*
 * Turns raw chart rows into points in drawing order. Daily and yearly rows go through one helper
 * that drops unusable rows and sorts by place, while weekly points take their place from the
 * position of the row.
 */
import { mapRecords, readNumber } from '@/services/outsideData';

import {
  type FootfallChartPoint,
  type FootfallDailyChartData,
  FootfallDailyChartDataDayOfWeek,
  type FootfallDailyRowDTO,
  type FootfallWeeklyChartData,
  type FootfallWeeklyRowDTO,
  type FootfallYearlyChartData,
  type FootfallYearlyRowDTO,
} from './footfallRecords';

/**
 * Text that is no number gives NaN, which becomes 0: "busy" is drawn at 0 instead of breaking the
 * chart.
 */
const toNumber = (text: string): number => Number(text) || 0;

/**
 * Number ignores outer spaces, so " 4.5 %%" loses its signs and reads as 4.5.
 */
const readPercent = (text: string) => toNumber(text.replace(/%+$/, ''));

/** Groups of digits stand apart. */
const readCount = (text: string) => toNumber(text.replace(/\s/g, ''));

const byPlace = (one: FootfallChartPoint, other: FootfallChartPoint) => one.x - other.x;

/** The points of the rows that have a place and a value; of values, anything but a text is none. */
const toPoints = <Row>(
  rows: Row[],
  placeOf: (row: NonNullable<Row>) => unknown,
  valueOf: (row: NonNullable<Row>) => unknown,
  read: (text: string) => number,
): FootfallChartPoint[] =>
  mapRecords(rows, (row) => {
    // An empty value drops the point, whereas unreadable text keeps it at 0.
    const [x, value] = [readNumber(placeOf(row)), valueOf(row)];
    return x !== undefined && typeof value === 'string' && value ? [{ x, y: read(value) }] : [];
  })
    .flat()
    .sort(byPlace);

/**
 * Starts from the enum and not from the rows, so every day has a list, if only an empty one.
 */
export const mapFetchPeopleFootfallDailyChartDataResponse = (rows: FootfallDailyRowDTO[]): FootfallDailyChartData => ({
  data: Object.fromEntries(
    Object.values(FootfallDailyChartDataDayOfWeek).map((day) => [
      day,
      toPoints(
        rows,
        (row) => row['DAY-HOUR'],
        (row) => row[`${day}_OCCUPANCY`],
        readPercent,
      ),
    ]),
  ) as FootfallDailyChartData['data'],
});

/** The back end's week ends with Sunday, the chart's begins with it. */
export const mapFetchPeopleFootfallWeeklyChartDataResponse = (
  rows: FootfallWeeklyRowDTO[],
): FootfallWeeklyChartData => ({
  data: [...rows.slice(-1), ...rows.slice(0, -1)].map((row, x) => ({
    x,
    y: readPercent(String(row?.WDAY_OCCUPANCY ?? '')),
  })),
});

/**
 * Each year is filtered by itself: a month with "402 317" and "" appears in last year's series
 * only.
 */
export const mapFetchPeopleFootfallYearlyChartDataResponse = (
  rows: FootfallYearlyRowDTO[],
): FootfallYearlyChartData => ({
  data: {
    lastYear: toPoints(
      rows,
      (row) => row.M,
      (row) => row.CapacityLY,
      readCount,
    ),
    currentYear: toPoints(
      rows,
      (row) => row.M,
      (row) => row.CapacityCY,
      readCount,
    ),
  },
});
