/*
 * Asks the back end to refresh the authorization of one payment method and returns the state it
 * reports, without writing anything to the store. The visitor comes from the store, so the caller
 * passes only the id of the method.
 */
import type { StoreTask } from '@/store/appStore';
import { QUVASelectors } from '@/store/quva/quvaSlice';
import type { VisitorPaymentMethod } from '@/store/smartParking/parkingRecords';

import { smartParkingService } from '../services/smartParkingService';

interface MethodState {
  isSuccessful: boolean;
  /**
   * Absent when the answer holds no data.
   */
  state?: VisitorPaymentMethod['state'];
}

/** Asks whether the visitor has approved a payment method by now. */
export const readMethodState =
  (uuid: string): StoreTask<Promise<MethodState>> =>
  async (_dispatch, getState) => {
    const visitorId = QUVASelectors.visitor(getState())?.uuid ?? '';
    const { isSuccessful, data } = await smartParkingService.refreshAuthorizationStatusPaymentMethod({
      visitorId,
      uuid,
    });
    // Without a known visitor the result is a failure, whatever the answer to the request was.
    return { isSuccessful: isSuccessful && visitorId !== '', state: data?.state };
  };
