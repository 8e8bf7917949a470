/*
 * Checks the cells of a unit's day: which times are listed, how a cell looks and when a day has
 * nothing left. The current time is passed in by each case, so no clock is mocked, and all times
 * are in UTC.
 */
import { getIndicatorType, getTimedCells, hasSlotsLeft } from './calendarCells';

const at = (time: string, day = '04') => Date.parse(`2026-05-${day}T${time}:00Z`);
const slot = (time: string) => ({ startDate: `${time}:00`, duration: 30, availableBookings: 1 });
const times = (cells: { startDate: string }[]) => cells.map(({ startDate }) => startDate.slice(0, 5)).join(' ');

it.each([
  // Open from 10:00 to 13:00 on day 04
  ['10:50', '04', 30, '11:30 12:00 12:30 13:00'],
  ['10:50', '04', 60, '11:00 12:00 13:00'],
  ['07:10', '04', 60, '10:00 11:00 12:00 13:00'],
  ['10:50', '03', 60, '10:00 11:00 12:00 13:00'],
  ['18:00', '04', 60, ''],
  ['10:50', '04', 0, ''],
])('at %s on day %s, cells of %i minutes are %p', (time, day, duration, expected) => {
  // At 10:50 the row begins with the hour of 11:50, so at 11:00, and cells before 11:50 minus one
  // duration are dropped: 11:00 goes with 30 minutes but stays with 60.
  const span = { startHour: at('10:00'), endHour: at('13:00') };
  expect(times(getTimedCells(span, duration, at(time, day)))).toBe(expected);
});

it('a cell shows whether it is free and whether it is the chosen one', () => {
  const free = ['10:00', '11:00', '13:00'];
  const look = (time: string, isPersonalShopper = false, isOwnUnit = true, now = at('09:00')) =>
    getIndicatorType(
      at(time),
      free.includes(time),
      { isOwnUnit, startTime: at('11:00'), endTime: at('11:30') },
      isPersonalShopper,
      now,
    );
  // The selection reaches one hour past its end of 11:30, so 12:00 still counts as selected and
  // 13:00 does not.
  expect(['10:00', '11:00', '12:00', '13:00'].map((time) => look(time))).toEqual([
    'available',
    'selected',
    'selected_but_unavailable',
    'available',
  ]);
  expect(look('11:00', false, false)).toBe('available');
  expect(look('12:00', false, false)).toBe('unavailable');
  // A person's time stays for an hour after it began.
  expect([look('10:00', true, false, at('11:00')), look('10:00', true, false, at('11:01'))]).toEqual([
    'available',
    undefined,
  ]);
});

it('a day is over when the hour of its last free slot has begun', () => {
  const free = [slot('18:30'), slot('10:00')];
  const day = at('00:00');
  // The later slot, 18:30, decides although it comes first in the list; its hour begins at 18:00,
  // and at that very minute the day is over.
  expect([at('17:59'), at('18:00')].map((now) => hasSlotsLeft(free, day, now))).toEqual([true, false]);
  expect(hasSlotsLeft([], day, at('08:00'))).toBe(false);
});
