/*
 * Draws the row of chips above the stores: one for the order, and a second one while a filter is
 * in force. It keeps no state; order and count come in as props, and presses go back to the owner
 * through the two callbacks.
 */
import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { ownWords } from '@/constants/ownWords';
import { useText } from '@/services/useText';

import { StoresListChip } from './StoresListChip';

interface StoresListChipsProps {
  /**
   * Names the order in force and not the one a press would bring: true reads "A-Z", false "Z-A".
   */
  isAscending: boolean;
  onSortPress: () => void;
  /** Number of filter entries in force; without any there is no chip for them. */
  filterCount: number;
  /**
   * Called by the small cross alone; unlike the chip for the order, the rest of the filter chip
   * does not react to a press.
   */
  onClearFilterPress: () => void;
}

/** How the list is ordered and filtered. */
export const StoresListChips = ({
  isAscending,
  onSortPress,
  filterCount,
  onClearFilterPress,
}: StoresListChipsProps) => {
  const text = useText();

  return (
    <View style={styles.row}>
      <PressArea onPress={onSortPress}>
        <StoresListChip label={ownWords.order(isAscending ? 'A-Z' : 'Z-A')}>
          <AppImage source={Images.icSort} tintColor={Colors.gray90} style={styles.sortIcon} />
        </StoresListChip>
      </PressArea>
      {filterCount > 0 && (
        <StoresListChip label={ownWords.filters(filterCount)}>
          <IconButton
            icon={Images.icClose}
            size={12}
            color={Colors.gray90}
            accessibilityLabel={text('general_list_clear_filters_button')}
            onPress={onClearFilterPress}
          />
        </StoresListChip>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, paddingHorizontal: 20, paddingTop: 12 },
  sortIcon: { width: 18, height: 18 },
});
