/*
 * Sets a tinted icon beside a text that the caller has already formatted, so that the facts of a
 * booking look alike wherever they stand.
 */
import { type ImageRequireSource, StyleSheet, View } from 'react-native';

import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { gaps } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';

interface BookingFactProps {
  icon: ImageRequireSource;
  label: string;
  tintColor?: string;
}

/** A day, a time or a price of a booking. */
export const BookingFact = ({ icon, label, tintColor = Colors.gray100 }: BookingFactProps) => (
  <View style={styles.fact}>
    <AppImage source={icon} style={styles.icon} tintColor={tintColor} />
    <AppText style={styles.label}>{label}</AppText>
  </View>
);

/**
 * Shrinking lets a long label wrap beside the icon instead of running out of the box. Capitalizing
 * changes only how the label is drawn, such as the name of a month in lower case; the string stays
 * as given.
 */
const styles = StyleSheet.create({
  fact: { flexDirection: 'row', alignItems: 'center', gap: gaps.tight },
  icon: { width: 20, height: 20 },
  label: { ...textStyles.label, flexShrink: 1, textTransform: 'capitalize' },
});
