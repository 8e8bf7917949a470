/*
 * Puts a label, announced to screen readers as a header, in a row with an optional component on
 * its right.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { AppText } from '@/components/text/AppText';
import { textStyles } from '@/constants/textStyles';

interface SectionTitleProps {
  label: string;
  /**
   * Pushed to the far edge by `space-between`; without it the label stands alone at the start of
   * the row.
   */
  rightComponent?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** Heads a group of fields in a sheet. */
export const SectionTitle = ({ label, rightComponent, style }: SectionTitleProps) => (
  <View style={[styles.row, style]}>
    <AppText accessibilityRole="header" style={textStyles.sectionTitle}>
      {label}
    </AppText>
    {rightComponent}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginTop: 16 },
});
