/*
 * Opens the details of an article: the type picks the fetch function and the event category from
 * articleKinds, and openDetails receives them with the id, the exclusive flag and the navigation
 * step.
 */
import type { ArticleType } from '@/constants/content';
import { openDetails } from '@/features/content/store/openDetails';
import { navigationHelpers } from '@/navigation/navigationHelpers';

import { articleKinds } from '../services/articleKinds';
import type { Article } from '../services/articleRecords';

export const articleActions = {
  navigateArticleDetails: (type: ArticleType, { id, isExclusive }: Pick<Article, 'id' | 'isExclusive'>) =>
    openDetails({
      id,
      isExclusive,
      fetchDetails: () => articleKinds[type].fetchDetails(id),
      open: (data) => navigationHelpers.navigateArticleDetails({ type, data }),
      eventCategory: articleKinds[type].eventCategory,
    }),
};
