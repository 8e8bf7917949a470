/*
 * Shows the fashion articles as a screen, narrowed to an exclusive channel when the route names
 * one.
 */
import { useScreenParams } from '@/navigation/useScreenParams';

import { FashionArticlesList } from '../components/articleLists';

const FashionArticlesListScreen = () => (
  <FashionArticlesList
    withNavHeaderBar
    exclusiveChannelId={useScreenParams<'FashionArticlesList'>().exclusiveChannelId}
  />
);

export default FashionArticlesListScreen;
