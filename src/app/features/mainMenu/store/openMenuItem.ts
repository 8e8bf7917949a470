/*
 * Maps the `type` of a menu entry to an icon and to a thunk that opens its destination.
 * getMenuItemIcon and openMenuItem share one lookup, so a row's looks and its action come from the
 * same table entry. The longest path is that of the services: cache, then fetch task, then either
 * the list or a dialog whose retry starts the path again.
 */
import type { ImageKey } from '@/constants/Images';
import { runFeatureTask } from '@/navigation/featureTasks';
import {
  navigateContacts,
  navigateGiftCardLandingPage,
  navigateMapTab,
  navigateShoppingServicesShortList,
  navigateStoresList,
  navigateSubMenu,
  navigateWebView,
} from '@/navigation/navigate';
import { getProductDiscoveryUrl } from '@/navigation/productDiscovery';
import { hideDialog, showErrorDialog } from '@/notices/dialogs';
import { underLoading } from '@/notices/underLoading';
import { reportMissing } from '@/platform/reportFailure';
import { getText } from '@/services/useText';
import type { StoreTask } from '@/store/appStore';
import type { MainMenuItemConfig } from '@/store/config/remoteConfiguration';
import { LocalStorage } from '@/store/storage/LocalStorage';

/**
 * Takes the entry first and gives a thunk, so the table can hold openers that meet their entry
 * when a row is pressed.
 */
type Open = (item: MainMenuItemConfig) => StoreTask<unknown>;

const openProducts: Open =
  ({ shopping }) =>
  (dispatch, getState) => {
    const url = getProductDiscoveryUrl(getState(), shopping);
    if (shopping && url) {
      dispatch(navigateWebView({ title: getText(getState(), 'product_discovery_screen_title'), url }));
    }
  };

/** Says that the services could not be loaded, and offers to try again where the centre has words for that. */
const showServicesFailure =
  (retry: () => void): StoreTask<void> =>
  (dispatch, getState) => {
    // `||` turns an empty text into null as well, so a retry label without words also leaves the
    // dialog without a handler.
    const text = (key: string) => getText(getState(), key) || null;
    const retryLabel = text('no_internet_placeholder_button');
    // The dialog closes before the retry starts; the other way round, this call could hide the
    // dialog of a second failure.
    const handlePress = () => {
      dispatch(hideDialog());
      retry();
    };
    dispatch(
      showErrorDialog(
        text('general_not_loaded_title_label'),
        text('general_not_loaded_description_label'),
        retryLabel,
        retryLabel ? handlePress : null,
      ),
    );
  };

/** The services are those of the device's cache, as the home tab last wrote it; who comes here first waits for them. */
const openServices: Open = (item) => async (dispatch) => {
  // `??` goes on to the fetch for null or undefined alone: an empty cached list counts as an
  // answer and opens the screen with no services. A fetch without a result or without data ends in
  // the dialog.
  const services =
    (await LocalStorage.getShoppingServicesData()) ??
    (await dispatch(underLoading(runFeatureTask('fetchShoppingServices', false))))?.data;
  if (!services) {
    dispatch(showServicesFailure(() => void dispatch(openServices(item))));
    return;
  }
  // The lists can overlap, as each looks at its own category. `isVisible` matters to the bookable
  // ones alone, and of several highlighted services the first is passed on.
  dispatch(
    navigateShoppingServicesShortList({
      data: services.filter(({ bookingCategory, isVisible }) => bookingCategory && isVisible),
      otherServicesData: services.filter(({ infoCategory }) => infoCategory),
      highlightedData: services.find(({ highlightedCategory }) => highlightedCategory),
      personalShopperData: [],
    }),
  );
};

const openRewards: Open =
  ({ subitems }) =>
  () => {
    // An empty array still opens the submenu; a missing one does not.
    if (subitems) navigateSubMenu({ subItems: subitems });
  };

/**
 * Keeps a known type without a destination from being reported as unknown.
 */
const doNothing: Open = () => () => undefined;

const reportType: Open =
  ({ type }) =>
  () =>
    reportMissing(`the menu entry "${type}"`);

/** What the menu's rows look like and do, by the `type` of their entry. */
const itemTypes = {
  contacts: { icon: 'icPhone', open: () => () => navigateContacts() },
  stores: { icon: 'icStore', open: () => () => navigateStoresList({ withBooking: false }) },
  map: { icon: 'icMap', open: () => navigateMapTab() },
  gift_card: { icon: 'icGiftCard', open: () => () => navigateGiftCardLandingPage() },
  products: { icon: 'icProducts', open: openProducts },
  services: { icon: 'icBookOnline', open: openServices },
  rewards: { icon: 'icRewards', open: openRewards },
  booking: { icon: 'icBookmark', open: doNothing },
} satisfies Record<string, { icon: ImageKey; open: Open }>;

type MainMenuItemType = keyof typeof itemTypes;

/**
 * The type is plain text from the configuration, so a bare lookup of "constructor" would find an
 * inherited member without icon or opener. Unlisted types get the user icon, and a press reports
 * them.
 */
const findItemType = (type: string): { icon: ImageKey; open: Open } =>
  Object.hasOwn(itemTypes, type) ? itemTypes[type as MainMenuItemType] : { icon: 'icUser', open: reportType };

export const getMenuItemIcon = (type: string): ImageKey => findItemType(type).icon;

export const openMenuItem: Open = (item) => findItemType(item.type).open(item);
