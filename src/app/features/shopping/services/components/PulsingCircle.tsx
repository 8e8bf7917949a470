/*
 * Draws a ring and a circle that both follow one animated value running from 0 to 1 in a loop, so
 * they cannot drift apart. While the app is to stand still the loop does not run and the value
 * rests at 0.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

import { useStandsStill } from '@/components/animation/useStandsStill';

import { PULSE_DURATION, pulsingCircleStyles as styles, type PulsingCircleProps } from './pulsingCircleStyles';

/** A circle with a ring that spreads from it, again and again. */
export const PulsingCircle = ({ color, children }: PulsingCircleProps) => {
  const standsStill = useStandsStill();
  // The state initialiser makes the value once, so later renders go on with the same one.
  const [progress] = useState(() => new Animated.Value(0));

  useEffect(() => {
    if (standsStill) return undefined;
    const pulsing = Animated.loop(
      Animated.timing(progress, {
        toValue: 1,
        duration: PULSE_DURATION,
        easing: Easing.linear,
        useNativeDriver: true,
      }),
    );
    pulsing.start();
    // Unlike a plain stop, this also puts the value back to 0, where the ring has no size and the
    // circle stands at 0.8.
    return () => pulsing.reset();
  }, [progress, standsStill]);

  const opacity = progress.interpolate({ inputRange: [0, 1], outputRange: [0.6, 0] });
  // Starts and ends at 0.8, so the loop closes without a jump. At a quarter of the way the circle
  // is at 0.9 and the ring's opacity at 0.45.
  const scale = progress.interpolate({ inputRange: [0, 0.5, 1], outputRange: [0.8, 1, 0.8] });
  return (
    <>
      <Animated.View style={[styles.ring, { backgroundColor: color, opacity, transform: [{ scale: progress }] }]} />
      <Animated.View style={[styles.circle, { backgroundColor: color, transform: [{ scale }] }]}>
        {children}
      </Animated.View>
    </>
  );
};
