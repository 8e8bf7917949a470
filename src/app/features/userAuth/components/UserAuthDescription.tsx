/*
 * Renders the explaining text of an account form in one look. The `style` of the caller comes
 * last, so its values win over the defaults here; the content may hold nested elements as well as
 * plain text.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';

import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';

interface UserAuthDescriptionProps {
  style?: StyleProp<TextStyle>;
  children: ReactNode;
}

/** What stands under the title of an account form. */
export const UserAuthDescription = ({ style, children }: UserAuthDescriptionProps) => (
  <AppText style={[styles.description, style]}>{children}</AppText>
);

const styles = StyleSheet.create({
  description: { ...fonts.lato.regular, fontSize: 16, lineHeight: 22, color: Colors.gray80 },
});
