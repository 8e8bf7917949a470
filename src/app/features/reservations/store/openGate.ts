import { QUVAServiceType } from '@/features/booking/services/quvaRecords';
import { quvaService } from '@/features/booking/services/quvaService';
import { smsService } from '@/features/carLocation/services/smsAPI';
import { getCarLocationMessage } from '@/features/carLocation/store/saveCarLocation';
import { storeCarLocationThunks } from '@/features/carLocation/store/storeCarLocationThunks';
import { navigateQUVABookingOpenGateCamera, navigateQUVABookingOpenGateResult } from '@/navigation/navigate';
import type { ParamsOf } from '@/navigation/routeParams';
import { showGenericErrorDialog } from '@/notices/dialogs';
import type { StoreTask } from '@/store/appStore';
import { DataSelectors } from '@/store/data/dataSlice';
import type { QUVAUnit } from '@/store/quva/bookingRecords';
import type { ParkingQRCode } from '@/store/storeCarLocation/carLocationRecords';
import { UserSelectors } from '@/store/user/userSlice';

type Opening = ParamsOf<'QUVABookingOpenGateCamera'>;

/** What hangs on the pillar beside a parking spot. */
const findParkingQRCode =
  ({ mapId }: QUVAUnit): StoreTask<Promise<ParkingQRCode | undefined>> =>
  async (dispatch, getState) => {
    const stored = DataSelectors.parkingQRCodes(getState());
    const codes = stored?.length ? stored : (await dispatch(storeCarLocationThunks.fetchParkingQRCodes())).data;
    return codes?.find(({ QRCodeId }) => QRCodeId === mapId);
  };

/**
 * Behind the barrier the visitor has to find the spot: the way there comes by SMS. Without a number or a known spot there
 * is nothing to send, and the open barrier speaks for itself.
 */
const sendOpenParkingGateSMS =
  ({ navigationCallbackKey, navigationCallbackParams, booking }: Opening): StoreTask<Promise<void>> =>
  async (dispatch, getState) => {
    const result = { navigationCallbackKey, navigationCallbackParams };
    const { countryCode, phoneNumber } = UserSelectors.user(getState()) ?? {};
    if (!phoneNumber) return;
    try {
      const code = await dispatch(findParkingQRCode(booking.unit));
      if (!code) return;
      void smsService.sendSMS(`${countryCode ?? ''}${phoneNumber}`, getCarLocationMessage(getState(), code));
      navigateQUVABookingOpenGateResult({ ...result, success: true });
    } catch {
      navigateQUVABookingOpenGateResult({ ...result, success: false });
    }
  };

let isOpening = false;

const openParkingGate =
  (opening: Opening): StoreTask<Promise<void>> =>
  async (dispatch) => {
    // Nothing covers the screen meanwhile, and a second car could slip through.
    if (isOpening) return;
    isOpening = true;
    const { isSuccessful } = await quvaService.openParkingGate(opening.booking.uuid);
    isOpening = false;
    if (isSuccessful) await dispatch(sendOpenParkingGateSMS(opening));
    else dispatch(showGenericErrorDialog());
  };

/** Barriers are opened by the back end, locks by who scans their code. Answers whether there was anything to open. */
export const openGate =
  (opening: Opening): StoreTask<boolean> =>
  (dispatch) => {
    switch (opening.booking.unit.zone.service.type) {
      case QUVAServiceType.PARKING:
        void dispatch(openParkingGate(opening));
        return true;
      case QUVAServiceType.LOCK:
        navigateQUVABookingOpenGateCamera(opening);
        return true;
      default:
        return false;
    }
  };
