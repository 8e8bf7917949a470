/*
 * Draws a pill that can be pressed to choose a kind of result; the caller holds the selection and
 * passes it back in.
 */
import { StyleSheet } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { textStyles } from '@/constants/textStyles';

interface SearchFilterChipProps {
  /** Not shown when there are none. */
  count?: number;
  label: string;
  isSelected: boolean;
  onPress: () => void;
}

/**
 * A count of 12 with the label "stores" reads "12 stores"; 0 and undefined are both falsy and
 * leave the bare label. A selected chip takes the same grey for border and ground.
 */
export const SearchFilterChip = ({ count, label, isSelected, onPress }: SearchFilterChipProps) => (
  <PressArea aria-selected={isSelected} onPress={onPress} style={[styles.chip, isSelected && styles.selectedChip]}>
    <AppText numberOfLines={1} style={styles.label}>
      {count ? `${count} ${label}` : label}
    </AppText>
  </PressArea>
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
  label: textStyles.label,
});
