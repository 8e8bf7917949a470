/*
 * Shows the lifestyle articles as a screen, narrowed to an exclusive channel when the route names
 * one.
 */
import { useScreenParams } from '@/navigation/useScreenParams';

import { LifestyleArticlesList } from '../components/articleLists';

const LifestyleArticlesListScreen = () => (
  <LifestyleArticlesList
    withNavHeaderBar
    exclusiveChannelId={useScreenParams<'LifestyleArticlesList'>().exclusiveChannelId}
  />
);

export default LifestyleArticlesListScreen;
