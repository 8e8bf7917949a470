import { useEffect, useRef } from 'react';
import type { MouseEvent as ReactMouseEvent } from 'react';
import type { ScrollViewProps } from 'react-native';

interface PagerScroll {
  onOffsetChange: (offset: number) => void;
  onRest: (offset: number) => void;
}

const REST = 100;
const SHORTEST_DRAG = 40;

/**
 * The browser does not tell when a scroll's momentum ends: it has come to rest when no more scroll events arrive.
 * And it scrolls by finger only; here a mouse turns the pages too.
 */
export const usePagerScroll = ({ onOffsetChange, onRest }: PagerScroll): ScrollViewProps => {
  const restTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const dragged = useRef<HTMLElement>(undefined);

  useEffect(() => () => clearTimeout(restTimer.current), []);

  const startDrag = (start: ReactMouseEvent<HTMLElement>) => {
    const pager = start.currentTarget;
    const startOffset = pager.scrollLeft;
    const width = pager.clientWidth;
    start.preventDefault();

    const follow = (move: MouseEvent) => {
      dragged.current = pager;
      pager.style.scrollSnapType = 'none';
      pager.scrollLeft = startOffset + start.clientX - move.clientX;
    };
    const release = (end: MouseEvent) => {
      document.removeEventListener('mousemove', follow);
      dragged.current = undefined;
      const distance = start.clientX - end.clientX;
      const turned = Math.abs(distance) < SHORTEST_DRAG ? 0 : Math.sign(distance);
      // `scrollTo` is that of the scroll view here.
      pager.scroll({ left: (Math.round(startOffset / width) + turned) * width, behavior: 'smooth' });
      setTimeout(() => pager.style.removeProperty('scroll-snap-type'), 600);
    };
    document.addEventListener('mousemove', follow);
    document.addEventListener('mouseup', release, { once: true });
  };

  const mouse = { onMouseDown: startDrag };

  return {
    ...mouse,
    onScroll: (event) => {
      const offset = event.nativeEvent.contentOffset.x;
      onOffsetChange(offset);
      clearTimeout(restTimer.current);
      restTimer.current = setTimeout(() => {
        if (!dragged.current) {
          onRest(offset);
        }
      }, REST);
    },
  };
};
