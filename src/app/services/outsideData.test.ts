/*
 * Feeds the readers values of the wrong kind and follows them through `mapData` and `mapRecords`
 * together. Single bad entries are dropped; a body that is no list, or of which nothing can be
 * mapped, makes the call unsuccessful, so that it is not taken for an empty list.
 */
import { mapData } from './mapData';
import { mapRecords, readNumber, readRecords, readText, readTexts } from './outsideData';

it('reads a field of another kind as text, as number or as absent', () => {
  // The first five values can be read as text; the six from `true` on are absent for both readers.
  // Blank text is no number, though `Number('')` would give 0.
  const values = ['Zara', '', ' 12 ', 12, 0, true, false, null, undefined, {}, ['x']];
  const absent = (count: number) => Array.from({ length: count }, () => undefined);
  expect(values.map(readText)).toEqual(['Zara', '', ' 12 ', '12', '0', ...absent(6)]);
  expect(values.map(readNumber)).toEqual([undefined, undefined, 12, 12, 0, ...absent(6)]);
});

it('reads a list within a record, whatever stands in its place', () => {
  expect(readTexts(['a', 1, null, {}])).toEqual(['a', '1']);
  expect(readRecords([null, { a: 1 }, 'x' as never, [] as never])).toEqual([{ a: 1 }]);
  expect([false, null, undefined, '', { 0: {} }].map((value) => readRecords(value as never))).toEqual(
    Array.from({ length: 5 }, () => []),
  );
});

describe('a list that a back end answers', () => {
  // An entry without `id` makes the mapper throw, which stands for a record that cannot be mapped.
  const map = (body: unknown) =>
    mapData(Promise.resolve({ isSuccessful: true, data: body as { id: { value: number } }[] }), (entries) =>
      mapRecords(entries, ({ id }) => id.value),
    );

  // `undefined` as the expected data means an unsuccessful call. An empty list is truthy, so it
  // still counts as a success.
  it.each<[string, unknown, unknown]>([
    ['leaves out what is no record and what cannot be mapped', [null, 3, { id: { value: 1 } }, {}], [1]],
    ['may be empty', [], []],
    ['holds no record', [null], []],
    ['is none: an error page', '<html>', undefined],
    ['is none: a record', { message: 'no' }, undefined],
    ['has no entry that can be mapped', [{}, {}], undefined],
  ])('%s', async (_name, body, data) => {
    await expect(map(body)).resolves.toEqual(data ? { isSuccessful: true, data } : { isSuccessful: false });
  });

  // These never reach the mapper, which would reject them as no list.
  it.each([[''], [null], [undefined]])('has no body (%p), and so no data', async (body) => {
    await expect(map(body)).resolves.toEqual({ isSuccessful: true, data: undefined });
  });
});
