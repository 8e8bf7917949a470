/*
 * Ties a keyboard subscription to the focus of the surrounding screen: it listens while the focus
 * is there, and lets go of both events when the focus is lost or the component unmounts. It draws
 * nothing itself.
 */
import { useEffect, useEffectEvent } from 'react';

import { useHasFocus } from '@/components/screen/useHasFocus';
import { keyboard } from '@/platform/keyboard';
import type { KeyboardEvent } from '@/platform/keyboard';

interface NavigationAwareKeyboardEventsListenerProps {
  onKeyboardShow: (event: KeyboardEvent) => void;
  onKeyboardHide: (event: KeyboardEvent) => void;
}

/** Tells of the keyboard while its screen has the focus: on iOS before it moves, elsewhere after it has moved. */
export const NavigationAwareKeyboardEventsListener = ({
  onKeyboardShow,
  onKeyboardHide,
}: NavigationAwareKeyboardEventsListenerProps) => {
  const hasFocus = useHasFocus();
  // Effect events call the handlers of the latest render, so callbacks that change with each
  // render need no new subscription.
  const handleShow = useEffectEvent((event: KeyboardEvent) => onKeyboardShow(event));
  const handleHide = useEffectEvent((event: KeyboardEvent) => onKeyboardHide(event));

  useEffect(() => {
    if (!hasFocus) {
      return undefined;
    }
    const unsubscribeShow = keyboard.subscribe('show', (event) => handleShow(event));
    const unsubscribeHide = keyboard.subscribe('hide', (event) => handleHide(event));
    return () => {
      unsubscribeShow();
      unsubscribeHide();
    };
  }, [hasFocus]);

  return null;
};
