import { useState } from 'react';
import { Dimensions, View } from 'react-native';

import { NavigationAwareKeyboardEventsListener } from '@/components/screen/NavigationAwareKeyboardEventsListener';
import { IS_IOS } from '@/constants/platform';
import { keyboard } from '@/platform/keyboard';
import type { KeyboardEvent } from '@/platform/keyboard';

/** Last in a screen's column, it keeps what stands above it over the iOS keyboard. */
export const NavigationAwareIOSKeyboardSpacer = () => (IS_IOS ? <KeyboardSpacer /> : null);

const KeyboardSpacer = () => {
  const [height, setHeight] = useState(0);

  const follow = (event: KeyboardEvent, nextHeight: number) => {
    keyboard.animateLayout(event);
    setHeight(nextHeight);
  };

  return (
    <View style={{ height }}>
      <NavigationAwareKeyboardEventsListener
        onKeyboardShow={(event) => {
          if (event.endCoordinates) {
            follow(event, Dimensions.get('window').height - event.endCoordinates.screenY);
          }
        }}
        onKeyboardHide={(event) => follow(event, 0)}
      />
    </View>
  );
};
