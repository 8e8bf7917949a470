/*
 * Maps the `navigate_to` word of a tab, banner or list entry to a store task and runs it.
 * handleFirebaseNavigateAction looks the word up in one table, dispatches the task and answers at
 * once, so its caller learns whether the word is known, not whether a screen opened. Some tasks
 * look at the user or the stored services when they run, and may then end quietly with nothing to
 * open. handleBannerActionNavigation puts a sign-in check before an action, as the
 * hospital_teddora entry does.
 */
import type { UnknownAction } from '@reduxjs/toolkit';

import type { AuthFlow } from '@/constants/authFlowTypes';
import { runFeatureTask } from '@/navigation/featureTasks';
import {
  navigateGiftCardLandingPage,
  navigateRovantaAssociateCard,
  navigateRovantaLandingPage,
  navigateSpecialEventServicesList,
  navigateTarzioLandingPage,
  navigateWebView,
} from '@/navigation/navigate';
import { getProductDiscoveryUrl } from '@/navigation/productDiscovery';
import { showLoginBaseModal } from '@/notices/baseModals';
import { onlyForSignedIn } from '@/notices/onlyForSignedIn';
import { getText } from '@/services/useText';
import type { StoreTask } from '@/store/appStore';
import { QUVAConfigType } from '@/store/config/configTypes';
import { LocalStorage } from '@/store/storage/LocalStorage';
import { UserSelectors } from '@/store/user/userSlice';

/** Runs the action for a signed-in visitor; offers a guest to sign in for the service. */
export const handleBannerActionNavigation =
  (service: AuthFlow, action: UnknownAction | StoreTask<unknown>): StoreTask<void> =>
  (dispatch) =>
    dispatch(onlyForSignedIn(() => dispatch(action as StoreTask<unknown>), showLoginBaseModal(service)));

export interface NavigateActionParams {
  /** Name of the centre on the product-discovery service. */
  shopping?: string;
}

const openProductDiscovery =
  (params?: NavigateActionParams): StoreTask<void> =>
  (dispatch, getState) => {
    const url = getProductDiscoveryUrl(getState(), params?.shopping);
    // Without params nothing opens, even when a url can be built; `{}` is enough, and then the url
    // is asked for without a centre name.
    if (params && url) {
      dispatch(navigateWebView({ title: getText(getState(), 'product_discovery_screen_title'), url }));
    }
  };

const openRetailCard = (): StoreTask<void> => (_, getState) => {
  if (UserSelectors.user(getState())?.associatedRovantaCardNumber) {
    navigateRovantaAssociateCard({});
  } else {
    navigateRovantaLandingPage();
  }
};

const startObruBooking = (): StoreTask<Promise<void>> => async (dispatch) => {
  const services = await LocalStorage.getShoppingServicesData();
  // The first service with all three flags wins. When the list is missing or no service qualifies,
  // the task ends without a message.
  const service = services?.find(
    ({ bookingCategory, isVisible, obruCategory }) => bookingCategory && isVisible && obruCategory,
  );
  if (service) {
    await dispatch(runFeatureTask('startQUVAFlow', QUVAConfigType.OBRU, true, service, true));
  }
};

/** What tabs, banners and the "more" list can open, by their `navigate_to`; the menu opens by `type`. */
const navigateActions: Record<string, (params?: NavigateActionParams) => StoreTask<unknown>> = {
  product_discovery: openProductDiscovery,
  rovanta: openRetailCard,
  // The outer arrow takes the params and the inner one is the task, so the screen opens on
  // dispatch and not while the entry is being called.
  gift_card: () => () => navigateGiftCardLandingPage(),
  christmas: () => navigateSpecialEventServicesList({ isChristmas: true, isHospitalTeddora: false }),
  smart_parking: () => runFeatureTask('handleSmartParkingNavigation'),
  obru: startObruBooking,
  hospital_teddora: () =>
    handleBannerActionNavigation(
      'hospital_teddora',
      navigateSpecialEventServicesList({ isChristmas: false, isHospitalTeddora: true }),
    ),
  tarzio: () => () => navigateTarzioLandingPage(),
};

/** Answers true when it knows the action; whatever the action starts may still go on then. */
export const handleFirebaseNavigateAction =
  (navigateTo: string, params?: NavigateActionParams): StoreTask<true | undefined> =>
  (dispatch) => {
    // A plain lookup would also find what objects inherit: 'toString' would count as an action.
    // With hasOwn it gives undefined.
    if (!Object.hasOwn(navigateActions, navigateTo)) {
      return undefined;
    }
    dispatch(navigateActions[navigateTo](params));
    return true;
  };
