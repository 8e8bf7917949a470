/*
 * Shows an article's web page and tracks the time spent on it under its id and its collection's
 * category. The details arrive complete in the route parameters, so they have to be loaded before
 * navigating here.
 */
import { ScreenTimeAnalyticsTracker } from '@/components/screen/ScreenTimeAnalyticsTracker';
import { ContentPage } from '@/features/content/components/ContentPage';
import { useScreenParams } from '@/navigation/useScreenParams';
import { useText } from '@/services/useText';

import { articleKinds } from '../services/articleKinds';

const ArticleDetailsScreen = () => {
  const text = useText();
  const { type, data } = useScreenParams<'ArticleDetails'>();

  return (
    <>
      <ScreenTimeAnalyticsTracker eventCategory={articleKinds[type].eventCategory} eventName={data.id} />
      <ContentPage
        title={text('article_details_screen_header_label')}
        url={data.webViewContentUrl}
        isExclusive={data.isExclusive}
      />
    </>
  );
};

export default ArticleDetailsScreen;
