import type { ScrollViewProps } from 'react-native';

interface PagerScroll {
  /** Gets the horizontal offset at each scroll event. */
  onOffsetChange: (offset: number) => void;
  /** Gets the horizontal offset at which a scroll has come to rest. */
  onRest: (offset: number) => void;
}

/** What a horizontal scroll view of whole pages needs to tell how it is moved. */
export const usePagerScroll = ({ onOffsetChange, onRest }: PagerScroll): ScrollViewProps => ({
  onScroll: (event) => onOffsetChange(event.nativeEvent.contentOffset.x),
  onMomentumScrollEnd: (event) => onRest(event.nativeEvent.contentOffset.x),
});
