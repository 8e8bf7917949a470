import { type ArticleType, ArticleTypes } from '@/constants/content';
import { categoriesService } from '@/features/stores/services/categoriesService';
import { TrackingEventCategories } from '@/navigation/analytics';
import { LoadingTypes } from '@/store/loading/loadingTypes';

import { articlesService } from './articlesService';

/** All in which the two collections differ, but for their looks. */
export const articleKinds = {
  [ArticleTypes.LIFESTYLE]: {
    fetchArticles: articlesService.fetchLifestyleArticles,
    fetchDetails: articlesService.fetchLifestyleArticleDetails,
    fetchCategories: categoriesService.fetchLifestyleCategories,
    listLoadingType: LoadingTypes.FETCH_LIFESTYLE_ARTICLES_LIST,
    categoriesLoadingType: LoadingTypes.FETCH_LIFESTYLE_ARTICLE_CATEGORIES,
    eventCategory: TrackingEventCategories.LIFESTYLE,
    channelField: 'lifestyle_articles_channel_id',
    headerKey: 'articles_list_screen_lifestyle_header_label',
  },
  [ArticleTypes.FASHION]: {
    fetchArticles: articlesService.fetchFashionArticles,
    fetchDetails: articlesService.fetchFashionArticleDetails,
    fetchCategories: categoriesService.fetchFashionCategories,
    listLoadingType: LoadingTypes.FETCH_FASHION_ARTICLES_LIST,
    categoriesLoadingType: LoadingTypes.FETCH_FASHION_ARTICLE_CATEGORIES,
    eventCategory: TrackingEventCategories.FASHION,
    channelField: 'fashion_articles_channel_id',
    headerKey: 'articles_list_screen_fashion_header_label',
  },
} as const satisfies Record<ArticleType, object>;
