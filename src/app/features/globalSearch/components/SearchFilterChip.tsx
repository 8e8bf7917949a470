import { StyleSheet, TouchableOpacity } from 'react-native';

import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { defaultActionButtonActiveOpacity } from '@/constants/sizes';

interface SearchFilterChipProps {
  /** Not shown when there are none. */
  count?: number;
  label: string;
  isSelected: boolean;
  onPress: () => void;
}

export const SearchFilterChip = ({ count, label, isSelected, onPress }: SearchFilterChipProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    aria-selected={isSelected}
    activeOpacity={defaultActionButtonActiveOpacity}
    hitSlop={4}
    onPress={onPress}
    style={[styles.chip, isSelected && styles.selectedChip]}
  >
    <AppText numberOfLines={1} style={styles.label}>
      {count ? `${count} ${label}` : label}
    </AppText>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  chip: {
    flexShrink: 1,
    height: 36,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: Colors.gray30,
    borderRadius: 18,
  },
  selectedChip: { borderColor: Colors.gray20, backgroundColor: Colors.gray20 },
  label: { ...fonts.lato.medium, fontSize: 14, color: Colors.gray90 },
});
