/*
 * Draws a grey pill with a label and, behind it, whatever the caller passes as children, such as
 * an icon or a button. It answers no presses itself.
 */
import { StyleSheet, View } from 'react-native';
import type { ReactNode } from 'react';

import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { textStyles } from '@/constants/textStyles';

interface StoresListChipProps {
  label: string;
  /** Stands behind the label. */
  children: ReactNode;
}

export const StoresListChip = ({ label, children }: StoresListChipProps) => (
  <View style={styles.chip}>
    <AppText style={styles.label}>{label}</AppText>
    {children}
  </View>
);

/**
 * The radius is half the height, 36 / 2 = 18, which makes the ends half circles; change the two
 * together.
 */
const styles = StyleSheet.create({
  chip: {
    height: 36,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 14,
    borderRadius: 18,
    backgroundColor: Colors.gray20,
  },
  label: textStyles.label,
});
