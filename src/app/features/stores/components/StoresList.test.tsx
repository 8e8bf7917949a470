/*
 * Renders the list of stores and the label of a closed store, presses what a visitor would press
 * and checks what is then on the screen. Three stores go into the shared appStore before every
 * test; the list reads them from there, so a later dispatch plays the part of newer data. The
 * filter tests follow one path: open the filter, tick a box, save or go back, then look at which
 * names are left.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { Phone } from '~/src/testing/Phone';
import { configureStoreBackEnds } from '~/src/testing/storeBackEnds';
import { Colors } from '@/constants/Colors';
import { appStore } from '@/store/appStore';
import { DataActions } from '@/store/data/dataSlice';
import type { Store } from '@/store/data/storeRecords';

import { StoreOpeningStatusLabel } from './StoreOpeningStatusLabel';
import { StoresList } from './StoresList';

// Jest lifts this call above the imports, so the factory has to fetch its helper by itself. A test
// has no native layout, and the list draws its rows from the measures that this replacement gives
// for rows of 88.
jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () =>
  jest.requireActual('~/src/testing/listSizes').measureLayoutWithRowsOf(88),
);

const translations = {
  general_list_save_button: 'Save',
  store_opening_status_open_soon_label: 'Soon',
  store_opening_status_temp_closed_label: 'Closed for now',
};

/**
 * "Sports" is a category of Run and a subcategory of Zara, which is what the tests of the filter
 * turn on. The small "a" of apple shows up a sort that puts capitals first.
 */
const stores: Store[] = [
  { id: 1, name: 'Zara', categories: [{ category: 'Fashion', subCategory: ['Women', 'Sports'] }] },
  { id: 2, name: 'apple', categories: [{ category: 'Tech', subCategory: [] }] },
  { id: 3, name: 'Run', categories: [{ category: 'Sports', subCategory: ['Shoes'] }] },
];

const renderInApp = (piece: React.ReactElement) => render(<Phone>{piece}</Phone>);

const press = (text: string) => fireEvent.press(screen.getByText(text));
/**
 * The icon belongs to the header, which is there only while the list is being read: save or go
 * back before opening the filter again.
 */
const openFilter = () => fireEvent.press(screen.getByTestId('header-icon-2'));
const toggle = (name: string) => fireEvent.press(screen.getByRole('checkbox', { name }));
/**
 * Counts the rows on screen only; the subcategories of a folded category are not among them.
 */
const checkedBoxes = () => screen.queryAllByRole('checkbox', { checked: true }).length;
/**
 * The names come back in the order of this array, so a test learns which stores are shown and not
 * how they are sorted.
 */
const shown = () => ['apple', 'Run', 'Zara'].filter((name) => screen.queryByText(name));

beforeEach(() => {
  configureStoreBackEnds({ translations });
  // Some tests leave other stores behind in appStore, so the three are put back each time.
  appStore.dispatch(DataActions.setStores(stores));
});

it('filters by the chosen categories, once the choice is saved', async () => {
  await renderInApp(<StoresList withNavHeaderBar withBooking={false} />);
  await openFilter();
  // A category that is a subcategory elsewhere has no row of its own.
  expect(screen.getAllByRole('checkbox')).toHaveLength(2);
  // A press on the name unfolds the category: Women and Sports join Fashion and Tech, which makes
  // four boxes.
  await press('Fashion');
  expect(screen.getAllByRole('checkbox')).toHaveLength(4);
  // Ticking the category ticks its two subcategories as well, 1 + 2 = 3, yet after saving it
  // counts as one filter. Run stays out although its own category is Sports.
  await toggle('Fashion');
  expect(checkedBoxes()).toBe(3);
  await press('Save');
  expect(screen.getByText('Filtros: 1')).toBeTruthy();
  expect(shown()).toEqual(['Zara']);

  await openFilter();
  // The categories are folded again, so of the three ticked rows only Fashion is on screen.
  expect(checkedBoxes()).toBe(1);
  // Going back without saving drops the tick on Tech, and the list keeps the filter it had.
  await toggle('Tech');
  await fireEvent.press(screen.getByTestId('header-back'));
  expect(shown()).toEqual(['Zara']);

  await openFilter();
  await press('Limpar');
  expect(shown()).toEqual(['apple', 'Run', 'Zara']);
});

it('keeps to the chosen category when newer stores arrive meanwhile', async () => {
  await renderInApp(<StoresList withNavHeaderBar withBooking={false} />);
  await openFilter();
  await toggle('Tech');
  await act(async () => {
    // Baker brings a new category and stands at the front, so a tick remembered by its position
    // would slip to another row.
    const baker = { id: 4, name: 'Baker', categories: [{ category: 'Food', subCategory: [] }] };
    appStore.dispatch(DataActions.setStores([baker, ...stores]));
  });
  expect(screen.getByRole('checkbox', { checked: true })).toHaveProp('accessibilityLabel', 'Tech');
  await press('Save');
  expect(shown()).toEqual(['apple']);
});

it('keeps the filter while the way back from the map leads to it', async () => {
  const open = (params: object) =>
    renderInApp(
      <NavigationRouteContext value={{ key: 'StoresList-1', name: 'StoresList', params }}>
        <StoresList withNavHeaderBar withBooking={false} />
      </NavigationRouteContext>,
    );
  // The list remembers its filter by this very object and not by what is in it, so the second
  // opening has to pass the same one.
  const params = { withBooking: false };
  const { unmount } = await open(params);
  await openFilter();
  await toggle('Tech');
  await press('Save');
  await unmount();

  const again = await open(params);
  expect(shown()).toEqual(['apple']);
  await again.unmount();
  // A copy with equal contents is another key, as when the list is opened afresh: no filter is
  // found for it.
  await open({ ...params });
  expect(shown()).toEqual(['apple', 'Run', 'Zara']);
});

it('follows the stores, and has neither search nor filter in a tab', async () => {
  await renderInApp(<StoresList withNavHeaderBar={false} withBooking={false} />);
  expect(screen.queryByTestId('header-icon-2')).toBeNull();
  await act(async () => {
    appStore.dispatch(DataActions.setStores(stores.slice(1)));
  });
  expect(shown()).toEqual(['apple', 'Run']);
});

// Columns: the motive, the setting for highlighting, the expected label and its background. An
// absent setting gives the plain blue, and "Opened", which is no motive, ends up with the label
// for a store closed for now.
it.each([
  ['open_soon', true, 'Soon', Colors.yellow50],
  ['open_soon', undefined, 'Soon', Colors.blue50],
  ['Opened', true, 'Closed for now', Colors.pink10],
])('tells why a store is closed: %s, highlighted %s', async (motive, isHighlighted, label, color) => {
  configureStoreBackEnds({ translations, stores: { highlight_open_soon_opening_status_label: isHighlighted } });
  await renderInApp(<StoreOpeningStatusLabel motive={motive} />);
  expect(StyleSheet.flatten(screen.getByText(label).parent?.props.style).backgroundColor).toBe(color);
});
