/*
 * Pins down which starts and ends are offered for a day, with hours from 08:00 to 20:00 unless a
 * case changes them. The phone's time zone is simulated by replacing getTimezoneOffset, from which
 * dayjs derives its utcOffset; it is set to UTC before each test and restored afterwards. Expected
 * instants are written in UTC, so a local hour appears there minus the offset.
 */
import type { BookingZonesConfig } from '@/store/config/remoteConfiguration';

import { formatBookingDay, fromDay, getOpeningSpan, getTimesForDate, getTimesForStart } from './bookingTimes';

/**
 * Starts lie on a grid of 15 minutes. Ends follow a start in steps of 30 minutes, which is also
 * the shortest booking. Booking now means 5 minutes after the current minute.
 */
const hours: BookingZonesConfig = {
  start_hour: '08:00',
  end_hour: '20:00',
  start_time_input_interval_minutes: 15,
  end_time_input_interval_minutes: 30,
  book_now_delay_minutes: 5,
};

/** Hours east of UTC. */
const setOffset = (offset: number) =>
  jest.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue(offset === 0 ? 0 : -offset * 60);

beforeEach(() => setOffset(0));
afterEach(() => jest.restoreAllMocks());

const today = '2026-05-04';
const at = (time: string, day = today) => Date.parse(`${day}T${time}:00Z`);
const shown = (options: { id: string }[]) => options.map(({ id }) => id.slice(11, 16)).join(' ');
/**
 * First, second and last time. With a single option the second is undefined and the last equals
 * the first; with none all three are undefined.
 */
const ends = (options: { id: string }[]) =>
  [options[0], options[1], options.at(-1)].map((one) => one?.id.slice(11, 16));

// At 10:07 the grid goes on at 10:15, while booking now puts 10:07 + 5 = 10:12 in front of it. At
// 07:00 the early start would be 07:05, before the first hour, so it is left out. At 19:30 booking
// now still offers 19:35, but its first end would be 20:05, past 20:00, so no end remains.
it.each([
  // time, book now, starts offered, ends offered
  ['10:07', false, ['10:15', '10:30', '19:30'], ['10:45', '11:15', '19:45']],
  ['10:07', true, ['10:12', '10:15', '19:30'], ['10:42', '11:12', '19:42']],
  ['07:00', true, ['08:00', '08:15', '19:30'], ['08:30', '09:00', '20:00']],
  ['19:30', false, ['19:30', undefined, '19:30'], ['20:00', undefined, '20:00']],
  ['19:30', true, ['19:35', undefined, '19:35'], [undefined, undefined, undefined]],
])('at %s, book now %p, it offers %p until %p', (time, bookNow, starts, lasts) => {
  // The clock is 42 seconds into the minute. Unless these were cut off, 19:30 would count as past
  // and the day as over, because 30 more minutes would end after 20:00.
  const times = getTimesForDate(hours, at(time), bookNow, at(time) + 42_123);
  expect([times.date, ends(times.startTimeOptions), ends(times.endTimeOptions)]).toEqual([at(time), starts, lasts]);
  expect([times.startTime, times.endTime]).toEqual([
    at(starts[0] as string),
    lasts[0] === undefined ? undefined : at(lasts[0]),
  ]);
});

it.each([false, true])('the day is over when less than the shortest booking is left, book now %p', (bookNow) => {
  // 19:31 and the shortest booking of 30 minutes make 20:01, one minute past the end, so the next
  // day is offered from its first hour, even when booking now.
  const times = getTimesForDate(hours, at('19:31'), bookNow, at('19:31'));
  expect(times.date).toBe(fromDay('2026-05-05'));
  expect(ends(times.startTimeOptions)).toEqual(['08:00', '08:15', '19:30']);
  expect(times.startTime).toBe(at('08:00', '2026-05-05'));
});

it('a later day begins with its first hour, whatever time it is now', () => {
  const times = getTimesForDate(hours, fromDay('2026-05-09'), false, at('15:20'));
  expect([times.date, times.startTime, times.endTime]).toEqual([
    fromDay('2026-05-09'),
    at('08:00', '2026-05-09'),
    at('08:30', '2026-05-09'),
  ]);
});

it('after a chosen start the ends run to the end of the hours', () => {
  // The date only decides whose closing hour applies; the ends are counted from the start, so the
  // first is 12:00 + 30 minutes.
  const { endTime, endTimeOptions } = getTimesForStart(hours, at('00:00'), at('12:00'));
  expect(endTime).toBe(at('12:30'));
  expect(ends(endTimeOptions)).toEqual(['12:30', '13:00', '20:00']);
});

it.each([
  ['past midnight', '02:00', '2026-05-05T02:00'],
  ['for a whole day when both hours are equal', '08:00', '2026-05-05T08:00'],
])('the hours run %s', (_case, end_hour, end) => {
  // An end that is not later than the start is taken from the following day, so equal hours give
  // 24 hours and not an empty span.
  const span = getOpeningSpan({ ...hours, end_hour }, at('12:00'));
  expect([span.startHour, span.endHour]).toEqual([at('08:00'), Date.parse(`${end}:00Z`)]);
});

