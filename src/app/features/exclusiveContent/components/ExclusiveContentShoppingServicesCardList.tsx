/*
 * Shows a channel's services as a row of small cards beside a section title turned by a quarter.
 * The channel's settings decide whether only exclusive services are fetched, and
 * ExclusiveContentCardList receives the fetch, the sizes and the way to draw a card. A card is
 * given the whole row's items besides its own, because a press opens the list screen with all of
 * them and the pressed one selected. The number of title lines comes from the configuration and
 * feeds both the card's title and the row's height, which have to agree.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { ImageOrSvg } from '@/components/image/ImageOrSvg';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { ShoppingServicesStatus } from '@/features/shopping/services/components/ShoppingServicesStatus';
import { countRunningParkingSpots } from '@/features/shopping/services/countRunningParkingSpots';
import { shoppingService } from '@/features/shopping/services/shoppingService';
import { navigateShoppingServicesList } from '@/navigation/navigate';
import { useText } from '@/services/useText';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { LoadingTypes } from '@/store/loading/loadingTypes';
import type { ShoppingService } from '@/store/shopping/shoppingRecords';

import { useExclusiveChannel } from '../services/useExclusiveChannel';
import { ExclusiveContentCardList } from './ExclusiveContentCardList';

/**
 * The icon keeps 24 free on each side, so of these 90 it gets 90 - 48 = 42.
 */
const EXCLUSIVE_CONTENT_SHOPPING_SERVICES_CARD_LIST_ITEM_WIDTH = 90;
const EXCLUSIVE_CONTENT_SHOPPING_SERVICES_CARD_LIST_ITEM_CARD_HEIGHT = 80;
/**
 * Font size and line height at once, which lets the height sums count 16 for each title line.
 */
const EXCLUSIVE_CONTENT_SHOPPING_SERVICES_CARD_LIST_ITEM_TEXT_SIZE = 16;
/**
 * Part of the height sum and also the title's top margin; a gap written into the style alone would
 * make the two differ.
 */
const TITLE_GAP = 10;
/** What letters need below the last line, whose height is that of the font. */
const DESCENT = 3;

/** Height of a card whose title has so many lines. */
const exclusiveContentShoppingServicesCardListItemHeight = (lines: number) =>
  EXCLUSIVE_CONTENT_SHOPPING_SERVICES_CARD_LIST_ITEM_CARD_HEIGHT +
  EXCLUSIVE_CONTENT_SHOPPING_SERVICES_CARD_LIST_ITEM_TEXT_SIZE * lines +
  TITLE_GAP;

/**
 * Two lines when the configuration or its entry is missing. Cards and row both ask here, so they
 * reckon with the same number.
 */
const useTitleLines = () => useAppSelector(ConfigSelectors.shoppingServicesConfig)?.item_card_title_max_lines ?? 2;

/** Opens the list of the services shown, at one of them. */
const openAt = (data: ShoppingService[], service?: ShoppingService) =>
  navigateShoppingServicesList({ data, selectedServiceId: service?.id, selectedServiceTitle: service?.title });

interface CardProps {
  /**
   * The service this card draws, and the one selected in the list that a press opens.
   */
  item: ShoppingService;
  /** All services of the row. */
  data: ShoppingService[];
}

/**
 * memo skips a redraw while item and data are the same objects, so a new array for the row redraws
 * its cards even if the services in it are equal. The hooks inside still redraw a card when the
 * values they read change.
 */
const ExclusiveContentShoppingServicesCardListItem = memo(({ item, data }: CardProps) => {
  const text = useText();
  const dispatch = useAppDispatch();
  const lines = useTitleLines();
  // One count for the whole app and not for this service, which is why the next line ties it to
  // exclusive services: with 2 running spots each exclusive card shows 2 and the others show
  // nothing.
  const bookingCount = useAppSelector(countRunningParkingSpots);
  const isBooked = item.isExclusive && bookingCount > 0;

  // The title's box has a fixed height for the full number of lines even when the title is
  // shorter, so the booking line starts at the same level on neighbouring cards. For 2 lines it is
  // 16 * 2 + 3 = 35 high, and the negative bottom margin takes the 3 back, leaving 32 in the
  // layout.
  return (
    <PressArea onPress={() => dispatch(openAt(data, item))} style={[styles.card, isBooked && styles.booked]}>
      <View style={styles.iconBox}>
        <ImageOrSvg
          imageStyle={styles.picture}
          svgHeight={52}
          svgWidth={EXCLUSIVE_CONTENT_SHOPPING_SERVICES_CARD_LIST_ITEM_WIDTH - 48}
          tintColor={Colors.white1}
          url={item.icon}
        />
      </View>
      <AppText
        numberOfLines={lines}
        style={[
          styles.title,
          { height: EXCLUSIVE_CONTENT_SHOPPING_SERVICES_CARD_LIST_ITEM_TEXT_SIZE * lines + DESCENT },
        ]}
      >
        {item.serviceTitle}
      </AppText>
      {item.isExclusive && (
        <AppText numberOfLines={1} style={styles.book}>
          {text('shopping_service_list_item_booking_book_label')}
        </AppText>
      )}
      {isBooked && <ShoppingServicesStatus color={Colors.twine} isExlusiveContentService value={bookingCount} />}
    </PressArea>
  );
});

