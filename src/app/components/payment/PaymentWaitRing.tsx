import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, type ColorValue } from 'react-native';
import Svg, { Circle } from 'react-native-svg';

import { AppText } from '@/components/text/AppText';
import { SpokenAsOne } from '@/components/text/SpokenAsOne';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { ownWords } from '@/constants/ownWords';

interface PaymentWaitRingProps {
  /** Share of the time that has passed, from 0 to 1. */
  share: number;
  minutes: string;
  seconds: string;
  /** Diameter. */
  size: number;
  thickness?: number;
  /** Of the time that has passed. */
  passedColor?: ColorValue;
  /** Of the time that is left, and of the figures. */
  color?: ColorValue;
}

const AnimatedCircle = Animated.createAnimatedComponent(Circle);

/** The time that is left to approve a payment, within a ring that runs out. */
export const PaymentWaitRing = ({
  share,
  minutes,
  seconds,
  size,
  thickness = 5,
  passedColor = Colors.gray20,
  color = Colors.gray100,
}: PaymentWaitRingProps) => {
  const [passed] = useState(() => new Animated.Value(share));

  useEffect(() => {
    const move = Animated.timing(passed, {
      toValue: share,
      duration: 400,
      easing: Easing.out(Easing.quad),
      useNativeDriver: false,
    });
    move.start();
    return () => move.stop();
  }, [passed, share]);

  const radius = (size - thickness) / 2;
  const length = 2 * Math.PI * radius;
  const ring = { cx: size / 2, cy: size / 2, r: radius, strokeWidth: thickness, fill: 'none' };
  return (
    <SpokenAsOne
      accessibilityRole="timer"
      label={ownWords.timeLeft(Number(minutes), Number(seconds))}
      style={[styles.ring, { width: size, height: size }]}
    >
      <Svg height={size} style={styles.drawing} width={size}>
        <Circle {...ring} stroke={color} />
        <AnimatedCircle
          {...ring}
          stroke={passedColor}
          strokeDasharray={`${length} ${length}`}
          strokeDashoffset={passed.interpolate({ inputRange: [0, 1], outputRange: [length, 0] })}
        />
      </Svg>
      <AppText style={[styles.time, { color }]}>{`${minutes}:${seconds}`}</AppText>
    </SpokenAsOne>
  );
};

const styles = StyleSheet.create({
  ring: { alignItems: 'center', justifyContent: 'center' },
  // The time runs out from the top, clockwise.
  drawing: { ...StyleSheet.absoluteFill, transform: [{ rotate: '-90deg' }] },
  time: { ...fonts.lato.bold, fontSize: 24, lineHeight: 30, fontVariant: ['tabular-nums'] },
});
