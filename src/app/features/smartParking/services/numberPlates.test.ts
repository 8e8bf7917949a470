/*
 * Checks the shaping of number plates by typing them sign by sign and by pasting them whole, which
 * shapePlate sees as an edit of an empty field. Portuguese plates get their dashes, and others
 * keep their form. The checks for whole plates and for plates from abroad are run on the same
 * examples, since they have to agree with the shaping.
 */
import { Countries } from '@/constants/Countries';

import { cleanVehicleName, correctNumberPlate, isPlateFromAbroad, shapePlainPlate, shapePlate } from './numberPlates';

const portugal = Countries.find(({ code }) => code === 'PT');
const spain = Countries.find(({ code }) => code === 'ES');

/** Types sign by sign; "<" deletes the last one. */
const type = (keys: string, country = portugal, shape = shapePlate) =>
  [...keys].reduce((plate, key) => shape(plate, key === '<' ? plate.slice(0, -1) : plate + key, country), '');

// Deleting has to get past a dash: "AB1<" goes from AB-1 to AB- and ends as AB. In "AB12CDE<" the
// seventh sign removes the dashes, and deleting it brings them back.
test.each([
  ['AB12CD', 'AB-12-CD'],
  ['AB12C<', 'AB-12'],
  ['AB1<', 'AB'],
  ['AB<0', 'AB-0'],
  ['a', 'a'],
  ['AB-12-CD', 'AB-12-CD'],
  ['AB 12 CD ', 'AB-12-CD'],
  ['AB12CDE<', 'AB-12-CD'],
])('a Portuguese plate typed as %s reads %s', (keys, plate) => {
  expect(type(keys)).toBe(plate);
  expect(type(keys, portugal, shapePlainPlate)).toBe(plate);
});

test.each([
  ['AB-12-CD ', 'AB-12-CD', false],
  [' AB 12 CD', 'AB-12-CD', false],
  ['AB12CD ', 'AB-12-CD', false],
  ['AB.12', 'AB-12', false],
  ['1234BBB', '1234BBB', true],
  ['1234 BBB', '1234BBB', true],
  ['AB-123-CD', 'AB123CD', true],
])('"%s", typed or pasted, is never taken for another car', (written, expected, isFromAbroad) => {
  expect(shapePlate('', written, portugal)).toBe(expected);
  expect(isPlateFromAbroad(expected, portugal)).toBe(isFromAbroad);
  // Eight signs are three pairs with two dashes. AB-12 is not from abroad, but not whole either.
  expect(correctNumberPlate(type(written), portugal)).toBe(!isFromAbroad && expected.length === 8);
});

test('pasted plates get their dashes; only the plain form drops other signs', () => {
  expect(shapePlate('', 'aa00bb', portugal)).toBe('aa-00-bb');
  expect(shapePlate('', '   ', portugal)).toBe('');
  expect(type('1234 BCD', spain)).toBe('1234 BCD');
  // The plain form drops the blank and the dot but keeps the dash, also for a country whose plates
  // are not shaped.
  expect(type('1234 B.C-D', spain, shapePlainPlate)).toBe('1234BC-D');
  expect(shapePlainPlate('AB-1', 'AB-1é', undefined)).toBe('AB-1');
});

test.each([
  ['AB-12-CD', portugal, true],
  ['ab-12-cd', portugal, true],
  ['AB-12-C', portugal, false],
  ['AB12CD', portugal, false],
  ['1', spain, true],
  ['1', undefined, true],
])('%s is whole: %#', (plate, country, isWhole) => expect(correctNumberPlate(plate, country)).toBe(isWhole));

// A letter with an accent is dropped, not replaced by its plain form: Zoé becomes Zo.
test('names of vehicles lose blanks and accents', () =>
  expect(cleanVehicleName('O meu Zoé (novo)!')).toBe('OmeuZo(novo)!'));
