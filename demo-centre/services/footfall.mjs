/*
 * Computes three charts of how full the centre is from fixed curves: by hour, by weekday and by
 * month. A weekday takes the workday or weekend curve times its own strength. The clock matters
 * only for special opening days and for how far the current year has come.
 */
import { specialDayOf } from '../data/content.mjs';
import { expectedKey } from '../secrets.mjs';
import { defineService, requireKey } from './service.mjs';

/** How busy the centre usually is, in percent: workdays fill at lunch and after work, weekends in the afternoon. */
const workday = {
  9: 6,
  10: 15,
  11: 24,
  12: 41,
  13: 52,
  14: 38,
  15: 28,
  16: 31,
  17: 42,
  18: 55,
  19: 61,
  20: 53,
  21: 37,
  22: 20,
  23: 8,
};
/**
 * Needs the same hours as workday, whose keys the daily call uses for all seven days; a missing
 * one would show as "NaN%".
 */
const weekend = {
  9: 7,
  10: 19,
  11: 36,
  12: 52,
  13: 61,
  14: 63,
  15: 74,
  16: 83,
  17: 86,
  18: 79,
  19: 71,
  20: 64,
  21: 49,
  22: 33,
  23: 15,
};
/**
 * Must run from Monday, since the place in this table is the weekday given to isOpenAt. Friday at
 * 19 gives 61 * 1.28, shown as 78%.
 */
const days = {
  MON: [workday, 0.86],
  TUE: [workday, 0.84],
  WED: [workday, 0.92],
  THU: [workday, 1],
  FRI: [workday, 1.28],
  SAT: [weekend, 1.08],
  SUN: [weekend, 0.94],
};
const average = (usual) => Object.values(usual).reduce((sum, one) => sum + one, 0) / Object.keys(usual).length;

/** Whether the doors are open at an hour of the next day with this place in the week, from Monday. */
const isOpenAt = (now, weekday, hour) => {
  // getDay counts from Sunday as 0. On a Wednesday (3), Monday (0) gives 5 days ahead and
  // Wednesday (2) gives 0, today.
  const days = (weekday + 8 - now.getDay()) % 7;
  const special = specialDayOf(new Date(now.getFullYear(), now.getMonth(), now.getDate() + days));
  // Ordinary days count as open at every listed hour. The closing hour is excluded: closing at
  // 20:00 leaves 19 as the last. Minutes are ignored.
  return !special || (special.opens && hour >= parseInt(special.opens, 10) && hour < parseInt(special.closes, 10));
};

/** Visitors by month, in thousands. */
const months = [402, 378, 421, 446, 455, 438, 471, 462, 449, 480, 536, 688];

const percent = (number) => `${Math.min(97, Math.round(number))}%`;
/**
 * 402 with growth 1 becomes "402 317".
 */
const grouped = (thousands, growth) =>
  String(Math.round((thousands * 1000 + 317) * growth)).replace(/\B(?=(\d{3})+$)/g, ' ');

export const footfall = defineService({
  key: 'footfall_chart',
  refuse: requireKey('x-api-key', expectedKey('footfall_chart')),
  calls: {
    fetch_people_footfall_daily_chart_data: {
      method: 'GET',
      path: '/people/daily',
      answer: (centre) => ({
        body: Object.keys(workday).map((hour) => ({
          'DAY-HOUR': Number(hour),
          ...Object.fromEntries(
            Object.entries(days).map(([day, [usual, strength]], weekday) => [
              `${day}_OCCUPANCY`,
              percent(isOpenAt(centre.now(), weekday, hour) ? usual[hour] * strength : 0),
            ]),
          ),
        })),
      }),
    },
    fetch_people_footfall_weekly_chart_data: {
      method: 'GET',
      path: '/people/weekly',
      // Thursday averages about 34.07, and times 1.3 gives 44%.
      answer: () => ({
        body: Object.values(days).map(([usual, strength]) => ({
          WDAY_OCCUPANCY: percent(average(usual) * strength * 1.3),
        })),
      }),
    },
    fetch_people_footfall_yearly_chart_data: {
      method: 'GET',
      path: '/people/yearly',
      // Months still to come have an empty text; the current one already shows its full figure.
      answer: (centre) => ({
        body: months.map((thousands, month) => ({
          M: month + 1,
          CapacityLY: grouped(thousands, 1),
          CapacityCY: month <= centre.now().getMonth() ? grouped(thousands, 1.04 + (month % 3) / 50) : '',
        })),
      }),
    },
  },
});
