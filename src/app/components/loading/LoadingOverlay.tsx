import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Platform, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { ProgressCircle } from '@/components/loading/ProgressCircle';
import type { ProgressCircleProps } from '@/components/loading/progressCircleStyle';
import { useWaitingSign } from '@/components/loading/useWaitingSign';
import { useBackPressSubscription } from '@/components/screen/useBackPressSubscription';

const fadeInDuration = 150;
const fadeOutDuration = 200;

export interface LoadingOverlayProps extends ProgressCircleProps {
  show?: boolean;
  /** Places and colours the overlay, mostly `loadingPlaceholderStyle`. */
  style?: StyleProp<ViewStyle>;
  /**
   * False where the overlay covers what isn't ready to be seen: its ground stands at once, and only the circle waits.
   * Otherwise nothing shows of a short wait.
   */
  animateShowing?: boolean;
  /** Takes the hardware back button while shown, so that the screen below does not go back. */
  handleAndroidBackPress?: boolean;
  onHidden?: () => void;
}

/** An opacity that follows `isVisible`. It tells when nothing is left to be seen of a wait that is over. */
const useFade = (isVisible: boolean, isWaiting: boolean, onGone?: () => void) => {
  const [opacity] = useState(() => new Animated.Value(isVisible ? 1 : 0));
  const reportGone = useEffectEvent(() => onGone?.());

  useEffect(() => {
    const fading = Animated.timing(opacity, {
      toValue: isVisible ? 1 : 0,
      duration: isVisible ? fadeInDuration : fadeOutDuration,
      useNativeDriver: Platform.OS !== 'web',
    });
    let isCutShort = false;
    fading.start(({ finished }) => finished && !isCutShort && !isVisible && !isWaiting && reportGone());
    return () => {
      isCutShort = true;
      fading.stop();
    };
  }, [isVisible, isWaiting, opacity]);

  return opacity;
};

/** Takes the touches from the first moment on, whatever shows. */
export const LoadingOverlay = ({
  show = false,
  style,
  animateShowing = true,
  handleAndroidBackPress = false,
  onHidden,
  ...circle
}: LoadingOverlayProps) => {
  const hasSign = useWaitingSign(show);
  const hasGround = hasSign || (show && !animateShowing);
  const subscribeToBackPress = useBackPressSubscription();
  const groundOpacity = useFade(hasGround, show, onHidden);
  const signOpacity = useFade(hasSign, show);

  useEffect(
    () => (show && handleAndroidBackPress ? subscribeToBackPress(() => true) : undefined),
    [show, handleAndroidBackPress, subscribeToBackPress],
  );

  return (
    <Animated.View
      pointerEvents={show || hasSign ? 'auto' : 'none'}
      testID="loading"
      style={[styles.centred, style, { opacity: groundOpacity }]}
    >
      <Animated.View aria-hidden={!hasSign} style={{ opacity: signOpacity }}>
        <ProgressCircle {...circle} />
      </Animated.View>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
});
