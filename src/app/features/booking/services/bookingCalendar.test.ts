/*
 * Checks the marks and the first and last day that getCalendarDays gives for zone, consultation
 * and event services, with days of one month written as bare numbers. The cases go through read,
 * which takes the 8th as today and the 10th as the chosen day unless a case overrides them.
 */
import { getCalendarDays } from './bookingCalendar';
import type { QUVAUnitDays } from './quvaRecords';

const day = (number: number) => `2026-05-${String(number).padStart(2, '0')}`;
const days = (id: number, ...numbers: number[]): QUVAUnitDays => ({ id, dates: numbers.map(day) });

const read = (choice: Partial<Parameters<typeof getCalendarDays>[0]>) => {
  const { marks, minDate, maxDate } = getCalendarDays({ chosenDay: day(10), today: day(8), ...choice });
  const shown = Object.entries(marks).map(([date, mark]) => `${Number(date.slice(8))} ${mark}`);
  // Marks are stored in the order in which the rules write them, so they are sorted by the leading
  // number, which parseInt takes from a text such as "10 chosen".
  return [shown.sort((one, other) => parseInt(one, 10) - parseInt(other, 10)), minDate, maxDate];
};

it('a service booked by the hour takes every day from today on', () => {
  expect(read({ group: 'zone' })).toEqual([['10 chosen'], day(8), undefined]);
});

it('without a consultant the days of all of them count', () => {
  const unitsFreeDays = [days(0, 12, 10), days(1, 12), days(2, 10)];
  // Days 11 and 14 are in this list but not free, hence taken; 8, 9 and 13 are in neither list but
  // lie between today and the 14th.
  const unitsAllDays = [days(0, 10, 11, 12, 14)];
  expect(read({ group: 'consultation', chosenDay: day(20), unitsFreeDays, unitsAllDays })).toEqual([
    [
      '8 inactive',
      '9 inactive',
      '10 available',
      '11 unavailable',
      '12 available',
      '13 inactive',
      '14 unavailable',
      '20 chosen',
    ],
    day(10),
    day(12),
  ]);
});

it('with one only theirs', () => {
  const unitsFreeDays = [days(0, 10, 12), days(1, 12, 13), days(2, 10)];
  // Unit 1 has its first day on the 11th, so 9 and 10 get no mark; today gets one separately.
  const unitsAllDays = [days(0, 10, 11, 12), days(1, 11, 12, 13)];
  expect(read({ group: 'consultation', unitId: 1, chosenDay: day(13), unitsFreeDays, unitsAllDays })).toEqual([
    ['8 inactive', '11 unavailable', '12 available', '13 chosen'],
    day(12),
    day(13),
  ]);
});

it('an event goes from its first free day to its last', () => {
  const unitsFreeDays = [days(7, 20, 21, 23)];
  expect(
    read({ group: 'event', unitId: 7, chosenDay: day(20), unitsFreeDays, unitsAllDays: [days(7, 20, 21, 22, 23)] }),
  ).toEqual([['8 inactive', '20 chosen', '21 available', '22 unavailable', '23 available'], day(20), day(23)]);
  // Without lists the limits fall back to today and an open end.
  expect(read({ group: 'event' })).toEqual([['8 inactive', '10 chosen'], day(8), undefined]);
});
