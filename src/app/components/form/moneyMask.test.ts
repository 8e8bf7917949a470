/*
 * Checks the money mask in three directions: writing an amount, reading it back, and reshaping the
 * text after a keystroke. Amounts go in as cents, while `unmaskMoney` returns whole euros with
 * decimals.
 */
import { maskMoney, maskTypedMoney, unmaskMoney } from './moneyMask';

const euros = { precision: 2, separator: ',', delimiter: '.', unit: '', suffixUnit: '€' };
const plain = { ...euros, suffixUnit: '' };

test.each([
  [5, '0,05€'],
  ['1234', '12,34€'],
  [10000, '100,00€'],
  [100000000, '1.000.000,00€'],
  [0, '0,00€'],
  ['12,34€', '12,34€'],
  ['-', '-'],
  ['', ''],
])('%p cents are written %p', (amount, text) => {
  expect(maskMoney(amount, euros)).toBe(text);
});

test('the other options', () => {
  expect(maskMoney(1234567, { precision: 0, delimiter: ' ', unit: '$' })).toBe('$1 234 567');
  // "$&" has a special meaning in a replacement string, so this holds only while the delimiter is
  // inserted literally.
  expect(maskMoney(1234567, { precision: 3, separator: '.', delimiter: '$&' })).toBe('1$&234.567');
});

test('a masked text is read back as a number', () => {
  expect(unmaskMoney('1.234,56€', euros)).toBe(1234.56);
  expect(unmaskMoney('15', euros)).toBe(0.15);
});

// Columns: name, typed text, former text, options, result. With "12,34€" cut to "12,34" the digits
// are still 1234, so the 4 goes too and "1,23€" remains.
test.each([
  ['the first digit', '1', '', plain, '0,01'],
  ['a further digit', '0,012', '0,01', plain, '0,12'],
  ['a deleted digit', '12,3', '12,34', plain, '1,23'],
  ['a deleted suffix', '12,34', '12,34€', euros, '1,23€'],
  ['the last digit deleted', '0,0', '0,05', plain, ''],
  ['a zero in an empty field', '0', '', plain, '0,00'],
  ['a pasted amount', '1.250,00 €', '', plain, '1.250,00'],
  ['letters', 'abc', '', plain, ''],
])('typing: %s', (_name, typed, former, options, shown) => {
  expect(maskTypedMoney(typed, former, options)).toBe(shown);
});
