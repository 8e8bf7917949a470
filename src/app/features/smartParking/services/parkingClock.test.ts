/*
 * Checks the time parked against a fixed now: from 06:56:53 to 12:00:00 it is 5 hours, 3 minutes
 * and 7 seconds. A start in the future, an unreadable one or none gives zero.
 */
import { getElapsed } from './parkingClock';

const now = Date.parse('2026-05-05T12:00:00Z');

test.each([
  ['2026-05-05T06:56:53Z', [5, 3, 7]],
  ['2026-05-04T10:00:00.000000', [26, 0, 0]],
  ['2026-05-05T13:00:00+01:00', [0, 0, 0]],
  ['2026-05-05T12:00:30Z', [0, 0, 0]],
  ['never', [0, 0, 0]],
  [undefined, [0, 0, 0]],
])('a car parked since %s', (startedAt, [hours, minutes, seconds]) =>
  expect(getElapsed({ startedAt }, now)).toEqual({ hours, minutes, seconds }),
);
