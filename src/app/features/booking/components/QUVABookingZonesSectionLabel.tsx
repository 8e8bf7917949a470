/*
 * Renders its text as a bold uppercase heading that screen readers announce as a header.
 */
import { StyleSheet, type ColorValue, type StyleProp, type TextStyle } from 'react-native';

import { AppText } from '@/components/text/AppText';
import { fonts } from '@/constants/fonts';

interface QUVABookingZonesSectionLabelProps {
  children?: string;
  color: ColorValue;
  /**
   * Applied last, so a caller can override the label's own values, such as setting the top margin
   * of 16 to 0.
   */
  style?: StyleProp<TextStyle>;
}

/** Title over a part of the booking screen. */
export const QUVABookingZonesSectionLabel = ({ children, color, style }: QUVABookingZonesSectionLabelProps) => (
  <AppText accessibilityRole="header" style={[styles.label, { color }, style]}>
    {children}
  </AppText>
);

const styles = StyleSheet.create({
  label: { ...fonts.oswald.bold, marginTop: 16, fontSize: 16, textTransform: 'uppercase' },
});
