import { createContext, type RefObject, useContext, useLayoutEffect } from 'react';
import type { Text } from 'react-native';

/** A heading that shows, or what a screen reader says in place of one. */
export type Heading =
  { id: string; text: RefObject<Text | null>; words?: undefined } | { words: string; id?: undefined; text?: undefined };

/** The headings of a dialog, a panel or a sheet. It is named after the first one. */
export const createHeadings = () => {
  let headings: readonly Heading[] = [];
  const listeners = new Set<() => void>();

  const setHeadings = (next: readonly Heading[]) => {
    headings = next;
    listeners.forEach((listener) => listener());
  };

  return {
    getTitle: (): Heading | undefined => headings[0],

    subscribe: (listener: () => void) => {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },

    add: (heading: Heading) => {
      setHeadings([...headings, heading]);
      return () => setHeadings(headings.filter((other) => other !== heading));
    },
  };
};

/** None on a screen. */
export const HeadingsContext = createContext<ReturnType<typeof createHeadings> | undefined>(undefined);

/** Names the dialog, panel or sheet that a component stands in, where no heading does. */
export const useUnseenTitle = (words?: string) => {
  const headings = useContext(HeadingsContext);
  useLayoutEffect(() => (words ? headings?.add({ words }) : undefined), [headings, words]);
};
