import type { GestureResponderEvent } from 'react-native';

/** Milliseconds and points within which a tap belongs to the one before it. */
const SOON = 350;
const NEAR = 16;

/** A browser gives its own click: with the time under another name, and counted within a double tap. */
type Press = Partial<GestureResponderEvent['nativeEvent']> & { timeStamp?: number; detail?: number };

let last = { on: '', time: -SOON, x: 0, y: 0 };

/**
 * Who taps twice means one thing. The first tap may bring up a screen or a dialog at once, and the second would press
 * whatever has come to lie under the finger: it counts for what the first one hit, or not at all.
 */
export const isStrayTap = (on: string, event?: GestureResponderEvent): boolean => {
  const press: Press = event?.nativeEvent ?? {};
  const { pageX: x = 0, pageY: y = 0, detail = 2 } = press;
  const time = press.timestamp ?? press.timeStamp;
  // Keyboards and screen readers press without a place.
  if (time === undefined || (x === 0 && y === 0)) return false;
  const belongsToLast = detail > 1 && time - last.time < SOON && Math.hypot(x - last.x, y - last.y) < NEAR;
  const isStray = belongsToLast && last.on !== on;
  last = { on: isStray ? last.on : on, time, x, y };
  return isStray;
};
