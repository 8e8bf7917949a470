/*
 * Draws a tinted icon, a title and perhaps a subtitle, centred in the space that a list would
 * otherwise fill; the caller passes the words ready to show.
 */
import { type ImageRequireSource, StyleSheet, View } from 'react-native';

import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { gaps, SIDE_MARGIN } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';

interface EmptyListItemProps {
  icon: ImageRequireSource;
  title: string;
  /**
   * Undefined or empty draws no second text: `!!` makes the check a boolean, so an empty string
   * never lands bare inside the `View`.
   */
  subtitle?: string;
}

/** Takes the place of a list without entries. */
export const EmptyListItem = ({ icon, title, subtitle }: EmptyListItemProps) => (
  <View style={styles.space}>
    <AppImage source={icon} style={styles.icon} tintColor={Colors.pink60} />
    <AppText accessibilityRole="header" style={styles.title}>
      {title}
    </AppText>
    {!!subtitle && <AppText style={styles.subtitle}>{subtitle}</AppText>}
  </View>
);

const styles = StyleSheet.create({
  space: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: SIDE_MARGIN },
  icon: { width: 96, height: 96 },
  title: { ...textStyles.title, marginTop: gaps.normal, textAlign: 'center' },
  subtitle: { ...textStyles.lead, marginTop: gaps.tight, textAlign: 'center' },
});
