/*
 * Checks two things: how flattenCategories puts rows with parents into one list, and how
 * categoriesService answers for good and bad replies of the content site. The first part writes
 * its rows and results as short strings, so that a case fits on one line.
 */
import { configureContentSite } from '~/src/testing/contentSite';
import { wire } from '~/src/testing/wire';
import type { Category } from '@/store/data/storeRecords';

import { categoriesService } from './categoriesService';
import { flattenCategories } from './flattenCategories';

const category = (id: string, parentCategoryId?: string): Category => ({
  id,
  name: id,
  parentCategoryId,
  subCategories: [],
});

// In a row "B<A" is B with the parent A. In a result "A[B,E]" is A with the subcategories B and E,
// and a category missing from it was dropped, like 8 in the fourth case.
it.each([
  ['each top-level category with its own behind it', ['A', 'B<A', 'C', 'D<C', 'E<A'], 'A[B,E] B E C[D] D'],
  ['nothing whose parent is missing', ['A', 'B<X'], 'A'],
  ['a third level when its parent came before it', ['1', '2<1', '3<2'], '1[2] 2[3] 3'],
  ['numbers in rising order, so that a parent may come too late', ['10', '9<10', '8<9'], '10[9] 9'],
  ['numbers before names', ['A', '5<A', '6<5'], 'A[5] 5'],
])('lists %s', (_name, rows, expected) => {
  // A row without "<" splits into one part, which leaves the parent undefined: a top-level
  // category.
  const list = flattenCategories(rows.map((row) => category(...(row.split('<') as [string, string?]))));
  // The template joins the array with commas; a category without subcategories is told by its id
  // alone.
  const told = list.map(({ id, subCategories }) => (subCategories.length ? `${id}[${subCategories}]` : id));
  expect(told.join(' ')).toBe(expected);
});

it('gives terms of the content site as categories', async () => {
  configureContentSite();
  // The three replies serve the three calls below in turn.
  wire.on(
    'GET',
    '/fetch_event_categories',
    { body: [{ term_id: 12, name: 'Música' }] },
    { body: '<html>' },
    { none: true },
  );
  // The number 12 has to arrive as the string "12".
  await expect(categoriesService.fetchEventCategories()).resolves.toEqual({
    isSuccessful: true,
    data: [{ id: '12', name: 'Música', subCategories: [] }],
  });
  // A bad reply resolves to an unsuccessful answer and does not reject, so callers check
  // isSuccessful.
  await expect(categoriesService.fetchEventCategories()).resolves.toEqual({ isSuccessful: false });
  await expect(categoriesService.fetchEventCategories()).resolves.toEqual({ isSuccessful: false });
});