it.each([
  // Summer in Lisbon: the first hour of the day belongs to the day before in UTC.
  [1, '00:30', '23:30 23:45', '2026-05-08'],
  [1, '08:00', '07:00 07:15', '2026-05-09'],
  [-1, '08:00', '09:00 09:15', '2026-05-09'],
  [-10, '08:00', '18:00 18:15', '2026-05-09'],
])('%p hours from UTC a day that starts at %s starts at %s in UTC', (offset, start_hour, starts, day) => {
  // 00:30 one hour east of UTC is 23:30 of 8 May, while 08:00 ten hours west is 18:00 of 9 May.
  // The picked day remains 9 May in all these cases.
  setOffset(offset);
  const times = getTimesForDate({ ...hours, start_hour }, fromDay('2026-05-09'), false, at('12:00'));
  expect(shown(times.startTimeOptions.slice(0, 2))).toBe(starts);
  expect(times.startTimeOptions[0]?.id.slice(0, 10)).toBe(day);
});

it('what is open day and night can be booked at once, in summer too', () => {
  setOffset(1);
  const always = { ...hours, start_hour: '00:00', end_hour: '00:00' };
  const times = getTimesForDate(always, at('09:07'), true, at('09:07'));
  expect([times.date, times.startTime]).toEqual([at('09:07'), at('09:12')]);
  // The day ends at local midnight, 23:00 UTC. Counted in steps of 30 minutes from 09:12, the last
  // end that fits is 22:42; 23:12 would be too late.
  expect(times.endTimeOptions.at(-1)?.id).toBe('2026-05-04T22:42:00.000Z');
  // Half past midnight on the phone.
  const night = getTimesForDate(always, at('23:30'), true, at('23:30'));
  // The hours of 4 May ended at 23:00 UTC, so the date moves on to 5 May. Its hours have been
  // running since then, which is why 23:35 UTC on 4 May is a valid start.
  expect([night.date, night.startTime]).toEqual([fromDay('2026-05-05'), at('23:35')]);
});

it.each([
  // It is 23:30 on the day before there, when the next day is all that is left, or 19:30.
  [-1, today, '09:00'],
  [-5, '2026-05-03', '00:30'],
])('half an hour after midnight in UTC, %p hours from there, the day is %s', (offset, day, start) => {
  // One hour west, 3 May closed at 21:00 UTC, so 4 May is offered from 09:00 UTC. Five hours west,
  // 3 May runs until 01:00 UTC, which leaves exactly the 30 minutes from 00:30.
  setOffset(offset);
  const times = getTimesForDate(hours, at('00:30'), false, at('00:30'));
  expect([times.date, times.startTime]).toEqual([fromDay(day), at(start)]);
});

it('today, picked on a screen that was opened yesterday, offers nothing that has passed', () => {
  // Midnight of today stands for the whole day, so the current time and not the picked instant
  // decides which starts are past.
  expect(getTimesForDate(hours, fromDay(today), false, at('10:07')).startTime).toBe(at('10:15'));
});

it('what a configuration leaves too little time for is not offered, and nothing fails', () => {
  // At 19:10 there is still room for 30 minutes, so the day stays, but the hourly grid has its
  // last start at 19:00 and nothing is left.
  const hourly = { ...hours, start_time_input_interval_minutes: 60 };
  const nothing = { startTime: undefined, endTime: undefined, startTimeOptions: [], endTimeOptions: [] };
  expect(getTimesForDate(hourly, at('19:10'), false, at('19:10'))).toEqual({ date: at('19:10'), ...nothing });
  // With ten minutes of opening, the last possible start, 07:40, would come before the first hour,
  // so the grid is empty.
  const short = { ...hours, end_hour: '08:10' };
  expect(getTimesForDate(short, fromDay('2026-05-09'), true, at('12:00'))).toMatchObject(nothing);
});

it('a picked day reads the same west of UTC', () => {
  setOffset(-1);
  expect(formatBookingDay(fromDay('2026-05-09'))).toMatch(/^09 /);
});

it.each([
  ['before', '2026-10-24', '2026-10-24T07:00', '2026-10-24T23:00'],
  // Its midnight still goes by the summer's time, and it has an hour more.
  ['of', '2026-10-25', '2026-10-25T08:00', '2026-10-26T00:00'],
  ['after', '2026-10-26', '2026-10-26T08:00', '2026-10-27T00:00'],
])('the hours of the day %s a change of the clocks are those of its own clock', (_case, day, start, end) => {
  const change = Date.parse('2026-10-25T01:00:00Z');
  // The offset depends on the instant it is asked for, so the mock reads its own Date through
  // this; an arrow function would not receive it.
  jest.spyOn(Date.prototype, 'getTimezoneOffset').mockImplementation(function (this: Date) {
    return this.getTime() < change ? -60 : 0;
  });
  // An end at 00:00 is the midnight that closes the day. For 24 October it is still summer time,
  // hence 23:00 UTC; for the 25th it is already 00:00 UTC of the 26th.
  const times = getTimesForDate({ ...hours, end_hour: '00:00' }, fromDay(day), false, at('12:00', '2026-10-20'));
  expect(times.startTime).toBe(Date.parse(`${start}:00Z`));
  expect(times.endTimeOptions.at(-1)?.id).toBe(`${end}:00.000Z`);
});
