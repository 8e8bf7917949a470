import { Keyboard, type KeyboardEvent, LayoutAnimation, Platform } from 'react-native';

export type { KeyboardEvent };

/** iOS tells before the keyboard moves, so that a screen can move with it; elsewhere only the end is known. */
const events =
  Platform.OS === 'ios'
    ? ({ show: 'keyboardWillShow', hide: 'keyboardWillHide' } as const)
    : ({ show: 'keyboardDidShow', hide: 'keyboardDidHide' } as const);

export const keyboard = {
  subscribe: (event: 'show' | 'hide', listener: (event: KeyboardEvent) => void): (() => void) => {
    const subscription = Keyboard.addListener(events[event], listener);
    return () => subscription.remove();
  },
  dismiss: () => Keyboard.dismiss(),
  /** Lets the next change of the layout run along with the keyboard. */
  animateLayout: (event: KeyboardEvent) => {
    if (!event.duration) return;
    const type = LayoutAnimation.Types[event.easing] ?? LayoutAnimation.Types.keyboard;
    const duration = Math.max(event.duration, 10);
    const fade = { duration, type, property: LayoutAnimation.Properties.opacity };
    LayoutAnimation.configureNext({ duration, create: fade, update: { duration, type }, delete: fade });
  },
};
