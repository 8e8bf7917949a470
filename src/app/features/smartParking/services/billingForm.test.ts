/*
 * Checks how a postal code is shaped while it is typed or pasted, and that a billing profile
 * survives the way into the form and back.
 */
import { findCountry } from './countryOptions';
import { shapePostalCode, toBillingForm, toProfileChanges } from './billingForm';

/**
 * Feeds the keys one at a time, each with the text before it, as the field does; "<" deletes the
 * last sign. For "40501<" the text goes from 4050-1 to 4050-, and the dash left at the end is
 * dropped too.
 */
const type = (keys: string, code = 'PT') =>
  [...keys].reduce(
    (text, key) => shapePostalCode(text, key === '<' ? text.slice(0, -1) : text + key, findCountry(code)),
    '',
  );

test.each([
  ['4050123', 'PT', '4050-123'],
  ['40501<', 'PT', '4050'],
  ['40501<<', 'PT', '405'],
  ['4050-123', 'PT', '4050-123'],
  ['28013', 'ES', '28013'],
])('a postal code typed as %s in %s reads %s', (keys, code, expected) => expect(type(keys, code)).toBe(expected));

test('a pasted postal code gets its dash', () =>
  expect(shapePostalCode('', '40501', findCountry('PT'))).toBe('4050-1'));

test('a profile goes back as it came; emptied fields are cleared', () => {
  const profile = {
    uuid: 'p',
    name: 'Ana',
    email: 'a@b.pt',
    vatNumber: '1',
    postalCode: '4050-123',
    countryCode: 'ES',
  };
  expect(toProfileChanges(toBillingForm(profile), 'personal')).toEqual({
    name: 'Ana',
    email: 'a@b.pt',
    vatNumber: '1',
    address: null,
    postalCode: '4050-123',
    locality: null,
    countryCode: 'ES',
    profileType: 'personal',
  });
  // Without a profile the form starts with the default country; a profile with an unknown code
  // gets none.
  expect(toBillingForm().country?.code).toBe('PT');
  expect(toBillingForm({ countryCode: '??' }).country).toBeUndefined();
});
