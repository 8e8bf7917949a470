/*
 * Draws a pill for one payment state and reports that state when pressed. It keeps nothing itself:
 * `isSelected` decides whether the pill is filled and shows a cross, and the caller decides what a
 * second press means, as the same value is sent either way. Words and colours come from the
 * `looks` table.
 */
import { StyleSheet } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { Images } from '@/constants/Images';
import { textStyles } from '@/constants/textStyles';
import { useText } from '@/services/useText';
import { PaymentState } from '@/store/quva/paymentTypes';

interface FilterBoxProps {
  filter: `${PaymentState}`;
  isSelected: boolean;
  onFilterPress: (filter: `${PaymentState}`) => void;
}

/**
 * Shared by pending and failed payments, which therefore look and read alike. Its keys also set
 * the shape that each entry of `looks` must have.
 */
const unpaid = {
  labelKey: 'smart_parking_payment_state_failed',
  border: Colors.pink30,
  color: Colors.pink80,
  ground: Colors.pink20,
};

/**
 * `Partial`, because some states have no look. For those `look` is undefined and the pill gets
 * neither words nor colours from here, so a new state needs its entry before it is offered.
 */
const looks: Partial<Record<`${PaymentState}`, Record<keyof typeof unpaid, string>>> = {
  [PaymentState.PENDING]: unpaid,
  [PaymentState.FAILED]: unpaid,
  [PaymentState.PAID]: {
    labelKey: 'smart_parking_payment_state_paid',
    border: Colors.green30,
    color: Colors.green80,
    ground: Colors.green20,
  },
  [PaymentState.REFUNDED]: {
    labelKey: 'smart_parking_payment_state_refunded',
    border: Colors.gray50,
    color: Colors.gray90,
    ground: Colors.gray20,
  },
};

/** Keeps the stays in view whose payment stands like this. */
export const FilterBox = ({ filter, isSelected, onFilterPress }: FilterBoxProps) => {
  const text = useText();
  const look = looks[filter];
  return (
    <PressArea
      aria-pressed={isSelected}
      gapX={8}
      onPress={() => onFilterPress(filter)}
      style={[styles.chip, { borderColor: look?.border }, isSelected && { backgroundColor: look?.ground }]}
    >
      <AppText style={[styles.label, { color: look?.color }]}>{look && text(look.labelKey)}</AppText>
      {isSelected && <AppImage source={Images.icClose} style={styles.cross} tintColor={look?.color} />}
    </PressArea>
  );
};

const styles = StyleSheet.create({
  chip: {
    height: 36,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 18,
  },
  label: { ...textStyles.label, ...fonts.lato.semiBold },
  cross: { width: 9, height: 9 },
});
