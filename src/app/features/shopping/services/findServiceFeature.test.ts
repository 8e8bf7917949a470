/*
 * Runs findServiceFeature on the real store, filled with a small configuration before each case.
 * The cases cover the order of asking, the strict comparison of ids, missing sections and nested
 * ones.
 */
import { appStore } from '@/store/appStore';
import { ConfigActions } from '@/store/config/configSlice';
import { QUVAConfigType } from '@/store/config/configTypes';
import type { RemoteConfiguration } from '@/store/config/remoteConfiguration';

import { findServiceFeature, type ServiceFeature } from './findServiceFeature';

const { PARKING_SPOT, PERSONAL_SHOPPER, PERSONAL_SHOPPER_PREMIUM, QUEUE_CHRISTMAS, MEETING_PODS } = QUVAConfigType;

beforeEach(() => {
  // Id 1 stands in two sections, so only the order can decide. meeting_pods holds a string, and
  // co_working has no id at all.
  const document = {
    store_car_location: { shopping_service_id: 1 },
    parking_spot: { shopping_service_id: 1 },
    meeting_pods: { shopping_service_id: '2' },
    co_working: {},
    personal_shopper: { shopping_service_id: 3, premium: { shopping_service_id: 4 } },
    queue_christmas: { shopping_service_id: 5 },
  };
  appStore.dispatch(ConfigActions.setFirebaseConfig(document as unknown as RemoteConfiguration));
});

// The first two rows swap the order and get the other feature. The number 2 does not match '2'. An
// undefined id must match nothing, though co_working's missing id is undefined too. Ids 3 and 4
// tell the personal shopper from its nested premium section.
it.each<[number | undefined, ServiceFeature[], ServiceFeature | undefined]>([
  [1, ['STORE_CAR_LOCATION', PARKING_SPOT], 'STORE_CAR_LOCATION'],
  [1, [PARKING_SPOT, 'STORE_CAR_LOCATION'], PARKING_SPOT],
  [2, [MEETING_PODS], undefined],
  [undefined, [QUVAConfigType.CO_WORKING, QUVAConfigType.OBRU, 'BOOK_BABY_STROLLER'], undefined],
  [3, [PERSONAL_SHOPPER_PREMIUM, PERSONAL_SHOPPER], PERSONAL_SHOPPER],
  [4, [PERSONAL_SHOPPER, PERSONAL_SHOPPER_PREMIUM], PERSONAL_SHOPPER_PREMIUM],
  [5, [QUVAConfigType.CHRISTMAS, QUEUE_CHRISTMAS], QUEUE_CHRISTMAS],
])('service %s, asked for %j, stands for %s', (id, order, expected) => {
  expect(findServiceFeature(appStore.getState(), id, order)).toBe(expected);
});
