/*
 * Runs `BaseList` inside a small parent that owns the active filter, as the real callers must, and
 * operates it by touch. A mock records each reported filter, so the tests can tell a choice made
 * in the filter view from one that was saved. The store supplies the button labels by which the
 * tests find the buttons.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';

import { Phone } from '~/src/testing/Phone';
import { BaseList } from '@/components/list/BaseList';
import { appStore } from '@/store/appStore';
import { ConfigActions } from '@/store/config/configSlice';
import type { Category } from '@/store/data/storeRecords';

// There is no real layout under Jest, so the list gets made-up row sizes. The helper is loaded
// inside the factory because Jest moves this call above the imports.
jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () =>
  jest.requireActual('~/src/testing/listSizes').measureLayoutWithRowsOf(50),
);

/**
 * `fashion` and `women` name each other as parent and child; `food` stands alone.
 */
const fashion: Category = { id: '1', name: 'Fashion', subCategories: ['2'] };
const women: Category = { id: '2', name: 'Women', parentCategoryId: '1', subCategories: [] };
const food: Category = { id: '3', name: 'Food', subCategories: [] };

const onSearchChanged = jest.fn();

const Articles = ({ data, filter }: { data: string[]; filter: Category[] }) => {
  const [checked, setChecked] = useState(filter);
  return (
    <BaseList
      withNavHeaderBar
      header="Articles"
      data={data}
      renderItem={({ item }) => <Text>{item}</Text>}
      searchCategories={[fashion, women, food]}
      checkedCategories={checked}
      onSearchChanged={(next) => {
        onSearchChanged(next);
        // Hands the reported filter back as `checkedCategories`; without this the chips would not
        // follow.
        setChecked(next);
      }}
    />
  );
};

const renderArticles = (filter: Category[] = [], data = ['Autumn']) =>
  render(
    <Phone>
      <Articles data={data} filter={filter} />
    </Phone>,
  );

const press = (text: string) => fireEvent.press(screen.getByText(text));
const toggleFilterView = () => fireEvent.press(screen.getByTestId('header-icon'));
/**
 * `getAllByRole` throws when it finds no row, so the filter view has to be open.
 */
const checkedRows = () => screen.getAllByRole('checkbox').filter((row) => row.props.accessibilityState?.checked).length;

afterEach(() => jest.useRealTimers());

beforeEach(() => {
  jest.useFakeTimers();
  onSearchChanged.mockClear();
  appStore.dispatch(
    ConfigActions.setFirebaseConfig({
      translations: {
        general_list_save_button: 'Save',
        general_list_clear_filters_button: 'Clear',
        general_list_empty_title_label: 'Nothing here',
      },
    }),
  );
});

it('reports a filter only when it is saved after a touch', async () => {
  await renderArticles();
  await toggleFilterView();
  await press('Save');
  expect(screen.queryByText('Save')).toBeNull();
  expect(onSearchChanged).not.toHaveBeenCalled();

  // Closed by the icon, the choice is lost.
  await toggleFilterView();
  await press('Food');
  await toggleFilterView();
  expect(onSearchChanged).not.toHaveBeenCalled();

  await toggleFilterView();
  // The view starts again from the active filter, so `Food` is not checked.
  expect(checkedRows()).toBe(0);
  await press('Fashion');
  await press('Save');
  // Pressing the parent alone has also chosen its child.
  expect(onSearchChanged).toHaveBeenLastCalledWith([fashion, women]);
  // The filter view is closed by now, so this text is the chip.
  expect(screen.getByText('Women')).toBeTruthy();
});

it('reports an empty filter after Clear and Save, also when there was none', async () => {
  await renderArticles();
  await toggleFilterView();
  await press('Clear');
  expect(onSearchChanged).not.toHaveBeenCalled();
  await press('Save');
  // One call with one argument, and that argument is an empty array.
  expect(onSearchChanged.mock.calls).toEqual([[[]]]);
});

it('takes one category out of the filter with its chip and leaves the children of a parent', async () => {
  await renderArticles([fashion, women, food]);
  await fireEvent.press(screen.getByTestId('remove-category-1'));
  expect(onSearchChanged).toHaveBeenLastCalledWith([women, food]);
  await toggleFilterView();
  // The filter holds two categories now, yet three rows show as checked.
  expect(checkedRows()).toBe(3);
});

it('says that there is nothing to show', async () => {
  await renderArticles([], []);
  expect(screen.getByText('Nothing here')).toBeTruthy();
});
