import { type ReactNode, useState } from 'react';
import { Animated, Platform, StyleSheet, View } from 'react-native';

import { browserSnap } from '@/components/list/browserSnap';
import { hasMouse } from '@/platform/mouse';

interface StackedCarouselProps<Item> {
  data: readonly Item[];
  keyExtractor: (item: Item) => string;
  renderItem: (item: Item) => ReactNode;
  /** Width of a swipe, and of the whole. */
  width: number;
  cardWidth: number;
  /** Between the edge and the card in front. */
  inset?: number;
}

/** By how much each card stands out behind the one before it. */
const cardOffset = 20;
const shrinking = 0.06;
/** Cards that can be seen behind the one in front. */
const depth = 2;

/**
 * Cards on a pile: a swipe takes the one in front away to the side and brings the next one forward. Each card has a page
 * of its own in a row that is swiped as usual; behind the page in view they are drawn back on to the pile.
 */
export const StackedCarousel = <Item,>({
  data,
  keyExtractor,
  renderItem,
  width,
  cardWidth,
  inset = 20,
}: StackedCarouselProps<Item>) => {
  const [scrollOffset] = useState(() => new Animated.Value(0));

  const pile = (index: number) => {
    /** A value for the card in front, for each card behind it down to the bottom, and for all below. */
    const byPlace = (values: readonly number[]) =>
      scrollOffset.interpolate({
        inputRange: values.map((_, place) => (index - place) * width).reverse(),
        outputRange: [...values].reverse(),
        extrapolate: 'clamp',
      });
    const places = Array.from({ length: depth + 2 }, (_, place) => place);
    /** Shrunk around its middle, a card would hide its edge again behind the one before. */
    const toEdge = (place: number) => (cardWidth * shrinking * place) / 2 + cardOffset * Math.min(place, depth);
    return {
      opacity: byPlace(places.map((place) => (place > depth ? 0 : 1))),
      transform: [
        // Keeps the card where the pile is while its own page is still to come.
        {
          translateX: scrollOffset.interpolate({
            inputRange: [0, Math.max(index * width, 1)],
            outputRange: [-index * width, 0],
            extrapolate: 'clamp',
          }),
        },
        { translateX: byPlace(places.map(toEdge)) },
        { scale: byPlace(places.map((place) => 1 - shrinking * place)) },
      ],
    };
  };

  return (
    <Animated.ScrollView
      horizontal
      onScroll={Animated.event([{ nativeEvent: { contentOffset: { x: scrollOffset } } }], {
        useNativeDriver: Platform.OS !== 'web',
      })}
      decelerationRate="fast"
      disableIntervalMomentum
      scrollEventThrottle={16}
      showsHorizontalScrollIndicator={hasMouse}
      // Not `pagingEnabled`: in the browser it would frame each page, and the pile would lie upside down.
      snapToInterval={width}
      style={[styles.row, { width }, browserSnap.row()]}
    >
      {data.map((item, index) => (
        <View
          key={keyExtractor(item)}
          pointerEvents="box-none"
          style={[{ width, paddingLeft: inset, zIndex: data.length - index }, browserSnap.item]}
        >
          <Animated.View style={[{ width: cardWidth }, pile(index)]}>{renderItem(item)}</Animated.View>
        </View>
      ))}
    </Animated.ScrollView>
  );
};

const styles = StyleSheet.create({
  row: { flexGrow: 0 },
});
