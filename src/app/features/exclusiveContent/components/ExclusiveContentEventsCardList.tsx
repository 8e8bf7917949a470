/*
 * Shows a channel's events as a row of tall picture cards, each with its own share and calendar
 * buttons. The list component looks up which events channel belongs to the page's channel, and
 * leaves loading, the empty state and the heading to ExclusiveContentCardList. A press on a card
 * or its calendar button dispatches an event action to the store, while sharing is called
 * directly. The item draws the picture first, then a shade, then the texts, so that white letters
 * stay readable on a bright picture.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { memo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { MAIN_TAB_CONTENT_RESULTS_LIMIT } from '@/constants/content';
import { fonts } from '@/constants/fonts';
import { Images } from '@/constants/Images';
import { ownWords } from '@/constants/ownWords';
import type { Event } from '@/features/events/services/eventRecords';
import { eventsService } from '@/features/events/services/eventsService';
import { eventActions, eventCardListItemShareOnPress } from '@/features/events/store/eventActions';
import { navigateEventsList } from '@/navigation/navigate';
import { useText } from '@/services/useText';
import { useAppDispatch } from '@/store/hooks';
import { LoadingTypes } from '@/store/loading/loadingTypes';

import { useExclusiveChannel } from '../services/useExclusiveChannel';
import { getExclusiveContentEventsCardListItemWidth } from './cardWidths';
import { ExclusiveContentCardList } from './ExclusiveContentCardList';

/**
 * Used both for the card and for the place the list keeps free for it, so the section has the same
 * height while loading, empty or filled.
 */
const EXCLUSIVE_CONTENT_EVENTS_CARD_LIST_ITEM_HEIGHT = 375;

/**
 * Memoised, so a card is drawn again only when it gets another event object, not whenever the list
 * renders. It sets a height but no width, which has to come from the row that holds it.
 */
const ExclusiveContentEventsCardListItem = memo(({ item }: { item: Event }) => {
  const dispatch = useAppDispatch();
  return (
    <View>
      <PressArea onPress={() => dispatch(eventActions.navigateEventDetails(item))} style={styles.card}>
        <AppImage contentPosition="top" source={item.image || undefined} style={StyleSheet.absoluteFill} />
        <LinearGradient colors={[Colors.shark_0Pct, Colors.shark]} style={styles.shade} />
        {item.formattedCategories !== '' && (
          <View style={styles.chip}>
            <AppText numberOfLines={1} ellipsizeMode="tail" style={styles.categories}>
              {item.formattedCategories}
            </AppText>
          </View>
        )}
        <View style={styles.texts}>
          <AppText numberOfLines={2} style={styles.title}>
            {item.title}
          </AppText>
          <AppText numberOfLines={1} style={styles.date}>
            {item.formattedDate}
          </AppText>
        </View>
      </PressArea>
      {/* Beside the card and not in it: a screen reader takes a button and all that it holds as one thing. */}
      <View style={styles.buttons}>
        <PressArea
          accessibilityLabel={`${item.title}: ${ownWords.shareThis}`}
          gapY={BUTTON_GAP}
          onPress={() => void eventCardListItemShareOnPress(item)}
          style={styles.button}
        >
          <AppImage source={Images.icShare} style={styles.shareIcon} tintColor={Colors.white1} />
        </PressArea>
        <PressArea
          accessibilityLabel={`${item.title}: ${ownWords.addToCalendar}`}
          gapY={BUTTON_GAP}
          onPress={() => void dispatch(eventActions.addEventArticleToCalendar(item))}
          style={styles.button}
        >
          <AppImage source={Images.icAddEventToCalendar} style={styles.calendarIcon} tintColor={Colors.white1} />
        </PressArea>
      </View>
    </View>
  );
});

/** The events of a channel, with the ways into the calendar and to friends. */
export const ExclusiveContentEventsCardList = ({ channelId }: { channelId: string | number }) => {
  const text = useText();
  const dispatch = useAppDispatch();
  // Follows the window, so the cards are measured again when the phone is turned or the window is
  // resized.
  const width = getExclusiveContentEventsCardListItemWidth(useWindowDimensions().width);
  // Two ids are in play. This one selects the events to fetch and is undefined while the channel
  // isn't found; the page's own channelId goes to the "see all" list. As contentId it is part of
  // the list's key, so a change from undefined to an id mounts a new list instead of keeping the
  // cards of the earlier request.
  const exclusiveChannel = useExclusiveChannel(channelId)?.events_channel_id;

  return (
    <ExclusiveContentCardList
      channelId={channelId}
      contentId={exclusiveChannel}
      fetchItems={() =>
        eventsService.fetchEvents({ resultsPerPage: MAIN_TAB_CONTENT_RESULTS_LIMIT, page: 1, exclusiveChannel })
      }
      loadingType={LoadingTypes.FETCH_EXCLUSIVE_CONTENT_EVENTS_CARD_LIST}
      titleLabel={text('exclusive_content_events_card_list_section_header_title_label')}
      seeAllLabel={text('exclusive_content_events_card_list_section_header_see_all_button')}
      onSeeAllPress={() => dispatch(navigateEventsList({ exclusiveChannelId: channelId }))}
      keyExtractor={({ id }) => id}
      renderItem={(item) => <ExclusiveContentEventsCardListItem item={item} />}
      cardWidth={width}
      height={EXCLUSIVE_CONTENT_EVENTS_CARD_LIST_ITEM_HEIGHT}
    />
  );
};

/**
 * The cards above use these constants too, which works because they read them when rendering,
 * after the whole module has run.
 */
const BUTTON_SIZE = 24;
/**
 * Sets the space between the two buttons and is also given to both press areas as gapY, so the two
 * have to change together.
 */
const BUTTON_GAP = 20;

/**
 * The texts end 64 from the right edge: 20 of margin, 24 of button and 20 of space. A long title
 * therefore wraps or is cut before it runs under the buttons. The card hides its overflow so that
 * the picture and the shade follow its rounded corners.
 */
const styles = StyleSheet.create({
  card: {
    height: EXCLUSIVE_CONTENT_EVENTS_CARD_LIST_ITEM_HEIGHT,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: Colors.mineShaft1,
  },
  shade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 160 },
  chip: {
    position: 'absolute',
    top: 16,
    left: 16,
    maxWidth: '87%',
    height: 21,
    justifyContent: 'center',
    paddingHorizontal: 8,
    backgroundColor: Colors.shark,
  },
  categories: { ...fonts.lato.regular, fontSize: 11, textTransform: 'uppercase', color: Colors.white1 },
  texts: { position: 'absolute', left: 20, right: 20 + BUTTON_SIZE + 20, bottom: 20, gap: 8 },
  title: { ...fonts.lato.bold, fontSize: 19, lineHeight: 21, color: Colors.white1 },
  date: { ...fonts.lato.regular, fontSize: 10, lineHeight: 12, color: Colors.white1 },
  buttons: { position: 'absolute', right: 20, bottom: 20, gap: BUTTON_GAP },
  button: { width: BUTTON_SIZE, height: BUTTON_SIZE, alignItems: 'center', justifyContent: 'center' },
  shareIcon: { width: 19, height: 21 },
  calendarIcon: { width: 24, height: 24 },
});
