/*
 * Draws a short label in capitals on one line inside a rounded, translucent pill. The caller's
 * styles come last in both style arrays and so override the defaults, as the details screen does
 * for the duration.
 */
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';

interface MovieDetailsCategoryItemProps {
  label: string;
  style?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
}

export const MovieDetailsCategoryItem = ({ label, style, labelStyle }: MovieDetailsCategoryItemProps) => (
  <View style={[styles.pill, style]}>
    <AppText numberOfLines={1} style={[styles.label, labelStyle]}>
      {label}
    </AppText>
  </View>
);

/**
 * The radius is half the height, 13 of 26, which makes the ends full half circles.
 */
const styles = StyleSheet.create({
  pill: {
    height: 26,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: 13,
    backgroundColor: Colors.white1_20Pct,
  },
  label: { ...fonts.lato.medium, fontSize: 11, textTransform: 'uppercase', color: Colors.white1 },
});
