/*
 * Draws the frame that the deal carousels share: a themed gradient, a title row and a content area
 * with cards, an empty view, a failure view or a loading indicator. The caller brings the data,
 * the loading flags and the way a card is rendered; the component itself keeps the index of the
 * current card for the dots. Section height and gradient are worked out from the constants at the
 * foot of the module, so the two rest on the same numbers.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, useState } from 'react';
import { Dimensions, StyleSheet, View } from 'react-native';

import { BaseCarouselPagination, PAGINATION_DOT_SIZE } from '@/components/carousel/BaseCarouselPagination';
import { CentredCarousel } from '@/components/carousel/CentredCarousel';
import { AppImage } from '@/components/image/AppImage';
import { Loading } from '@/components/loading/Loading';
import { MainContentTabSectionTitle } from '@/components/section/MainContentTabSectionTitle';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { Images } from '@/constants/Images';
import { MainContentTabEmptySectionView } from '@/features/content/components/MainContentTabEmptySectionView';
import {
  BASE_DEALS_CAROUSEL_ITEM_HEIGHT,
  BASE_DEALS_CAROUSEL_ITEM_WIDTH,
} from '@/features/deals/components/dealsCarouselParts';
import { useText } from '@/services/useText';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppSelector } from '@/store/hooks';

import { angledGradient } from './angledGradient';

export interface DealsCarouselConfig {
  title?: string;
  see_all_button?: string;
}

interface BaseDealsCarouselProps<Item> {
  contentConfig: DealsCarouselConfig;
  data: readonly Item[];
  keyExtractor: (item: Item) => string;
  renderItem: (item: Item) => ReactNode;
  isLoading: boolean;
  hasFailed: boolean;
  onRetry: () => void;
  onSeeAllPress: () => void;
  onSnapToItem?: (index: number) => void;
}

/** Deals as price tags on the centre's colours. */
export const BaseDealsCarousel = <Item,>({
  contentConfig,
  data,
  keyExtractor,
  renderItem,
  isLoading,
  hasFailed,
  onRetry,
  onSeeAllPress,
  onSnapToItem,
}: BaseDealsCarouselProps<Item>) => {
  const theme = useAppSelector(ConfigSelectors.themeConfig);
  // Follows the carousel and does not steer it: CentredCarousel reports the index through snapTo
  // and is not given it back.
  const [currentItemIndex, setCurrentItemIndex] = useState(0);

  const snapTo = (index: number) => {
    setCurrentItemIndex(index);
    onSnapToItem?.(index);
  };

  // An empty list shows the failure or no-deals view once loading is over; hasFailed has no effect
  // while there are deals. During a reload with deals at hand the cards stay and the indicator
  // lies over them.
  return (
    <LinearGradient
      colors={[theme.gradient_top_color, theme.gradient_bottom_color]}
      {...gradient}
      style={styles.section}
    >
      <MainContentTabSectionTitle
        titleLabel={contentConfig.title}
        titleColor={theme.deals_carousel_title_color}
        seeAllLabel={contentConfig.see_all_button}
        seeAllColor={theme.deals_carousel_see_all_color}
        onSeeAllPress={onSeeAllPress}
        style={styles.title}
      />
      <View style={styles.content}>
        {data.length > 0 && (
          <>
            <CentredCarousel
              data={data}
              keyExtractor={keyExtractor}
              renderItem={renderItem}
              width={width}
              cardWidth={BASE_DEALS_CAROUSEL_ITEM_WIDTH}
              onSnapToItem={snapTo}
            />
            <BaseCarouselPagination
              dataLength={data.length}
              currentItemIndex={currentItemIndex}
              dotColor={theme.deals_carousel_pagination_dot_color}
              style={styles.dots}
            />
          </>
        )}
        {!isLoading && data.length === 0 && (hasFailed ? <FailedDeals onRetry={onRetry} /> : <NoDeals />)}
        <Loading
          show={isLoading}
          animateShowing={false}
          handleAndroidBackPress={false}
          color={theme.secondary_color}
          unfilledColor={Colors.white1_20Pct}
          style={styles.loading}
        />
      </View>
    </LinearGradient>
  );
};

/**
 * Takes the full content height, so the section keeps its size when a load fails.
 */
const FailedDeals = ({ onRetry }: { onRetry: () => void }) => (
  <MainContentTabEmptySectionView hasFailed height={CONTENT_HEIGHT} onRetry={onRetry} />
);

const NoDeals = () => {
  const text = useText();
  const color = useAppSelector((state) => ConfigSelectors.themeConfig(state).secondary_color);
  return (
    <>
      <AppImage source={Images.imgNoDeals} style={styles.noDealsPicture} />
      <View style={styles.noDealsTexts}>
        <AppText numberOfLines={1} style={[styles.noDealsTitle, { color }]}>
          {text('deals_carousel_no_deals_title_label')}
        </AppText>
        <AppText numberOfLines={2} style={[styles.noDealsDescription, { color }]}>
          {text('deals_carousel_no_deals_description_label')}
        </AppText>
      </View>
    </>
  );
};

/**
 * Read once when the module is evaluated, as the gradient and the styles below are built at that
 * moment too. The components above can use it because they render later.
 */
const { width } = Dimensions.get('window');

/**
 * The 60 is the dots' marginTop of 40 plus their marginBottom of 20, so these change together. The
 * sum also keeps the loading indicator centred over the cards and off the dots.
 */
const BELOW_CARDS = 60 + PAGINATION_DOT_SIZE;
const CONTENT_HEIGHT = BASE_DEALS_CAROUSEL_ITEM_HEIGHT + BELOW_CARDS;
/**
 * One title line of 32 and two description lines of 28 make 88; the picture gets at most what this
 * leaves of the content height.
 */
const NO_DEALS_TEXTS_HEIGHT = 88;
const TITLE_HEIGHT = 40;
const TITLE_GAP = 50;
const PADDING = 35;

/**
 * The height adds up the section's parts: 2 * 35 + 40 + 50 = 160, plus CONTENT_HEIGHT. A change to
 * the section's styles that bypasses these constants would leave the gradient computed for another
 * height.
 */
const gradient = angledGradient(297.38, width, 2 * PADDING + TITLE_HEIGHT + TITLE_GAP + CONTENT_HEIGHT);

const styles = StyleSheet.create({
  section: { paddingVertical: PADDING },
  title: { height: TITLE_HEIGHT, marginBottom: TITLE_GAP },
  content: { height: CONTENT_HEIGHT },
  dots: { marginTop: 40, marginBottom: 20 },
  loading: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    bottom: BELOW_CARDS,
    alignItems: 'center',
    justifyContent: 'center',
  },
  noDealsPicture: { width, height: Math.min(width * 0.792, CONTENT_HEIGHT - NO_DEALS_TEXTS_HEIGHT) },
  noDealsTexts: {
    minHeight: NO_DEALS_TEXTS_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 20,
  },
  noDealsTitle: { ...fonts.oswald.bold, fontSize: 25, lineHeight: 32, textTransform: 'uppercase' },
  noDealsDescription: { ...fonts.lato.regular, fontSize: 20, lineHeight: 28, textAlign: 'center' },
});
