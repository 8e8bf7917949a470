import { useEffect, useState } from 'react';
import { Animated, Easing, Platform } from 'react-native';

/**
 * Progress of something that slides in (1) and out (0), and whether there is something to draw: from the moment that
 * it is shown until it has slid out again. A change in mid-run goes on from where it stands.
 */
export const useSlide = (isShown: boolean, duration: number, easing = Easing.out(Easing.poly(4))) => {
  const [progress] = useState(() => new Animated.Value(0));
  const [isDrawn, setIsDrawn] = useState(isShown);

  if (isShown && !isDrawn) {
    setIsDrawn(true);
  }

  useEffect(() => {
    let isLatestRun = true;
    Animated.timing(progress, {
      toValue: isShown ? 1 : 0,
      duration,
      easing,
      useNativeDriver: Platform.OS !== 'web',
    }).start(() => {
      // The end of a closing run counts for nothing when the sheet was opened again meanwhile.
      if (isLatestRun && !isShown) {
        setIsDrawn(false);
      }
    });
    return () => {
      isLatestRun = false;
    };
    // The curve is that of the moment when the run starts.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [isShown]);

  return { progress, isDrawn };
};
