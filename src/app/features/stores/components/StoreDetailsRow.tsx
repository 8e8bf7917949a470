/*
 * Lays out a pressable row with an icon, a single line of text and a second icon at the end,
 * closed by a thin rule. What the press does, and whether something is unfolded, is up to the
 * caller.
 */
import { type ImageRequireSource, StyleSheet, View } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { gaps, SIDE_MARGIN } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';

interface StoreDetailsRowProps {
  icon: ImageRequireSource;
  /**
   * Cut off with an ellipsis when it does not fit on one line.
   */
  label: string;
  /** Tells at the end of the row what a press does. */
  endIcon: ImageRequireSource;
  onPress: () => void;
  /**
   * Left out for rows that unfold nothing: aria-expanded is then undefined, so no state is
   * announced.
   */
  isExpanded?: boolean;
}

/** One way to reach a store. */
export const StoreDetailsRow = ({ icon, label, endIcon, onPress, isExpanded }: StoreDetailsRowProps) => (
  <>
    <PressArea aria-expanded={isExpanded} onPress={onPress} style={styles.row}>
      <AppImage source={icon} style={styles.icon} tintColor={Colors.gray100} />
      <AppText numberOfLines={1} ellipsizeMode="tail" style={styles.label}>
        {label}
      </AppText>
      <AppImage source={endIcon} style={styles.endIcon} tintColor={Colors.gray100} />
    </PressArea>
    <View style={styles.rule} />
  </>
);

/**
 * The label takes all the width left over, which keeps the end icon at the right edge even after a
 * short text.
 */
const styles = StyleSheet.create({
  row: { minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: gaps.near, paddingHorizontal: SIDE_MARGIN },
  icon: { width: 20, height: 20 },
  label: { ...textStyles.label, flex: 1 },
  endIcon: { width: 16, height: 16 },
  rule: { height: 1, backgroundColor: Colors.gray20 },
});
