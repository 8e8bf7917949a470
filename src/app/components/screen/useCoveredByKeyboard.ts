import { use, useEffect, useState } from 'react';
import { Platform } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { keyboard } from '@/platform/keyboard';

/** Height that Android's keyboard covers of the window; elsewhere 0, as iOS screens bring their own spacer. */
export const useCoveredByKeyboard = (): number => {
  const insets = use(SafeAreaInsetsContext);
  const [height, setHeight] = useState(0);

  useEffect(() => {
    if (Platform.OS !== 'android') {
      return undefined;
    }
    const unsubscribeShow = keyboard.subscribe('show', (event) => setHeight(event.endCoordinates.height));
    const unsubscribeHide = keyboard.subscribe('hide', () => setHeight(0));
    return () => {
      unsubscribeShow();
      unsubscribeHide();
    };
  }, []);

  // The system tells the height above its navigation bar.
  return height > 0 ? height + (insets?.bottom ?? 0) : 0;
};
