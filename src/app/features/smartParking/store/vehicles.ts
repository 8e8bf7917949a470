import { showErrorDialog } from '@/notices/dialogs';
import { isRefused } from '@/services/apiResponse';
import { getText } from '@/services/useText';
import type { RootState, StoreTask } from '@/store/appStore';
import { SmartParkingActions, SmartParkingSelectors } from '@/store/smartParking/smartParkingSlice';
import { LocalStorage } from '@/store/storage/LocalStorage';

import type { BillingData, LicensePlateData } from '../routeParams';
import { isSamePlate } from '../services/numberPlates';
import { smartParkingService } from '../services/smartParkingService';
import { fetchVisitorBillingData, fetchVisitorLicensePlates } from './fetchParkingData';
import { findVisitor } from './findVisitor';
import { readUnfinishedRegistration } from './registration';

export type Vehicle = Omit<LicensePlateData, 'uuid'>;

/** What came of a car's registration: a refusal is about its plate, a failure is not. */
export type VehicleOutcome = 'registered' | 'refused' | 'failed';

/** Whether the car park would know this car at the barrier. */
export const isRegistered = (state: RootState, plate: string): boolean =>
  SmartParkingSelectors.licensePlates(state)?.some(({ plateNumber }) => isSamePlate(plateNumber, plate)) === true;

/**
 * Registers a car and, with the first one, who gets its invoices. Only when the car park has the car, what was typed at the
 * first registration is done with.
 */
export const registerVehicle =
  ({ plateNumber, countryCode, name }: Vehicle, billing?: BillingData): StoreTask<Promise<VehicleOutcome>> =>
  async (dispatch, getState) => {
    const visitorId = (await dispatch(findVisitor()))?.uuid;
    if (!visitorId) return 'failed';
    const result = await smartParkingService.createVisitorLicensePlates({ visitorId, plateNumber, countryCode, name });
    if (result.isSuccessful && result.data) {
      const others = SmartParkingSelectors.licensePlates(getState()) ?? [];
      dispatch(SmartParkingActions.setLicensePlates([...others, result.data]));
    } else {
      // This or an earlier call may have registered the car although its answer was lost.
      await dispatch(fetchVisitorLicensePlates());
      if (!isRegistered(getState(), plateNumber)) return isRefused(result) ? 'refused' : 'failed';
    }
    void LocalStorage.removeUserSmartParkingDataRegister();
    if (billing) await smartParkingService.createVisitorBillingProfiles({ visitorId, data: billing });
    return 'registered';
  };

/** Registers a car of who takes part already. The first one may be what an unfinished registration lacks. */
export const addVehicle =
  (vehicle: Vehicle): StoreTask<Promise<VehicleOutcome>> =>
  async (dispatch) => {
    const unfinished = await dispatch(readUnfinishedRegistration());
    const outcome = await dispatch(registerVehicle(vehicle, unfinished?.billingData));
    if (outcome === 'registered') {
      if (unfinished) void dispatch(fetchVisitorBillingData());
      await dispatch(fetchVisitorLicensePlates());
    }
    return outcome;
  };

/** Takes a car out of the car park's list; tells whether it is gone. */
export const removeVehicle =
  (visitorId: string, uuid: string): StoreTask<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { isSuccessful, data } = await smartParkingService.deleteVisitorLicensePlate({ visitorId, uuid });
    if (!isSuccessful || !data) {
      dispatch(showErrorDialog(null, getText(getState(), 'smart_parking_license_plate_removal_error')));
      return false;
    }
    await dispatch(fetchVisitorLicensePlates());
    return true;
  };
