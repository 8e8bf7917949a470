import { type ReactNode, useId } from 'react';
import { Platform, TouchableOpacity, type TouchableOpacityProps } from 'react-native';

import { PressReach } from '@/components/buttons/PressReach';
import { touchableKeys } from '@/components/buttons/pressKeys';
import type { PressReachProps } from '@/components/buttons/pressReachSize';
import { isStrayTap } from '@/components/buttons/strayTap';
import { defaultActionButtonActiveOpacity } from '@/constants/sizes';
import { focus } from '@/platform/focus';

interface PressAreaProps extends Omit<TouchableOpacityProps, 'hitSlop' | 'onPress' | 'children'>, PressReachProps {
  onPress?: (() => void) | null;
  /** What a screen reader says. Needed where no text stands inside. */
  accessibilityLabel?: string;
  children?: ReactNode;
}

const IS_WEB = Platform.OS === 'web';

/** Phones call a button chosen, browsers call it pressed. */
const pressedIf = (isChosen?: boolean) => ({ 'aria-selected': undefined, 'aria-pressed': isChosen });

/**
 * Everything to press is built on this. It takes the room that it shows, can be hit on 44 points at least, dims while
 * pressed and is a button to a screen reader, unless told otherwise. Where two small ones stand close together, both
 * are told their distance, so that neither reaches into the other.
 */
export const PressArea = ({ onPress, gapX, gapY, children, ...rest }: PressAreaProps) => {
  const id = useId();

  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={defaultActionButtonActiveOpacity}
      aria-disabled={rest.disabled === true || undefined}
      {...touchableKeys}
      {...rest}
      {...(IS_WEB && !rest.accessibilityRole && pressedIf(rest['aria-selected']))}
      onPress={(event) => {
        focus.remember(event);
        if (isStrayTap(id, event)) return;
        const answer: unknown = onPress?.();
        if (__DEV__ && typeof answer === 'function') {
          throw new Error(`This handler returns a task that nobody runs, it has to be dispatched: ${onPress}`);
        }
      }}
    >
      {!rest.disabled && <PressReach gapX={gapX} gapY={gapY} />}
      {children}
    </TouchableOpacity>
  );
};
