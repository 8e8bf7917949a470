/*
 * Serves two back ends from one list of stores: a directory with full records, and a lighter one
 * with categories, names and weekly hours. Each record starts from the centre's own clock: it
 * finds the next day on which the store opens, lets a planned closure override that, and derives
 * status, dates, description and schedule from the two. Nothing is stored here, so each answer is
 * worked out afresh from the data.
 */
import { closures, describeStore, hoursOf, hoursOn, stores } from '../data/stores.mjs';
import { expectedKey } from '../secrets.mjs';
import { defineService, requireKey } from './service.mjs';

/** The stores directory, and the centre information back end with the categories and opening hours. */

const propertyId = 'ribeira';

/**
 * The Date constructor carries an overflow on: 30 January plus 3 days gives day 33, which becomes
 * 2 February. The result is midnight in local time.
 */
const dayFromNow = (now, days) => new Date(now.getFullYear(), now.getMonth(), now.getDate() + days);

const dayText = (now, days) => {
  const date = dayFromNow(now, days);
  const two = (number) => String(number).padStart(2, '0');
  return `${two(date.getDate())}/${two(date.getMonth() + 1)}/${date.getFullYear()}`;
};

/** "Seg - Sex" for the days from Monday to Friday; a whole week reads from Monday too. */
const daysText = (days) => {
  // Only the first and last name count, so the days must come in order and without gaps:
  // "Seg,Ter,Qua" gives "Seg - Qua". The set keeps a single day from reading "Sab - Sab".
  const names = days.split(',');
  return names.length === 7 ? 'Seg - Dom' : [...new Set([names[0], names.at(-1)])].join(' - ');
};
/**
 * NFD parts a letter from its accent, so "Café 21" gives "cafe"; without it the é would vanish
 * whole.
 */
const siteName = ({ name }) =>
  name
    .normalize('NFD')
    .replace(/[^a-zA-Z]/g, '')
    .toLowerCase();

/** How many days it is until a store opens: none when it does today. */
const daysUntilOpen = (now, store) =>
  Array.from({ length: 14 }, (_, days) => days).find((days) => hoursOn(store, dayFromNow(now, days))) ?? 0;

/** The page of a store always names an hour of closing: on a day off its description says first when it opens again. */
const describe = (now, store, { status, reopens }) => {
  if (status !== 'temp_closed' || !reopens) return describeStore(store);
  const day = dayFromNow(now, reopens).toLocaleDateString('pt-PT', { weekday: 'long', day: 'numeric', month: 'long' });
  return `Hoje fechada. Reabre: ${day}. ${describeStore(store)}`;
};

const record = (centre, origin, store) => {
  const wait = daysUntilOpen(centre.now(), store);
  const today = wait ? { status: 'temp_closed', closed: 0, reopens: wait } : {};
  // A planned closure replaces the day-off values as a whole, not field by field, so one without
  // reopens leaves the reopening date empty even when wait is known.
  const { status = 'Opened', closed, reopens } = closures[store.id] ?? today;
  const logo = `${origin}/outside/storage/files/public/stores/${store.id}.png`;
  // These are the hours of the next open day, so a store that is shut today still shows a
  // schedule: with wait at 3 on a Friday, they are Monday's. The store needs hours within 14 days,
  // or there is nothing to take apart below.
  const hours = hoursOn(store, dayFromNow(centre.now(), wait));
  const { days: weekDays, opens: openHour, closes: closeHour } = hours;
  const scheduleTypeName = hours.isSpecial && !wait ? 'Hoje' : daysText(weekDays);
  return {
    objectId: store.id,
    objectName: store.name,
    storeStatus: status,
    temporary_close_date: closed === undefined ? '' : dayText(centre.now(), closed),
    reopen_date: reopens === undefined ? '' : dayText(centre.now(), reopens),
    documentsList: [{ storeLogo: [{ docLink: logo }] }],
    urlList: [
      { description: 'Image_Store_Logo', url: logo },
      // A few small ones never sent a picture of their front.
      ...(store.id % 7 || store.category === 'Supermercado'
        ? [
            {
              description: 'Image_Store_Featured',
              url: `${origin}/outside/storage/files/public/shop-fronts/${store.id}.png`,
            },
          ]
        : []),
      { description: 'Official Website', url: `${origin}/site/lojas/${store.id}` },
    ],
    storeCategoriesList: store.categories.map(([category, subCategory]) => ({ category, subCategory })),
    description: describe(centre.now(), store, { status, reopens }),
    scheduleList: [
      {
        scheduleTypeList: [{ scheduleTypeName, scheduleDetails: { weekDays, openHour, closeHour } }],
      },
    ],
    phoneList: [{ phoneNumber: `+351 220 000 ${store.id}` }],
    email: `${siteName(store)}@exemplo.pt`,
  };
};

