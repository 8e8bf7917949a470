import { type RefObject, useRef } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, type ScrollView, TextInput, type View } from 'react-native';

import { IS_IOS } from '@/constants/platform';

const SPACE_BELOW = 16;

/**
 * Scrolls the field with the focus back into sight when the keyboard has taken its part of the screen. Android and
 * browsers do so themselves. `frame` is the view around the scroll view and as high.
 */
export const useFocusedFieldInSight = (scroller: RefObject<ScrollView | null>) => {
  const frame = useRef<View>(null);
  const offset = useRef(0);

  const handleLayout = () => {
    const field = IS_IOS ? TextInput.State.currentlyFocusedInput() : undefined;
    if (!field) return;
    frame.current?.measureInWindow((_left, top, _width, height) => {
      field.measureInWindow((_fieldLeft, fieldTop, _fieldWidth, fieldHeight) => {
        const hidden = fieldTop + fieldHeight + SPACE_BELOW - (top + height);
        if (hidden > 0) scroller.current?.scrollTo({ y: offset.current + hidden, animated: true });
      });
    });
  };

  const handleScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    offset.current = nativeEvent.contentOffset.y;
  };

  return { frame, handleLayout, handleScroll };
};
