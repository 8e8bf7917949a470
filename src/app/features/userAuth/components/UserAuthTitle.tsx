/*
 * Renders its children as an upper-case heading that screen readers announce as a header. The
 * caller's style is applied after the built-in one, so it can override the size or colour as well
 * as add margins.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';

import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';

interface UserAuthTitleProps {
  /** Mostly margins. */
  style?: StyleProp<TextStyle>;
  children: ReactNode;
}

/** The title of the account forms. */
export const UserAuthTitle = ({ style, children }: UserAuthTitleProps) => (
  <AppText accessibilityRole="header" style={[styles.title, style]}>
    {children}
  </AppText>
);

const styles = StyleSheet.create({
  title: { ...fonts.oswald.bold, fontSize: 32, color: Colors.gray100, textTransform: 'uppercase' },
});