export const storesDirectory = defineService({
  key: 'vort',
  entry: { centerIds: [propertyId], timeout: undefined },
  refuse: requireKey('apikey', expectedKey('vort')),
  calls: {
    fetch_stores: {
      method: 'POST',
      path: '/stores',
      answer: (centre, { body, origin }) => ({
        body: body?.propertyId === propertyId ? stores.map((store) => record(centre, origin, store)) : [],
      }),
    },
    fetch_store_details: {
      method: 'POST',
      path: '/stores/details',
      // Both sides become text, so a number and its digits find the same store; an unknown id
      // gives an empty list.
      answer: (centre, { body, origin }) => ({
        body: stores
          .filter(({ id }) => String(id) === String(body?.storeId))
          .map((store) => record(centre, origin, store)),
      }),
    },
  },
});

const clientId = 'ribeira';
const knowsKey = requireKey('x-api-key', expectedKey('lumo'));

/** Categories first, each with its subcategories in the order in which the stores name them. */
const categoryRows = () => {
  const all = stores.flatMap(({ categories }) => categories);
  const names = [...new Set(all.map(([category]) => category))];
  return names.flatMap((category, index) => {
    const parent = `c${index + 1}`;
    // The ids come from positions: the second subcategory of the first category is c1-2. A new or
    // moved store can therefore shift them. A subcategory listed by several stores gets one row,
    // through the set.
    const subCategories = new Set(all.flatMap(([name, members]) => (name === category ? members : [])));
    return [
      { category_id: parent, category_name: category, category_parent: '' },
      ...[...subCategories].map((name, place) => ({
        category_id: `${parent}-${place + 1}`,
        category_name: name,
        category_parent: parent,
      })),
    ];
  });
};

const openingHours = () =>
  Object.fromEntries(
    stores.map((store) => {
      // Each schedule sits in an array of its own, so a store with two gives [[first], [second]].
      const schedules = hoursOf(store).map(([day_name, start, end], index) => [
        { id: store.id, schedule_id: `${store.id}-${index + 1}`, day_name, start, end },
      ]);
      return [store.id, schedules];
    }),
  );

export const centreInformation = defineService({
  key: 'lumo',
  entry: { client_id: clientId },
  refuse: (centre, request) =>
    knowsKey(centre, request) ??
    (request.query.clientid === clientId ? undefined : { status: 403, body: { error: 'Unknown client' } }),
  calls: {
    fetch_categories: { method: 'GET', path: '/categories', answer: () => ({ body: categoryRows() }) },
    fetch_stores: {
      method: 'GET',
      path: '/stores',
      answer: () => ({ body: stores.map(({ id, name }) => ({ id, name })) }),
    },
    fetch_stores_opening_hours: {
      method: 'GET',
      path: '/opening-hours',
      more: { day_name_map: { Dom: 0, Seg: 1, Ter: 2, Qua: 3, Qui: 4, Sex: 5, Sab: 6 } },
      answer: () => ({ body: openingHours() }),
    },
  },
});
