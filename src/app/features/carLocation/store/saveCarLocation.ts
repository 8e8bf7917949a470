import { navigateStoreCarLocationSavedLocation } from '@/navigation/navigate';
import { navigationService } from '@/navigation/navigationService';
import { showErrorDialog, showGenericErrorDialog } from '@/notices/dialogs';
import { fillPlaceholders } from '@/services/texts';
import type { RootState, StoreTask } from '@/store/appStore';
import { ConfigSelectors } from '@/store/config/configSlice';
import { LocalStorage } from '@/store/storage/LocalStorage';
import type { ParkingQRCode } from '@/store/storeCarLocation/carLocationRecords';
import { StoreCarLocationActions } from '@/store/storeCarLocation/storeCarLocationSlice';
import { UserSelectors } from '@/store/user/userSlice';

import { smsService } from '../services/smsAPI';

/** Where the car is, in words, and the link that shows the way there. */
export const getCarLocationMessage = (
  state: RootState,
  { SMSText = '', mappedinLocationId }: Pick<ParkingQRCode, 'SMSText' | 'mappedinLocationId'>,
): string => {
  const link = ConfigSelectors.shoppingConfig(state)?.map_directions_to_url;
  return `${SMSText} ${fillPlaceholders(link, { locationId: mappedinLocationId })}`;
};

/** An SMS can take a while, and nothing holds the visitor back meanwhile. */
const hasLeftFlow = () => navigationService.getCurrentRoute()?.name.startsWith('StoreCarLocation') === false;

const save =
  (code: ParkingQRCode, recipient?: string): StoreTask<Promise<void>> =>
  async (dispatch, getState) => {
    await LocalStorage.storeCarLocation(code, new Date(), UserSelectors.user(getState())?.id ?? '');
    dispatch(StoreCarLocationActions.set(code));
    if (recipient !== undefined) {
      const { isSuccessful, message } = await smsService.sendSMS(recipient, getCarLocationMessage(getState(), code));
      if (!isSuccessful) {
        dispatch(StoreCarLocationActions.clear());
        dispatch(showErrorDialog(null, message));
        return;
      }
    }
    if (!hasLeftFlow()) navigateStoreCarLocationSavedLocation();
  };

let isSaving = false;

/**
 * Keeps the car's place on the phone and, with a recipient, sends it there too. One save at a time: a second press would
 * send a second SMS, and a failure of that one would take back the place that the visitor believes saved.
 */
export const saveCarLocation =
  (code: ParkingQRCode, recipient?: string): StoreTask<Promise<void>> =>
  async (dispatch) => {
    if (isSaving) return;
    isSaving = true;
    try {
      await dispatch(save(code, recipient));
    } catch {
      dispatch(showGenericErrorDialog());
    } finally {
      isSaving = false;
    }
  };
