/*
 * Renders its children in the title style and marks them as a header for screen readers; a
 * caller's style comes last and overrides the defaults.
 */
import type { ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

import { AppText } from '@/components/text/AppText';
import { textStyles } from '@/constants/textStyles';

interface UserAuthTitleProps {
  /** Mostly margins. */
  style?: StyleProp<TextStyle>;
  children: ReactNode;
}

/** The title of a form. */
export const UserAuthTitle = ({ style, children }: UserAuthTitleProps) => (
  <AppText accessibilityRole="header" style={[textStyles.title, style]}>
    {children}
  </AppText>
);
