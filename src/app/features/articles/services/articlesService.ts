/*
 * Pairs the WordPress calls for lifestyle and fashion articles with the mappers that turn raw
 * posts into the app's own records. Two builders take an article type and a fetch function and
 * return the function that callers use. The type is thus fixed once, when the service object is
 * built, and reaches the mapper with each post.
 */
import { type ArticleType, ArticleTypes } from '@/constants/content';
import { type ContentListFilters, wordPressAPI } from '@/features/content/services/wordPressAPI';
import type { APIResponse } from '@/services/apiResponse';
import { mapData } from '@/services/mapData';
import { mapRecords } from '@/services/outsideData';

import { mapFetchArticleDetailsResponse, mapFetchArticlesResponse } from './articleMapper';
import type { ArticleDetailsDTO, ArticleDTO } from './articleRecords';

/**
 * The cast gives the answer a shape for the compiler only; it checks nothing at run time.
 */
const listFetcher =
  (type: ArticleType, fetchPosts: (filters: ContentListFilters) => Promise<APIResponse>) =>
  (filters: ContentListFilters) =>
    mapData(fetchPosts(filters) as Promise<APIResponse<ArticleDTO[]>>, (posts) =>
      mapRecords(posts, (post) => mapFetchArticlesResponse(post, type)),
    );

const detailsFetcher = (type: ArticleType, fetchPost: (id: string) => Promise<APIResponse>) => (id: string) =>
  mapData(fetchPost(id) as Promise<APIResponse<ArticleDetailsDTO>>, (post) =>
    mapFetchArticleDetailsResponse(post, type),
  );

export const articlesService = {
  fetchLifestyleArticles: listFetcher(ArticleTypes.LIFESTYLE, wordPressAPI.fetchLifestyleArticles),
  fetchLifestyleArticleDetails: detailsFetcher(ArticleTypes.LIFESTYLE, wordPressAPI.fetchLifestyleArticleDetails),
  fetchFashionArticles: listFetcher(ArticleTypes.FASHION, wordPressAPI.fetchFashionArticles),
  fetchFashionArticleDetails: detailsFetcher(ArticleTypes.FASHION, wordPressAPI.fetchFashionArticleDetails),
};
