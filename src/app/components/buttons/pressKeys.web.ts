import type { KeyboardEvent } from 'react';

type Key = KeyboardEvent<HTMLElement>;

const isPressKey = ({ key }: Key) => key === 'Enter' || key === ' ';

const handleKey = (event: Key, press = () => event.currentTarget.click()) => {
  // What stands inside has keys of its own.
  if (!isPressKey(event) || event.target !== event.currentTarget) return;
  // The page would scroll, or the key would also count for what the press opens.
  event.preventDefault();
  event.stopPropagation();
  if (!event.repeat) press();
};

/** For what takes no keys by itself: Enter and Space press it, or do as a click does. */
export const pressKeys = (press?: () => void) => ({ onKeyDown: (event: Key) => handleKey(event, press) });

/** For touchables, which by themselves know Space only as buttons, and Enter unless they are links. */
export const touchableKeys = {
  onKeyDownCapture: (event: Key) => {
    const role = event.currentTarget.getAttribute('role');
    const isKnown = event.key === 'Enter' ? role !== 'link' : role === 'button' || role === 'menuitem';
    if (!isKnown) handleKey(event);
  },
};
