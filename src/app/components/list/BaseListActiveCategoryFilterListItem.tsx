import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { fonts } from '@/constants/fonts';
import { defaultActionButtonActiveOpacity } from '@/constants/sizes';
import type { Category } from '@/store/records';

interface BaseListActiveCategoryFilterListItemProps {
  data: Category;
  /** Runs on the remove icon only. */
  onPress: (category: Category) => void;
}

/** Chip of an active filter category. */
export const BaseListActiveCategoryFilterListItem = ({ data, onPress }: BaseListActiveCategoryFilterListItemProps) => (
  <View style={styles.chip}>
    <AppText style={styles.name}>{data.name}</AppText>
    <TouchableOpacity
      accessibilityLabel={`Retirar ${data.name}`}
      accessibilityRole="button"
      activeOpacity={defaultActionButtonActiveOpacity}
      onPress={() => onPress(data)}
      hitSlop={10}
      testID={`remove-category-${data.id}`}
    >
      <AppImage source={Images.icClose} style={styles.icon} tintColor={Colors.gray90} />
    </TouchableOpacity>
  </View>
);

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
  name: { ...fonts.lato.medium, fontSize: 14, color: Colors.gray90 },
  icon: { width: 14, height: 14 },
});
