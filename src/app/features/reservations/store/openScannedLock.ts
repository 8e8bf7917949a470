import { navigateQUVABookingOpenGate } from '@/navigation/navigate';
import { returnHere } from '@/navigation/returnHere';
import type { ParamsOf } from '@/navigation/routeParams';
import { showErrorDialog } from '@/notices/dialogs';
import { getText } from '@/services/useText';
import type { StoreTask } from '@/store/appStore';
import { DialogSelectors } from '@/store/dialog/dialogSlice';

import { readUnitCode } from '../services/bookingWindow';
import { getZoneTextKey } from '../services/serviceTexts';

/** What the camera does with a code. It goes on reading, also while the visitor reads a dialog. */
export const openScannedLock =
  (code: string, params: ParamsOf<'QUVABookingOpenGateCamera'>): StoreTask<void> =>
  (dispatch, getState) => {
    if (DialogSelectors.isShowingDialog(getState())) return;
    const { quvaConfigType, booking, navigationCallbackKey, navigationCallbackParams } = params;
    const match = readUnitCode(code, booking.unit.id);
    if (match) {
      navigateQUVABookingOpenGate({
        navigationCallbackKey,
        // A second try after a wrong PIN starts at the camera.
        navigationCallbackParams: match === 'same' ? returnHere().navigationCallbackParams : navigationCallbackParams,
        quvaConfigType,
        booking,
        openLock: true,
      });
      return;
    }
    const key = getZoneTextKey(quvaConfigType, 'open_gate_camera_invalid_error_dialog_description_label');
    dispatch(showErrorDialog(null, key && getText(getState(), key)));
  };
