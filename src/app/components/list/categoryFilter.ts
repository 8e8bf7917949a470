import type { Category } from '@/store/data/storeRecords';

const belongsTo = (category: Category) => (other: Category) =>
  other.id === category.id || other.parentCategoryId === category.id;

/** A parent shows as checked as soon as one of its children is selected. */
export const isChecked = (selection: Category[], category: Category): boolean => selection.some(belongsTo(category));

/** Selects a category together with its children, or takes all of them out again. */
export const toggleItem = (selection: Category[], category: Category, categories: Category[]): Category[] => {
  const isPartOfCategory = belongsTo(category);
  return isChecked(selection, category)
    ? selection.filter((other) => !isPartOfCategory(other))
    : [...selection, ...categories.filter(isPartOfCategory)];
};
