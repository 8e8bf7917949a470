/** Which of the two kinds of results is shown. */
export const FilterSelected = {
  STORES: 'STORES',
  PRODUCTS: 'PRODUCTS',
} as const;

export type SelectedFilter = (typeof FilterSelected)[keyof typeof FilterSelected];

/** The filter to show and, where the device is to remember another one than before, that one. */
interface FilterChoice {
  selected?: SelectedFilter;
  toStore?: SelectedFilter;
}

/** Goes from stores to products by itself when there are only products, never the other way. */
export const chooseFilter = (stored: string | null, hasStores: boolean, hasProducts: boolean): FilterChoice => {
  if (stored === FilterSelected.PRODUCTS) {
    return { selected: FilterSelected.PRODUCTS };
  }
  if (!hasStores && hasProducts) {
    return { selected: FilterSelected.PRODUCTS, toStore: FilterSelected.PRODUCTS };
  }
  return stored === FilterSelected.STORES ? { selected: FilterSelected.STORES } : { toStore: FilterSelected.STORES };
};
