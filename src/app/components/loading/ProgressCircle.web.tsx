import { View, type ViewStyle } from 'react-native';

import { getProgressCircleStyle, type ProgressCircleProps } from '@/components/loading/progressCircleStyle';

/** The browser turns it by itself, so it also keeps turning while scripts are busy. */
const turning = {
  animationDuration: '900ms',
  animationIterationCount: 'infinite',
  animationKeyframes: { '0%': { transform: 'rotate(0deg)' }, '100%': { transform: 'rotate(360deg)' } },
  animationTimingFunction: 'linear',
} as ViewStyle;

export const ProgressCircle = (props: ProgressCircleProps) => (
  <View accessibilityRole="progressbar" style={[getProgressCircleStyle(props), turning]} />
);
