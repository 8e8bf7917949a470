/*
 * Lays out a title, a description and optional children, centred in the space that the parent
 * leaves. It picks no texts and knows no reason for the emptiness.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';

interface NoResultsPlaceholderProps {
  /**
   * The title's text element is drawn even without it, as is the description's.
   */
  title?: string;
  description?: string;
  /**
   * Comes after the container's own style and so wins over it, for instance to add padding.
   */
  style?: StyleProp<ViewStyle>;
  /** Stands under the texts. */
  children?: ReactNode;
}

/** The block of words that stands in the middle of an empty space. `NothingToShow` knows the words. */
export const NoResultsPlaceholder = ({ title, description, style, children }: NoResultsPlaceholderProps) => (
  <View style={[styles.container, style]}>
    <AppText style={styles.title}>{title}</AppText>
    <AppText style={styles.description}>{description}</AppText>
    {children}
  </View>
);

const styles = StyleSheet.create({
  container: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  title: { ...fonts.lato.bold, fontSize: 25, lineHeight: 43, color: Colors.gray100, textAlign: 'center' },
  description: { ...fonts.lato.regular, fontSize: 14, lineHeight: 20, color: Colors.gray100, textAlign: 'center' },
});
