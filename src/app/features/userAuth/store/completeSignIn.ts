import { runUnseenFeatureTask } from '@/navigation/featureTasks';
import { hideDialog } from '@/notices/dialogs';
import { underLoading } from '@/notices/underLoading';
import { addPushTag, loginPush } from '@/services/push';
import { isSameEmail, isSameId } from '@/services/texts';
import type { StoreTask } from '@/store/appStore';
import type { LoginUserResponse, User } from '@/store/user/userRecords';
import { LocalStorage } from '@/store/storage/LocalStorage';
import { UserSelectors } from '@/store/user/userSlice';

import { userService } from '../services/userService';
import { savedSignIn } from './savedSignIn';
import { userSession } from './userSession';

const SIGN_IN_MINUTES = 30;

/** From this time on the app checks by itself whether the session still counts. */
export const storeSignInExpiry = (): Promise<void> =>
  LocalStorage.storeUserTokenExpireDate(new Date(Date.now() + SIGN_IN_MINUTES * 60_000).toISOString());

interface SignInEnding {
  /** An account without a mobile number is fetched, but not signed in. */
  needsMobileNumber?: boolean;
  /** A mailed link opens whoever is signed in: another visitor is signed out first, and the expiry counts from here. */
  isFromLink?: boolean;
  /** Runs when the account is there. What the app fetches for its visitor then takes its time. */
  onAccount?: () => void;
}

interface SignInOutcome {
  /** Absent when the account could not be fetched. */
  user?: User;
  isSignedIn: boolean;
}

/** What others know of the visitor; nobody asks again for the account, which has just been read. */
const fetchBelongings =
  (user: User): StoreTask<Promise<void>> =>
  async (dispatch) => {
    // Cars and payment methods are asked for by what this finds.
    await dispatch(runUnseenFeatureTask('fetchVisitor', user));
    await Promise.all([
      dispatch(runUnseenFeatureTask('fetchVisitorLicensePlates')),
      dispatch(runUnseenFeatureTask('fetchVisitorPaymentMethods')),
    ]);
  };

/** The end of every way to sign in: fetches the account, tells the push service, fills the app with the visitor's data. */
export const completeSignIn =
  (
    login: LoginUserResponse,
    { needsMobileNumber = false, isFromLink = false, onAccount }: SignInEnding = {},
  ): StoreTask<Promise<SignInOutcome>> =>
  async (dispatch, getState) => {
    const account = await dispatch(underLoading(userService.fetchUser(login.token)));
    const user = account.isSuccessful ? account.data : undefined;
    if (!user) return { isSignedIn: false };
    onAccount?.();
    if (needsMobileNumber && !login.isPlazanetUser) return { user, isSignedIn: false };

    if (isFromLink) {
      const auth = UserSelectors.auth(getState());
      if (auth && !isSameId(auth.id, user.id)) await dispatch(userSession.logoutUser());
      await storeSignInExpiry();
      // The one that told of the mail may still be open.
      dispatch(hideDialog());
    }
    addPushTag('login');
    loginPush(user.id);
    const saved = await savedSignIn.read();
    // The password of somebody else must not sign them in again in place of this visitor.
    if (saved && !isSameEmail(saved.username, user.email)) await savedSignIn.remove();
    await dispatch(userSession.loginUser(login, user));
    await Promise.all([dispatch(fetchBelongings(user)), dispatch(userSession.fetchUserCoupons())]);
    return { user, isSignedIn: true };
  };
