import {
  navigateSmartParkingDashboard,
  navigateSmartParkingOnboarding,
  navigateSmartParkingRegisterData,
} from '@/navigation/navigate';
import { showLoginBaseModal } from '@/notices/baseModals';
import { checkNetworkConnection } from '@/notices/checkNetworkConnection';
import { showGenericErrorDialog } from '@/notices/dialogs';
import { underLoading } from '@/notices/underLoading';
import type { StoreTask } from '@/store/appStore';
import { QUVAConfigType } from '@/store/config/configTypes';
import type { SmartParkingRegisterState } from '@/store/smartParking/parkingRecords';
import { SmartParkingSelectors } from '@/store/smartParking/smartParkingSlice';
import { LocalStorage } from '@/store/storage/LocalStorage';
import { attempt } from '@/store/storage/storedValues';
import { UserSelectors } from '@/store/user/userSlice';

import { findUsableMethod, isActive } from '../services/paymentMethods';
import { fetchVisitorLicensePlates, fetchVisitorPaymentMethods } from './fetchParkingData';
import { findVisitor } from './findVisitor';
import { isRegisteredHere, storeRegisterState } from './registerState';
import { readUnfinishedRegistration } from './registration';

/**
 * Looks once more whether who is signed in takes part already, where the lists cannot tell: the start may have failed to
 * load them, and a method may have been approved since. A second registration would make a second payment method. Answers
 * false while nobody can tell.
 */
const completeLists =
  (registerState: SmartParkingRegisterState | null): StoreTask<Promise<boolean>> =>
  async (dispatch, getState) => {
    const state = getState();
    if (!UserSelectors.isUserLogged(state) || isRegisteredHere(registerState, UserSelectors.user(state))) return true;
    const areLoaded = SmartParkingSelectors.licensePlates(state) && SmartParkingSelectors.paymentMethods(state);
    if (areLoaded && !(await dispatch(readUnfinishedRegistration()))) return true;
    const answered = await dispatch(
      underLoading(async () => {
        await dispatch(findVisitor());
        return Promise.all([dispatch(fetchVisitorLicensePlates()), dispatch(fetchVisitorPaymentMethods())]);
      }),
    );
    return answered.every(Boolean);
  };

/**
 * Opens the form for who is new. While nobody can tell, the visitor may take part already: the form would make the same
 * payment method again.
 */
const openRegistration =
  (isKnown: boolean): StoreTask<void> =>
  (dispatch) => {
    if (isKnown) navigateSmartParkingRegisterData();
    else dispatch(showGenericErrorDialog());
  };

/** The one way into smart parking: it leads to what the visitor has to do next. */
export const handleSmartParkingNavigation = (): StoreTask<Promise<void>> => async (dispatch, getState) => {
  const isOnboarded = await LocalStorage.getQUVAOnboardingShownState(QUVAConfigType.SMART_PARKING);
  const registerState = await LocalStorage.getUserRegisterSmartParkingState();
  const isKnown = !isOnboarded || (await dispatch(completeLists(registerState)));

  const state = getState();
  const isSignedIn = UserSelectors.isUserLogged(state);
  const user = UserSelectors.user(state);
  const hasPlate = Boolean(SmartParkingSelectors.licensePlates(state)?.length);
  const hasActiveMethod = Boolean(SmartParkingSelectors.paymentMethods(state)?.some(isActive));

  dispatch(
    checkNetworkConnection(() => {
      if (!isOnboarded) {
        dispatch(navigateSmartParkingOnboarding({}));
      } else if (!isSignedIn) {
        dispatch(showLoginBaseModal('smart_parking'));
      } else if (!isRegisteredHere(registerState, user) && !hasPlate && !hasActiveMethod) {
        dispatch(openRegistration(isKnown));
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
  const isKnown = await dispatch(completeLists(registerState));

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
        dispatch(openRegistration(isKnown));
      } else {
        navigateSmartParkingDashboard({});
      }
    }),
  );
};
