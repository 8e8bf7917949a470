import { useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';

import { useStandsStill } from '@/components/animation/useStandsStill';
import { useHasFocus } from '@/components/screen/useHasFocus';
import { focus } from '@/platform/focus';
import { hasMouse } from '@/platform/mouse';
import { unreachable } from '@/platform/unreachable';

const turnInterval = 3000;

interface SelfTurningCarouselProps<Item> {
  data: readonly Item[];
  renderItem: (item: Item, index: number) => ReactNode;
  keyExtractor: (item: Item, index: number) => string;
  /** Size of a page. */
  width: number;
  height: number;
  /** Told whenever another page has come into view. */
  onIndexChange?: (index: number) => void;
}

/**
 * Full-width pages that can be swiped, and turn by themselves while their screen is in view. Behind the last page
 * stands a copy of the first: when it has come into view, the real first page takes its place unseen, so that the
 * turning always goes forward.
 */
export const SelfTurningCarousel = <Item,>({
  data,
  renderItem,
  keyExtractor,
  width,
  height,
  onIndexChange,
}: SelfTurningCarouselProps<Item>) => {
  const scroller = useRef<ScrollView>(null);
  /** The page in view, the copy included. */
  const page = useRef(0);
  const [isHeld, setIsHeld] = useState(false);
  /** Somebody reads it with the keys of a browser. */
  const [hasKeys, setHasKeys] = useState(false);
  const hasFocus = useHasFocus();
  const standsStill = useStandsStill();
  const turns = data.length > 1;

  const showPage = (shown: number, animated: boolean) => scroller.current?.scrollTo({ x: shown * width, animated });

  const settle = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    const position = event.nativeEvent.contentOffset.x / width;
    const shown = Math.round(position);
    if (Math.abs(position - shown) * width > 1 || shown < 0 || shown > data.length) return;

    const isCopy = shown === data.length;
    if (isCopy) showPage(0, false);
    const index = isCopy ? 0 : shown;
    if (index !== page.current) {
      page.current = index;
      onIndexChange?.(index);
    }
  };

  const turn = useEffectEvent(() => showPage(page.current + 1, true));
  const keepPage = useEffectEvent(() => showPage(page.current, false));

  useEffect(() => {
    if (!turns || isHeld || hasKeys || standsStill || !hasFocus) return undefined;
    const timer = setInterval(() => turn(), turnInterval);
    return () => clearInterval(timer);
  }, [turns, isHeld, hasKeys, standsStill, hasFocus]);

  useEffect(() => keepPage(), [width]);

  return (
    <ScrollView
      horizontal
      onBlur={() => setHasKeys(false)}
      onFocus={() => setHasKeys(focus.isMovedByKeys())}
      onMomentumScrollEnd={settle}
      onScroll={settle}
      onTouchCancel={() => setIsHeld(false)}
      onTouchEnd={() => setIsHeld(false)}
      onTouchStart={() => setIsHeld(true)}
      pagingEnabled
      ref={scroller}
      scrollEventThrottle={16}
      showsHorizontalScrollIndicator={hasMouse}
      style={[styles.carousel, { width, height }]}
    >
      {data.map((item, index) => (
        <View key={keyExtractor(item, index)} style={{ width, height }}>
          {renderItem(item, index)}
        </View>
      ))}
      {turns && (
        <View key="copy of the first" {...unreachable(true)} style={{ width, height }}>
          {renderItem(data[0], 0)}
        </View>
      )}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  carousel: { flexGrow: 0 },
});
