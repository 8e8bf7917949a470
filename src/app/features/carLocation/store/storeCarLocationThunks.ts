import { underLoading } from '@/notices/underLoading';
import type { APIResponse } from '@/services/apiResponse';
import type { StoreTask } from '@/store/appStore';
import { DataActions } from '@/store/data/dataSlice';
import type { ParkingQRCode } from '@/store/storeCarLocation/carLocationRecords';

import { parkingQRCodesService } from '../services/parkingQRCodesService';

export const storeCarLocationThunks = {
  /** Asks for the codes of the car park under the app's loading overlay and keeps them; a failure is the caller's. */
  fetchParkingQRCodes: (): StoreTask<Promise<APIResponse<ParkingQRCode[]>>> => async (dispatch) => {
    const result = await dispatch(underLoading(parkingQRCodesService.fetchParkingQRCodes));
    if (result.isSuccessful && result.data) dispatch(DataActions.setParkingQRCodes(result.data));
    return result;
  },
};
