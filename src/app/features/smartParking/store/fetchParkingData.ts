import type { APIResponse } from '@/services/apiResponse';
import type { AppDispatch, RootState, StoreTask } from '@/store/appStore';
import { ConfigSelectors } from '@/store/config/configSlice';
import { ParkingSessionState } from '@/store/quva/paymentTypes';
import { QUVAActions, QUVASelectors } from '@/store/quva/quvaSlice';
import type { ParkingSession } from '@/store/smartParking/parkingRecords';
import { SmartParkingActions } from '@/store/smartParking/smartParkingSlice';
import { UserSelectors } from '@/store/user/userSlice';

import { smartParkingService } from '../services/smartParkingService';
import { findVisitor } from './findVisitor';

/** The car park as the back end calls it. */
export const getParkingServiceId = (state: RootState): string =>
  ConfigSelectors.smartParkingConfig(state)?.service_uuid ?? '';

/** Who is signed in, as the car park knows them; nothing for a guest. */
export const getVisitorId = (state: RootState): string | undefined =>
  UserSelectors.isUserLogged(state) ? QUVASelectors.visitor(state)?.uuid || undefined : undefined;

/**
 * Loads one of the visitor's lists and puts it in place of the one before. A failure leaves that as it is. So does an
 * answer for somebody who has left meanwhile, and one that an answer to a later request has overtaken. Tells whether the
 * back end has answered: to some of its calls it has nothing to say for who has nothing there.
 */
const listFetcher = <Entry, Arguments extends unknown[]>(
  fetchList: (visitorId: string, ...args: Arguments) => Promise<APIResponse<Entry[]>>,
  keep: (dispatch: AppDispatch, list: Entry[]) => void,
) => {
  let started = 0;
  let landed = 0;
  return (...args: Arguments): StoreTask<Promise<boolean>> =>
    async (dispatch, getState) => {
      const visitorId = getVisitorId(getState());
      if (!visitorId) return false;
      started += 1;
      const own = started;
      const { isSuccessful, data } = await fetchList(visitorId, ...args);
      if (isSuccessful && data && own >= landed && getVisitorId(getState()) === visitorId) {
        landed = own;
        keep(dispatch, data);
      }
      return isSuccessful;
    };
};

export const fetchVisitorLicensePlates = listFetcher(
  (visitorId) => smartParkingService.getVisitorLicensePlates({ visitorId }),
  (dispatch, plates) => dispatch(SmartParkingActions.setLicensePlates(plates)),
);

export const fetchVisitorBillingData = listFetcher(
  (visitorId) => smartParkingService.getVisitorBillingProfiles({ visitorId }),
  (dispatch, profiles) => dispatch(SmartParkingActions.setBillingData(profiles)),
);

export const fetchVisitorPaymentMethods = listFetcher(
  (visitorId) => smartParkingService.fetchPaymentMethods({ visitorId }),
  (dispatch, methods) => dispatch(SmartParkingActions.setPaymentMethods(methods)),
);

export const fetchRovantaCards = listFetcher(
  (visitorId) => smartParkingService.fetchRovantaCards({ visitorId }),
  (dispatch, cards) => dispatch(SmartParkingActions.setRovantaCards(cards)),
);

/** The session that a screen shows ends when no car is parked any more; until then it stays as it was chosen. */
export const fetchParkingSessions = listFetcher<ParkingSession, [serviceId: string]>(
  (visitorId, serviceId) => smartParkingService.getParkingSessions({ serviceId, visitorId }),
  (dispatch, sessions) => {
    if (!sessions.some(({ state }) => state === ParkingSessionState.ONGOING)) {
      dispatch(QUVAActions.setOngoingParking(null));
    }
    dispatch(SmartParkingActions.setParkingSession(sessions));
  },
);

/** The sessions of this centre's car park. */
export const refreshParkingSessions = (): StoreTask<Promise<unknown>> => (dispatch, getState) =>
  dispatch(fetchParkingSessions(getParkingServiceId(getState())));

/** All that follows from a new payment method, one after the other. */
export const refreshParkingData = (): StoreTask<Promise<void>> => async (dispatch) => {
  await dispatch(fetchVisitorLicensePlates());
  await dispatch(fetchVisitorPaymentMethods());
  await dispatch(refreshParkingSessions());
  await dispatch(fetchVisitorBillingData());
};

/** Asks for everything that the dashboard shows, at once; each list shows when it is there. Ends with the cars. */
export const loadDashboard = (): StoreTask<Promise<void>> => async (dispatch) => {
  await dispatch(findVisitor());
  const plates = dispatch(fetchVisitorLicensePlates());
  void dispatch(fetchVisitorBillingData());
  void dispatch(refreshParkingSessions());
  void dispatch(fetchVisitorPaymentMethods());
  void dispatch(fetchRovantaCards());
  await plates;
};
