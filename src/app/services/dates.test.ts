/*
 * Pins down how the date helpers turn instants, durations and expiry dates into text, and that
 * unreadable input ends as an empty text rather than as "Invalid Date". The locale is a global
 * setting of dayjs, so it is put back to English after each test; the expected month names depend
 * on that.
 */
import {
  calculateDateDifference,
  dayjs,
  formatExpiryDate,
  getDateHourFormatted,
  ISO8601_COMPLETE_DATE_LOCAL_3_FORMAT,
  ISO8601_COMPLETE_DATE_TIME_1_FORMAT,
  setDateLocale,
} from './dates';

afterEach(() => setDateLocale('en'));

it('reads numbers as seconds, everything else as date-time, and shows nothing for what is no date', () => {
  const pattern = ISO8601_COMPLETE_DATE_TIME_1_FORMAT;
  // Worked out with the library in local time, so that the test holds in whichever time zone it
  // runs.
  const local = dayjs(0).format(pattern);
  expect(getDateHourFormatted(0, pattern)).toBe(local);
  expect(getDateHourFormatted(new Date(0), pattern)).toBe(local);
  expect(getDateHourFormatted('1970-01-01T00:00:00.000Z', pattern)).toBe(local);
  expect(getDateHourFormatted('2024-05-01 10:30:00', pattern)).toBe('2024-05-01T10:30:00');
  expect([undefined, null, '', 'amanhã', Infinity].map((value) => getDateHourFormatted(value, pattern))).toEqual(
    Array(5).fill(''),
  );
});

// Whole minutes count and the rest is cut off: 59 min 59 s stays "0h59". 7500 s are 125 minutes,
// thus 2 hours and 5 over, "2h05". Hours do not roll over into days.
it.each([
  [5 * 60, '0h05'],
  [59 * 60 + 59, '0h59'],
  [60 * 60, '1h00'],
  [125 * 60, '2h05'],
  [1500 * 60, '25h00'],
])('a difference of %d seconds reads %s', (seconds, expected) => {
  expect(calculateDateDifference(1000, 1000 + seconds * 1000)).toBe(expected);
});

it('a duration without an end gives no text', () => {
  expect(calculateDateDifference('2026-05-05T10:00:00Z', null)).toBe('');
});

// No data is loaded under "pt-pt" itself; dayjs falls back to the part before the hyphen.
it('names months in the configured language; an unknown one leaves the one before', () => {
  setDateLocale('pt-pt');
  setDateLocale('xx');
  setDateLocale(undefined);
  expect(getDateHourFormatted('2024-03-09', ISO8601_COMPLETE_DATE_LOCAL_3_FORMAT)).toBe('09 março 2024');
});

// Read in local time, the first value would slip to 10 March east of Greenwich and the second to 8
// March west of it.
it('keeps the day of an expiry date that ends at midnight UTC', () => {
  expect(formatExpiryDate('2024-03-09T23:59:59.000Z')).toBe('09 Mar 2024');
  expect(formatExpiryDate('2024-03-09T00:00:00.000Z')).toBe('09 Mar 2024');
  expect([undefined, 'never'].map(formatExpiryDate)).toEqual(['', '']);
});
