import type { Category } from '@/store/data/storeRecords';

/** A new list with the items in front of what stood at the position. */
export const concatAtIndex = <Item>(index: number, list: readonly Item[], ...items: Item[]): Item[] => [
  ...list.slice(0, index),
  ...items,
  ...list.slice(index),
];

const isPlainNumber = (id: string) => /^(0|[1-9]\d*)$/.test(id);

/** Parents named by numbers come first, in rising order; the others as they first occur. */
const inVisitingOrder = (parentIds: string[]) => [
  ...parentIds.filter(isPlainNumber).sort((one, other) => Number(one) - Number(other)),
  ...parentIds.filter((id) => !isPlainNumber(id)),
];

/**
 * Lists every top-level category with its subcategories right behind it. The subcategories of a parent that is not in
 * the list by then are left out.
 */
export const flattenCategories = (categories: readonly Category[]): Category[] => {
  const groups = new Map<string, Category[]>();
  for (const category of categories) {
    const { parentCategoryId } = category;
    if (parentCategoryId) groups.set(parentCategoryId, [...(groups.get(parentCategoryId) ?? []), category]);
  }

  return inVisitingOrder([...groups.keys()]).reduce(
    (list, parentId) => {
      const members = groups.get(parentId)!;
      const index = list.findIndex(({ id }) => id === parentId);
      if (index < 0) return list;
      const parent = { ...list[index], subCategories: members.map(({ id }) => id) };
      return concatAtIndex(
        index,
        list.filter((category) => category !== list[index]),
        parent,
        ...members,
      );
    },
    categories.filter(({ parentCategoryId }) => !parentCategoryId),
  );
};
