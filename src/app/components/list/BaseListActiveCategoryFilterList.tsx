/*
 * Shows the active filter as a sideways scrolling row of chips and passes a pressed chip's
 * category to the parent. The parent answers with a new array, which redraws the row and moves it
 * back to its start.
 */
import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { BaseListActiveCategoryFilterListItem } from '@/components/list/BaseListActiveCategoryFilterListItem';
import { hasMouse } from '@/platform/mouse';
import type { Category } from '@/store/data/storeRecords';

interface BaseListActiveCategoryFilterListProps {
  data: Category[];
  onItemPress: (category: Category) => void;
}

/** Row of chips, one for each active filter category. */
export const BaseListActiveCategoryFilterList = ({ data, onItemPress }: BaseListActiveCategoryFilterListProps) => {
  const row = useRef<ScrollView>(null);

  // Compares `data` by identity: a new array scrolls back even with equal contents.
  useEffect(() => row.current?.scrollTo({ x: 0, animated: false }), [data]);

  return (
    <ScrollView
      ref={row}
      horizontal
      showsHorizontalScrollIndicator={hasMouse}
      style={styles.row}
      contentContainerStyle={styles.content}
    >
      {data.map((category) => (
        <BaseListActiveCategoryFilterListItem key={category.id} data={category} onPress={onItemPress} />
      ))}
    </ScrollView>
  );
};

/**
 * A `ScrollView` grows and shrinks by default; both are switched off so the row keeps the height
 * of its chips.
 */
const styles = StyleSheet.create({
  row: { flexGrow: 0, flexShrink: 0 },
  content: { gap: 12, paddingVertical: 12, paddingHorizontal: 20 },
});
