import { navigateStoreCarLocationSavedLocation } from '@/navigation/navigate';
import { navigationService } from '@/navigation/navigationService';
import { showErrorDialog, showGenericErrorDialog } from '@/notices/dialogs';
import { dayjs } from '@/services/dates';
import { latestOnly } from '@/services/latestOnly';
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

/** An SMS can take a while, and nothing holds the visitor back meanwhile: they may have gone on to another pillar. */
const isOnFormOf = ({ QRCodeId }: ParkingQRCode) => {
  const params = navigationService.getCurrentRoute()?.params as { selectedParkingQRCode?: ParkingQRCode } | undefined;
  return params?.selectedParkingQRCode?.QRCodeId === QRCodeId;
};

/** The date says when the list was loaded; a form left open since then would have the car forgotten within a minute. */
const dateAnew = (code: ParkingQRCode): ParkingQRCode =>
  dayjs(code.date).isBefore(dayjs(), 'day') ? { ...code, date: dayjs().format() } : code;

const save =
  (code: ParkingQRCode, recipient: string | undefined, isLatest: () => boolean): StoreTask<Promise<void>> =>
  async (dispatch, getState) => {
    await LocalStorage.storeCarLocation(code, new Date(), UserSelectors.user(getState())?.id ?? '');
    dispatch(StoreCarLocationActions.set(code));
    if (recipient !== undefined) {
      const { isSuccessful, message } = await smsService.sendSMS(recipient, getCarLocationMessage(getState(), code));
      if (!isSuccessful) {
        if (isLatest()) dispatch(StoreCarLocationActions.clear());
        dispatch(showErrorDialog(null, message));
        return;
      }
    }
    if (isLatest() && isOnFormOf(code)) navigateStoreCarLocationSavedLocation();
  };

const startSave = latestOnly();
let pillarBeingSaved: string | undefined;

/**
 * Keeps the car's place on the phone and, with a recipient, sends it there too. A second press would send a second SMS,
 * and a failure of that one would take back the place that the visitor believes saved; another pillar counts at once.
 */
export const saveCarLocation =
  (code: ParkingQRCode, recipient?: string): StoreTask<Promise<void>> =>
  async (dispatch) => {
    if (pillarBeingSaved === code.QRCodeId) return;
    const isLatest = startSave();
    pillarBeingSaved = code.QRCodeId;
    try {
      await dispatch(save(dateAnew(code), recipient, isLatest));
    } catch {
      dispatch(showGenericErrorDialog());
    } finally {
      if (isLatest()) pillarBeingSaved = undefined;
    }
  };
