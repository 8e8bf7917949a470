/*
 * Feeds single scroll steps, from `lastOffset` to `offset`, to the rule that shows or hides the
 * header. Each row gives the visibility before the step and the one expected after it.
 */
import { isHeaderVisibleAfterScroll } from './headerVisibility';

// A list of 2000 points in a window of 700: the bounce area begins at 1200.
test.each([
  ['down past the threshold', true, 90, 110, false],
  ['down within the threshold', true, 10, 90, true],
  ['on down while hidden', false, 400, 500, false],
  ['up while hidden', false, 500, 480, true],
  ['up within the last 100 points: the list bounces', false, 1300, 1250, false],
  ['up at the end with the bar shown', true, 1300, 1250, true],
  ['back to the top in one step', false, 1300, 0, true],
])('%s', (_, isVisible, lastOffset, offset, expected) => {
  // The 1200 comes from 2000 - (700 + 100), where 100 is twice the button height of 50.
  const position = { offset, lastOffset, contentHeight: 2000, visibleHeight: 700 };
  expect(isHeaderVisibleAfterScroll(isVisible, position)).toBe(expected);
});
