import type { ReactNode } from 'react';
import { FlatList, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { browserSnap } from '@/components/list/browserSnap';
import { measureListItemLayout } from '@/components/list/measureListItemLayout';
import { scrolledByKeys } from '@/components/list/scrolledByKeys';
import { hasMouse } from '@/platform/mouse';

interface CardRowProps<Item> {
  data: readonly Item[];
  keyExtractor: (item: Item, index: number) => string;
  renderItem: (item: Item, index: number) => ReactNode;
  cardWidth: number;
  /** Between two cards. */
  gap?: number;
  /** Before the first card and behind the last one. */
  inset?: number;
  /** Comes to rest with a card at the inset. */
  snaps?: boolean;
  /** The card that the row opens at. */
  startIndex?: number;
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** Nothing in the cards can be pressed. */
  isOnlyRead?: boolean;
  testID?: string;
}

/** A row of cards of one width, to be swiped sideways. */
export const CardRow = <Item,>({
  data,
  keyExtractor,
  renderItem,
  cardWidth,
  gap = 20,
  inset = 20,
  snaps = true,
  startIndex,
  contentContainerStyle,
  isOnlyRead = false,
  testID,
}: CardRowProps<Item>) => (
  <FlatList
    horizontal
    contentContainerStyle={[{ paddingHorizontal: inset }, contentContainerStyle]}
    data={data}
    decelerationRate={snaps ? 'fast' : 'normal'}
    getItemLayout={(_, index) => measureListItemLayout(cardWidth, gap, index)}
    initialScrollIndex={startIndex}
    keyExtractor={keyExtractor}
    renderItem={({ item, index }) => (
      <View style={[{ width: cardWidth, marginRight: index < data.length - 1 ? gap : 0 }, snaps && browserSnap.item]}>
        {renderItem(item, index)}
      </View>
    )}
    showsHorizontalScrollIndicator={hasMouse}
    snapToInterval={snaps ? cardWidth + gap : undefined}
    style={[styles.row, snaps && browserSnap.row(inset)]}
    testID={testID}
    {...(isOnlyRead && scrolledByKeys)}
  />
);

const styles = StyleSheet.create({
  row: { flexGrow: 0 },
});
