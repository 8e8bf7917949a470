import {
  navigateQUVABookingHistory,
  navigateQUVABookingZones,
  navigateQUVAOnboarding,
  navigateQUVAZonesList,
  navigateShoppingServicesListDetails,
} from '@/navigation/navigate';
import { returnHere } from '@/navigation/returnHere';
import { checkNetworkConnection } from '@/notices/checkNetworkConnection';
import { showGenericErrorDialog } from '@/notices/dialogs';
import type { StoreTask } from '@/store/appStore';
import { QUVAConfigType } from '@/store/config/configTypes';
import type { QUVAUnit } from '@/store/quva/bookingRecords';
import { QUVASelectors } from '@/store/quva/quvaSlice';
import type { ShoppingService } from '@/store/shopping/shoppingRecords';
import { LocalStorage } from '@/store/storage/LocalStorage';
import { UserSelectors } from '@/store/user/userSlice';

import { getServiceGroup, isConsultantKind, isPersonalShopperKind } from '../services/serviceGroups';
import { quvaThunks } from './quvaThunks';

/** What was chosen before an event is booked: its unit, with the days that have slots and those with free ones. */
export interface UnitSelection {
  unit?: QUVAUnit;
  unitsAllDays?: string[];
  unitsFreeDays?: string[];
}

const withoutOnboarding: readonly QUVAConfigType[] = [
  QUVAConfigType.CHRISTMAS,
  QUVAConfigType.HOSPITAL_TEDDORA,
  QUVAConfigType.OBRU,
];

const isOnboarded = async (kind: QUVAConfigType): Promise<boolean> =>
  withoutOnboarding.includes(kind) ||
  isPersonalShopperKind(kind) ||
  (await LocalStorage.getQUVAOnboardingShownState(kind));

const start =
  (
    quvaConfigType: QUVAConfigType,
    bookNow: boolean,
    data?: Partial<ShoppingService>,
    showsDetailsFirst?: boolean,
    selection?: UnitSelection,
  ): StoreTask<Promise<void>> =>
  async (dispatch, getState) => {
    if (!(await isOnboarded(quvaConfigType))) {
      navigateQUVAOnboarding({ ...returnHere(), quvaConfigType, bookNow, data });
      return;
    }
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
    const unit = isEvent ? selection?.unit : undefined;
    if (isEvent && !unit) {
      // Without its unit an event has no slots: the visitor would stand before an empty screen.
      dispatch(showGenericErrorDialog());
      return;
    }
    const unitsAllDays = unit && [{ id: unit.id, dates: selection?.unitsAllDays ?? [] }];
    const unitsFreeDays = unit && [{ id: unit.id, dates: selection?.unitsFreeDays ?? [] }];
    const openZones = () => navigateQUVABookingZones({ ...getParams(), unit, unitsAllDays, unitsFreeDays });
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
