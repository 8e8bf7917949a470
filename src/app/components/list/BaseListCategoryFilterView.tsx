/*
 * Lays a list of categories and two buttons over its parent and keeps a draft of the selection.
 * The draft starts as `checkedCategories`, changes through `toggleItem` with each press on a row,
 * and is emptied by the clean button. Rows read their check mark from the draft through
 * `isChecked`. It reaches the owner only through the save button.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { MainButton } from '@/components/buttons/MainButton';
import { BaseListCategoryListItem } from '@/components/list/BaseListCategoryListItem';
import { isChecked, toggleItem } from '@/components/list/categoryFilter';
import { Loading } from '@/components/loading/Loading';
import { ScreenColors } from '@/constants/Colors';
import { loadingPlaceholderStyle } from '@/constants/sizes';
import { FlashList } from '@/platform/FlashList';
import type { Category } from '@/store/data/storeRecords';

interface BaseListCategoryFilterViewProps {
  /** In display order, each parent followed by its children. */
  categories?: Category[];
  /** What is selected when the view opens. */
  checkedCategories: Category[];
  saveSearchLabel: string;
  /**
   * Names the button that empties the draft. The owner hears of the empty list only after a press
   * on save.
   */
  cleanSearchLabel: string;
  /** Gets `checkedCategories` itself when nothing was touched, and another list otherwise. */
  onSavePress: (selection: Category[]) => void;
  /**
   * The overlay is drawn inside the list's box; the two buttons stand outside that box and are not
   * disabled by it.
   */
  isLoading?: boolean;
  /**
   * Adds the bottom inset to the fixed 10 below the buttons: an inset of 34 gives 44.
   */
  addBottomSafeAreaInsets?: boolean;
}

/**
 * One shared array, so that a missing `categories` gives the list the same `data` at each render
 * instead of a new empty array.
 */
const noCategories: Category[] = [];

/** Choice of categories; nothing is reported before it is saved. */
export const BaseListCategoryFilterView = ({
  categories = noCategories,
  checkedCategories,
  saveSearchLabel,
  cleanSearchLabel,
  onSavePress,
  isLoading = false,
  addBottomSafeAreaInsets = false,
}: BaseListCategoryFilterViewProps) => {
  const insets = useSafeAreaInsets();
  // The prop is read at mounting only. A later change of `checkedCategories` does not reach an
  // open view.
  const [selection, setSelection] = useState(checkedCategories);

  // The updater form builds on the latest draft even when two presses come before a render.
  // `toggleItem` needs the full list as well, to find the children of a pressed parent.
  const toggle = (category: Category) => setSelection((current) => toggleItem(current, category, categories));

  // `extraData` is needed because the check marks depend on the draft, which is not part of
  // `data`; without it the list would not know that its rows have to be drawn again.
  return (
    <View style={styles.view}>
      <View style={styles.list}>
        <FlashList
          data={categories}
          extraData={selection}
          keyExtractor={(category) => category.id}
          renderItem={({ item }) => (
            <BaseListCategoryListItem item={item} value={isChecked(selection, item)} onItemPress={toggle} />
          )}
          ItemSeparatorComponent={Separator}
          contentContainerStyle={styles.listContent}
        />
        <Loading
          show={isLoading}
          style={[loadingPlaceholderStyle, styles.loading]}
          animateShowing={false}
          handleAndroidBackPress={false}
        />
      </View>
      <View style={[styles.buttons, { paddingBottom: 10 + (addBottomSafeAreaInsets ? insets.bottom : 0) }]}>
        <MainButton label={cleanSearchLabel} look="outlined" onPress={() => setSelection([])} style={styles.button} />
        <MainButton label={saveSearchLabel} onPress={() => onSavePress(selection)} style={styles.button} />
      </View>
    </View>
  );
};

/**
 * Stands outside the component to keep one identity; defined inside, it would be a new component
 * type at each render and be mounted anew.
 */
const Separator = () => <View style={styles.separator} />;

const styles = StyleSheet.create({
  view: { ...StyleSheet.absoluteFill, backgroundColor: ScreenColors.main },
  list: { flex: 1 },
  listContent: { padding: 20 },
  separator: { height: 30 },
  loading: { backgroundColor: ScreenColors.main },
  buttons: { flexDirection: 'row', gap: 10, paddingTop: 10, paddingHorizontal: 20 },
  button: { flex: 1 },
});
