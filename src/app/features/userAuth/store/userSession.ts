import { runUnseenFeatureTask } from '@/navigation/featureTasks';
import { isAnswerLost } from '@/services/apiResponse';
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
import { putVisitorDataBack, removeVisitorDataAside } from './visitorDataAside';

const getToken = (state: RootState) => UserSelectors.auth(state)?.token ?? '';

/** A request for a visitor's coupons that is under way. */
interface CouponFetch {
  accountId: string;
  end: Promise<void>;
  /** The one that waits for its end. */
  next?: Promise<void>;
}

let couponFetch: CouponFetch | undefined;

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

const askForCoupons =
  (fetch: CouponFetch): StoreTask<Promise<void>> =>
  async (dispatch, getState) => {
    const { isSuccessful, data: coupons } = await dispatch(userService.fetchUserCoupons(getToken(getState())));
    if (!isSuccessful || !coupons || fetch.next || !isSignedIn(getState(), fetch.accountId)) return;
    dispatch(UserActions.setCoupons(coupons));
    await dispatch(persistUserState());
  };

/**
 * Who asks while a request is under way shares it. Whoever has made or used a coupon wants them `anew`: what was asked
 * for before is dropped then, and one more request follows, for all who want it.
 */
const fetchUserCoupons =
  (anew = false): StoreTask<Promise<void>> =>
  async (dispatch, getState) => {
    if (!UserSelectors.isUserLogged(getState())) return;
    const accountId = String(UserSelectors.auth(getState())?.id);
    const running = couponFetch?.accountId === accountId ? couponFetch : undefined;
    if (running) {
      if (anew) running.next ??= running.end.then(() => dispatch(fetchUserCoupons()));
      await (running.next ?? running.end);
      return;
    }
    const own: CouponFetch = { accountId, end: Promise.resolve() };
    couponFetch = own;
    own.end = dispatch(askForCoupons(own)).finally(() => {
      if (couponFetch === own) couponFetch = undefined;
    });
    await own.end;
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

/** Gives the visitor who is signed in a new session; all that the app holds of them stays. */
const renewSession =
  ({ token }: LoginUserResponse, user: User): StoreTask<Promise<void>> =>
  (dispatch) => {
    dispatch(UserActions.setUserToken(token));
    return dispatch(updateUser(user));
  };

/** Takes all that is the visitor's out of the app. */
const logoutUser = (): StoreTask<Promise<void>> => async (dispatch, getState) => {
  // The question for what a profile lacks is for its owner only.
  if (BaseModalSelectors.baseModalType(getState()) === BaseModal.ASK_INFO) dispatch(BaseModalActions.hideBaseModal());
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

/** Deletes the account and signs the visitor out whatever comes of it; tells whether the account is gone. */
const deleteUser = (): StoreTask<Promise<boolean>> => async (dispatch, getState) => {
  await dispatch(userService.fetchUser(getToken(getState())));
  // Read again: the call above may have renewed the session.
  const answer = await dispatch(userService.deleteUser(getToken(getState())));
  const signOut = dispatch(logoutUser());
  void attempt(LocalStorage.removeFormData());
  // A poll may have met the deletion before its answer came. Who still has the account gets the data back.
  if (answer.isSuccessful || isAnswerLost(answer)) void signOut.then(removeVisitorDataAside);
  return answer.isSuccessful;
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
  renewSession,
  logoutUser,
  deleteUser,
};
