/*
 * Turns a card type from the config into a tile of the grid. A table gives the type its icon and
 * the maker of a store task, and a press dispatches the task that is made. The parking card takes
 * icon and name from the service it is handed and shows a count of bookings with them. A type that
 * the table does not know keeps its cell but is empty and disabled, so the other cards stay in
 * their columns.
 */
import type { ImageSourcePropType } from 'react-native';
import { StyleSheet, View } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { ImageOrSvg } from '@/components/image/ImageOrSvg';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { ownWords } from '@/constants/ownWords';
import { Shadows } from '@/constants/Shadows';
import { textStyles } from '@/constants/textStyles';
import { runFeatureTask } from '@/navigation/featureTasks';
import {
  navigateEventsList,
  navigateShoppingInfo,
  navigateStoresList,
  navigateVantorHubDealsList,
  navigateWordPressDealsList,
} from '@/navigation/navigate';
import { unreachable } from '@/platform/unreachable';
import { useText } from '@/services/useText';
import type { StoreTask } from '@/store/appStore';
import { ConfigSelectors } from '@/store/config/configSlice';
import { QUVAConfigType } from '@/store/config/configTypes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { ShoppingService } from '@/store/shopping/shoppingRecords';

import { countRunningParkingSpots } from '../countRunningParkingSpots';
import { openShoppingServicesList } from '../store/quickAccessTasks';
import { ShoppingServicesStatus } from './ShoppingServicesStatus';

interface QuickAccessCardListItemProps {
  /** How many cards there are, and the place of this one. */
  listSize: number;
  /**
   * Starts at 0: even places stand on the left, odd ones on the right.
   */
  index: number;
  /**
   * Comes from the config and is not checked before it gets here, so it may be unknown to the
   * table.
   */
  type: string;
  /** The service of the reserved parking spots: their card takes its icon and name from it. */
  servicesData?: ShoppingService;
}

interface QuickAccessCard {
  /** The parking card has its own. */
  icon?: ImageSourcePropType;
  /**
   * Only makes the task; the card has to dispatch the result.
   */
  open: () => StoreTask<unknown>;
}

/**
 * The outer call makes the task and the inner function is the task itself, so the navigation is
 * not called before the store runs it.
 */
const openStores = () => () => navigateStoresList({ withBooking: false });

/**
 * Partial makes the compiler treat each look-up as possibly empty. A new entry other than the
 * parking one also needs a text for its name, as "events" has under
 * quick_access_card_list_events_item.
 */
const cards: Partial<Record<string, QuickAccessCard>> = {
  contacts: { icon: Images.icQuickAccessPhone, open: () => navigateShoppingInfo({ scrollToSection: 'contacts' }) },
  events: { icon: Images.icQuickAccessCalendar, open: () => navigateEventsList({}) },
  vantor_hub_deals: { icon: Images.icQuickAccessDeal, open: () => navigateVantorHubDealsList({}) },
  restaurants: { icon: Images.icQuickAccessCutlery, open: openStores },
  shopping_services: { icon: Images.icQuickAccessInfo, open: openShoppingServicesList },
  stores: { icon: Images.icQuickAccessBag, open: openStores },
  wordpress_deals: { icon: Images.icQuickAccessDeal, open: navigateWordPressDealsList },
  parking_spot: { open: () => runFeatureTask('startQUVAFlow', QUVAConfigType.PARKING_SPOT, true) },
};

/** A shortcut. That of the parking spots counts the visitor's bookings. */
export const QuickAccessCardListItem = ({ listSize, index, type, servicesData }: QuickAccessCardListItemProps) => {
  const dispatch = useAppDispatch();
  const text = useText();
  const color = useAppSelector((state) => ConfigSelectors.themeConfig(state).action_color);
  // Read by every card, as a hook may not depend on the type, but shown only with a remote icon,
  // which the parking card alone can have.
  const bookingCount = useAppSelector(countRunningParkingSpots);

  // Only the table's own entries count. A plain look-up of a name such as "toString" would find
  // the inherited function and take it for a card.
  const card = Object.hasOwn(cards, type) ? cards[type] : undefined;
  const isParking = type === 'parking_spot';
  // For an unknown type this stays undefined, and no text is looked up. The parking card has no
  // name until its service is there, and its spoken label steps in meanwhile.
  const label = isParking ? servicesData?.serviceTitle : card && text(`quick_access_card_list_${type}_item`);
  const remoteIcon = isParking ? servicesData?.icon : undefined;

  // With five cards, 0, 1 and 2 get the margin below. Card 3 goes without, but its neighbour 2
  // already gives that row its height. With four cards only 0 and 1 get it.
  return (
    <View
      style={[
        styles.cell,
        index % 2 === 0 ? styles.left : styles.right,
        // The last two have nothing below them, wherever they stand.
        index < listSize - 2 && styles.above,
      ]}
    >
      <PressArea
        // Works before the catalogue has told its name.
        accessibilityLabel={isParking && !label ? ownWords.reservedSpot : undefined}
        disabled={!card}
        onPress={() => card && dispatch(card.open())}
        style={styles.card}
        {...unreachable(!card)}
      >
        {card?.icon && <AppImage source={card.icon} style={styles.icon} tintColor={Colors.mineShaft1} />}
        {!!remoteIcon && (
          <>
            <ImageOrSvg
              imageStyle={styles.remoteIcon}
              svgHeight={30}
              svgWidth={30}
              tintColor={Colors.mineShaft1}
              url={remoteIcon}
            />
            {bookingCount > 0 && <ShoppingServicesStatus color={color} isQuickAccessCard value={bookingCount} />}
          </>
        )}
        {!!label && (
          <AppText ellipsizeMode="tail" numberOfLines={3} style={styles.label}>
            {label}
          </AppText>
        )}
      </PressArea>
    </View>
  );
};

/**
 * Each cell gives 5 towards the middle, which makes a gap of 10 between the columns, the same as
 * between the rows.
 */
const styles = StyleSheet.create({
  cell: { width: '50%' },
  left: { paddingRight: 5 },
  right: { paddingLeft: 5 },
  above: { marginBottom: 10 },
  card: {
    ...Shadows.dp4,
    height: 100,
    gap: 8,
    padding: 8,
    borderRadius: 3,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white1,
  },
  // As high as a remote icon, so that the names of all cards stand in one line.
  icon: { width: 26, height: 26, marginVertical: 2 },
  remoteIcon: { width: 30, height: 30 },
  label: { ...textStyles.label, textAlign: 'center' },
});
