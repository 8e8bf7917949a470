/*
 * Draws one step of an instruction, a round badge with its number beside the text. A plain string
 * makes the row a single accessibility element; any other label leaves its parts to be reached
 * separately.
 */
import type { ReactNode } from 'react';
import { type ColorValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { gaps } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';

interface OnboardingInstructionItemProps {
  style?: StyleProp<ViewStyle>;
  index: number;
  indexColor: ColorValue;
  /** A text, or pieces of one with links between them. */
  label: ReactNode;
}

/** A numbered step. */
export const OnboardingInstructionItem = ({ style, index, indexColor, label }: OnboardingInstructionItemProps) => (
  // Links within the text are stops of their own.
  <View accessible={typeof label === 'string'} style={[styles.row, style]}>
    <View style={[styles.badge, { backgroundColor: indexColor }]}>
      <AppText style={styles.index}>{index}</AppText>
    </View>
    <AppText style={styles.label}>{label}</AppText>
  </View>
);

/**
 * The row aligns at the top, so the badge stays beside the first line when a label wraps. The
 * label's flex gives it the width left by the badge, and a radius of 10 on 19 points makes the
 * badge round.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: gaps.near },
  badge: { width: 19, height: 19, marginTop: 1, borderRadius: 10, alignItems: 'center', justifyContent: 'center' },
  index: { ...fonts.lato.bold, fontSize: 11, lineHeight: 14, color: Colors.white1 },
  label: { ...textStyles.lead, flex: 1 },
});
