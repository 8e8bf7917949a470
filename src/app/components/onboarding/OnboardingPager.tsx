import { Children } from 'react';
import type { ReactNode, Ref } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { scrolledByKeys } from '@/components/list/scrolledByKeys';
import { usePagerScroll } from '@/components/onboarding/usePagerScroll';

interface OnboardingPagerProps {
  children?: ReactNode;
  /** Gets the scroll view, so that the owner can move it. */
  onScrollViewRef?: Ref<ScrollView>;
  /** Gets the horizontal offset at each scroll event. */
  onXOffsetChange?: (offset: number) => void;
  /** Gets the position of the page on which a swipe has come to rest. */
  onIndexChange?: (index: number) => void;
}

/** Row of pages as wide as the window; a swipe moves whole pages. */
export const OnboardingPager = ({
  children,
  onScrollViewRef,
  onXOffsetChange,
  onIndexChange,
}: OnboardingPagerProps) => {
  const { width } = useWindowDimensions();
  const pagerScroll = usePagerScroll({
    onOffsetChange: (offset) => onXOffsetChange?.(offset),
    onRest: (offset) => onIndexChange?.(Math.round(offset / width)),
  });

  return (
    <ScrollView
      ref={onScrollViewRef}
      horizontal
      pagingEnabled
      bounces={false}
      overScrollMode="never"
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      {...pagerScroll}
      {...scrolledByKeys}
      style={styles.pager}
    >
      {Children.toArray(children).map((page, index) => (
        <View key={index} style={{ width }}>
          {page}
        </View>
      ))}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  pager: { flex: 1 },
});
