import { useEffect, useState } from 'react';
import { Platform, useWindowDimensions, View } from 'react-native';

import { keyboard } from '@/platform/keyboard';

const Spacer = () => {
  const { height: windowHeight } = useWindowDimensions();
  /** Where the keyboard's top edge is while it is up. */
  const [keyboardTop, setKeyboardTop] = useState<number>();

  useEffect(() => {
    const unsubscribeShow = keyboard.subscribe('show', (event) => {
      if (event.endCoordinates) {
        keyboard.animateLayout(event);
        setKeyboardTop(event.endCoordinates.screenY);
      }
    });
    const unsubscribeHide = keyboard.subscribe('hide', (event) => {
      keyboard.animateLayout(event);
      setKeyboardTop(undefined);
    });
    return () => {
      unsubscribeShow();
      unsubscribeHide();
    };
  }, []);

  return (
    <View
      style={{ height: keyboardTop === undefined ? 0 : Math.max(windowHeight - keyboardTop, 0) }}
      testID="ios-keyboard-spacer"
    />
  );
};

/** Keeps what stands above it clear of the keyboard, for as long as it is mounted. Only iOS needs it. */
export const IOSKeyboardSpacer = () => (Platform.OS === 'ios' ? <Spacer /> : null);
