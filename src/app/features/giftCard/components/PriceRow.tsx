import { StyleSheet } from 'react-native';

import { AppText } from '@/components/text/AppText';
import { SpokenAsOne } from '@/components/text/SpokenAsOne';
import { gaps } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';

interface PriceRowProps {
  label: string;
  /** Without its sign. */
  price: string;
  isBold?: boolean;
}

export const PriceRow = ({ label, price, isBold }: PriceRowProps) => (
  <SpokenAsOne style={styles.row}>
    <AppText style={[styles.label, isBold && textStyles.name]}>{label}</AppText>
    <AppText style={isBold ? textStyles.name : textStyles.label}>{`${price}€`}</AppText>
  </SpokenAsOne>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: gaps.normal },
  label: { ...textStyles.label, flexShrink: 1 },
});
