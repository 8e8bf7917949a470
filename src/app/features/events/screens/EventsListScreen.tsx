/*
 * Gives the events list a screen of its own, with the channel taken from the route.
 */
import { useScreenParams } from '@/navigation/useScreenParams';

import { EventsList } from '../components/EventsList';

const EventsListScreen = () => (
  <EventsList withNavHeaderBar exclusiveChannelId={useScreenParams<'EventsList'>().exclusiveChannelId} />
);

export default EventsListScreen;
