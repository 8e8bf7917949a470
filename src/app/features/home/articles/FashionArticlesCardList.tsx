/*
 * Fills the shared article section with fashion articles, shown as a stack of cards to swipe
 * through. It derives the card width from the window and computes the section's height from it,
 * then passes both on, so the reserved space and the drawn cards rest on the same numbers.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { StackedCarousel } from '@/components/carousel/StackedCarousel';
import { ARTICLE_LIST_ITEM_IMAGE_HEIGHT_RATIO } from '@/features/articles/components/articleListItemSizes';
import { articlesService } from '@/features/articles/services/articlesService';
import { navigateFashionArticlesList } from '@/navigation/navigate';
import { LoadingTypes } from '@/store/loading/loadingTypes';

import { ArticlesSection, type ArticlesSectionConfig } from './ArticlesSection';
import {
  FASHION_ARTICLE_CARD_LIST_ITEM_CONTENT_CONTAINER_HEIGHT,
  FashionArticleCardListItem,
} from './FashionArticleCardListItem';

/**
 * Used three ways: as the carousel's inset, as padding above and below the pile, and twice in the
 * section's height.
 */
const FASHION_ARTICLE_CARD_LIST_ITEM_SEPARATOR_WIDTH = 20;

/** The newest fashion articles as a pile of cards. */
export const FashionArticlesCardList = ({ contentConfig }: { contentConfig: ArticlesSectionConfig }) => {
  const { width } = useWindowDimensions();
  // A window 390 wide gives cards of 330. The width is read through a hook, so a rotation
  // recomputes cards and height together.
  const cardWidth = width - 60;

  return (
    <ArticlesSection
      contentConfig={contentConfig}
      fetchArticles={articlesService.fetchFashionArticles}
      loadingType={LoadingTypes.FETCH_FASHION_ARTICLES_CARD_LIST}
      seeAll={() => navigateFashionArticlesList({})}
      height={
        cardWidth * ARTICLE_LIST_ITEM_IMAGE_HEIGHT_RATIO +
        FASHION_ARTICLE_CARD_LIST_ITEM_CONTENT_CONTAINER_HEIGHT +
        2 * FASHION_ARTICLE_CARD_LIST_ITEM_SEPARATOR_WIDTH
      }
      renderArticles={(articles) => (
        <View style={styles.pile}>
          <StackedCarousel
            data={articles}
            keyExtractor={({ id }) => id}
            renderItem={(article) => <FashionArticleCardListItem item={article} width={cardWidth} />}
            width={width}
            cardWidth={cardWidth}
            inset={FASHION_ARTICLE_CARD_LIST_ITEM_SEPARATOR_WIDTH}
          />
        </View>
      )}
    />
  );
};

/**
 * This padding is the 2 × 20 = 40 points that the height above adds; the two have to change
 * together.
 */
const styles = StyleSheet.create({
  pile: { paddingVertical: FASHION_ARTICLE_CARD_LIST_ITEM_SEPARATOR_WIDTH },
});
