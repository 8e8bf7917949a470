/*
 * Loads the first page of events and lays them out as a row of cards under a title whose button
 * leads to the full list. The card width is taken from the window once, when the module loads, and
 * the cards, the row and the reserved space all use that same number. The section moves between
 * three states: reserved space, nothing, and the row.
 */
import { Dimensions, StyleSheet, View } from 'react-native';

import { CardRow } from '@/components/list/CardRow';
import { MainContentTabSectionTitle } from '@/components/section/MainContentTabSectionTitle';
import { useSectionLoad } from '@/components/section/useSectionLoad';
import { Colors } from '@/constants/Colors';
import { MAIN_TAB_CONTENT_RESULTS_LIMIT } from '@/constants/content';
import { eventsService } from '@/features/events/services/eventsService';
import { navigateEventsList } from '@/navigation/navigate';
import { useAppDispatch } from '@/store/hooks';
import { LoadingTypes } from '@/store/loading/loadingTypes';

import { EventCardListItem } from './EventCardListItem';

/** Side of an event's picture. */
export const EVENT_CARD_LIST_ITEM_WIDTH = 0.38 * Dimensions.get('window').width;

interface EventsCardListProps {
  contentConfig: { title?: string; see_all_button?: string };
}

const fetchEvents = () => eventsService.fetchEvents({ resultsPerPage: MAIN_TAB_CONTENT_RESULTS_LIMIT, page: 1 });

/** What is on next. Without events there is no section. */
export const EventsCardList = ({ contentConfig }: EventsCardListProps) => {
  const dispatch = useAppDispatch();
  // The default makes a result without data and an empty list take the same path below.
  const { data: events = [], isLoading } = useSectionLoad(fetchEvents, LoadingTypes.FETCH_EVENTS_CARD_LIST);
  // The length is checked first, so events that are already there stay visible during another
  // load. In a window 400 wide, a card is 152 wide and the reserved space 152 + 133 = 285 high; it
  // goes away if loading ends without events.
  if (events.length === 0) return isLoading ? <View style={styles.room} /> : null;

  // The index in the key keeps two entries with the same id apart.
  return (
    <View style={styles.section}>
      <MainContentTabSectionTitle
        titleLabel={contentConfig.title}
        titleColor={Colors.gray100}
        seeAllLabel={contentConfig.see_all_button}
        seeAllColor={Colors.gray80}
        onSeeAllPress={() => dispatch(navigateEventsList({}))}
      />
      <CardRow
        data={events}
        keyExtractor={({ id }, index) => `${id}${index}`}
        renderItem={(event) => <EventCardListItem item={event} size={EVENT_CARD_LIST_ITEM_WIDTH} />}
        cardWidth={EVENT_CARD_LIST_ITEM_WIDTH}
        gap={16}
        inset={16}
        snaps={false}
        contentContainerStyle={styles.row}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  // Most centres have events: what stands below need not make room for them later.
  room: { height: EVENT_CARD_LIST_ITEM_WIDTH + 133 },
  section: { marginTop: 12, marginBottom: 15 },
  row: { paddingTop: 12 },
});
