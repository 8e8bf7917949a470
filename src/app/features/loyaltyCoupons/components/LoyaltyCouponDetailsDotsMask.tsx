/*
 * Lays a row of round dots over the lower edge of the coupon's picture, as many as the window has
 * room for.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Colors } from '@/constants/Colors';

import { loyaltyCouponDetailsImageHeight } from './couponLayout';

const DOT_SIZE = 16;
const PADDING = 10;

/** Bites into the lower edge of the picture like the holes of a torn ticket. */
export const LoyaltyCouponDetailsDotsMask = () => {
  const { width } = useWindowDimensions();
  // Each dot is counted with a gap of 8. A width of 375 gives 355 / 24, so 14 dots, and
  // space-between shares out the rest.
  const count = Math.floor((width - 2 * PADDING) / (DOT_SIZE + 8));

  // Starts 5 points above the picture's height, so 5 of a dot's 16 points overlap it.
  return (
    <View pointerEvents="none" style={[styles.row, { top: loyaltyCouponDetailsImageHeight() - 5 }]}>
      {Array.from({ length: count }, (_, index) => (
        <View key={index} style={styles.dot} />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    right: 0,
    left: 0,
    flexDirection: 'row',
    justifyContent: 'space-between',
    height: DOT_SIZE,
    paddingHorizontal: PADDING,
  },
  dot: { width: DOT_SIZE, height: DOT_SIZE, borderRadius: DOT_SIZE / 2, backgroundColor: Colors.alabaster },
});
