/*
 * Lets the visitor tick categories and hands the result back in one go. The ticks live in local
 * state, so nothing reaches the caller until the button at the foot passes them to onSavePress;
 * going back passes nothing on. At each render renewEntries matches the ticks with the current
 * entries, and this renewed selection is what the rows show, what toggleEntry works on and what is
 * saved.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { MainButton } from '@/components/buttons/MainButton';
import { HeaderBar } from '@/components/screen/HeaderBar';
import { ScreenStatusBar } from '@/components/screen/ScreenStatusBar';
import { Colors, ScreenColors } from '@/constants/Colors';
import { ownWords } from '@/constants/ownWords';
import type { Store } from '@/store/data/storeRecords';

import { isChecked, renewEntries, sortByName, toggleEntry } from '../services/storeFilter';
import type { StoreFilterEntry, StoreFilterSubCategory } from '../services/storeFilter';
import { FilterCategoryListItem } from './FilterCategoryListItem';

interface FilterCategoryListProps {
  /** All entries. */
  categories: StoreFilterEntry[];
  /**
   * Their names decide which entries get no row of their own here.
   */
  subCategories: StoreFilterSubCategory[];
  /** The filter in force; the view changes a copy. */
  checkedCategories: StoreFilterEntry[];
  stores: readonly Store[];
  saveSearchLabel: string;
  /**
   * Gets the whole selection, not just what changed.
   */
  onSavePress: (selection: StoreFilterEntry[]) => void;
  clearFilter: () => void;
  onGoBack: () => void;
}

/** Choice of the categories whose stores are listed. */
export const FilterCategoryList = ({
  categories,
  subCategories,
  checkedCategories,
  stores,
  saveSearchLabel,
  onSavePress,
  clearFilter,
  onGoBack,
}: FilterCategoryListProps) => {
  const { bottom } = useSafeAreaInsets();
  // The prop counts only at the first render: while the view stays mounted, a later change of it
  // does not alter the ticks.
  const [chosen, setChosen] = useState(checkedCategories);
  // The stores may be refreshed while the visitor chooses.
  const selection = renewEntries(chosen, categories);
  // The match goes by name and not by id: with a subcategory "Shoes", each entry called "Shoes" is
  // left out of the rows.
  const subCategoryNames = new Set(subCategories.map(({ name }) => name));
  // Filtering makes a new array first, so sorting cannot disturb the order of the prop.
  const rows = sortByName(categories.filter(({ name }) => !subCategoryNames.has(name)));

  return (
    <View style={styles.view}>
      <ScreenStatusBar />
      <HeaderBar
        title={ownWords.filterTitle}
        backgroundColor={Colors.transparent}
        onBackPress={onGoBack}
        rightButtonLabel={ownWords.clear}
        onIconPress={clearFilter}
      />
      <ScrollView contentContainerStyle={styles.list}>
        {rows.map((item, index) => (
          <View key={item.id} style={index > 0 && styles.line}>
            <FilterCategoryListItem
              item={item}
              categories={categories}
              checkedCategories={selection}
              stores={stores}
              isChecked={isChecked(selection, item)}
              onCheckPress={(entry) => setChosen(toggleEntry(selection, entry))}
            />
          </View>
        ))}
      </ScrollView>
      <MainButton
        isLow
        label={saveSearchLabel}
        onPress={() => onSavePress(selection)}
        style={[styles.button, { marginBottom: 16 + bottom }]}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  view: { flex: 1, backgroundColor: ScreenColors.main },
  list: { paddingHorizontal: 20 },
  line: { borderTopWidth: 0.5, borderTopColor: Colors.gray30 },
  button: { marginTop: 12, marginHorizontal: 20 },
});
