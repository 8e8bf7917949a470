/*
 * Pins down how both version checks treat short, prefixed and missing versions.
 */
import { hasReachedThreshold, isRecentEnough } from './versions';

// Parts compare as numbers, so 3.10.0 is above 3.9.0. A short '3.10' is read as 3.10.0, which is
// below 3.10.1.
it.each([
  ['3.10.0', '3.9.0', true],
  ['3.10', '3.10.1', false],
  ['3.10', 'v3.10', true],
  ['4', '3.99.99', true],
  ['1.0.0', undefined, false],
  ['1.0.0', 'soon', false],
  [undefined, '1.0.0', false],
])('version %s against the minimum %s: may run %s', (version, minimum, expected) => {
  expect(isRecentEnough(version, minimum)).toBe(expected);
});

// Only the app's own version may be short.
it.each([
  ['3.2', '3.2.0', true],
  ['3.10.0', '3.9.1', true],
  ['3.1.9', '3.2.0', false],
  // Not a full version: nothing is forced.
  ['9.0.0', '3.2', false],
  ['9.0.0', undefined, false],
  [undefined, '3.2.0', false],
])('version %s against the threshold %s: reached %s', (version, threshold, expected) => {
  expect(hasReachedThreshold(version, threshold)).toBe(expected);
});
