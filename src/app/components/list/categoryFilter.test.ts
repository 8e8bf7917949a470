/*
 * Checks the selection rules on a small tree: one parent with two children, and two categories
 * without any. Selections are written as ids with spaces between them, which `pick` turns into
 * records.
 */
import { isChecked, toggleItem } from '@/components/list/categoryFilter';
import type { Category } from '@/store/data/storeRecords';

const category = (id: string, parentCategoryId?: string): Category => ({
  id,
  name: id,
  parentCategoryId,
  subCategories: [],
});
const categories = [
  category('fashion'),
  category('women', 'fashion'),
  category('men', 'fashion'),
  category('food'),
  category('home'),
];
/**
 * Keeps the order of the ids. Dropping empty pieces lets a string without ids stand for an empty
 * selection.
 */
const pick = (ids: string) =>
  ids
    .split(' ')
    .filter(Boolean)
    .map((id) => categories.find((one) => one.id === id)!);

// Order counts: what is added goes to the end, in the order of `categories`. In the fourth case
// the selected child already makes its parent count as checked, so the press removes instead of
// adding.
test.each([
  // selection before, pressed, selection after
  ['', 'food', 'food'],
  ['food', 'fashion', 'food fashion women men'],
  ['', 'men', 'men'],
  ['home men food', 'fashion', 'home food'],
  ['fashion women men food', 'fashion', 'food'],
  ['fashion women men', 'men', 'fashion women'],
])('with "%s" selected, a press on %s gives "%s"', (before, pressed, after) => {
  expect(toggleItem(pick(before), pick(pressed)[0], categories)).toEqual(pick(after));
});

test('a parent shows as checked while one of its children is selected', () => {
  expect(categories.filter((one) => isChecked(pick('men'), one))).toEqual(pick('fashion men'));
});
