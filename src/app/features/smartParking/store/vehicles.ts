import { showErrorDialog } from '@/notices/dialogs';
import { isAnswerLost, isRefused } from '@/services/apiResponse';
import { askRepeatedly } from '@/services/askRepeatedly';
import { getText } from '@/services/useText';
import type { RootState, StoreTask } from '@/store/appStore';
import { SmartParkingActions, SmartParkingSelectors } from '@/store/smartParking/smartParkingSlice';
import { LocalStorage } from '@/store/storage/LocalStorage';

import type { BillingData, LicensePlateData } from '../routeParams';
import { isSamePlate } from '../services/numberPlates';
import { smartParkingService } from '../services/smartParkingService';
import { fetchVisitorBillingData, fetchVisitorLicensePlates, getVisitorId } from './fetchParkingData';
import { findVisitor } from './findVisitor';
import { readUnfinishedRegistration } from './registration';

export type Vehicle = Omit<LicensePlateData, 'uuid'>;

/** What came of a car's registration: a refusal is about its plate, a failure is not. */
export type VehicleOutcome = 'registered' | 'refused' | 'failed';

/** Whether the car park would know this car at the barrier. */
export const isRegistered = (state: RootState, plate: string): boolean =>
  SmartParkingSelectors.licensePlates(state)?.some(({ plateNumber }) => isSamePlate(plateNumber, plate)) === true;

/**
 * Registers who gets the visitor's invoices. After a lost answer the data are sent again only where the car park does not
 * have them: it would keep them twice.
 */
const registerBilling =
  (visitorId: string, billing: BillingData): StoreTask<Promise<void>> =>
  async (dispatch, getState) => {
    const send = async () =>
      !isAnswerLost(await smartParkingService.createVisitorBillingProfiles({ visitorId, data: billing }));
    const { vatNumber, profileType } = billing;
    let looks = 0;
    const lookOrSend = async () => {
      looks += 1;
      const { isSuccessful, data } = await smartParkingService.getVisitorBillingProfiles({ visitorId });
      // Nobody else's session may send them.
      if (getVisitorId(getState()) !== visitorId) return true;
      if (!isSuccessful) return false;
      if (data?.some((kept) => kept.vatNumber === vatNumber && kept.profileType === profileType)) return true;
      // At the first look what was sent may still be on its way.
      return looks > 1 && send();
    };
    if (!(await send())) await askRepeatedly(lookOrSend, Boolean);
    await dispatch(fetchVisitorBillingData());
  };

/**
 * Registers a car and, with the first one, who gets its invoices. Only when the car park has the car, what was typed at the
 * first registration is done with; nobody waits for the invoices.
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
    if (billing) void dispatch(registerBilling(visitorId, billing));
    return 'registered';
  };

/** Registers a car of who takes part already. The first one may be what an unfinished registration lacks. */
export const addVehicle =
  (vehicle: Vehicle): StoreTask<Promise<VehicleOutcome>> =>
  async (dispatch) => {
    const unfinished = await dispatch(readUnfinishedRegistration());
    const outcome = await dispatch(registerVehicle(vehicle, unfinished?.billingData));
    if (outcome === 'registered') await dispatch(fetchVisitorLicensePlates());
    return outcome;
  };

/** Takes a car out of the car park's list; tells whether it is gone. */
export const removeVehicle =
  (visitorId: string, uuid: string): StoreTask<Promise<boolean>> =>
  async (dispatch, getState) => {
    const answer = await smartParkingService.deleteVisitorLicensePlate({ visitorId, uuid });
    const isAccepted = answer.isSuccessful && !!answer.data;
    const isLost = isAnswerLost(answer);
    if (isAccepted || isLost) await dispatch(fetchVisitorLicensePlates());
    const isUnlisted = SmartParkingSelectors.licensePlates(getState())?.every((plate) => plate.uuid !== uuid);
    if (!isAccepted && !(isLost && isUnlisted)) {
      dispatch(showErrorDialog(null, getText(getState(), 'smart_parking_license_plate_removal_error')));
      return false;
    }
    return true;
  };
