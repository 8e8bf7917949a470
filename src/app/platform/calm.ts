import { AccessibilityInfo } from 'react-native';

const wishes = { reducedMotion: false, screenReader: false };
const listeners = new Set<() => void>();
let isListening = false;

const remember = (wish: keyof typeof wishes) => (isOn: boolean) => {
  if (wishes[wish] === isOn) return;
  wishes[wish] = isOn;
  listeners.forEach((listener) => listener());
};

const listen = () => {
  if (isListening) return;
  isListening = true;
  AccessibilityInfo.addEventListener('reduceMotionChanged', remember('reducedMotion'));
  AccessibilityInfo.addEventListener('screenReaderChanged', remember('screenReader'));
  void AccessibilityInfo.isReduceMotionEnabled().then(remember('reducedMotion'));
  void AccessibilityInfo.isScreenReaderEnabled().then(remember('screenReader'));
};

/** Whether nothing may move by itself: the visitor has asked the phone for less motion, or has the screen read out. */
export const calm = {
  isWanted: (): boolean => wishes.reducedMotion || wishes.screenReader,
  subscribe: (listener: () => void): (() => void) => {
    listen();
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  },
};
