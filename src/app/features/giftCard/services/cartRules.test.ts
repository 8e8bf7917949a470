/*
 * Checks how typed amounts are read and judged, at both limits and without a number.
 */
import { isAmountOutOfRange, isCartComplete, readAmount } from './cartRules';

// NaN is neither below nor above a limit, so an empty entry is not out of range, yet keeps the
// cart incomplete.
test.each([
  ['25', 25, false, true],
  ['2500', 2500, false, true],
  ['30.5', 30, false, true],
  ['24', 24, true, false],
  ['2501', 2501, true, false],
  ['', NaN, false, false],
  ['x', NaN, false, false],
])('an amount of %p', (amount, euros, isOutOfRange, isComplete) => {
  expect(readAmount(amount)).toBe(euros);
  expect(isAmountOutOfRange(amount)).toBe(isOutOfRange);
  expect(isCartComplete([{ amount, quantity: 1, kindOfPackage: 1 }])).toBe(isComplete);
  expect(isCartComplete([{ amount, quantity: 0, kindOfPackage: 1 }])).toBe(false);
});
