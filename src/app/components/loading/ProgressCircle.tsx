/*
 * Draws the ring of `getProgressCircleStyle` and turns it for as long as it is mounted. One
 * animated value runs from 0 to 1 again and again and is mapped to an angle.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

import {
  getProgressCircleStyle,
  PROGRESS_CIRCLE_NAME,
  type ProgressCircleProps,
} from '@/components/loading/progressCircleStyle';

/** A ring with one bright part that goes round. */
export const ProgressCircle = (props: ProgressCircleProps) => {
  // Created once and kept, so new props change the look without restarting the turn.
  const [turn] = useState(() => new Animated.Value(0));

  useEffect(() => {
    // A round takes 900 ms, so 225 ms make 90 degrees. Linear easing keeps the pace even where one
    // round meets the next.
    const turning = Animated.loop(
      Animated.timing(turn, { toValue: 1, duration: 900, easing: Easing.linear, useNativeDriver: true }),
    );
    turning.start();
    return () => turning.stop();
  }, [turn]);

  // Both ends look the same, which hides the jump from 1 back to 0.
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <Animated.View
      accessible
      accessibilityLabel={PROGRESS_CIRCLE_NAME}
      accessibilityRole="progressbar"
      style={[getProgressCircleStyle(props), { transform: [{ rotate }] }]}
    />
  );
};
