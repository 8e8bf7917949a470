/*
 * Shows lifestyle articles on the home tab as a row of cards. ArticlesSection gets the fetch
 * function, the loading type and the see-all action, and hands the articles back through
 * renderArticles, which lays them out in a CardRow. The window's width sets the card size, from
 * which the section's height follows.
 */
import { StyleSheet, useWindowDimensions } from 'react-native';

import { CardRow } from '@/components/list/CardRow';
import { articlesService } from '@/features/articles/services/articlesService';
import { navigateLifestyleArticlesList } from '@/navigation/navigate';
import { LoadingTypes } from '@/store/loading/loadingTypes';

import { ArticlesSection, type ArticlesSectionConfig } from './ArticlesSection';
import { LifestyleArticleCardListItem } from './LifestyleArticleCardListItem';

/**
 * Serves as the gap between cards and as the row's padding above and below, so the section's
 * height counts it twice.
 */
const LIFESTYLE_ARTICLE_CARD_LIST_ITEM_SEPARATOR_WIDTH = 20;

/** The newest articles of the magazine side by side. */
export const LifestyleArticlesCardList = ({ contentConfig }: { contentConfig: ArticlesSectionConfig }) => {
  // A window 400 wide gives cards of 160 and a section height of 160 + 2 * 20 = 200.
  const cardSize = useWindowDimensions().width / 2.5;

  return (
    <ArticlesSection
      contentConfig={contentConfig}
      fetchArticles={articlesService.fetchLifestyleArticles}
      loadingType={LoadingTypes.FETCH_LIFESTYLE_ARTICLES_CARD_LIST}
      seeAll={() => navigateLifestyleArticlesList({})}
      height={cardSize + 2 * LIFESTYLE_ARTICLE_CARD_LIST_ITEM_SEPARATOR_WIDTH}
      renderArticles={(articles) => (
        <CardRow
          data={articles}
          keyExtractor={({ id }) => id}
          renderItem={(article) => <LifestyleArticleCardListItem item={article} size={cardSize} />}
          cardWidth={cardSize}
          gap={LIFESTYLE_ARTICLE_CARD_LIST_ITEM_SEPARATOR_WIDTH}
          contentContainerStyle={styles.row}
        />
      )}
    />
  );
};

const styles = StyleSheet.create({
  row: { paddingVertical: LIFESTYLE_ARTICLE_CARD_LIST_ITEM_SEPARATOR_WIDTH },
});
