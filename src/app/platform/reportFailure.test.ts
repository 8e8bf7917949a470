import { mapData } from '@/services/mapData';
import { mapRecords } from '@/services/outsideData';

jest.unmock('@/platform/reportFailure');

/** What a developer reads when these records arrive and are mapped so. */
const readTrace = async (records: object[], map: (record: object) => unknown) => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  await mapData(Promise.resolve({ isSuccessful: true, data: records }), (entries) => mapRecords(entries, map));
  const lines = warn.mock.calls.map(([line]) => String(line));
  warn.mockRestore();
  return lines;
};

it('shows where a mapper slipped, once for all records', async () => {
  const mapPrice = (record: object) => (record as { price: { value: number } }).price.value;
  const [nothing, some] = [
    await readTrace([{}, {}], mapPrice),
    await readTrace([{}, { price: { value: 1 } }], mapPrice),
  ];

  expect(nothing).toEqual([
    expect.stringMatching(/^Reading an answer failed: TypeError: .*'value'[^]*reportFailure\.test\.ts/),
  ]);
  expect(some).toEqual([expect.stringMatching(/^Reading 1 of 2 records failed: TypeError: .*'value'/)]);
});

it('keeps what an answer holds out of the console', async () => {
  const parse = () => JSON.parse('token-4711') as unknown;

  expect(await readTrace([{}], parse)).toEqual(['Reading an answer failed: SyntaxError']);
});
