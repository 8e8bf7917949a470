/*
 * Adds the article routes to the shared `RouteParams` by declaration merging, which lets
 * `useScreenParams` type their parameters.
 */
import type { ArticleType } from '@/constants/content';

import type { ArticleDetails } from './services/articleRecords';

declare module '@/navigation/routeParams' {
  interface RouteParams {
    LifestyleArticlesList: { exclusiveChannelId?: string | number };
    FashionArticlesList: { exclusiveChannelId?: string | number };
    ArticleDetails: { type: ArticleType; data: ArticleDetails };
  }
}
