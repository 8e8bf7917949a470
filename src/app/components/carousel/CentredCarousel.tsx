import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, Platform, StyleSheet, View } from 'react-native';

import { browserSnap } from '@/components/list/browserSnap';
import { hasMouse } from '@/platform/mouse';

interface CentredCarouselProps<Item> {
  data: readonly Item[];
  keyExtractor: (item: Item) => string;
  renderItem: (item: Item) => ReactNode;
  /** Width of the whole; the neighbours of the card in the middle show at both sides. */
  width: number;
  /** Also the length of a swipe. */
  cardWidth: number;
  /** Told when another card has come to rest in the middle. */
  onSnapToItem?: (index: number) => void;
}

const neighbourScale = 0.9;

/** Cards of which one stands in the middle and the next ones, a little smaller, beside it. */
export const CentredCarousel = <Item,>({
  data,
  keyExtractor,
  renderItem,
  width,
  cardWidth,
  onSnapToItem,
}: CentredCarouselProps<Item>) => {
  const [scrollOffset] = useState(() => new Animated.Value(0));
  const centred = useRef(0);
  const inset = (width - cardWidth) / 2;

  const settle = useEffectEvent((offset: number) => {
    const position = offset / cardWidth;
    const index = Math.round(position);
    const isAtRest = Math.abs(position - index) * cardWidth <= 1;
    if (!isAtRest || index === centred.current || index < 0 || index >= data.length) return;
    centred.current = index;
    onSnapToItem?.(index);
  });
  useEffect(() => {
    const listener = scrollOffset.addListener(({ value }) => settle(value));
    return () => scrollOffset.removeListener(listener);
  }, [scrollOffset]);

  const scaleOf = (index: number) =>
    scrollOffset.interpolate({
      inputRange: [index - 1, index, index + 1].map((place) => place * cardWidth),
      outputRange: [neighbourScale, 1, neighbourScale],
      extrapolate: 'clamp',
    });

  return (
    <Animated.ScrollView
      horizontal
      contentContainerStyle={{ paddingHorizontal: inset }}
      decelerationRate="fast"
      disableIntervalMomentum
      onScroll={Animated.event([{ nativeEvent: { contentOffset: { x: scrollOffset } } }], {
        useNativeDriver: Platform.OS !== 'web',
      })}
      scrollEventThrottle={16}
      showsHorizontalScrollIndicator={hasMouse}
      snapToInterval={cardWidth}
      style={[styles.row, { width }, browserSnap.row(inset)]}
    >
      {data.map((item, index) => (
        <View key={keyExtractor(item)} style={[{ width: cardWidth }, browserSnap.item]}>
          <Animated.View style={{ transform: [{ scale: scaleOf(index) }] }}>{renderItem(item)}</Animated.View>
        </View>
      ))}
    </Animated.ScrollView>
  );
};

const styles = StyleSheet.create({
  // Where a bar to scroll by stands below the cards, they keep their height.
  row: { flexGrow: 0, flexShrink: 0 },
});
