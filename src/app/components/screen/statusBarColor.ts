/*
 * Keeps the wishes for a colour outside React and tells its subscribers of each change, in the
 * form that useSyncExternalStore takes.
 */
import { ScreenColors } from '@/constants/Colors';

let wishes: readonly { color: string }[] = [];
const listeners = new Set<() => void>();

const setWishes = (next: typeof wishes) => {
  wishes = next;
  listeners.forEach((listener) => listener());
};

/** Colour behind Android's status bar: that of the screen which asked last. */
export const statusBarColor = {
  get: (): string => wishes.at(-1)?.color ?? ScreenColors.main,
  ask: (color: string): (() => void) => {
    // A new object for each call: two screens may ask for the same colour, and each takes back
    // only its own wish.
    const wish = { color };
    setWishes([...wishes, wish]);
    return () => setWishes(wishes.filter((other) => other !== wish));
  },
  subscribe: (listener: () => void): (() => void) => {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  },
};
