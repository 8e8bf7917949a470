/*
 * Connects the shared articles list to the deals of the content site. Pages and categories are
 * fetched through the store, each under its own loading type, and a pressed row dispatches the
 * navigation to its details.
 */
import { ArticlesList } from '@/features/content/components/ArticlesList';
import { fetchArticleCategories, fetchArticles } from '@/features/content/store/fetchArticles';
import { categoriesService } from '@/features/stores/services/categoriesService';
import { useText } from '@/services/useText';
import { useAppDispatch } from '@/store/hooks';
import { LoadingTypes } from '@/store/loading/loadingTypes';

import type { WordPressDeal } from '../services/dealRecords';
import { dealsService } from '../services/dealsService';
import { wordPressDealActions } from '../store/wordPressDealActions';
import { renderBaseDealListItemSeparator } from './BaseDealListItem';
import { WordPressDealListItem } from './WordPressDealListItem';

/** The deals of the centre's site. */
export const WordPressDealsList = ({ withNavHeaderBar }: { withNavHeaderBar: boolean }) => {
  const text = useText();
  const dispatch = useAppDispatch();
  // Only the id is passed on to the navigation, not the item of the list. The service methods are
  // handed over uncalled and without their object, so they must not rely on `this`; page and
  // categories come from the list at each fetch.
  return (
    <ArticlesList<WordPressDeal>
      withNavHeaderBar={withNavHeaderBar}
      header={text('deals_list_screen_header_label')}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => (
        <WordPressDealListItem
          item={item}
          onItemPress={({ id }) => dispatch(wordPressDealActions.navigateWordPressDealDetails(id))}
        />
      )}
      ItemSeparatorComponent={renderBaseDealListItemSeparator}
      fetch={(page, categories) =>
        dispatch(
          fetchArticles(dealsService.fetchWordPressDeals, LoadingTypes.FETCH_WORDPRESS_DEALS_LIST, page, categories),
        )
      }
      fetchCategories={() =>
        dispatch(
          fetchArticleCategories(
            categoriesService.fetchWordPressDealCategories,
            LoadingTypes.FETCH_WORDPRESS_DEAL_CATEGORIES,
          ),
        )
      }
    />
  );
};
