/*
 * Picks banners out of the store and shows one alone or several as a carousel. `BannerCarousel`
 * hands each banner with its place to `WordPressBannerSliderItem`, and the carousel reports its
 * index back so that the dots can follow. A press goes to the caller's `onPress`; no link is
 * opened here. `useWordPressBanners` builds a new array at each run of its selector, and the
 * shallow comparison is what keeps an unchanged choice from rendering again.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { BaseCarouselPagination } from '@/components/carousel/BaseCarouselPagination';
import { SelfTurningCarousel } from '@/components/carousel/SelfTurningCarousel';
import { AppImage } from '@/components/image/AppImage';
import { Colors } from '@/constants/Colors';
import { ownWords } from '@/constants/ownWords';
import { DataSelectors } from '@/store/data/dataSlice';
import type { WordPressBanner } from '@/store/data/bannerRecords';
import { useShallowEqualAppSelector } from '@/store/hooks';

/** The site's banners that a list of the configuration names, in the site's order. */
export const useWordPressBanners = (ids: readonly string[] = []): WordPressBanner[] =>
  useShallowEqualAppSelector((state) => DataSelectors.wordPressBanners(state).filter(({ id }) => ids.includes(id)));

interface WordPressBannerSliderItemProps {
  /**
   * Its `link` decides how it behaves: without one the banner is disabled and announced as an
   * image, not as a button.
   */
  item: WordPressBanner;
  /** Among how many, and as which of them. */
  place?: number;
  /**
   * Goes with `place` into the spoken label of a banner that has a link. Both default to 1, for a
   * banner that stands alone.
   */
  count?: number;
  showGradient?: boolean;
  /**
   * Reached only by banners with a link, since the others are disabled.
   */
  onPress: (item: WordPressBanner) => void;
  style?: StyleProp<ViewStyle>;
}

/** A banner that fills its place. */
export const WordPressBannerSliderItem = ({
  item,
  place = 1,
  count = 1,
  showGradient = false,
  onPress,
  style,
}: WordPressBannerSliderItemProps) => (
  <Pressable
    accessibilityLabel={item.link ? ownWords.openNews(place, count) : ownWords.news}
    accessibilityRole={item.link ? 'button' : 'image'}
    disabled={!item.link}
    onPress={() => onPress(item)}
    style={[styles.item, style]}
  >
    <AppImage source={item.image} fit="cover" style={StyleSheet.absoluteFill} />
    {showGradient && (
      <LinearGradient
        colors={[Colors.transparent, Colors.black_50Pct]}
        style={[StyleSheet.absoluteFill, styles.shade]}
      />
    )}
  </Pressable>
);

interface BannerCarouselProps {
  /**
   * `id` serves as the key in the carousel, so no two banners here may share one.
   */
  banners: WordPressBanner[];
  /**
   * Width and height go to the outer box and to the carousel alike, so that the dots, placed from
   * the box's corner, lie over the banners.
   */
  width: number;
  height: number;
  onPress: (banner: WordPressBanner) => void;
}

/** Banners that turn by themselves, with a dot for each. */
export const BannerCarousel = ({ banners, width, height, onPress }: BannerCarouselProps) => {
  // Counted from 0 for the dots, while `place` counts from 1: the third banner has index 2 and is
  // announced as 3. Only the carousel's `onIndexChange` moves it.
  const [page, setPage] = useState(0);
  return (
    <View style={{ width, height }}>
      <SelfTurningCarousel
        data={banners}
        keyExtractor={({ id }) => id}
        renderItem={(banner, index) => (
          <WordPressBannerSliderItem
            count={banners.length}
            item={banner}
            onPress={onPress}
            place={index + 1}
            showGradient
          />
        )}
        width={width}
        height={height}
        onIndexChange={setPage}
      />
      <BaseCarouselPagination
        dataLength={banners.length}
        currentItemIndex={page}
        dotColor={Colors.white1}
        style={styles.dots}
      />
    </View>
  );
};

/**
 * The dots lie above the carousel as its sibling. Without `pointerEvents: 'none'` they would catch
 * touches meant for the banner beneath.
 */
const styles = StyleSheet.create({
  item: { flex: 1 },
  shade: { pointerEvents: 'none' },
  dots: { position: 'absolute', left: 20, bottom: 20, pointerEvents: 'none' },
});
