/*
 * Draws one chosen category as a rounded chip with its name and a small close icon. It holds no
 * state: a press on the icon hands the whole category record to `onPress`, and the chip stays
 * until the owner stops rendering it.
 */
import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { ownWords } from '@/constants/ownWords';
import { textStyles } from '@/constants/textStyles';
import type { Category } from '@/store/data/storeRecords';

interface BaseListActiveCategoryFilterListItemProps {
  /**
   * The name is shown and also goes into the icon's accessibility label, so a screen reader hears
   * which category the icon belongs to.
   */
  data: Category;
  /** Runs on the remove icon only. */
  onPress: (category: Category) => void;
}

/** Chip of an active filter category. */
export const BaseListActiveCategoryFilterListItem = ({ data, onPress }: BaseListActiveCategoryFilterListItemProps) => (
  <View style={styles.chip}>
    <AppText style={styles.name}>{data.name}</AppText>
    <IconButton
      icon={Images.icClose}
      size={14}
      color={Colors.gray90}
      accessibilityLabel={ownWords.takeOff(data.name)}
      onPress={() => onPress(data)}
      testID={`remove-category-${data.id}`}
    />
  </View>
);

/**
 * A radius far beyond half the chip's height keeps the ends round, however tall the text makes it.
 */
const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: 999,
    backgroundColor: Colors.gray20,
  },
  name: textStyles.label,
});
