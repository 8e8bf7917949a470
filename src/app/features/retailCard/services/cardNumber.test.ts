/*
 * Checks numbers against both rules at once. '19' is too short to be judged, while '199' already
 * has a wrong start, and that hint wins over 'refused'.
 */
import { findCardNumberHint, validCardNumber } from './cardNumber';

test.each([
  ['1850000000017', true, undefined],
  ['2250000000017', true, undefined],
  ['185000000001', false, undefined],
  ['9990000000017', false, 'prefix'],
  ['19', false, undefined],
  ['199', false, 'prefix'],
])('%s', (number, isValid, hint) => {
  expect(validCardNumber(number)).toBe(isValid);
  expect(findCardNumberHint(number, '', 'prefix')).toBe(hint);
  expect(findCardNumberHint(number, 'refused', 'prefix')).toBe(hint ?? 'refused');
});
