/*
 * Runs the store list task against the app's own store and the storage of the device, with the
 * answers of the back end scripted through `wire`. Each test starts from one kept store and two
 * centres, unless it configures others. The task resolves before its background update is over, so
 * a test has to call `settle` before it looks at the outcome.
 */
import { configureStoreBackEnds } from '~/src/testing/storeBackEnds';
import { wire } from '~/src/testing/wire';
import { appStore } from '@/store/appStore';
import { DataActions, DataSelectors } from '@/store/data/dataSlice';
import { LoadingSelectors } from '@/store/loading/loadingSlice';
import { LoadingTypes } from '@/store/loading/loadingTypes';
import type { Store } from '@/store/data/storeRecords';
import { LocalStorage } from '@/store/storage/LocalStorage';

import { getAndFetchStores } from './getAndFetchStores';

const { dispatch, getState } = appStore;

const shownStores = () => DataSelectors.stores(getState())?.map(({ name }) => name);
const isLoading = () => LoadingSelectors.isLoading(getState(), LoadingTypes.FETCH_STORES);

/** Until nothing is under way any more. */
const settle = async () => {
  // The task gives out no promise for its update, so there is nothing to await. Fifty turns of the
  // event loop let the pending promises run instead.
  for (let turn = 0; turn < 50; turn += 1) await new Promise((resolve) => setImmediate(resolve));
};

const cached: Store[] = [{ id: 1, name: 'Kept' }];

beforeEach(async () => {
  // The empty `stores` section is enough for the task to go on; it only means that no service can
  // be booked.
  configureStoreBackEnds({ stores: {} }, ['north', 'south']);
  // All tests share one app store, so the list shown by the test before has to go.
  dispatch(DataActions.setStores(undefined));
  await LocalStorage.storeStores(cached);
});

/** Answers by centre; a centre without stores fails. */
const answerWith = (stores: Record<string, string[]>) =>
  wire.on('POST', '/stores', ({ body }) => {
    const names = stores[(body as { propertyId: string }).propertyId];
    // The name serves as the id too, so one name in two centres is one store.
    return names ? { body: names.map((objectName) => ({ objectId: objectName, objectName })) } : { status: 500 };
  });

it('shows the stores of the device at once, then those of all centres in their order', async () => {
  // A promise runs its function at once, so `arrive` is the real resolver before the first request
  // goes out.
  let arrive = () => {};
  const arrival = new Promise<void>((resolve) => {
    arrive = resolve;
  });
  // Only the north is held back, so the south answers first: the expected order can then come from
  // the centres alone, not from the arrival. Sending "b" before "a" checks the sorting within a
  // centre.
  wire.on('POST', '/stores', ({ body }) => {
    const { propertyId } = body as { propertyId: string };
    return {
      body: ['b', 'a'].map((name) => ({ objectId: name + propertyId, objectName: `${name} ${propertyId}` })),
      after: propertyId === 'north' ? arrival : undefined,
    };
  });

  // Resolves although the north is still held back, which shows that the task does not wait for
  // the update.
  await dispatch(getAndFetchStores(true));
  expect(shownStores()).toEqual(['Kept']);
  expect(isLoading()).toBe(true);

  arrive();
  await settle();
  const all = ['a north', 'b north', 'a south', 'b south'];
  expect(shownStores()).toEqual(all);
  expect((await LocalStorage.getStores())?.map(({ name }) => name)).toEqual(all);
});

// In the second row the north is sorted to New, New, Other and the south adds Other: four rows end
// as two. The last two rows tell empty answers, which replace the list, from failures, which leave
// it.
it.each<[string, Record<string, string[]>, string[]]>([
  ['one centre fails: its stores go', { north: ['New'] }, ['New']],
  ['a store that is told twice', { north: ['New', 'Other', 'New'], south: ['Other'] }, ['New', 'Other']],
  ['a centre without stores', { north: [], south: [] }, []],
  ['all centres fail', {}, ['Kept']],
])('keeps what has come: %s', async (_name, answers, expected) => {
  answerWith(answers);
  await dispatch(getAndFetchStores(true));
  await settle();
  expect(shownStores()).toEqual(expected);
  expect((await LocalStorage.getStores())?.map(({ name }) => name)).toEqual(expected);
});

