/*
 * Lays out a home section for articles: a title row with a "see all" link above an area of fixed
 * height. It loads the first page through the fetch function it is given and hands the articles to
 * renderArticles, so the same frame can serve different collections and card styles. Loading,
 * failure and emptiness are left to SectionState, which sits in the same area.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { MainContentTabSectionTitle } from '@/components/section/MainContentTabSectionTitle';
import { useSectionLoad } from '@/components/section/useSectionLoad';
import { Colors } from '@/constants/Colors';
import { MAIN_TAB_CONTENT_RESULTS_LIMIT } from '@/constants/content';
import type { Article } from '@/features/articles/services/articleRecords';
import { SectionState } from '@/features/content/components/SectionState';
import type { ContentListFilters } from '@/features/content/services/wordPressAPI';
import type { APIResponse } from '@/services/apiResponse';
import type { StoreTask } from '@/store/appStore';
import { useAppDispatch } from '@/store/hooks';
import type { LoadingKey } from '@/store/loading/loadingTypes';

export interface ArticlesSectionConfig {
  title?: string;
  see_all_button?: string;
}

interface ArticlesSectionProps {
  contentConfig: ArticlesSectionConfig;
  /**
   * Called with page 1 and the shared limit for home sections.
   */
  fetchArticles: (filters: ContentListFilters) => Promise<APIResponse<Article[]>>;
  loadingType: LoadingKey;
  /**
   * Gives back a task, which the section dispatches itself when the link is pressed.
   */
  seeAll: () => StoreTask<void>;
  /** Of the place for the cards. */
  height: number;
  /**
   * Called with at least one article, so it needs no case for an empty list. What it draws should
   * fit the given height.
   */
  renderArticles: (articles: Article[]) => ReactNode;
}

/** The newest articles of a collection, on dark ground. */
export const ArticlesSection = ({
  contentConfig,
  fetchArticles,
  loadingType,
  seeAll,
  height,
  renderArticles,
}: ArticlesSectionProps) => {
  const dispatch = useAppDispatch();
  // Until there is data, articles is an empty list, so no cards are drawn and isEmpty is true.
  // What remains in state goes to SectionState unchanged.
  const {
    data: articles = [],
    reload,
    ...state
  } = useSectionLoad(() => fetchArticles({ resultsPerPage: MAIN_TAB_CONTENT_RESULTS_LIMIT, page: 1 }), loadingType);

  return (
    <View style={styles.section}>
      <MainContentTabSectionTitle
        titleLabel={contentConfig.title}
        titleColor={Colors.white1}
        seeAllLabel={contentConfig.see_all_button}
        seeAllColor={Colors.white1}
        onSeeAllPress={() => dispatch(seeAll())}
      />
      <View style={{ height }}>
        {articles.length > 0 && renderArticles(articles)}
        <SectionState
          {...state}
          isDark
          ground={Colors.tuna}
          height={height}
          isEmpty={articles.length === 0}
          onRetry={reload}
        />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  section: { marginTop: 24, paddingVertical: 20, backgroundColor: Colors.tuna },
});
