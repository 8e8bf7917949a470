/*
 * Tables of accepted and refused texts pin the limits of the three field checks, each a pure
 * function of its arguments.
 */
import { validateConfirmPasswordField, validateEmailField, validatePasswordField } from './formValidators';

// In the last row the dot does not match a line break and `$` stands only at the very end.
it.each([
  ['a@b.c', true],
  ['a b@@c d.e f', true],
  ['a@b', false],
  ['a.b@c', false],
  ['@b.c', false],
  ['a@b.', false],
  ['a@b.c\n', false],
])('e-mail %j: %s', (email, isValid) => expect(validateEmailField(email)).toBe(isValid));

// Each refused row breaks one rule alone: seven characters, no sign, no capital, no small letter,
// no digit.
it.each([
  ['Abcdef1!', true],
  ['Abcdef1 ', true],
  ['Abcdef1é', true],
  ['Abcde1!', false],
  ['Abcdefg1', false],
  ['abcdef1!', false],
  ['ABCDEF1!', false],
  ['Abcdefg!', false],
])('password %j: %s', (password, isValid) => expect(validatePasswordField(password)).toBe(isValid));

it('takes a repeated password as it was typed', () => {
  expect(validateConfirmPasswordField('Abc ', 'Abc ')).toBe(true);
  expect(validateConfirmPasswordField('Abc', 'abc')).toBe(false);
  expect(validateConfirmPasswordField('Abc', 'Abc ')).toBe(false);
});
