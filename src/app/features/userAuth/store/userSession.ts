import { runUnseenFeatureTask } from '@/navigation/featureTasks';
import { latestOnly } from '@/services/latestOnly';
import { isSameId } from '@/services/texts';
import type { RootState, StoreTask } from '@/store/appStore';
import { AutomatedLocksActions } from '@/store/automatedLocks/automatedLocksSlice';
import { BaseModalActions, BaseModalSelectors } from '@/store/baseModal/baseModalSlice';
import { BaseModal } from '@/store/baseModal/baseModalTypes';
import { DealsAndRewardsActions } from '@/store/dealsAndRewards/dealsAndRewardsSlice';
import { QUVAActions } from '@/store/quva/quvaSlice';
import type { LoginUserResponse, User } from '@/store/user/userRecords';
import { SmartParkingActions } from '@/store/smartParking/smartParkingSlice';
import { LocalStorage } from '@/store/storage/LocalStorage';
import { attempt } from '@/store/storage/storedValues';
import { UserActions, UserSelectors } from '@/store/user/userSlice';

import { userService } from '../services/userService';
import { savedSignIn } from './savedSignIn';
import { putVisitorDataBack } from './visitorDataAside';

const getToken = (state: RootState) => UserSelectors.auth(state)?.token ?? '';

const startCouponFetch = latestOnly();

let startedUserFetches = 0;
let newestAnswered = 0;

/** Whether an answer for this account still concerns who is signed in. */
const isSignedIn = (state: RootState, accountId: string) =>
  UserSelectors.isUserLogged(state) && isSameId(UserSelectors.auth(state)?.id, accountId);

const persistUserState = (): StoreTask<Promise<void>> => (_dispatch, getState) =>
  attempt(LocalStorage.storeUserState(UserSelectors.state(getState())));

const updateUser =
  (user: User): StoreTask<Promise<void>> =>
  (dispatch) => {
    dispatch(UserActions.update(user));
    return dispatch(persistUserState());
  };

/** Reads the account again, and after it what the reservable services know of the visitor. */
const fetchUser = (): StoreTask<Promise<void>> => async (dispatch, getState) => {
  if (!UserSelectors.isUserLogged(getState())) return;
  startedUserFetches += 1;
  const own = startedUserFetches;
  const { isSuccessful, data: user } = await dispatch(userService.fetchUser(getToken(getState())));
  if (!isSuccessful || !user?.id || !isSignedIn(getState(), user.id)) return;

  // What was read before a change must not undo it; but it counts when a later request has failed.
  if (own > newestAnswered) {
    newestAnswered = own;
    await dispatch(updateUser(user));
  }
  await dispatch(runUnseenFeatureTask('fetchVisitor', UserSelectors.user(getState()) ?? user));
  await dispatch(runUnseenFeatureTask('fetchVisitorLicensePlates'));
  await dispatch(runUnseenFeatureTask('fetchVisitorPaymentMethods'));
};

const fetchUserCoupons = (): StoreTask<Promise<void>> => async (dispatch, getState) => {
  if (!UserSelectors.isUserLogged(getState())) return;
  const isCurrent = startCouponFetch(() => String(UserSelectors.auth(getState())?.id));
  const { isSuccessful, data: coupons } = await dispatch(userService.fetchUserCoupons(getToken(getState())));
  if (!isSuccessful || !coupons || !isCurrent()) return;

  dispatch(UserActions.setCoupons(coupons));
  await dispatch(persistUserState());
};

const fetchUserData = (): StoreTask<Promise<void>> => async (dispatch, getState) => {
  if (!UserSelectors.isUserLogged(getState())) return;
  await dispatch(fetchUser());
  await dispatch(fetchUserCoupons());
};

const loginUser =
  (loginResponse: LoginUserResponse, user: User): StoreTask<Promise<void>> =>
  async (dispatch) => {
    dispatch(QUVAActions.clearVisitor());
    dispatch(UserActions.login(loginResponse, user));
    await dispatch(persistUserState());
    await dispatch(putVisitorDataBack(loginResponse.id));
  };

/** The question for what a profile lacks is for its owner only. */
const closeProfileQuestion = (): StoreTask<void> => (dispatch, getState) => {
  if (BaseModalSelectors.baseModalType(getState()) === BaseModal.ASK_INFO) dispatch(BaseModalActions.hideBaseModal());
};

/** Takes all that is the visitor's out of the app; what they see stays, in case that they are signed in again at once. */
const endSession = (): StoreTask<Promise<void>> => async (dispatch) => {
  void LocalStorage.removeUserTokenExpireDate();
  await savedSignIn.remove();
  dispatch(UserActions.logout());
  dispatch(QUVAActions.clearVisitor());
  dispatch(DealsAndRewardsActions.clearDealsAndRewards());
  dispatch(SmartParkingActions.clearSmartParking());
  dispatch(AutomatedLocksActions.clearBabyStrollers());
  void attempt(LocalStorage.storeStoreCarLocationOnboardingShownState(false));
  void attempt(LocalStorage.removeQUVALastBookingData());
  await attempt(LocalStorage.removeUserState());
};

const logoutUser = (): StoreTask<Promise<void>> => (dispatch) => {
  dispatch(closeProfileQuestion());
  return dispatch(endSession());
};

/** Deletes the account and signs the visitor out whatever comes of it; tells whether the account is gone. */
const deleteUser = (): StoreTask<Promise<boolean>> => async (dispatch, getState) => {
  await dispatch(userService.fetchUser(getToken(getState())));
  // Read again: the call above may have renewed the session.
  const { isSuccessful } = await dispatch(userService.deleteUser(getToken(getState())));
  void dispatch(logoutUser());
  return isSuccessful;
};

/**
 * Who is signed in: the only tasks that change it, in the store and on the device alike. A device that refuses a write or
 * a removal does not stop the visitor from signing in or out.
 */
export const userSession = {
  persistUserState,
  fetchUser,
  fetchUserCoupons,
  fetchUserData,
  loginUser,
  closeProfileQuestion,
  endSession,
  logoutUser,
  deleteUser,
};
