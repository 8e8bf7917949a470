import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Platform, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { ProgressCircle } from '@/components/loading/ProgressCircle';
import type { ProgressCircleProps } from '@/components/loading/progressCircleStyle';
import { useBackPressSubscription } from '@/components/screen/useBackPressSubscription';

const fadeInDuration = 150;
const fadeOutDuration = 200;

export interface LoadingOverlayProps extends ProgressCircleProps {
  show?: boolean;
  /** Places and colours the overlay, mostly `loadingPlaceholderStyle`. */
  style?: StyleProp<ViewStyle>;
  /** False: it is there at once instead of fading in. */
  animateShowing?: boolean;
  /** Takes the hardware back button while shown, so that the screen below does not go back. */
  handleAndroidBackPress?: boolean;
  onHidden?: () => void;
}

export const LoadingOverlay = ({
  show = false,
  style,
  animateShowing = true,
  handleAndroidBackPress = false,
  onHidden,
  ...circle
}: LoadingOverlayProps) => {
  const [opacity] = useState(() => new Animated.Value(animateShowing ? 0 : 1));
  const subscribeToBackPress = useBackPressSubscription();
  const reportHidden = useEffectEvent(() => onHidden?.());
  const fade = useEffectEvent(() => {
    if (show && !animateShowing) {
      opacity.setValue(1);
      return undefined;
    }
    const fading = Animated.timing(opacity, {
      toValue: show ? 1 : 0,
      duration: show ? fadeInDuration : fadeOutDuration,
      useNativeDriver: Platform.OS !== 'web',
    });
    let isCutShort = false;
    fading.start(({ finished }) => finished && !isCutShort && !show && reportHidden());
    return () => {
      isCutShort = true;
      fading.stop();
    };
  });

  useEffect(() => fade(), [show]);

  useEffect(
    () => (show && handleAndroidBackPress ? subscribeToBackPress(() => true) : undefined),
    [show, handleAndroidBackPress, subscribeToBackPress],
  );

  return (
    <Animated.View pointerEvents={show ? 'auto' : 'none'} style={[styles.centred, style, { opacity }]}>
      <ProgressCircle {...circle} />
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
});
