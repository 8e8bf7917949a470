/** Keys of the week days; here the week starts on Sunday. */
export enum FootfallDailyChartDataDayOfWeek {
  SUN = 'SUN',
  MON = 'MON',
  TUE = 'TUE',
  WED = 'WED',
  THU = 'THU',
  FRI = 'FRI',
  SAT = 'SAT',
}

export interface FootfallChartPoint {
  x: number;
  y: number;
}

/** For each week day: x the hour of the day, y the usual occupancy in percent. */
export interface FootfallDailyChartData {
  data: Record<FootfallDailyChartDataDayOfWeek, FootfallChartPoint[]>;
}

/** x the week day, 0 for Sunday; y its usual occupancy in percent. */
export interface FootfallWeeklyChartData {
  data: FootfallChartPoint[];
}

/** x the month from 1, y its visitors. */
export interface FootfallYearlyChartData {
  data: { lastYear: FootfallChartPoint[]; currentYear: FootfallChartPoint[] };
}

/** One row an hour: "DAY-HOUR" the hour, "MON_OCCUPANCY" and so on "45%" or empty. */
export type FootfallDailyRowDTO = Record<string, unknown>;

/** One row a week day, Sunday last. */
export interface FootfallWeeklyRowDTO {
  WDAY_OCCUPANCY?: unknown;
}

/** One row a month, with last year's and this year's visitors: "402 317" or empty. */
export interface FootfallYearlyRowDTO {
  M: number;
  CapacityLY?: unknown;
  CapacityCY?: unknown;
}
