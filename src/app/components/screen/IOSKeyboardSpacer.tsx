import { useEffect, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';

import { IS_IOS } from '@/constants/platform';
import { keyboard } from '@/platform/keyboard';

interface IOSKeyboardSpacerProps {
  /** False: it takes no room, whatever the keyboard does. */
  isActive?: boolean;
}

/** Last in a column, it keeps what stands above it over the keyboard, for as long as it is mounted. Only iOS needs it. */
export const IOSKeyboardSpacer = (props: IOSKeyboardSpacerProps) => (IS_IOS ? <Spacer {...props} /> : null);

const Spacer = ({ isActive = true }: IOSKeyboardSpacerProps) => {
  const { height: windowHeight } = useWindowDimensions();
  /** Where the keyboard's top edge is while it is up. */
  const [keyboardTop, setKeyboardTop] = useState<number>();

  useEffect(() => {
    if (!isActive) {
      return undefined;
    }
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
      // Nobody will tell when this keyboard goes.
      setKeyboardTop(undefined);
    };
  }, [isActive]);

  return (
    <View
      style={{ height: keyboardTop === undefined ? 0 : Math.max(windowHeight - keyboardTop, 0) }}
      testID="ios-keyboard-spacer"
    />
  );
};
