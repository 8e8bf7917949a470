/*
 * Draws a switch whose knob and track colour follow one animated number, 0 for off and 1 for on. A
 * press only calls the caller; the slide starts when the changed `value` comes back.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, TouchableHighlight } from 'react-native';

import { touchableKeys } from '@/components/buttons/pressKeys';
import { PressReach } from '@/components/buttons/PressReach';
import { Colors, ScreenColors } from '@/constants/Colors';

interface FormToggleProps {
  value?: boolean;
  /** The switch never flips itself: the caller changes `value`. */
  onPress?: () => void;
  accessibilityLabel?: string;
}

export const FormToggle = ({ value = false, onPress, accessibilityLabel }: FormToggleProps) => {
  // Made once and kept across renders. It starts at the end that fits `value`, so a switch that is
  // on at first does not slide in.
  const [progress] = useState(() => new Animated.Value(value ? 1 : 0));

  useEffect(() => {
    // The native driver cannot animate a background colour, so this runs in JavaScript.
    const sliding = Animated.timing(progress, { toValue: value ? 1 : 0, duration: 300, useNativeDriver: false });
    sliding.start();
    // A flip in mid-slide stops the old run, and the next one goes on from where the knob is.
    return () => sliding.stop();
  }, [progress, value]);

  const backgroundColor = progress.interpolate({
    inputRange: [0, 1],
    outputRange: [Colors.gray30, Colors.green60],
  });
  // The knob's free way: 44 wide, less 5 of padding on both sides and the knob's 14, leaves 20.
  const translateX = progress.interpolate({ inputRange: [0, 1], outputRange: [0, 20] });

  return (
    <TouchableHighlight
      accessibilityLabel={accessibilityLabel}
      accessibilityRole="switch"
      accessibilityState={{ checked: value }}
      aria-checked={value}
      onPress={() => onPress?.()}
      style={styles.target}
      underlayColor={ScreenColors.main}
      {...touchableKeys}
    >
      <Animated.View style={[styles.track, { backgroundColor }]}>
        <PressReach />
        <Animated.View style={[styles.knob, { transform: [{ translateX }] }]} />
      </Animated.View>
    </TouchableHighlight>
  );
};

const styles = StyleSheet.create({
  target: { width: 44, height: 22, borderRadius: 11 },
  track: { width: 44, height: 22, borderRadius: 11, paddingHorizontal: 5, justifyContent: 'center' },
  knob: { width: 14, height: 14, borderRadius: 7, backgroundColor: ScreenColors.main },
});
