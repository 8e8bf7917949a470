import { NavigationContext, useScrollToTop } from '@react-navigation/native';
import { use } from 'react';
import type { RefObject } from 'react';

interface ScrollToTopOnTabPressProps {
  list: RefObject<{ scrollToTop: () => void } | null>;
}

/** Lets a press on the tab that is already open bring its list back to the top. */
export const ScrollToTopOnTabPress = ({ list }: ScrollToTopOnTabPressProps) =>
  use(NavigationContext) ? <Listener list={list} /> : null;

const Listener = ({ list }: ScrollToTopOnTabPressProps) => {
  useScrollToTop(list);
  return null;
};
