import type { ReactNode } from 'react';

import { takeOpening } from '@/store/takeOpening';

/** Drawing order of what lies above the screens: notices, then sheets, modals and dialogs, then the loading overlay. */
const levels = ['notice', 'window', 'loading'] as const;

export type OverlayLevel = (typeof levels)[number];

export interface OverlayEntry {
  key: string;
  content: ReactNode;
  isOpen: boolean;
  /** Another screen covers the one that it belongs to. It keeps what it holds, and shows again with its screen. */
  isAway: boolean;
  level: OverlayLevel;
  /** Grows with every opening: of two overlays of a level, the one opened last lies on top. */
  opening: number;
  onError: (error: unknown) => void;
}

export type BackPressHandler = () => boolean;

/** Holds the open overlays in drawing order, and whom each asks when the hardware back button is pressed. */
export const createOverlayRegistry = () => {
  let entries: readonly OverlayEntry[] = [];
  const listeners = new Set<() => void>();
  const backHandlers = new Map<string, BackPressHandler[]>();

  const setEntries = (next: readonly OverlayEntry[]) => {
    entries = next;
    listeners.forEach((listener) => listener());
  };

  return {
    getEntries: () => entries,

    subscribe: (listener: () => void) => {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },

    put: (entry: Omit<OverlayEntry, 'opening'> & { opening?: number }) => {
      const former = entries.find(({ key }) => key === entry.key);
      // One that only comes back with its screen stays under what was opened meanwhile.
      const isOpening = !former || (entry.isOpen && !former.isOpen && !former.isAway);
      const opening = entry.opening ?? (isOpening ? takeOpening() : former.opening);
      setEntries(
        [...entries.filter(({ key }) => key !== entry.key), { ...entry, opening }].sort(
          (one, other) => levels.indexOf(one.level) - levels.indexOf(other.level) || one.opening - other.opening,
        ),
      );
    },

    remove: (key: string) => setEntries(entries.filter((entry) => entry.key !== key)),

    addBackHandler: (key: string, handler: BackPressHandler) => {
      backHandlers.set(key, [...(backHandlers.get(key) ?? []), handler]);
      return () => {
        const others = (backHandlers.get(key) ?? []).filter((one) => one !== handler);
        if (others.length > 0) {
          backHandlers.set(key, others);
        } else {
          backHandlers.delete(key);
        }
      };
    },

    /** Asks the overlays from the top down. A press never reaches what an open sheet, modal or dialog covers. */
    handleBackPress: (): boolean =>
      [...entries]
        .reverse()
        .filter(({ isOpen }) => isOpen)
        .some(
          ({ key, level }) =>
            [...(backHandlers.get(key) ?? [])].reverse().some((handler) => handler()) || level === 'window',
        ),
  };
};

export type OverlayRegistry = ReturnType<typeof createOverlayRegistry>;
