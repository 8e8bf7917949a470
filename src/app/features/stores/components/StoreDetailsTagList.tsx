/*
 * Shows a store's tags as small rounded badges in a row that scrolls sideways, with a scroll bar
 * only where there is a mouse.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { scrolledByKeys } from '@/components/list/scrolledByKeys';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { SIDE_MARGIN } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { hasMouse } from '@/platform/mouse';

interface StoreDetailsTagListProps {
  /**
   * May hold the same tag twice, since the keys are made from the index.
   */
  data: string[];
}

/** What a store sells, in one row to push sideways. */
export const StoreDetailsTagList = ({ data }: StoreDetailsTagListProps) => (
  <ScrollView
    horizontal
    contentContainerStyle={styles.tags}
    showsHorizontalScrollIndicator={hasMouse}
    style={styles.list}
    {...scrolledByKeys}
  >
    {data.map((tag, index) => (
      <View key={`store-details-tag-item-${index}`} style={styles.tag}>
        <AppText style={textStyles.badge}>{tag}</AppText>
      </View>
    ))}
  </ScrollView>
);

/**
 * A ScrollView grows by default; flexGrow 0 keeps this one as high as its tags. The side margin
 * sits on the content, so tags scroll right up to the screen's edges.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 0 },
  tags: { gap: 8, paddingHorizontal: SIDE_MARGIN },
  tag: {
    height: 22,
    justifyContent: 'center',
    paddingHorizontal: 10,
    borderRadius: 11,
    backgroundColor: Colors.gray20,
  },
});
