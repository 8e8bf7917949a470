/*
 * Shows the events, with their categories to filter by, by telling the shared ArticlesList how a
 * row looks and how pages and categories are fetched. Both fetches are dispatched to the store,
 * each under its own loading type. Given an exclusive channel, the list asks for the events of
 * that channel.
 */
import { StyleSheet, View } from 'react-native';

import { ArticlesList } from '@/features/content/components/ArticlesList';
import { fetchArticleCategories, fetchArticles } from '@/features/content/store/fetchArticles';
import { useExclusiveChannel } from '@/features/exclusiveContent/services/useExclusiveChannel';
import { categoriesService } from '@/features/stores/services/categoriesService';
import { useText } from '@/services/useText';
import { useAppDispatch } from '@/store/hooks';
import { LoadingTypes } from '@/store/loading/loadingTypes';

import type { Event } from '../services/eventRecords';
import { eventsService } from '../services/eventsService';
import { EventListItem } from './EventListItem';

interface EventsListProps {
  withNavHeaderBar: boolean;
  /** Shows only what belongs to this channel. */
  exclusiveChannelId?: string | number;
}

/** What is on in the centre and what is to come. */
export const EventsList = ({ withNavHeaderBar, exclusiveChannelId }: EventsListProps) => {
  const text = useText();
  const dispatch = useAppDispatch();
  // The prop names the exclusive channel, while the fetch takes that channel's own id for events.
  // With no channel found this is undefined.
  const channel = useExclusiveChannel(exclusiveChannelId)?.events_channel_id;

  // The channel goes into the fetch of the events only; the categories are fetched without it.
  return (
    <ArticlesList<Event>
      withNavHeaderBar={withNavHeaderBar}
      header={text('events_list_screen_header_label')}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <EventListItem item={item} />}
      ItemSeparatorComponent={Separator}
      fetch={(page, categories) =>
        dispatch(fetchArticles(eventsService.fetchEvents, LoadingTypes.FETCH_EVENTS_LIST, page, categories, channel))
      }
      fetchCategories={() =>
        dispatch(fetchArticleCategories(categoriesService.fetchEventCategories, LoadingTypes.FETCH_EVENTS_CATEGORIES))
      }
    />
  );
};

/**
 * Kept outside the component so that its identity is the same at each render. Defined inside, it
 * would be a new component type each time, and the separators would be mounted anew.
 */
const Separator = () => <View style={styles.separator} />;

const EVENT_LIST_ITEM_SEPARATOR_HEIGHT = 20;

const styles = StyleSheet.create({
  separator: { height: EVENT_LIST_ITEM_SEPARATOR_HEIGHT },
});
