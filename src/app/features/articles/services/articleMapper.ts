/*
 * Turns posts from the content service into the articles that lists and screens use. Fields of an
 * unexpected type become an empty text or undefined instead of reaching the views. The details
 * build on the list mapping and run it once more for each related post.
 */
import { type ArticleType, ArticleTypes } from '@/constants/content';
import { isPostExclusive, mapPostCategories } from '@/features/content/services/contentPosts';
import { defaultValueToStringOrUndefined } from '@/features/content/services/contentValues';
import { ExclusiveContentType } from '@/features/content/services/isContentExclusive';
import { dayjs, ISO8601_COMPLETE_DATE_LOCAL_3_FORMAT, ISO8601_COMPLETE_DATE_TIME_2_FORMAT } from '@/services/dates';
import { readRecords, readText } from '@/services/outsideData';

import type { Article, ArticleDetails, ArticleDetailsDTO, ArticleDTO } from './articleRecords';

/**
 * The same channel number can be exclusive in one collection and not in the other, so the check
 * needs the kind.
 */
const exclusiveKinds = {
  [ArticleTypes.LIFESTYLE]: ExclusiveContentType.LIFESTYLE_ARTICLES,
  [ArticleTypes.FASHION]: ExclusiveContentType.FASHION_ARTICLES,
};

/**
 * In Portuguese '2026-03-05 10:00:00' becomes '05 março 2026'. A missing or unreadable date gives
 * an empty text rather than "Invalid Date".
 */
const formatDate = (postDate: string): string => {
  const date = dayjs(postDate, ISO8601_COMPLETE_DATE_TIME_2_FORMAT);
  return date.isValid() ? date.format(ISO8601_COMPLETE_DATE_LOCAL_3_FORMAT) : '';
};

export const mapFetchArticlesResponse = (post: ArticleDTO, type: ArticleType): Article => {
  const date = readText(post.post_date) ?? '';
  return {
    id: String(post.ID),
    title: readText(post.post_title) ?? '',
    excerpt: defaultValueToStringOrUndefined(post.post_excerpt),
    description: readText(post.post_content) ?? '',
    image: typeof post.featured_image === 'string' && post.featured_image ? post.featured_image : undefined,
    date,
    formattedDate: formatDate(date),
    ...mapPostCategories(post.categories),
    isExclusive: isPostExclusive(post.exclusive, exclusiveKinds[type]),
  };
};

/**
 * Related posts are taken to be of the same type as the article. Those without a picture are
 * dropped, which works because the mapping turns `false` or an empty text into undefined.
 */
export const mapFetchArticleDetailsResponse = (post: ArticleDetailsDTO, type: ArticleType): ArticleDetails => ({
  ...mapFetchArticlesResponse(post, type),
  author: readText(post.post_author),
  shareLink: readText(post.post_link) ?? '',
  relatedArticles: readRecords(post.related)
    .map((related) => mapFetchArticlesResponse(related, type))
    .filter(({ image }) => image),
  webViewContentUrl: readText(post.post_link_mobile) ?? '',
});
