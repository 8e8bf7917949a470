/*
 * Checks how filter entries are built from the stores, and how they filter, count and survive
 * newer data. All tests share one list of stores and the entries made from it once, so no test may
 * change them. The ids follow from the order of that list: a store or category added in the middle
 * moves the expected numbers.
 */
import type { Store, StoreCategoryEntry } from '@/store/data/storeRecords';

import {
  countStoresOfCategory,
  countStoresOfSubCategory,
  filterStores,
  getCategoriesLine,
  getStoreFilterEntries,
  renewEntries,
  sortByName,
} from './storeFilter';

const store = (name: string, ...categories: StoreCategoryEntry[]): Store => ({ id: name, name, categories });

/**
 * "Lazer" is a subcategory of "Moda" and also a category of its own, "Outros" has no subcategory
 * list, and the last store has no categories at all.
 */
const stores = [
  store('Ábaco', { category: 'Moda', subCategory: ['Homem', 'Mulher'] }, { category: 'Casa', subCategory: [] }),
  store('apple', { category: 'Moda', subCategory: ['Mulher', 'Lazer'] }, { category: 'Moda', subCategory: ['Mulher'] }),
  store('Zara Home', { category: 'Lazer', subCategory: ['Livros'] }, { category: 'Outros' }),
  { id: 4, name: 'Sem categoria' },
];
const { categories, subCategories } = getStoreFilterEntries(stores);
const named = (...names: string[]) => categories.filter(({ name }) => names.includes(name));
const namesOf = (list: readonly Store[]) => list.map(({ name }) => name);

// "Casa" is listed because its subcategory list exists, though empty; "Outros" has none and is
// left out. Three categories take the ids 0 to 2, so the subcategories start at 3.
it('finds the categories that stores carry, each once, and numbers the subcategories after them', () => {
  expect(categories.map(({ id, name }) => [id, name])).toEqual([
    [0, 'Moda'],
    [1, 'Casa'],
    [2, 'Lazer'],
    [3, 'Homem'],
    [4, 'Mulher'],
    [5, 'Lazer'],
    [6, 'Livros'],
  ]);
  expect(subCategories.map(({ parentCategory }) => parentCategory)).toEqual(['Moda', 'Moda', 'Moda', 'Lazer']);
});

// Entries match by name alone, so "Lazer" finds "apple" through a subcategory and "Zara Home"
// through a category. The search ignores case but not accents, hence nothing for "abaco".
it.each<[string[], string, string[]]>([
  [[], '', ['Ábaco', 'apple', 'Zara Home', 'Sem categoria']],
  [['Casa', 'Livros'], '', ['Ábaco', 'Zara Home']],
  [['Lazer'], '', ['apple', 'Zara Home']],
  [[], 'AR', ['Zara Home']],
  [[], ' h', ['Zara Home']],
  [[], 'abaco', []],
  [['Mulher'], 'pp', ['apple']],
])('keeps the stores of %j whose name holds "%s"', (names, searchText, expected) => {
  expect(namesOf(filterStores(stores, named(...names), searchText))).toEqual(expected);
});

// "Lazer" as a category counts only "Zara Home"; as a subcategory it also counts "apple", since
// that count accepts either level.
it('counts the stores that an entry adds', () => {
  expect([countStoresOfCategory(stores, 'Lazer'), countStoresOfSubCategory(stores, 'Lazer')]).toEqual([1, 2]);
  expect(countStoresOfCategory(stores, 'Nada')).toBe(0);
});

// "Sabores" comes first and takes id 0, so "Casa" moves from 1 to 2 and "Livros" from 6 to 7. Name
// and parent find them again.
it('finds a choice again when newer stores have moved the ids', () => {
  const newer = getStoreFilterEntries([store('Nova', { category: 'Sabores', subCategory: [] }), ...stores]).categories;
  const renewed = renewEntries(named('Casa', 'Livros'), newer);
  expect(renewed.map(({ id, name }) => [id, name])).toEqual([
    [2, 'Casa'],
    [7, 'Livros'],
  ]);
});

it('orders names as people look them up, and names a category once', () => {
  expect(namesOf(sortByName(stores))).toEqual(['Ábaco', 'apple', 'Sem categoria', 'Zara Home']);
  expect(stores.map(getCategoriesLine)).toEqual([
    'Moda, Homem, Mulher, Casa',
    'Moda, Mulher, Lazer',
    'Lazer, Livros, Outros',
    undefined,
  ]);
});
