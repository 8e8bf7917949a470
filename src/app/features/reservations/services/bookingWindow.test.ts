/*
 * Checks the edges of the booking window, the reading of unit codes and the writing of durations.
 * Dates are minutes counted from one fixed time, so the day of the run does not matter.
 */
import { bookingDTO, makeBooking } from '~/src/testing/bookings';

import { formatDuration, getActiveBookings, readUnitCode } from './bookingWindow';

const now = Date.parse('2026-05-04T10:00:00Z');
const inMinutes = (minutes: number) => new Date(now + minutes * 60_000).toISOString();
const booking = (uuid: string, start: number, end: number, state = 'paid') =>
  makeBooking(bookingDTO(uuid, { start_date: inMinutes(start), end_date: inMinutes(end), state }));

it('what counts now and in the next two days, the next one first', () => {
  // Two days are 2880 minutes: a start at 2879 counts, one at 2880 does not. An end at 0 equals
  // now and is over.
  const bookings = [
    booking('tomorrow', 1440, 1500),
    booking('just inside', 2879, 2900),
    booking('too far ahead', 2880, 2900),
    booking('under way', -30, 1, 'started'),
    booking('over', -30, 0, 'started'),
    booking('locked', 60, 120, 'locked'),
    booking('canceled', 60, 120, 'canceled'),
  ];
  expect(getActiveBookings(bookings, now).map(({ uuid }) => uuid)).toEqual([
    'under way',
    'locked',
    'tomorrow',
    'just inside',
  ]);
  expect(getActiveBookings(undefined, now)).toEqual([]);
});

// In 112 and 120 another digit touches the 12, so neither matches.
it.each([
  ['12', 'same'],
  ['https://centre.test/units/12', 'inside'],
  ['12?from=door', 'inside'],
  ['112', undefined],
  ['https://centre.test/units/120', undefined],
  ['', undefined],
])('the code "%s" is for unit 12: %s', (text, match) => expect(readUnitCode(text, 12)).toBe(match));

// 6005 minutes are 100 hours and 5 minutes: hours do not roll over into days.
it.each([
  [90, '01h30'],
  [5, '00h05'],
  [6005, '100h05'],
])('%i minutes are written as %s', (minutes, text) =>
  expect(formatDuration({ startDate: inMinutes(0), endDate: inMinutes(minutes) })).toBe(text),
);
