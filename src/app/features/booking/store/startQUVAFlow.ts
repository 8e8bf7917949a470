import {
  navigateQUVABookingHistory,
  navigateQUVABookingZones,
  navigateQUVAOnboarding,
  navigateQUVAZonesList,
  navigateShoppingServicesListDetails,
} from '@/navigation/navigate';
import { navigationService } from '@/navigation/navigationService';
import { returnHere } from '@/navigation/returnHere';
import type { ParamsOf } from '@/navigation/routeParams';
import { checkNetworkConnection } from '@/notices/checkNetworkConnection';
import type { StoreTask } from '@/store/appStore';
import { QUVAConfigType } from '@/store/config/configTypes';
import { QUVASelectors } from '@/store/quva/quvaSlice';
import type { ShoppingService } from '@/store/shopping/shoppingRecords';
import { LocalStorage } from '@/store/storage/LocalStorage';
import { UserSelectors } from '@/store/user/userSlice';

import { getServiceGroup, isConsultantKind, isPersonalShopperKind } from '../services/serviceGroups';
import { type EventSelection, findEventBooking } from './fetchSpecialEventUnit';
import { quvaThunks } from './quvaThunks';

const withoutOnboarding: readonly QUVAConfigType[] = [
  QUVAConfigType.CHRISTMAS,
  QUVAConfigType.HOSPITAL_TEDDORA,
  QUVAConfigType.OBRU,
];

const isOnboarded = async (kind: QUVAConfigType): Promise<boolean> =>
  withoutOnboarding.includes(kind) ||
  isPersonalShopperKind(kind) ||
  (await LocalStorage.getQUVAOnboardingShownState(kind));

/** Right before the next screen opens: the way back from a booking leads past what explained it. */
const closeIntroduction = (kind: QUVAConfigType) => {
  const { key, name, params } = navigationService.getCurrentRoute() ?? {};
  if (name !== 'QUVAOnboarding' || (params as ParamsOf<'QUVAOnboarding'>).quvaConfigType !== kind) return;
  navigationService.close(key);
};

const start =
  (
    quvaConfigType: QUVAConfigType,
    bookNow: boolean,
    data?: Partial<ShoppingService>,
    showsDetailsFirst?: boolean,
    chosenEvent?: EventSelection,
  ): StoreTask<Promise<void>> =>
  async (dispatch, getState) => {
    if (!(await isOnboarded(quvaConfigType))) {
      navigateQUVAOnboarding({ ...returnHere(), quvaConfigType, bookNow, data });
      return;
    }
    closeIntroduction(quvaConfigType);
    if (showsDetailsFirst && data) {
      dispatch(navigateShoppingServicesListDetails({ data }));
      return;
    }
    // Read when the screen opens: the visitor may have signed in on the way.
    const getParams = () => ({
      ...returnHere(),
      quvaConfigType,
      email: UserSelectors.user(getState())?.email,
      bookNow,
      data,
    });
    if (isConsultantKind(quvaConfigType)) {
      const openList = () => navigateQUVAZonesList(getParams());
      dispatch(quvaThunks.navigateQUVABookingZones(quvaConfigType, bookNow, openList, data));
      return;
    }

    const isEvent = getServiceGroup(quvaConfigType) === 'event';
    const event = isEvent ? await dispatch(findEventBooking(quvaConfigType, chosenEvent)) : undefined;
    // Without its unit an event has no slots: the visitor would stand before an empty screen.
    if (isEvent && !event) return;
    const { unit, unitsFreeDays, unitsAllDays } = event ?? {};
    // Named also where there are none: a booking screen that is open keeps what it is not given anew.
    const openZones = () => navigateQUVABookingZones({ ...getParams(), unit, unitsFreeDays, unitsAllDays });
    dispatch(
      quvaThunks.navigateQUVABookingZones(quvaConfigType, bookNow, openZones, data, unit, unitsFreeDays, unitsAllDays),
    );
  };

/** Every booking of a reservable service starts here: introduction, sign-in and the choice of what and when follow. */
export const startQUVAFlow =
  (...flow: Parameters<typeof start>): StoreTask<void> =>
  (dispatch) => {
    dispatch(checkNetworkConnection(() => void dispatch(start(...flow))));
  };

/** The visitor's bookings of the cycling hub; who has never booked anything starts with a booking. */
export const navigateCyclingHubHistory = (): StoreTask<void> => (dispatch, getState) => {
  if (!QUVASelectors.visitor(getState())?.uuid) {
    dispatch(startQUVAFlow(QUVAConfigType.CYCLING_HUB, true));
    return;
  }
  navigateQUVABookingHistory({ ...returnHere(), quvaConfigType: QUVAConfigType.CYCLING_HUB });
};
