/*
 * Provokes failures in mapping and in calls, and compares the exact lines that reach the console.
 * Each check runs its work while `console.warn` is replaced by a recorder. The last test also
 * depends on memory that the reporting module keeps between two runs of the same work.
 */
import axios from 'axios';

import { mapData } from '@/services/mapData';
import { mapRecords } from '@/services/outsideData';
import { callsOf } from '@/services/runCall';
import { getVORTAPI, getVORTAPIKey, getVORTAPIService } from '@/services/serviceRegistry';
import { appStore } from '@/store/appStore';
import { ConfigActions } from '@/store/config/configSlice';
import type { RemoteConfiguration } from '@/store/config/remoteConfiguration';

// The lines compared below are written by the real module, so no mock may stand in for it.
jest.unmock('@/platform/reportFailure');

/** What a developer reads meanwhile. */
const listen = async (work: () => Promise<unknown>) => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  await work();
  // Copied before the restore, which also empties the recorded calls.
  const lines = warn.mock.calls.map(([line]) => String(line));
  warn.mockRestore();
  return lines;
};

/** What a developer reads when these records arrive and are mapped so. */
const readTrace = (records: object[], map: (record: object) => unknown) =>
  listen(() => mapData(Promise.resolve({ isSuccessful: true, data: records }), (entries) => mapRecords(entries, map)));

it('shows where a mapper slipped, once for all records', async () => {
  // For `{}` the price is undefined, so reading its `value` throws a TypeError.
  const mapPrice = (record: object) => (record as { price: { value: number } }).price.value;
  const [nothing, some] = [
    await readTrace([{}, {}], mapPrice),
    await readTrace([{}, { price: { value: 1 } }], mapPrice),
  ];

  // Both records fail, yet one line comes. `[^]*` also matches line breaks, because the file name
  // stands further down in the stack.
  expect(nothing).toEqual([
    expect.stringMatching(/^Reading an answer failed: TypeError: .*'value'[^]*reportFailure\.test\.ts/),
  ]);
  expect(some).toEqual([expect.stringMatching(/^Reading 1 of 2 records failed: TypeError: .*'value'/)]);
});

it('keeps what an answer holds out of the console', async () => {
  // The message of a SyntaxError can quote the text that was parsed, here the token; only the
  // error's name may appear.
  const parse = () => JSON.parse('token-4711') as unknown;

  expect(await readTrace([{}], parse)).toEqual(['Reading an answer failed: SyntaxError']);
});

it("names once what a call misses in the centre's documents", async () => {
  // Only `fetch_stores` has an address here, and the secrets hold a base address but no key, so
  // two things are missing.
  const services = { vort: { endpoints: { fetch_stores: { url: '/stores' } } } };
  appStore.dispatch(ConfigActions.setFirebaseConfig({ _general: { services } } as unknown as RemoteConfiguration));
  appStore.dispatch(ConfigActions.setAwsSecretKeysConfig({ vort_api: 'http://stores.test' }));
  const call = callsOf({
    http: axios.create(),
    getService: getVORTAPIService,
    getBase: getVORTAPI,
    getHeaders: () => ({ apikey: getVORTAPIKey() }),
  });

  const ask = async () => {
    for (const endpoint of ['fetch_stores', 'fetch_store']) await call({ endpoint, method: 'GET' })();
  };
  expect(await listen(ask)).toEqual([
    'Finding "vort_api_key" among the secrets failed: ReferenceError',
    'Finding the address of the call "fetch_store" failed: ReferenceError',
  ]);
  // The same calls again stay silent, since names already told are remembered as long as the
  // module lives.
  expect(await listen(ask)).toEqual([]);
});