it('asks once for all who ask meanwhile, and an equal answer leaves the list as it is', async () => {
  answerWith({ north: ['New'] });
  // The second task finds the update of the first under way and joins it; without that there would
  // be four requests.
  await Promise.all([dispatch(getAndFetchStores(true)), dispatch(getAndFetchStores(true))]);
  await settle();
  expect(wire.requests('/stores')).toHaveLength(2); // one a centre
  const shown = DataSelectors.stores(getState());
  expect(shownStores()).toEqual(['New']);
  // The earlier update has ended, so this one asks both centres anew: 2 + 2 requests.
  await dispatch(getAndFetchStores(true));
  await settle();
  expect(wire.requests('/stores')).toHaveLength(4);
  // `toBe` wants the very same array, not just equal content, so whatever selects the list sees no
  // change.
  expect(DataSelectors.stores(getState())).toBe(shown);
});

it('gives up on a directory that never answers, and asks again', async () => {
  // `settle` depends on `setImmediate`; if that were faked as well, it would wait for ever.
  jest.useFakeTimers({ doNotFake: ['setImmediate'] });
  wire.on('POST', '/stores', { after: new Promise(() => {}) });
  await dispatch(getAndFetchStores(true));
  await settle();
  // This is the timeout that the directory service sets. When it runs out the update ends as a
  // failure and makes room; until then every later try would join the one that hangs.
  jest.advanceTimersByTime(60_000);
  await settle();
  jest.useRealTimers();
  expect(isLoading()).toBe(false);

  answerWith({ north: ['New'] });
  await dispatch(getAndFetchStores(true));
  await settle();
  expect(shownStores()).toEqual(['New']);
});

it('asks nothing when the device has stores and no refresh is wanted, but always when it has none', async () => {
  answerWith({ north: ['New'] });
  await dispatch(getAndFetchStores(false));
  await settle();
  expect(wire.requests('/stores')).toHaveLength(0);

  // A kept value that is not an array counts as no list, so the fetch runs even though `refresh`
  // is false.
  await LocalStorage.storeStores({ broken: true } as unknown as Store[]);
  await dispatch(getAndFetchStores(false));
  await settle();
  expect(shownStores()).toEqual(['New']);
});

it('drops the stores of a centre whose configuration has no section for them', async () => {
  // Here the section is absent, not just empty. The centre still answers, but the task turns that
  // into a failure and the kept list stays.
  configureStoreBackEnds({}, ['north']);
  answerWith({ north: ['New'] });
  await dispatch(getAndFetchStores(true));
  await settle();
  expect(shownStores()).toEqual(['Kept']);
});

it('marks the stores that can be booked', async () => {
  configureStoreBackEnds({ stores: { with_services: { booking_service_filters: ['Table'] } } }, ['north']);
  // One store matches, one has other services and a null among them, and one lists none. The last
  // two must come out as false, not undefined.
  wire.on('POST', '/stores', {
    body: [
      { objectId: 1, objectName: 'Bistro', services: [{ title: 'Terrace' }, { title: 'Table' }] },
      { objectId: 2, objectName: 'Kiosk', services: [{ title: 'Terrace' }, null] },
      { objectId: 3, objectName: 'Shop' },
    ],
  });
  await dispatch(getAndFetchStores(true));
  await settle();
  const marks = DataSelectors.stores(getState())?.map(({ name, withBooking }) => [name, withBooking]);
  expect(marks).toEqual([
    ['Bistro', true],
    ['Kiosk', false],
    ['Shop', false],
  ]);
  expect(DataSelectors.storesWithBooking(getState())).toHaveLength(1);
});
