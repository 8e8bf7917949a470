/*
 * Checks which hours are written for a range, a width and a marked hour.
 */
import { getHourTicks } from './chartScale';

it.each<[string, [number, number], number, number | undefined, number[]]>([
  ['every second hour where there is room', [9, 23], 290, undefined, [9, 11, 13, 15, 17, 19, 21, 23]],
  ['fewer for a whole day', [0, 23], 290, undefined, [0, 3, 6, 9, 12, 15, 18, 21]],
  ['now in place of its neighbours', [9, 23], 290, 18, [9, 11, 13, 15, 18, 21, 23]],
  ['now once', [9, 23], 290, 13, [9, 11, 13, 15, 17, 19, 21, 23]],
  ['a single hour', [9, 9], 290, 9, [9]],
])('writes %s', (_name, hours, width, now, expected) => {
  // The marked hour comes last in the result, hence the sorting. With 9 to 23 on 290, an hour is
  // about 20.7 wide, so marking 18 drops 17 and 19, which are nearer than 22.
  expect(getHourTicks(hours, width, now).sort((one, other) => one - other)).toEqual(expected);
});
