import { StyleSheet, View } from 'react-native';

import { AppText } from '@/components/text/AppText';
import { gaps } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';

interface PriceRowProps {
  label: string;
  /** Without its sign. */
  price: string;
  isBold?: boolean;
}

export const PriceRow = ({ label, price, isBold }: PriceRowProps) => (
  <View style={styles.row}>
    <AppText style={[styles.label, isBold && textStyles.name]}>{label}</AppText>
    <AppText style={isBold ? textStyles.name : textStyles.label}>{`${price}€`}</AppText>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: gaps.normal },
  label: { ...textStyles.label, flexShrink: 1 },
});
