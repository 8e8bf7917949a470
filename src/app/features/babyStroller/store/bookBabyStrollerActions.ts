import { registerPhoneContact } from '@/features/userAuth/store/registerPhoneContact';
import {
  navigateBookBabyStrollerCamera,
  navigateBookBabyStrollerForm,
  navigateBookBabyStrollerOnboarding,
  navigateUserAuthLogin,
} from '@/navigation/navigate';
import { navigationCallbackTo } from '@/navigation/navigationCallback';
import { checkNetworkConnection } from '@/notices/checkNetworkConnection';
import { showGenericErrorDialog } from '@/notices/dialogs';
import { underLoading } from '@/notices/underLoading';
import type { APIResponse } from '@/services/apiResponse';
import type { StoreTask } from '@/store/appStore';
import { DialogSelectors } from '@/store/dialog/dialogSlice';
import { LoadingSelectors } from '@/store/loading/loadingSlice';
import { LoadingTypes } from '@/store/loading/loadingTypes';
import { LocalStorage } from '@/store/storage/LocalStorage';
import { UserSelectors } from '@/store/user/userSlice';

import { automatedLocksService } from '../services/automatedLocksService';

/** The lock that a station's code belongs to; what a failure means is the caller's. */
export const decodeBookBabyStrollerQRCode = (qrText: string): StoreTask<Promise<APIResponse<{ lockId: string }>>> =>
  underLoading(() => automatedLocksService.decodeQRCode(qrText));

/** After the sign-in the visitor is at the camera. */
export const signInForBabyStroller = (): void => navigateUserAuthLogin(navigationCallbackTo('baby_stroller'));

/** Starts the borrowing of a pushchair from anywhere in the app. */
export const startBookBabyStrollerFlowFromInside = (): StoreTask<Promise<void>> => async (_, getState) => {
  if (!(await LocalStorage.getBabyStrollerOnboardingShownState())) {
    navigateBookBabyStrollerOnboarding();
  } else if (UserSelectors.isUserLogged(getState())) {
    navigateBookBabyStrollerCamera();
  } else {
    signInForBabyStroller();
  }
};

/** What the camera does with a code: it stays in view while the visitor reads a dialog or waits for the answer. */
export const openScannedStation =
  (qrText: string): StoreTask<void> =>
  (dispatch, getState) => {
    const state = getState();
    if (DialogSelectors.isShowingDialog(state) || LoadingSelectors.isLoading(state, LoadingTypes.APP)) return;
    const decode = async () => {
      const { isSuccessful, data } = await dispatch(decodeBookBabyStrollerQRCode(qrText));
      if (isSuccessful && data) navigateBookBabyStrollerForm({ lockId: data.lockId });
      else dispatch(showGenericErrorDialog());
    };
    dispatch(checkNetworkConnection(() => void decode()));
  };

export const registBookBabyStrollConsent = registerPhoneContact;