/** The services of a channel, with their title upright at the edge. */
export const ExclusiveContentShoppingServicesCardList = ({ channelId }: { channelId: string | number }) => {
  const text = useText();
  const dispatch = useAppDispatch();
  // Only an explicit false brings in the other services too. A channel that is not found, or one
  // without the setting, gives undefined, which counts as true here.
  const isExclusiveOnly = useExclusiveChannel(channelId)?.filter_exclusive_shopping_services !== false;
  // With 2 title lines a card counts 80 + 32 + 10 = 122, and 20 above and below make the row 162
  // high.
  const height = exclusiveContentShoppingServicesCardListItemHeight(useTitleLines()) + 2 * 20;

  return (
    <View style={styles.section}>
      <View style={styles.titleColumn}>
        <View style={styles.titleLine} />
        <View style={styles.titleBox}>
          <View style={styles.turned}>
            <AppText accessibilityRole="header" numberOfLines={2} style={styles.sectionTitle}>
              {text('exclusive_content_shopping_services_card_list_section_header_title_label')}
            </AppText>
          </View>
        </View>
      </View>
      <View style={styles.list}>
        <ExclusiveContentCardList
          channelId={channelId}
          contentId={String(isExclusiveOnly)}
          fetchItems={() => shoppingService.fetchShoppingServices(isExclusiveOnly)}
          loadingType={LoadingTypes.FETCH_EXCLUSIVE_CONTENT_SHOPPING_SERVICES_CARD_LIST}
          titleLabel=""
          seeAllLabel={text('exclusive_content_shopping_services_card_list_section_header_see_all_button')}
          onSeeAllPress={(items) => dispatch(openAt(items, items[0]))}
          keyExtractor={({ id }) => String(id)}
          renderItem={(item, items) => <ExclusiveContentShoppingServicesCardListItem data={items} item={item} />}
          cardWidth={EXCLUSIVE_CONTENT_SHOPPING_SERVICES_CARD_LIST_ITEM_WIDTH}
          height={height}
          rowStyle={{ height, alignItems: 'flex-end' }}
        />
      </View>
    </View>
  );
};

/**
 * Size of the upright title as it is seen; the text is laid out with the two swapped, 130 wide and
 * 46 high, and then turned.
 */
const TITLE_WIDTH = 46;
const TITLE_HEIGHT = 130;
/**
 * Rotation goes around the centre, so the lying box must share its centre with the upright one.
 * The shift is (130 - 46) / 2 = 42: moved 42 down and 42 left, the lying box has its centre at 23
 * across and 65 down, the middle of 46 by 130.
 */
const turnedShift = (TITLE_HEIGHT - TITLE_WIDTH) / 2;

/**
 * The card's height counts 3.5 title lines, 80 + 56 + 10 = 146. A title of 2 lines uses 122 of
 * that, and the remaining 24 hold the booking line with its 4 of margin and 14 of height.
 */
const styles = StyleSheet.create({
  section: { flexDirection: 'row', backgroundColor: Colors.shark },
  titleColumn: { width: TITLE_WIDTH, marginLeft: 20, paddingTop: 20, paddingBottom: 20 },
  titleLine: { flex: 1, width: 2, alignSelf: 'flex-end', backgroundColor: Colors.twine },
  titleBox: { width: TITLE_WIDTH, height: TITLE_HEIGHT },
  turned: {
    position: 'absolute',
    top: turnedShift,
    left: -turnedShift,
    width: TITLE_HEIGHT,
    height: TITLE_WIDTH,
    transform: [{ rotate: '270deg' }],
  },
  sectionTitle: {
    ...fonts.lato.bold,
    fontSize: 13,
    lineHeight: 20,
    letterSpacing: 6.5,
    textTransform: 'uppercase',
    color: Colors.white1,
  },
  list: { flex: 1 },
  card: { height: exclusiveContentShoppingServicesCardListItemHeight(3.5) },
  booked: { borderBottomWidth: 2, borderBottomColor: Colors.twine },
  iconBox: {
    height: EXCLUSIVE_CONTENT_SHOPPING_SERVICES_CARD_LIST_ITEM_CARD_HEIGHT,
    alignItems: 'flex-start',
    justifyContent: 'flex-end',
  },
  picture: {
    width: EXCLUSIVE_CONTENT_SHOPPING_SERVICES_CARD_LIST_ITEM_WIDTH - 48,
    height: EXCLUSIVE_CONTENT_SHOPPING_SERVICES_CARD_LIST_ITEM_CARD_HEIGHT - 48,
    margin: 24,
  },
  title: {
    ...fonts.lato.bold,
    marginTop: TITLE_GAP,
    marginBottom: -DESCENT,
    fontSize: EXCLUSIVE_CONTENT_SHOPPING_SERVICES_CARD_LIST_ITEM_TEXT_SIZE,
    lineHeight: EXCLUSIVE_CONTENT_SHOPPING_SERVICES_CARD_LIST_ITEM_TEXT_SIZE,
    color: Colors.white1,
  },
  book: {
    ...fonts.lato.bold,
    marginTop: 4,
    fontSize: 10,
    lineHeight: 14,
    textTransform: 'uppercase',
    color: Colors.twine,
  },
});
