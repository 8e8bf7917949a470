/*
 * Shows an event's web page in the shared ContentPage. The details come complete with the route,
 * so nothing is fetched here.
 */
import { ContentPage } from '@/features/content/components/ContentPage';
import { useScreenParams } from '@/navigation/useScreenParams';
import { useText } from '@/services/useText';

const EventDetailsScreen = () => {
  const text = useText();
  const { data } = useScreenParams<'EventDetails'>();

  return (
    <ContentPage
      // An open page is shown anew for another event.
      key={data.id}
      title={text('event_details_screen_header_label')}
      url={data.webViewContentUrl}
      isExclusive={data.isExclusive}
    />
  );
};

export default EventDetailsScreen;
