import { StyleSheet, View, type ViewStyle } from 'react-native';

import {
  getProgressCircleStyle,
  PROGRESS_CIRCLE_NAME,
  type ProgressCircleProps,
} from '@/components/loading/progressCircleStyle';

export const ProgressCircle = (props: ProgressCircleProps) => (
  <View
    accessibilityLabel={PROGRESS_CIRCLE_NAME}
    accessibilityRole="progressbar"
    style={[getProgressCircleStyle(props), styles.turning]}
  />
);

const styles = StyleSheet.create({
  /** The browser turns it by itself, so it also keeps turning while scripts are busy. */
  turning: {
    animationDuration: '900ms',
    animationIterationCount: 'infinite',
    animationKeyframes: { '0%': { transform: 'rotate(0deg)' }, '100%': { transform: 'rotate(360deg)' } },
    animationTimingFunction: 'linear',
  } as ViewStyle,
});
