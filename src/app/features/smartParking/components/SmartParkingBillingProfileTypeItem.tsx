/*
 * Draws a radio tile that counts as selected when its own `type` equals `typeSelected`. It keeps
 * no state: a press only reports the type, and the look changes once the parent passes a new
 * `typeSelected`.
 */
import { type ImageRequireSource, StyleSheet } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { textStyles } from '@/constants/textStyles';
import type { ProfileType } from '@/store/quva/paymentTypes';

interface SmartParkingBillingProfileTypeItemProps {
  label: string;
  icon: ImageRequireSource;
  type: `${ProfileType}`;
  typeSelected: `${ProfileType}`;
  /**
   * Called with the tile's own type, also when that is selected already, so the receiver has to
   * cope with a repeat. Without it a press has no effect.
   */
  onPress?: (type: `${ProfileType}`) => void;
}

/** One half of the switch between the visitor and a business as receiver of invoices. */
export const SmartParkingBillingProfileTypeItem = ({
  label,
  icon,
  type,
  typeSelected,
  onPress,
}: SmartParkingBillingProfileTypeItemProps) => {
  const isSelected = typeSelected === type;
  // Shared by icon and label, to stand out on the dark fill that only the selected half has.
  const color = isSelected ? Colors.gray0 : Colors.gray70;

  return (
    <PressArea
      accessibilityRole="radio"
      aria-checked={isSelected}
      onPress={() => onPress?.(type)}
      style={[styles.half, isSelected && styles.selected]}
    >
      <AppImage source={icon} style={styles.icon} tintColor={color} />
      <AppText style={[styles.label, { color }]}>{label}</AppText>
    </PressArea>
  );
};

/**
 * `flex: 1` gives the tiles of a row equal widths, and a radius of 22 on a height of 44 makes
 * fully round ends.
 */
const styles = StyleSheet.create({
  half: {
    flex: 1,
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderRadius: 22,
  },
  selected: { backgroundColor: Colors.gray100 },
  icon: { width: 20, height: 20 },
  label: { ...textStyles.label, ...fonts.lato.semiBold },
});
