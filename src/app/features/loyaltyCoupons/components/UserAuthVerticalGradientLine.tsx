/*
 * Draws a narrow bar that runs from the theme's top gradient colour to its bottom one.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { DimensionValue, StyleProp, ViewStyle } from 'react-native';

import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppSelector } from '@/store/hooks';

interface UserAuthVerticalGradientLineProps {
  style?: StyleProp<ViewStyle>;
  height?: DimensionValue;
}

/** A bar in the centre's colours at the edge of a form. */
export const UserAuthVerticalGradientLine = ({ style, height }: UserAuthVerticalGradientLineProps) => {
  const { gradient_top_color: top, gradient_bottom_color: bottom } = useAppSelector(ConfigSelectors.themeConfig);
  // The caller's style comes last and so wins over the width of 7 and the height. Without a
  // height, that style has to size the bar, as StaffForm does with top and bottom 0.
  return <LinearGradient colors={[top, bottom]} style={[{ width: 7, height }, style]} />;
};
