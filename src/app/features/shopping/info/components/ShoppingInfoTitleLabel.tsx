/*
 * Draws a centred row with an optional icon and a text that screen readers announce as a header.
 */
import type { ReactNode } from 'react';
import {
  StyleSheet,
  View,
  type ColorValue,
  type ImageRequireSource,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';

interface ShoppingInfoTitleLabelProps {
  /**
   * Applied after the row's own style, so a caller can override its alignment or add margins.
   */
  style?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  icon?: ImageRequireSource;
  /**
   * Tints the icon and leaves the text alone; the text takes its colour from `labelStyle`. Without
   * an icon it has no effect.
   */
  iconColor?: ColorValue;
  children?: ReactNode;
}

/** A title in the middle, with its icon before it. */
export const ShoppingInfoTitleLabel = ({
  style,
  labelStyle,
  icon,
  iconColor,
  children,
}: ShoppingInfoTitleLabelProps) => (
  <View style={[styles.row, style]}>
    {icon && <AppImage source={icon} style={styles.icon} tintColor={iconColor} />}
    <AppText accessibilityRole="header" style={labelStyle}>
      {children}
    </AppText>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  icon: { width: 16, height: 16, marginRight: 5 },
});
