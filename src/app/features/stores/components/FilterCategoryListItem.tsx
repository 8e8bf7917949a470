/*
 * Shows one category with two press areas side by side: the box reports the category to
 * onCheckPress, the rest of the row opens or closes the subcategories. Only the open state is kept
 * here; what is checked comes from the parent, and a press in the open list goes to the same
 * onCheckPress with the subcategory instead.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { textStyles } from '@/constants/textStyles';
import type { Store } from '@/store/data/storeRecords';

import { countStoresOfCategory } from '../services/storeFilter';
import type { StoreFilterEntry, StoreFilterSubCategory } from '../services/storeFilter';
import { FilterCheckBox } from './FilterCheckBox';
import { FilterStoreCount } from './FilterStoreCount';
import { FilterSubCategoryList } from './FilterSubCategoryList';

interface FilterCategoryListItemProps {
  item: StoreFilterEntry;
  /** All entries; those of the item's subcategories are among them. */
  categories: StoreFilterEntry[];
  /**
   * Needed only for the subcategories; the tick of the category itself comes with isChecked.
   */
  checkedCategories: StoreFilterEntry[];
  stores: readonly Store[];
  /**
   * Also handed down as mainCategoryCheck, so that a checked category shows its subcategories as
   * checked.
   */
  isChecked: boolean;
  onCheckPress: (entry: StoreFilterEntry) => void;
}

/** A category's row; a press beside the box opens its subcategories. */
export const FilterCategoryListItem = ({
  item,
  categories,
  checkedCategories,
  stores,
  isChecked,
  onCheckPress,
}: FilterCategoryListItemProps) => {
  const [isOpen, setOpen] = useState(false);
  // The parent is matched by its name. Entries without a parentCategory are main categories and
  // drop out at the "in" test, which also lets the type be narrowed.
  const subCategories = categories.filter(
    (entry): entry is StoreFilterSubCategory => 'parentCategory' in entry && entry.parentCategory === item.name,
  );
  const hasSubCategories = subCategories.length > 0;

  // Without subcategories the label is disabled and has neither role nor expanded state, so it is
  // not announced as something to open. The closed list is not mounted at all.
  return (
    <View>
      <View style={styles.row}>
        <PressArea
          accessibilityRole="checkbox"
          accessibilityLabel={item.name}
          aria-checked={isChecked}
          onPress={() => onCheckPress(item)}
          style={styles.checkBox}
        >
          <FilterCheckBox isChecked={isChecked} />
        </PressArea>
        <PressArea
          accessibilityRole={hasSubCategories ? 'button' : undefined}
          aria-expanded={hasSubCategories ? isOpen : undefined}
          disabled={!hasSubCategories}
          onPress={() => setOpen(!isOpen)}
          style={styles.label}
        >
          <AppText numberOfLines={1} style={styles.name}>
            {item.name}
          </AppText>
          <FilterStoreCount count={countStoresOfCategory(stores, item.name)} />
          {hasSubCategories && (
            <AppImage
              source={Images.icArrowNext}
              tintColor={Colors.gray90}
              style={[styles.arrow, isOpen && styles.openArrow]}
            />
          )}
        </PressArea>
      </View>
      {isOpen && (
        <FilterSubCategoryList
          subCategories={subCategories}
          checkedCategories={checkedCategories}
          stores={stores}
          mainCategoryCheck={isChecked}
          onCheckPress={onCheckPress}
        />
      )}
    </View>
  );
};

/**
 * The box's margin of -20 and padding of 20 cancel out: the box stays in line with the list's
 * padding while its press area grows to 20 + 18 + 12 = 50 wide.
 */
const styles = StyleSheet.create({
  row: { minHeight: 56, flexDirection: 'row', alignItems: 'stretch' },
  // Reaches to the edges around it, so that it is easy to hit.
  checkBox: { marginLeft: -20, paddingLeft: 20, paddingRight: 12, justifyContent: 'center' },
  label: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { ...textStyles.subject, flexShrink: 1 },
  arrow: { width: 16, height: 16, marginLeft: 'auto' },
  openArrow: { transform: [{ rotate: '90deg' }] },
});
