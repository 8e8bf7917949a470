/*
 * Draws a line of text in capitals with an optional hairline to its right.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { textStyles } from '@/constants/textStyles';

interface HeaderProps {
  /**
   * Applied after the row's own style, so its values win; textStyle does the same for the text.
   */
  style?: StyleProp<ViewStyle>;
  /** A thin rule beside the text. */
  withLine?: boolean;
  textStyle?: StyleProp<TextStyle>;
  children: ReactNode;
}

/** Small capitals above the title of a form. */
export const Header = ({ style, withLine = true, textStyle, children }: HeaderProps) => (
  <View style={[styles.row, style]}>
    <AppText style={[styles.text, textStyle]}>{children}</AppText>
    {withLine && <View style={styles.line} />}
  </View>
);

/**
 * The hairline takes the width beside the text, up to 115 points. On a wider row the space left
 * over falls between the two, which keeps the line at the right edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  text: { ...textStyles.name, textTransform: 'uppercase' },
  line: {
    flex: 1,
    maxWidth: 115,
    height: StyleSheet.hairlineWidth,
    marginLeft: 22.5,
    backgroundColor: Colors.mineShaft1,
  },
});
