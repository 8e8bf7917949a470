/*
 * Draws the ring and the circle with CSS keyframes, so no animated value is needed. While the page
 * is to stand still, the ring is left out and the circle keeps its full size.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native';

import { useStandsStill } from '@/components/animation/useStandsStill';

import { PULSE_DURATION, pulsingCircleStyles as styles, type PulsingCircleProps } from './pulsingCircleStyles';

/** The browser moves it by itself: a script would redraw the whole page sixty times a second. */
export const PulsingCircle = ({ color, children }: PulsingCircleProps) => {
  const moves = !useStandsStill();
  return (
    <>
      {moves && <View style={[styles.ring, { backgroundColor: color }, keyframes.ring]} />}
      <View style={[styles.circle, { backgroundColor: color }, moves && keyframes.circle]}>{children}</View>
    </>
  );
};

/**
 * Shared by both animations, as they stay in step only with the same duration.
 */
const endless = {
  animationDuration: `${PULSE_DURATION}ms`,
  animationIterationCount: 'infinite',
  animationTimingFunction: 'linear',
};

/**
 * The casts are there because ViewStyle does not know the keyframe properties. The circle's first
 * and last frames are equal, so it repeats without a jump.
 */
const keyframes = StyleSheet.create({
  ring: {
    ...endless,
    animationKeyframes: {
      '0%': { opacity: 0.6, transform: 'scale(0)' },
      '100%': { opacity: 0, transform: 'scale(1)' },
    },
  } as ViewStyle,
  circle: {
    ...endless,
    animationKeyframes: {
      '0%': { transform: 'scale(0.8)' },
      '50%': { transform: 'scale(1)' },
      '100%': { transform: 'scale(0.8)' },
    },
  } as ViewStyle,
});
