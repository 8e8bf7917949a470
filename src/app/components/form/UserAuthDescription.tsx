/*
 * Renders its children in the lead text style; a caller's style comes later in the list and wins
 * where both set the same property.
 */
import type { ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

import { AppText } from '@/components/text/AppText';
import { textStyles } from '@/constants/textStyles';

interface UserAuthDescriptionProps {
  style?: StyleProp<TextStyle>;
  children: ReactNode;
}

/** What stands under the title of a form. */
export const UserAuthDescription = ({ style, children }: UserAuthDescriptionProps) => (
  <AppText style={[textStyles.lead, style]}>{children}</AppText>
);
