import { expectedKey } from '../secrets.mjs';
import { defineService, requireKey } from './service.mjs';

/** How busy the centre usually is, in percent: by hour, for a quiet weekday; each day has its own strength. */
const hours = { 9: 6, 10: 18, 11: 30, 12: 47, 13: 58, 14: 46, 15: 38, 16: 42, 17: 52, 18: 64, 19: 68, 20: 60, 21: 44, 22: 24, 23: 9 };
const days = { MON: 0.78, TUE: 0.76, WED: 0.82, THU: 0.9, FRI: 1.16, SAT: 1.38, SUN: 1.2 };
/** Visitors by month, in thousands. */
const months = [402, 378, 421, 446, 455, 438, 471, 462, 449, 480, 536, 688];

const percent = (number) => `${Math.min(97, Math.round(number))}%`;
const grouped = (thousands, growth) =>
  String(Math.round((thousands * 1000 + 317) * growth)).replace(/\B(?=(\d{3})+$)/g, ' ');

export const footfall = defineService({
  key: 'footfall_chart',
  refuse: requireKey('x-api-key', expectedKey('footfall_chart')),
  calls: {
    fetch_people_footfall_daily_chart_data: {
      method: 'GET',
      path: '/people/daily',
      answer: () => ({
        body: Object.entries(hours).map(([hour, usual]) => ({
          'DAY-HOUR': Number(hour),
          ...Object.fromEntries(Object.entries(days).map(([day, strength]) => [`${day}_OCCUPANCY`, percent(usual * strength)])),
        })),
      }),
    },
    fetch_people_footfall_weekly_chart_data: {
      method: 'GET',
      path: '/people/weekly',
      answer: () => ({ body: Object.values(days).map((strength) => ({ WDAY_OCCUPANCY: percent(52 * strength) })) }),
    },
    fetch_people_footfall_yearly_chart_data: {
      method: 'GET',
      path: '/people/yearly',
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
