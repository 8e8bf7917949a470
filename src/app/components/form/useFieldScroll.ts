import { useState } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';

const SPACE_ABOVE = 16;

const createFieldScroll = () => {
  const scrollRef: { current: ScrollView | null } = { current: null };
  const tops: Record<string, number | undefined> = {};
  return {
    /** Goes to the form's frame. */
    scrollRef,
    /** Gives the `onLayout` of the view around a field, which stands directly in the form. */
    placeField: (key: string) => (event: LayoutChangeEvent) => {
      tops[key] = event.nativeEvent.layout.y;
    },
    showField: (key: string) => {
      scrollRef.current?.scrollTo({ y: (tops[key] ?? 0) - SPACE_ABOVE, animated: true });
    },
  };
};

/** Brings a form back to a field that has left the screen, such as the first that is wrong. */
export const useFieldScroll = () => useState(createFieldScroll)[0];
