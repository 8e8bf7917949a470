/*
 * Runs the store service from request to mapped result, with `wire` giving the answers of the back
 * ends and recording what was asked. The store list, the details of one store and the opening
 * hours are each checked for their result and for the request that was sent. Failures are expected
 * as a plain unsuccessful result, not as a rejected promise. The configuration is set up before
 * every test, and the opening-hours tests also switch the global date locale and put it back.
 */
import { configureStoreBackEnds } from '~/src/testing/storeBackEnds';
import { wire, type WireAnswer } from '~/src/testing/wire';
import { dayjs, setDateLocale } from '@/services/dates';

import { filterStores, getCategoriesLine } from './storeFilter';
import { showsOpeningStatus } from './storeMappers';
import { storeService } from './storeService';

/**
 * Each template joins its parts with a different sign, so an expected label shows which of them
 * were used.
 */
const texts = {
  same_day_format: '{day}',
  two_days_format: '{startDay} & {endDay}',
  several_days_format: '{startDay}-{endDay}',
  hours_format: '{startHour}/{endHour}',
  closed_day_hours_format: 'closed',
  label_format: '{dayFormat}: {hourFormat}',
};

// Set up anew each time, so a test may replace the configuration without changing it for the next
// one.
beforeEach(() => configureStoreBackEnds({ translations: { store_details_screen_opening_hours_item_label: texts } }));

// Case matters in the status: "Closed" removes a store, "closed" does not.
it('lists the stores of a centre by name, without those that have closed for good', async () => {
  wire.on('POST', '/stores', {
    body: [
      { objectId: 1, objectName: 'apple', storeStatus: 'closed', storeCategoriesList: null, urlList: null },
      { objectId: 2, objectName: 'Ábaco', storeStatus: 'Opened' },
      { objectId: 3, objectName: 'Gone', storeStatus: 'Closed' },
      { objectId: '4', objectName: 'Zara', storeCategoriesList: [{ category: 'Fashion', subCategory: ['Shoes'] }] },
    ],
  });

  const { data } = await storeService.fetchVORTStores('north');
  // This is the order of character codes, capitals before small letters and "Á" after both, not
  // the one that `sortByName` gives.
  expect(data?.map(({ id, name }) => [id, name])).toEqual([
    ['4', 'Zara'],
    [1, 'apple'],
    [2, 'Ábaco'],
  ]);
  expect(data?.[0].categories).toEqual([{ category: 'Fashion', subCategory: ['Shoes'] }]);

  const [request] = wire.requests('/stores');
  expect(request.headers.apikey).toBe('stores-key');
  // Only the centre is named; the other three fields are sent as empty texts.
  expect(request.body).toEqual({ propertyId: 'north', propertyName: '', countryIso: '', brandCode: '' });
});

// One odd field must not cost the whole list. The null entry is dropped, numbers become texts, and
// a field of the wrong kind counts as absent.
it('shows the stores of a list in which some fields are of another kind', async () => {
  wire.on('POST', '/stores', {
    body: [
      null,
      { objectId: 1, objectName: 7, urlList: 'x', documentsList: { a: 1 }, temporary_close_date: 5 },
      { objectId: 2, storeCategoriesList: [null, { category: 3, subCategory: [null, 'Shoes'] }, { subCategory: 'x' }] },
    ],
  });
  const { data = [] } = await storeService.fetchVORTStores('north');
  // The store without a name gets an empty one, which sorts before "7", so `data[0]` below is the
  // store with id 2.
  expect(data).toMatchObject([{ name: '' }, { name: '7' }]);
  expect(filterStores(data, [], '7')).toHaveLength(1);
  // The category 3 is read as "3"; the null subcategory and the entry without a category are left
  // out.
  expect(getCategoriesLine(data[0])).toBe('3, Shoes');
});

