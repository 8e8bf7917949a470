import { memo, useEffect, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet, View } from 'react-native';

import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';

interface ShoppingServicesStatusProps {
  color: string;
  /** How many bookings run. */
  value: number;
  isQuickAccessCard?: boolean;
  /** At the lower right corner of its card; without it at the upper left. */
  isExlusiveContentService?: boolean;
}

const step = (value: Animated.Value, toValue: number, duration: number) =>
  Animated.timing(value, { toValue, duration, easing: Easing.linear, useNativeDriver: Platform.OS !== 'web' });

/** Counter on the corner of a card, with a ring that spreads from it as long as something runs. */
export const ShoppingServicesStatus = memo(function ShoppingServicesStatus({
  color,
  value,
  isExlusiveContentService,
}: ShoppingServicesStatusProps) {
  const [ring] = useState(() => new Animated.Value(0));
  const [pulse] = useState(() => new Animated.Value(0.8));

  useEffect(() => {
    const loops = [
      Animated.loop(step(ring, 1, 1800)),
      Animated.loop(Animated.sequence([step(pulse, 1, 900), step(pulse, 0.8, 900)])),
    ];
    loops.forEach((loop) => loop.start());
    return () => loops.forEach((loop) => loop.stop());
  }, [ring, pulse]);

  const opacity = ring.interpolate({ inputRange: [0, 1], outputRange: [0.6, 0] });
  return (
    <View pointerEvents="none" style={[styles.box, isExlusiveContentService ? styles.lowerRight : styles.upperLeft]}>
      <Animated.View style={[styles.ring, { backgroundColor: color, opacity, transform: [{ scale: ring }] }]} />
      <Animated.View style={[styles.circle, { backgroundColor: color, transform: [{ scale: pulse }] }]}>
        <AppText style={styles.value}>{value}</AppText>
      </Animated.View>
    </View>
  );
});

const styles = StyleSheet.create({
  box: { position: 'absolute', width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  upperLeft: { top: 0, left: 0 },
  lowerRight: { right: 0, bottom: -8 },
  ring: { position: 'absolute', width: 44, height: 44, borderRadius: 22 },
  circle: { width: 22, height: 22, borderRadius: 11, alignItems: 'center', justifyContent: 'center' },
  value: { ...fonts.lato.bold, fontSize: 13, lineHeight: 16, color: Colors.white1 },
});
