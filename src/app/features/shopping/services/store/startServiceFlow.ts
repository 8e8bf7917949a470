/*
 * Turns a tap on a service into the action that starts its feature. The feature is looked up from
 * the state, the service's id and an ordered list given by the caller, and its entry in one table
 * then builds the action to dispatch. A service without a feature goes to its details instead.
 */
import { startBookBabyStrollerFlowFromInside } from '@/features/babyStroller/store/bookBabyStrollerActions';
import { startStoreCarLocationFlowFromInside } from '@/features/carLocation/store/storeCarLocationActions';
import { runFeatureTask } from '@/navigation/featureTasks';
import { navigatePersonalShopperServicesList, navigateShoppingServicesListDetails } from '@/navigation/navigate';
import type { StoreTask } from '@/store/appStore';
import { QUVAConfigType } from '@/store/config/configTypes';
import type { ShoppingService } from '@/store/shopping/shoppingRecords';

import { findServiceFeature, type ServiceFeature } from '../findServiceFeature';

/**
 * Curried, so that a table entry fixes the kind first and takes the service only at the tap.
 */
const book =
  (kind: QUVAConfigType) =>
  (service: ShoppingService): StoreTask<unknown> =>
    runFeatureTask('startQUVAFlow', kind, true, service, true);

/** What one tap on a service starts. */
const flows = {
  STORE_CAR_LOCATION: () => startStoreCarLocationFlowFromInside(),
  BOOK_BABY_STROLLER: () => startBookBabyStrollerFlowFromInside(),
  [QUVAConfigType.CYCLING_HUB]: book(QUVAConfigType.CYCLING_HUB),
  [QUVAConfigType.MEETING_PODS]: book(QUVAConfigType.MEETING_PODS),
  [QUVAConfigType.CO_WORKING]: book(QUVAConfigType.CO_WORKING),
  [QUVAConfigType.PARKING_SPOT]: book(QUVAConfigType.PARKING_SPOT),
  [QUVAConfigType.SMART_PARKING]: () => runFeatureTask('handleSmartParkingNavigation'),
  [QUVAConfigType.PERSONAL_SHOPPER]: (service, personalShopperData) =>
    navigatePersonalShopperServicesList({ personalShopperData, service }),
} satisfies Partial<
  Record<ServiceFeature, (service: ShoppingService, personalShopperData: ShoppingService[]) => StoreTask<unknown>>
>;

/**
 * Derived from the table, so a new entry there also widens what callers may put in their order.
 */
export type ServiceFlow = keyof typeof flows;

/** Starts the feature that a service stands for; a service that stands for none shows its details. */
export const startServiceFlow =
  (
    service: ShoppingService,
    order: readonly ServiceFlow[],
    personalShopperData: ShoppingService[] = [],
  ): StoreTask<unknown> =>
  (dispatch, getState) => {
    // Looked up when the thunk runs, not when it is made, so it sees the state of that moment.
    const feature = findServiceFeature(getState(), service.id, order);
    return dispatch(
      feature
        ? (flows[feature](service, personalShopperData) as StoreTask<unknown>)
        : navigateShoppingServicesListDetails({ data: service }),
    );
  };
