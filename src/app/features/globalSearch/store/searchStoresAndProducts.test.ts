/*
 * Checks the product and store search against the real app store with a faked network, and the
 * filter choice as a plain function. Each search test records the partial results in the order
 * they are reported, then looks at the steps and at the requests that went out.
 */
import { configureStoreBackEnds } from '~/src/testing/storeBackEnds';
import { wire } from '~/src/testing/wire';
import { appStore } from '@/store/appStore';
import { DataActions } from '@/store/data/dataSlice';

import { chooseFilter } from '../services/FilterSelected';
import { type GlobalSearchResults, searchStoresAndProducts } from './searchStoresAndProducts';

const { dispatch } = appStore;

/** What is shown, step by step. */
const search = async (query: string) => {
  // The number of steps is part of what is tested: two when products are asked for, one when they
  // are not.
  const steps: Partial<GlobalSearchResults>[] = [];
  await dispatch(searchStoresAndProducts(query, (found) => steps.push(found)));
  return steps;
};

/**
 * Called without an argument, it sets up a centre that has no search section.
 */
const configure = (globalSearch?: object) => configureStoreBackEnds({ global_search: globalSearch });

beforeEach(() => {
  configure({ lumo_stores: true, products: true });
  // All 30 names contain "casa" in one case or the other, from "CASA 0" to "Casa 29", so the tests
  // cover both the case-blind match and the cut to 20.
  const stores = Array.from({ length: 30 }, (_, id) => ({ id, name: `${id % 2 ? 'Casa' : 'CASA'} ${id}` }));
  dispatch(DataActions.setStores(stores));
});

it('gives the first stores at once, then the first products and the number of all', async () => {
  const products = ['a', 'b', 'c', 'd', 'e'].map((id) => ({ id, title: id, store: 'x' }));
  wire.on('POST', '/products', { body: { products, totalProducts: 70, searchUrl: 'all' } });
  const [first, last, ...rest] = await search('casa ');
  // Products are undefined in the first step, not an empty list, so that a caller who merges the
  // steps keeps what it shows.
  expect([first.stores?.length, first.products, first.isWaitingForProducts]).toEqual([20, undefined, true]);
  expect(last).toMatchObject({
    totalProducts: 70,
    searchUrl: 'all',
    isWaitingForProducts: false,
    haveProductsFailed: false,
  });
  // Of five products sent, four are kept, and the empty rest proves that no third report came.
  expect([last.stores?.length, last.products?.length, rest]).toEqual([20, 4, []]);
  expect(wire.requests('/products')[0]).toMatchObject({
    body: { query: 'casa ' },
    headers: { 'content-type': 'application/json' },
  });
});

// The columns are test name, query, search configuration, expected stores and expected product
// requests.
it.each<[string, string, object | undefined, number, number]>([
  ['a failed product search leaves the stores', 'casa', { lumo_stores: true, products: true }, 20, 1],
  ['so does one whose products are no list', 'sofa', { lumo_stores: true, products: true }, 0, 1],
  ['one letter is too little for products', 'c', { lumo_stores: true, products: true }, 20, 0],
  ['stores only', 'casa', { lumo_stores: true }, 20, 0],
  ['products only', 'casa', { products: true }, 0, 1],
  ['a centre without the section', 'casa', undefined, 0, 0],
])('%s', async (_name, query, config, storeCount, requestCount) => {
  configure(config);
  // The query "sofa" gets a successful answer with an object in place of the list; the other
  // queries would get a server error.
  wire.on('POST', '/products', query === 'sofa' ? { body: { products: {} } } : { status: 500 });
  const results = (await search(query)).at(-1);
  expect(results).toMatchObject({ products: [], totalProducts: undefined, searchUrl: '' });
  expect([results?.stores?.length, wire.requests('/products').length]).toEqual([storeCount, requestCount]);
});

// The columns are stored filter, stores found, products found and expected choice. The last row
// shows that stored products are kept even when just stores were found.
it.each([
  [null, false, true, { selected: 'PRODUCTS', toStore: 'PRODUCTS' }],
  [null, false, false, { toStore: 'STORES' }],
  ['STORES', false, true, { selected: 'PRODUCTS', toStore: 'PRODUCTS' }],
  ['STORES', true, true, { selected: 'STORES' }],
  ['PRODUCTS', true, false, { selected: 'PRODUCTS' }],
])('after %s, with stores %s and products %s, shows %j', (stored, hasStores, hasProducts, choice) => {
  expect(chooseFilter(stored, hasStores, hasProducts)).toEqual(choice);
});
