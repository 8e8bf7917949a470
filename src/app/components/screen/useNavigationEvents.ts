import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useRef } from 'react';

export interface NavigationEventHandlers {
  /** Also runs when the screen first shows. */
  onFocus?: () => void;
  onBlur?: () => void;
}

/**
 * Tells when the screen gains and loses the focus. All that follows the focus builds on this: a screen that is loaded
 * late mounts after its first focus event, so the focus is also asked for once.
 */
export const useNavigationEvents = ({ onFocus, onBlur }: NavigationEventHandlers) => {
  const navigation = useContext(NavigationContext);
  const hasFocus = useRef(false);

  const changeFocus = useEffectEvent((next: boolean) => {
    if (next === hasFocus.current) {
      return;
    }
    hasFocus.current = next;
    if (next) {
      onFocus?.();
    } else {
      onBlur?.();
    }
  });

  useEffect(() => {
    // Outside a navigator nothing ever covers the screen.
    if (!navigation) {
      changeFocus(true);
      return undefined;
    }
    let isSubscribed = true;
    const unsubscribeFocus = navigation.addListener('focus', () => changeFocus(true));
    const unsubscribeBlur = navigation.addListener('blur', () => changeFocus(false));
    void Promise.resolve().then(() => {
      if (isSubscribed && navigation.isFocused()) {
        changeFocus(true);
      }
    });
    return () => {
      isSubscribed = false;
      unsubscribeFocus();
      unsubscribeBlur();
    };
  }, [navigation]);
};
