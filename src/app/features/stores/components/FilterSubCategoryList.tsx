/*
 * Lists the subcategories of an opened category, each row being one checkbox as a whole. It keeps
 * no state: a press hands the entry to onCheckPress, and the new ticks come back through the
 * props.
 */
import { StyleSheet, View } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { textStyles } from '@/constants/textStyles';
import type { Store } from '@/store/data/storeRecords';

import { countStoresOfSubCategory, isChecked } from '../services/storeFilter';
import type { StoreFilterEntry, StoreFilterSubCategory } from '../services/storeFilter';
import { FilterCheckBox } from './FilterCheckBox';
import { FilterStoreCount } from './FilterStoreCount';

interface FilterSubCategoryListProps {
  /** Those of one category. */
  subCategories: StoreFilterSubCategory[];
  checkedCategories: StoreFilterEntry[];
  stores: readonly Store[];
  /** Whether the category itself is checked, which takes all of these in. */
  mainCategoryCheck: boolean;
  /**
   * Called with the subcategory even while it shows as checked through its category; what that
   * press means is up to the caller.
   */
  onCheckPress: (entry: StoreFilterEntry) => void;
}

export const FilterSubCategoryList = ({
  subCategories,
  checkedCategories,
  stores,
  mainCategoryCheck,
  onCheckPress,
}: FilterSubCategoryListProps) => (
  <View style={styles.list}>
    {subCategories.map((entry) => {
      // With the category checked, a subcategory shows a tick even if checkedCategories lacks it;
      // with the category unchecked, its own entry decides. Box, name colour and accessibility
      // state all use this one value, so they cannot differ.
      const isShownChecked = mainCategoryCheck || isChecked(checkedCategories, entry);
      return (
        <PressArea
          key={entry.id}
          accessibilityRole="checkbox"
          aria-checked={isShownChecked}
          onPress={() => onCheckPress(entry)}
          style={styles.row}
        >
          <FilterCheckBox isChecked={isShownChecked} />
          <AppText numberOfLines={1} style={[styles.name, isShownChecked && styles.checkedName]}>
            {entry.name}
          </AppText>
          <FilterStoreCount count={countStoresOfSubCategory(stores, entry.name)} />
        </PressArea>
      );
    })}
  </View>
);

/**
 * The left margin sets these rows in from the row of their category.
 */
const styles = StyleSheet.create({
  list: { marginLeft: 16, paddingBottom: 8 },
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { ...textStyles.label, flexShrink: 1, color: Colors.gray80 },
  checkedName: { color: Colors.gray100 },
});
