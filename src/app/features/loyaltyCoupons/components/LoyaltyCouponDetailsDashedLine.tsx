/*
 * Draws a dashed hairline across the window, less the padding on both sides.
 */
import { useWindowDimensions } from 'react-native';
import Svg, { Line } from 'react-native-svg';

import { Colors } from '@/constants/Colors';

import { LOYALTY_COUPON_DETAILS_CONTAINER_HORIZONTAL_PADDING } from './couponLayout';

/** Where a ticket would be torn off. */
export const LoyaltyCouponDetailsDashedLine = () => {
  const { width } = useWindowDimensions();
  // Follows the window, so the line fits again after a rotation.
  const length = width - 2 * LOYALTY_COUPON_DETAILS_CONTAINER_HORIZONTAL_PADDING;

  // A stroke lies centred on its line: at y 0.5 a width of 1 just fills the height of 1.
  return (
    <Svg height={1} width={length}>
      <Line stroke={Colors.dustyGray2} strokeDasharray="8 8" strokeWidth={1} x1={0} x2={length} y1={0.5} y2={0.5} />
    </Svg>
  );
};
