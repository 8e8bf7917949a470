import { showErrorDialog } from '@/notices/dialogs';
import { getText } from '@/services/useText';
import type { StoreTask } from '@/store/appStore';

import { smartParkingService } from '../services/smartParkingService';
import { fetchVisitorLicensePlates } from './fetchParkingData';

/** Registers a car; tells whether the car park took it. */
export const addVehicle =
  (visitorId: string, plateNumber: string, countryCode: string, name: string): StoreTask<Promise<boolean>> =>
  async (dispatch) => {
    const result = await smartParkingService.createVisitorLicensePlates({ visitorId, plateNumber, countryCode, name });
    if (!result.isSuccessful || !result.data) return false;
    await dispatch(fetchVisitorLicensePlates());
    return true;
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
