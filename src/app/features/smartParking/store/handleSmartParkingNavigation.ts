import {
  navigateSmartParkingDashboard,
  navigateSmartParkingOnboarding,
  navigateSmartParkingRegisterData,
} from '@/navigation/navigate';
import { showLoginBaseModal } from '@/notices/baseModals';
import { checkNetworkConnection } from '@/notices/checkNetworkConnection';
import type { StoreTask } from '@/store/appStore';
import { QUVAConfigType } from '@/store/config/configTypes';
import { SmartParkingSelectors } from '@/store/smartParking/smartParkingSlice';
import { LocalStorage } from '@/store/storage/LocalStorage';
import { attempt } from '@/store/storage/storedValues';
import { UserSelectors } from '@/store/user/userSlice';

import { findUsableMethod, isActive } from '../services/paymentMethods';
import { isRegisteredHere, storeRegisterState } from './registerState';

/** The one way into smart parking: it leads to what the visitor has to do next. */
export const handleSmartParkingNavigation = (): StoreTask<Promise<void>> => async (dispatch, getState) => {
  const state = getState();
  const isSignedIn = UserSelectors.isUserLogged(state);
  const user = UserSelectors.user(state);
  const hasPlate = Boolean(SmartParkingSelectors.licensePlates(state)?.length);
  const hasActiveMethod = Boolean(SmartParkingSelectors.paymentMethods(state)?.some(isActive));

  const isOnboarded = await LocalStorage.getQUVAOnboardingShownState(QUVAConfigType.SMART_PARKING);
  const registerState = await LocalStorage.getUserRegisterSmartParkingState();

  dispatch(
    checkNetworkConnection(() => {
      if (!isOnboarded) {
        dispatch(navigateSmartParkingOnboarding({}));
      } else if (!isSignedIn) {
        dispatch(showLoginBaseModal('smart_parking'));
      } else if (!isRegisteredHere(registerState, user) && !hasPlate && !hasActiveMethod) {
        navigateSmartParkingRegisterData();
      } else {
        dispatch(storeRegisterState(true));
        navigateSmartParkingDashboard({});
      }
    }),
  );
};

/** The end of the introduction, whichever way it was left. Here only the method that pays for parking counts. */
export const finishSmartParkingOnboarding = (): StoreTask<Promise<void>> => async (dispatch, getState) => {
  void attempt(LocalStorage.storeQUVAOnboardingShownState(QUVAConfigType.SMART_PARKING, true));
  const registerState = await LocalStorage.getUserRegisterSmartParkingState();

  dispatch(
    checkNetworkConnection(() => {
      const state = getState();
      if (!UserSelectors.isUserLogged(state)) {
        dispatch(showLoginBaseModal('smart_parking'));
      } else if (
        !isRegisteredHere(registerState, UserSelectors.user(state)) &&
        !SmartParkingSelectors.licensePlates(state)?.length &&
        !findUsableMethod(SmartParkingSelectors.paymentMethods(state))
      ) {
        navigateSmartParkingRegisterData();
      } else {
        navigateSmartParkingDashboard({});
      }
    }),
  );
};
