import { type RefObject, useRef } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, type ScrollView, TextInput, type View } from 'react-native';

import { IS_IOS } from '@/constants/platform';

/** Enough for the line that may come below the field and say what is wrong. */
const SPACE_BELOW = 40;

/**
 * Scrolls the field with the focus back into sight when the keyboard has taken its part of the screen. Android and
 * browsers do so themselves. `frame` is the view around the scroll view and as high.
 */
export const useFocusedFieldInSight = (scroller: RefObject<ScrollView | null>) => {
  const frame = useRef<View>(null);
  /** How far it is scrolled. One that takes the place of another begins at its top. */
  const scrolled = useRef<{ y: number; scroller?: ScrollView | null }>({ y: 0 });

  const handleLayout = () => {
    const field = IS_IOS ? TextInput.State.currentlyFocusedInput() : undefined;
    if (!field) return;
    frame.current?.measureInWindow((_left, top, _width, height) => {
      field.measureInWindow((_fieldLeft, fieldTop, _fieldWidth, fieldHeight) => {
        const hidden = Math.min(fieldTop + fieldHeight + SPACE_BELOW - (top + height), fieldTop - top);
        const y = scrolled.current.scroller === scroller.current ? scrolled.current.y : 0;
        if (hidden > 0) scroller.current?.scrollTo({ y: y + hidden, animated: true });
      });
    });
  };

  const handleScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    scrolled.current = { y: nativeEvent.contentOffset.y, scroller: scroller.current };
  };

  return { frame, handleLayout, handleScroll };
};
