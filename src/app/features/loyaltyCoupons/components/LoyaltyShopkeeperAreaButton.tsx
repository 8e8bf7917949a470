/*
 * Draws a raised card with a label on the left and an arrow on the right; the whole card is one
 * press area.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { Shadows } from '@/constants/Shadows';
import { gaps } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';

interface LoyaltyShopkeeperAreaButtonProps {
  label: string;
  onPress: () => void;
  /**
   * Applied after the card's style and its shadow, so it can override either.
   */
  style?: StyleProp<ViewStyle>;
}

/** One of the jobs of shop staff. */
export const LoyaltyShopkeeperAreaButton = ({ label, onPress, style }: LoyaltyShopkeeperAreaButtonProps) => (
  <PressArea onPress={onPress} style={[styles.card, Shadows.dp4, style]}>
    <AppText style={styles.label}>{label}</AppText>
    <AppImage source={Images.icArrowNext} style={styles.arrow} tintColor={Colors.gray100} />
  </PressArea>
);

/**
 * The label takes all the width that the arrow leaves and so keeps it at the right edge. The
 * height is a minimum, which lets the card grow when a long label wraps.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 96,
    padding: gaps.wide,
    borderRadius: 12,
    backgroundColor: Colors.white1,
  },
  label: { ...textStyles.subject, flex: 1 },
  arrow: { width: 16, height: 16, marginLeft: gaps.normal },
});
