import type { Store } from '@/store/data/storeRecords';

/** A category that the stores themselves carry. */
export interface StoreFilterCategory {
  id: number;
  name: string;
  subCategories: { name: string; parentCategoryId: number }[];
}

export interface StoreFilterSubCategory {
  id: number;
  /** Name of the category. */
  parentCategory: string;
  name: string;
}

export type StoreFilterEntry = StoreFilterCategory | StoreFilterSubCategory;

/** What the stores can be filtered by, in the order in which they name it. */
export const getStoreFilterEntries = (stores: readonly Store[]) => {
  const namesByCategory = new Map<string, Set<string>>();
  for (const { categories } of stores) {
    for (const { category, subCategory } of categories ?? []) {
      if (!subCategory) continue;
      const names = namesByCategory.get(category) ?? new Set();
      subCategory.forEach((name) => names.add(name));
      namesByCategory.set(category, names);
    }
  }
  const categories = [...namesByCategory].map(([name, subCategories], id): StoreFilterCategory => ({
    id,
    name,
    subCategories: [...subCategories].map((subCategory) => ({ name: subCategory, parentCategoryId: id })),
  }));
  const subCategories = categories
    .flatMap((category) => category.subCategories.map(({ name }) => ({ parentCategory: category.name, name })))
    .map((entry, index): StoreFilterSubCategory => ({ ...entry, id: categories.length + index }));
  return { categories: [...categories, ...subCategories] as StoreFilterEntry[], subCategories };
};

const getParent = (entry: StoreFilterEntry) => ('parentCategory' in entry ? entry.parentCategory : undefined);

/** What was chosen, among the entries of today: newer stores may have given the ids to others. */
export const renewEntries = (chosen: readonly StoreFilterEntry[], entries: StoreFilterEntry[]): StoreFilterEntry[] =>
  entries.filter((entry) =>
    chosen.some((former) => former.name === entry.name && getParent(former) === getParent(entry)),
  );

export const isChecked = (selection: readonly StoreFilterEntry[], { id }: StoreFilterEntry): boolean =>
  selection.some((entry) => entry.id === id);

export const toggleEntry = (selection: StoreFilterEntry[], entry: StoreFilterEntry): StoreFilterEntry[] =>
  isChecked(selection, entry) ? selection.filter(({ id }) => id !== entry.id) : [...selection, entry];

/** The order in which people look names up, where the stored one puts "Zara" before "apple". */
export const sortByName = <Item extends { name: string }>(items: readonly Item[]): Item[] => {
  // One collator for all: `localeCompare` may set up its own for each of thousands of comparisons.
  const { compare } = new Intl.Collator();
  return [...items].sort((one, other) => compare(one.name, other.name));
};

/** Stores that belong to any of the entries, by name, and whose own name holds the text. */
export const filterStores = (
  stores: readonly Store[],
  entries: readonly StoreFilterEntry[],
  searchText: string,
): readonly Store[] => {
  const names = new Set(entries.map(({ name }) => name));
  const text = searchText.toLowerCase();
  return stores.filter(
    ({ name, categories }) =>
      (!names.size ||
        categories?.some(
          ({ category, subCategory }) => names.has(category) || subCategory?.some((subName) => names.has(subName)),
        )) &&
      name.toLowerCase().includes(text),
  );
};

export const countStoresOfCategory = (stores: readonly Store[], name: string): number =>
  stores.filter(({ categories }) => categories?.some(({ category }) => category === name)).length;

export const countStoresOfSubCategory = (stores: readonly Store[], name: string): number =>
  stores.filter(({ categories }) =>
    categories?.some(({ category, subCategory }) => category === name || subCategory?.includes(name)),
  ).length;

/** "Moda, Homem, Mulher": every name once. */
export const getCategoriesLine = ({ categories }: Store): string | undefined => {
  const names = categories?.flatMap(({ category, subCategory }) => [category, ...(subCategory ?? [])]);
  return names && [...new Set(names)].join(', ');
};
