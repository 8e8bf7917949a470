import { showGenericErrorDialog } from '@/notices/dialogs';
import type { APIResponse } from '@/services/apiResponse';
import type { StoreTask } from '@/store/appStore';
import { QUVAConfigType } from '@/store/config/configTypes';
import { QUVASelectors } from '@/store/quva/quvaSlice';
import { SmartParkingActions, SmartParkingSelectors } from '@/store/smartParking/smartParkingSlice';
import { LocalStorage } from '@/store/storage/LocalStorage';
import { attempt } from '@/store/storage/storedValues';

import { isActive } from '../services/paymentMethods';
import { smartParkingService } from '../services/smartParkingService';
import { fetchVisitorLicensePlates, fetchVisitorPaymentMethods } from './fetchParkingData';
import { storeRegisterState } from './registerState';

const haveAllWorked = async (calls: Promise<APIResponse>[]): Promise<boolean> =>
  (await Promise.all(calls)).every(({ isSuccessful, data }) => isSuccessful && data !== undefined && data !== null);

/**
 * Takes the visitor's cars and the method that pays for them out of the car park, and with them what the device knows of
 * it. Tells whether that is done; what failed can be tried again.
 */
export const leaveSmartParking = (): StoreTask<Promise<boolean>> => async (dispatch, getState) => {
  const visitorId = QUVASelectors.visitor(getState())?.uuid;
  if (!visitorId) return false;

  // Of an attempt that failed half-way something may be gone already, and what is gone cannot be deleted.
  await Promise.all([dispatch(fetchVisitorLicensePlates()), dispatch(fetchVisitorPaymentMethods())]);
  const plates = SmartParkingSelectors.licensePlates(getState()) ?? [];
  const methods = (SmartParkingSelectors.paymentMethods(getState()) ?? []).filter(
    (method) => isActive(method) && method.default === true,
  );
  const isGone =
    (await haveAllWorked(
      plates.map(({ uuid }) => smartParkingService.deleteVisitorLicensePlate({ visitorId, uuid })),
    )) &&
    (await haveAllWorked(methods.map(({ uuid }) => smartParkingService.deletePaymentMethod({ visitorId, uuid }))));
  if (!isGone) {
    dispatch(showGenericErrorDialog());
    return false;
  }

  void attempt(LocalStorage.storeQUVAOnboardingShownState(QUVAConfigType.SMART_PARKING, false));
  dispatch(storeRegisterState(false));
  dispatch(SmartParkingActions.clearSmartParking());
  return true;
};