it('takes the first logo that there is', async () => {
  const urlList = [{ url: 'no-description' }, { description: 'Image_Store_Logo', url: 'from-list' }];
  wire.on('POST', '/stores', {
    body: [
      {
        objectId: 1,
        objectName: 'A',
        documentsList: [{}, { storeLogo: [] }, { storeLogo: [{ docLink: 'first' }, { docLink: 'second' }] }],
        urlList,
      },
      { objectId: 2, objectName: 'B', documentsList: [{ storeLogo: [] }], urlList },
      { objectId: 3, objectName: 'C', urlList: [{ description: 'image_store_logo', url: 'other' }] },
    ],
  });
  const { data } = await storeService.fetchVORTStores('north');
  // Documents go before addresses, and empty logo lists are passed over until one holds something.
  // The third store gets none because the description must match in its exact case.
  expect(data?.map(({ image }) => image)).toEqual(['first', 'from-list', undefined]);
});

// Each row is judged at the very start of 10 May 2026. The closing day already belongs to the
// closure, the day of reopening no longer does. Without dates, or before the closing date, only
// the status "temp_closed" shows the badge.
it.each<[string, string | null | undefined, string | null | undefined, string, boolean]>([
  ['no dates', '', null, 'Opened', false],
  ['no dates', undefined, undefined, 'temp_closed', true],
  ['no dates', undefined, undefined, 'open_soon', false],
  ['before the closure', '11/05/2026', '20/05/2026', 'Opened', false],
  ['before the closure', '11/05/2026', '20/05/2026', 'temp_closed', true],
  ['on its first day', '10/05/2026', '20/05/2026', 'Opened', true],
  ['on the day of reopening', '01/05/2026', '10/05/2026', 'temp_closed', false],
  ['closing without an end', '10/05/2026', '', 'Opened', true],
  ['closing later, without an end', '11/05/2026', '', 'Opened', false],
  ['reopening, without a start', '', '11/05/2026', 'open_soon', true],
  ['reopened, without a start', '', '10/05/2026', 'temp_closed', false],
])('shows a badge during a closure: %s (%s to %s, %s)', (_name, close, reopen, storeStatus, isShown) => {
  const store = { objectId: 1, temporary_close_date: close, reopen_date: reopen, storeStatus };
  // The time has no offset, so it is local midnight like the dates read from the store, and the
  // rows for that day test exact equality.
  expect(showsOpeningStatus(store, dayjs('2026-05-10T00:00:00').valueOf())).toBe(isShown);
});

const schedule = {
  scheduleTypeName: 'Seg - Dom',
  scheduleDetails: { weekDays: '1-7', openHour: '10', closeHour: '22' },
};

// The answer is a list even for a single store, and the result is the record with id 7, not the
// bare one after it.
it('gives the details of one store', async () => {
  wire.on('POST', '/store', {
    body: [
      {
        objectId: 7,
        objectName: 'Casa',
        storeStatus: 'Opened',
        documentsList: [{ storeLogo: [{ docLink: 'not-this-one' }] }],
        urlList: [{ url: 'x' }, { description: 'Official Website', url: 'https://casa.test' }],
        phoneList: [{ phoneNumber: '1' }, {}, { phoneNumber: '' }, { phoneNumber: '2' }],
        scheduleList: [{ scheduleTypeList: [schedule, {}] }],
      },
      { objectId: 8 },
    ],
  });
  // The image stays undefined because the details take a logo from `urlList` alone, not from the
  // documents. Phones that are missing or empty are dropped, and "Official Website" is found by
  // the word in it, whatever its case.
  await expect(storeService.fetchStore('7')).resolves.toMatchObject({
    isSuccessful: true,
    data: {
      id: 7,
      image: undefined,
      phone: ['1', '2'],
      website: 'https://casa.test',
      schedule: { type: 'Seg - Dom', weekDays: '1-7', openHour: '10', closeHour: '22' },
    },
  });
  expect(wire.requests('/store')[0].body).toEqual({ storeId: '7', storeName: '' });
});

