/*
 * Draws a payment method as a radio tile and reports its `id` when pressed. Selection is not kept
 * here but follows from comparing `itemSelected` with `id`, so tiles that get the same
 * `itemSelected` and different ids cannot be marked together. A selected tile trades its shadow
 * for a thicker border and gets a badge.
 */
import { memo } from 'react';
import { type ImageRequireSource, StyleSheet, useWindowDimensions, View } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { Shadows } from '@/constants/Shadows';
import { textStyles } from '@/constants/textStyles';
import { PaymentMethodType } from '@/store/quva/paymentTypes';

interface SmartParkingPaymentMethodsItemProps {
  id: `${PaymentMethodType}`;
  image: ImageRequireSource;
  /**
   * Without it no text is drawn and screen readers hear 'MB WAY', so a tile for another method has
   * to bring its own label.
   */
  label?: string;
  itemSelected: `${PaymentMethodType}`;
  onPress: (id: `${PaymentMethodType}`) => void;
}

/** One way to pay, to choose from a pair. */
export const SmartParkingPaymentMethodsItem = memo(function SmartParkingPaymentMethodsItem({
  id,
  image,
  label,
  itemSelected,
  onPress,
}: SmartParkingPaymentMethodsItemProps) {
  // Measures follow the window: at 390 by 800 a tile is 155 wide and 80 high, and the icon of a
  // card is 23.4 on each side. The MB WAY logo fills 70% of the tile instead.
  const { width, height } = useWindowDimensions();
  const isSelected = itemSelected === id;
  const iconSide = width * 0.06;

  return (
    <PressArea
      accessibilityLabel={label ?? 'MB WAY'}
      accessibilityRole="radio"
      aria-checked={isSelected}
      onPress={() => onPress(id)}
      style={[styles.tile, { width: width / 2 - 40, height: height * 0.1 }, isSelected ? styles.selected : Shadows.dp2]}
    >
      <AppImage
        source={image}
        style={id === PaymentMethodType.MBWAY ? styles.logo : { width: iconSide, height: iconSide }}
      />
      {!!label && <AppText style={styles.label}>{label}</AppText>}
      {isSelected && (
        <View style={styles.badge}>
          <AppImage source={Images.icCheck} style={styles.check} tintColor={Colors.gray100} />
        </View>
      )}
    </PressArea>
  );
});

/**
 * The badge straddles the corner, 12 above the tile and 8 beyond its right edge, so hiding the
 * tile's overflow would cut it off.
 */
const badgeSize = 24;

const styles = StyleSheet.create({
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    borderWidth: 1,
    borderColor: Colors.gray20,
    borderRadius: 12,
    backgroundColor: Colors.white1,
  },
  selected: { borderWidth: 2, borderColor: Colors.yellow50 },
  logo: { width: '70%', height: '70%' },
  label: { ...textStyles.label, textAlign: 'center' },
  badge: {
    position: 'absolute',
    top: -badgeSize / 2,
    right: -badgeSize / 3,
    width: badgeSize,
    height: badgeSize,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: badgeSize / 2,
    backgroundColor: Colors.yellow50,
  },
  check: { width: 16, height: 16 },
});
