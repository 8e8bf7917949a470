import { fitInto, readTaxNumber, readPhoneNumber } from './typedNumbers';

test.each([
  ['912 345 678', '912345678'],
  ['912-345-678', '912345678'],
  ['+351 912 345 678', '912345678'],
  ['00351912345678', '912345678'],
  ['351 912 345 678', '912345678'],
  // Still being typed, or no country's at all.
  ['+35', undefined],
  ['+999 123', undefined],
  ['+34 612 345 678', '612345678', 'ES'],
  // Shared with Guernsey, which comes first by name.
  ['+44 7700 900123', '7700900123', 'GB'],
  ['+1 684 622 1234', '6221234', 'AS'],
])('"%s" in a field with the prefix +351', (...[typed, number, code]) => {
  const read = readPhoneNumber(typed ?? '', '+351');
  expect([read?.number, read?.country?.code]).toEqual([number, code]);
});

test('a tax number keeps what belongs to it', () => {
  expect(readTaxNumber('509 442 013', 9)).toBe('509442013');
  expect(readTaxNumber('PT 509.442.013', 9)).toBe('509442013');
  expect(readTaxNumber('ES B-1234567', 16)).toBe('ESB1234567');
});

test('a full field takes no further character, a long text is cut', () => {
  expect(fitInto(9, '912345678', '9012345678')).toBe('912345678');
  expect(fitInto(9, '', '9123456789')).toBe('912345678');
});
