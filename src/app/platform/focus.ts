import { AccessibilityInfo, type GestureResponderEvent, type HostInstance, type View } from 'react-native';

import { keyboard } from '@/platform/keyboard';

/** A screen reader passes over what is still sliding in. */
const SETTLING_TIME = 400;

/** Where the screen reader stands: on what was pressed last. The phone does not tell. */
let pressed: HostInstance | undefined;
/** What had been pressed at each opening, the latest last. */
let trail: HostInstance[] = [];
let reading: ReturnType<typeof setTimeout> | undefined;

const readOut = async (place: HostInstance) => {
  if (!(await AccessibilityInfo.isScreenReaderEnabled())) return;
  clearTimeout(reading);
  reading = setTimeout(() => AccessibilityInfo.sendAccessibilityEvent(place, 'focus'), SETTLING_TIME);
};

/**
 * Who gets the keys, and where a screen reader goes on. On phones only text fields get keys, and a keyboard that shows
 * is all there is to move.
 */
export const focus = {
  remember: (press?: GestureResponderEvent) => {
    pressed = press?.currentTarget;
  },

  /** Something opens: the field below it keeps no keyboard that would cover it. */
  leave: () => {
    keyboard.dismiss();
    if (pressed) trail.push(pressed);
  },

  /** What has opened takes the focus, and its title is read first. */
  enter: (_opened: View | null, title?: HostInstance | null) => {
    if (title) void readOut(title);
  },

  /** What lay above has closed: back to where the focus was in here, or wherever that was. */
  comeBack: (uncovered?: View | null) => {
    const area = uncovered as HostInstance | null | undefined;
    const last = trail.findLastIndex((place) => (area ? area.contains?.(place) : place.isConnected));
    if (last < 0) return;
    void readOut(trail[last]);
    trail = trail.slice(0, last);
  },

  /** A screen shows, for the first time or again; `last` had the focus when it was left. A phone does that by itself. */
  goOn: (_screen: View | null, _last?: unknown): void => undefined,

  /** A finger gives the focus to nothing but text fields. */
  isMovedByKeys: () => true,
};
