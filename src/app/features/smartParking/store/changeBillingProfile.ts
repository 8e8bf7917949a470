/*
 * Swaps the billing profile on the running session and puts the session from the answer into the
 * store, then has the session list loaded anew.
 */
import type { StoreTask } from '@/store/appStore';
import { QUVAActions, QUVASelectors } from '@/store/quva/quvaSlice';
import { SmartParkingSelectors } from '@/store/smartParking/smartParkingSlice';

import { smartParkingService } from '../services/smartParkingService';
import { refreshParkingSessions } from './fetchParkingData';

/** Lets the other of the visitor's profiles get the invoice of the running session. */
export const changeBillingProfile = (): StoreTask<Promise<void>> => async (dispatch, getState) => {
  const session = QUVASelectors.visitorOngoingParking(getState());
  if (!session) return;
  // Takes the first profile of a different type: for a session billed to a `personal` profile, the
  // first one that is not `personal`.
  const other = SmartParkingSelectors.billingData(getState())?.find(
    ({ profileType }) => profileType !== session.billingProfile?.profileType,
  );
  const { isSuccessful, data } = await smartParkingService.changeParkingSessionBillingProfile({
    uuid: session.uuid,
    billing_profile_uuid: other?.uuid ?? '',
  });
  // The car may have left meanwhile.
  if (isSuccessful && data && QUVASelectors.visitorOngoingParking(getState())?.uuid === session.uuid) {
    dispatch(QUVAActions.setOngoingParking(data));
  }
  // Runs after a failure too. It is not awaited, so callers get their promise back before the list
  // is renewed.
  void dispatch(refreshParkingSessions());
};
