import { mapFetchArticleCategoriesResponse } from '@/features/stores/services/categoriesService';
import { readRecords } from '@/services/outsideData';

import type { CategoryTermDTO } from './contentSiteRecords';
import { type ExclusiveContentKind, isContentExclusive } from './isContentExclusive';

/** What articles and events have in common: the categories of a post, and their names on one line. */
export const mapPostCategories = (terms: CategoryTermDTO[] | false | undefined) => {
  const categories = readRecords(terms).map(mapFetchArticleCategoriesResponse);
  return { categories, formattedCategories: categories.map(({ name }) => name).join(', ') };
};

/** A post without a mark is for everybody. */
export const isPostExclusive = (exclusive: unknown, kind: ExclusiveContentKind): boolean =>
  exclusive !== undefined && exclusive !== null && isContentExclusive(exclusive, kind);
