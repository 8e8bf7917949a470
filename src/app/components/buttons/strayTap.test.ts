import type { GestureResponderEvent } from 'react-native';

import { isStrayTap } from './strayTap';

/**
 * Runs on through all tests, since `isStrayTap` remembers the last tap between them. The 1000
 * milliseconds before each "card" put it beyond the limit of 350.
 */
let time = 0;

const tap = (on: string, after: number, place: object = { pageX: 100, pageY: 200 }) => {
  time += after;
  return isStrayTap(on, { nativeEvent: { ...place, timestamp: time } } as unknown as GestureResponderEvent);
};

test.each([
  ['what came up under the finger', () => tap('button below', 150), true],
  ['the same once more, which its own rules judge', () => tap('card', 150), false],
  ['something else a moment later', () => tap('button below', 500), false],
  ['the key beside it', () => tap('other key', 80, { pageX: 140, pageY: 200 }), false],
  ['by keyboard or screen reader', () => tap('button below', 150, {}), false],
  [
    'two clicks in a browser that are no double click',
    () => tap('b', 50, { pageX: 100, pageY: 200, detail: 1 }),
    false,
  ],
])('the second of two taps: %s', (_what, second, isStray) => {
  expect(tap('card', 1000)).toBe(false);
  expect(second()).toBe(isStray);
});

// The stray tap leaves "card" as the thing hit but renews the time. So the third tap, 400
// milliseconds after the first, is still measured from the second, 200 before.
test('a third quick tap is no more meant than the second', () => {
  tap('card', 1000);
  expect([tap('button below', 200), tap('button below', 200)]).toEqual([true, true]);
});
