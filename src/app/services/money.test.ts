/*
 * Tables for the money helpers: cents to masked text, typed text back to cents, plain decimals,
 * and the field that is masked anew at each keystroke. `euros` and `plain` differ only in the
 * suffix, which matters when that suffix is deleted.
 */
import { maskMoney, maskTypedMoney, readCents, writeAmount } from './money';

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
  // `$&` has a meaning of its own in a replacement text; it must come out literally, which is why
  // the mask inserts the delimiter through a function.
  expect(maskMoney(1234567, { precision: 3, separator: '.', delimiter: '$&' })).toBe('1$&234.567');
});

// Three digits after the point make it a group mark: "1.000" is 1000 euros. One digit makes it a
// decimal mark: "12,5" gives the digits 125, filled up to 1250.
test.each([
  ['12,34€', 1234],
  ['15', 1500],
  ['12,5', 1250],
  ['1.000', 100000],
  ['1.234,56€', 123456],
  ['1 234.5 €', 123450],
  [',05', 5],
  ['12,', 1200],
  ['-', undefined],
  ['', undefined],
])('%p was typed for %p cents', (text, cents) => {
  expect(readCents(text)).toBe(cents);
});

// 115 with one decimal is 1150 / 100 = 11.5, rounded to 12 and written "1.2". For -4 the result
// rounds to 0, which loses its sign.
test.each([
  [115, 1, 100, '1.2'],
  [1250, 0, 100, '13'],
  [1250, 2, 100, '12.50'],
  [5, 2, 100, '0.05'],
  [7, 0, 1, '7'],
  [-4, 1, 100, '0.0'],
  [-115, 1, 100, '-1.2'],
])('%p with %p decimals, divided by %p', (value, decimals, divisor, text) => {
  expect(writeAmount(value, decimals, divisor)).toBe(text);
});

// Deleting "€" leaves the digits 1234 unchanged, so the mask takes the last one away itself and
// shows "1,23€". Without that the suffix would come back at once and the field could not be
// emptied.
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
