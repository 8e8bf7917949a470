/*
 * Shows the chosen banners under an optional title and description and opens a banner's link in
 * the web view. useWordPressBanners supplies the banners for the configured ids, and their number
 * decides between a single item and a carousel. SectionState is given the empty and loading flags
 * and the same height as the banners.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { MainContentTabSectionTitle } from '@/components/section/MainContentTabSectionTitle';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import {
  BannerCarousel,
  useWordPressBanners,
  WordPressBannerSliderItem,
} from '@/features/content/components/BannerCarousel';
import { SectionState } from '@/features/content/components/SectionState';
import { navigateWebView } from '@/navigation/navigate';
import type { WordPressBanner } from '@/store/data/bannerRecords';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { LoadingSelectors } from '@/store/loading/loadingSlice';
import { LoadingTypes } from '@/store/loading/loadingTypes';

interface WordPressBannerSliderProps {
  contentConfig: {
    /** Texts, as the site's ids are read. */
    ids?: string[];
    /** Height to width of the window. */
    height_ratio?: number;
    title?: string;
    description?: string;
  };
}

/** Chosen banners of the centre's site. */
export const WordPressBannerSlider = ({ contentConfig }: WordPressBannerSliderProps) => {
  // The ratio falls back to 0.5 when the configuration leaves it out, so a window 400 wide gives
  // banners 200 high.
  const { ids, height_ratio: ratio = 0.5, title, description } = contentConfig;
  const dispatch = useAppDispatch();
  const { width } = useWindowDimensions();
  const height = width * ratio;
  const banners = useWordPressBanners(ids);
  // The flag is read by loading type and not by ids, so sliders with different ids read the same
  // one.
  const isLoading = useAppSelector((state) => LoadingSelectors.isLoading(state, LoadingTypes.FETCH_WORDPRESS_BANNERS));
  // A banner without a link can be pressed but leads nowhere.
  const open = ({ link }: WordPressBanner) => link && dispatch(navigateWebView({ url: link }));

  // The header, with its padding, is left out when neither text is set. The banner area has its
  // height from the start, so what stands below does not move when banners arrive.
  return (
    <View>
      {(title || description) && (
        <View style={styles.header}>
          {title && <MainContentTabSectionTitle titleLabel={title} titleColor={Colors.mineShaft1} />}
          {description && <AppText style={styles.description}>{description}</AppText>}
        </View>
      )}
      <View style={[styles.banners, { height }]}>
        {banners.length === 1 && <WordPressBannerSliderItem item={banners[0]} onPress={open} />}
        {banners.length > 1 && <BannerCarousel banners={banners} width={width} height={height} onPress={open} />}
        <SectionState ground={Colors.mercury2} height={height} isEmpty={banners.length === 0} isLoading={isLoading} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  header: { paddingVertical: 20 },
  description: {
    ...fonts.lato.semiBold,
    marginTop: 6,
    marginHorizontal: 18,
    fontSize: 13,
    lineHeight: 16,
    color: Colors.mineShaft1,
  },
  banners: { backgroundColor: Colors.mercury2 },
});