// The causes differ, but the caller sees the same bare result. A store without hours makes the
// mapper throw, and that too must end here as an unsuccessful answer.
it.each<[string, string, WireAnswer, () => Promise<unknown>]>([
  ['a record in place of the list', '/stores', { body: { error: 'x' } }, () => storeService.fetchVORTStores('north')],
  ['an error', '/stores', { status: 500, body: [] }, () => storeService.fetchVORTStores('north')],
  ['no network', '/stores', { none: true }, () => storeService.fetchVORTStores('north')],
  ['no such store', '/store', { body: [] }, () => storeService.fetchStore('7')],
  ['a store without hours', '/store', { body: [{ scheduleList: [{}] }] }, () => storeService.fetchStore('7')],
])('fails without a word: %s', async (_name, path, answer, ask) => {
  wire.on('POST', path, answer);
  await expect(ask()).resolves.toEqual({ isSuccessful: false });
});

describe('opening hours', () => {
  // In "pt" the week begins on Monday, which the label for a whole week depends on. The locale is
  // global, so it is set back after each test.
  beforeEach(() => setDateLocale('pt'));
  afterEach(() => setDateLocale('en'));

  // An end of "00:00" is an ordinary hour, a start of "00:00" means closed, and a missing end is
  // written as closed too. The seven days are sent from Sunday but come out as "seg-dom". An
  // unknown day at either end gives no label, yet the row stays in the list.
  it.each<[string | undefined, string | undefined, string | undefined, string | undefined]>([
    ['Mo', '10:00', '22:00', 'seg: 10:00/22:00'],
    ['Mo,Mo', '10:00', '22:00', 'seg: 10:00/22:00'],
    ['Sa,Su', '10:00', '00:00', 'sáb & dom: 10:00/00:00'],
    ['Mo,Tu,We', '10:00', '', 'seg-qua: closed'],
    ['Su,Mo,Tu,We,Th,Fr,Sa', '00:00', '23:59', 'seg-dom: closed'],
    ['Holiday,Mo', '10:00', '22:00', undefined],
    [undefined, undefined, undefined, undefined],
  ])('writes %s from %s to %s as one line', async (day_name, start, end, label) => {
    wire.on('GET', '/hours', { body: { 7: [[{ id: 7, schedule_id: 1, day_name, start, end }]] } });
    const { data } = await storeService.fetchStoresOpeningHours();
    expect(data?.map((line) => line.label)).toEqual([label]);
  });

  // Stores and schedules may come as lists or as records. Keys that are whole numbers are visited
  // first in rising order, so "1" and "2" go before "b" although "b" is written first. Row 9 is
  // not the first of its schedule, and the empty schedule adds nothing.
  it('reads the first row of every schedule, whatever holds them', async () => {
    const row = (id: number) => ({ id, day_name: 'Mo', start: '10:00', end: '20:00' });
    wire.on('GET', '/hours', { body: { b: { regular: [row(3), row(9)], none: [] }, 2: [[row(2)]], 1: [[row(1)]] } });
    const { data } = await storeService.fetchStoresOpeningHours();
    expect(data?.map(({ id }) => id)).toEqual([1, 2, 3]);
    const [{ headers, query }] = wire.requests('/hours');
    expect([headers['x-api-key'], query]).toEqual(['centre-key', { clientid: 'centre' }]);
  });

  it('fails without the texts of the line, and when a page comes in place of the answer', async () => {
    // The page is for the first request and the proper row for the second, so the second failure
    // can come only from the missing texts.
    wire.on('GET', '/hours', { body: '<html>' }, { body: [[[{ id: 1, day_name: 'Mo' }]]] });
    await expect(storeService.fetchStoresOpeningHours()).resolves.toEqual({ isSuccessful: false });
    configureStoreBackEnds({});
    await expect(storeService.fetchStoresOpeningHours()).resolves.toEqual({ isSuccessful: false });
  });
});
