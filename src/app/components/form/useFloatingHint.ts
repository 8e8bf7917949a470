import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

/** Follows whether a field's hint floats above its text (1) or lies in the empty field (0). */
export const useFloatingHint = (isActive: boolean, hasValue: boolean) => {
  const [progress] = useState(() => new Animated.Value(hasValue ? 1 : 0));

  useEffect(() => {
    const floating = Animated.timing(progress, { toValue: isActive ? 1 : 0, duration: 200, useNativeDriver: false });
    floating.start();
    return () => floating.stop();
  }, [progress, isActive]);

  const between = (idle: number, active: number) =>
    progress.interpolate({ inputRange: [0, 1], outputRange: [idle, active] });

  return { between };
};
