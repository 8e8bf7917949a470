import { navigateUserAuthLogin } from '@/navigation/navigate';
import { navigationCallbackTo } from '@/navigation/navigationCallback';
import { hideBaseModal } from '@/notices/baseModals';
import { hideDialog, showForcedSignInDialog } from '@/notices/dialogs';
import { underLoading } from '@/notices/underLoading';
import { type APIResponse, isAnswerLost } from '@/services/apiResponse';
import { addPushTag, loginPush } from '@/services/push';
import { isSameEmail, isSameId } from '@/services/texts';
import type { StoreTask } from '@/store/appStore';
import { UserSelectors } from '@/store/user/userSlice';

import { getSignInErrorCode, isSessionDead } from '../services/accountErrors';
import { userService } from '../services/userService';
import { storeSignInExpiry } from './completeSignIn';
import { savedSignIn } from './savedSignIn';
import { userSession } from './userSession';
import { setVisitorDataAside } from './visitorDataAside';

/** What earlier versions kept in place of a password. */
const notPasswords = ['true', 'false'];

const TOO_MANY_REQUESTS = 429;

/** A back end with a fault, or too much to do, has not looked at the password, whatever its answer holds. */
const isSignInRefused = (login: APIResponse): boolean =>
  !!getSignInErrorCode(login) && !isAnswerLost(login) && login.status !== TOO_MANY_REQUESTS;

/** The ended session that was last tried to renew. It is tried again and again while no answer comes. */
let triedSession: string | undefined;

const askToSignIn = (): StoreTask<void> => (dispatch) => {
  dispatch(
    showForcedSignInDialog(() => {
      navigateUserAuthLogin(navigationCallbackTo('standard', { initialNavigationRouteKey: null }));
      dispatch(hideDialog());
      // A panel that was open when the session ended would cover the sign-in.
      dispatch(hideBaseModal());
    }),
  );
};

/**
 * The visitor's session has ended: signs them in again with the saved password, unseen. Only when that is refused, or
 * there is no password, are they signed out; without an answer the next call tries again. Who has no saved password is
 * asked; nobody waits for the answer.
 */
export const silentSignIn = (): StoreTask<Promise<void>> => async (dispatch, getState) => {
  const auth = UserSelectors.auth(getState());
  const email = UserSelectors.user(getState())?.email;
  const saved = await savedSignIn.read();

  const forgetVisitor = async () => {
    // What the device alone knows of them waits for their next sign-in.
    if (auth?.id) await setVisitorDataAside(auth.id);
    await dispatch(userSession.logoutUser());
  };
  if (!saved || !isSameEmail(saved.username, email)) {
    await forgetVisitor();
    dispatch(askToSignIn());
    return;
  }
  if (notPasswords.includes(saved.password)) {
    await forgetVisitor();
    return;
  }

  // The visitor stays who they are until it is certain; they may sign out meanwhile.
  const isWaiting = () => UserSelectors.auth(getState())?.token === auth?.token;
  // Polls start most tries: only the first one covers the app.
  const isFirstTry = auth?.token !== triedSession;
  triedSession = auth?.token;
  const run = <Value>(task: StoreTask<Promise<Value>>) => dispatch(isFirstTry ? underLoading(task) : task);

  const login = await run(userService.login(saved.username, saved.password));
  if (!isWaiting()) return;
  if (isSignInRefused(login)) await forgetVisitor();
  if (!login.isSuccessful || !login.data) return;

  const account = await run(userService.fetchUser(login.data.token));
  if (!isWaiting()) return;
  // Not even the new session counts, or the e-mail belongs to another account by now.
  if (isSessionDead(account) || !isSameId(login.data.id, auth?.id)) await forgetVisitor();
  else if (account.isSuccessful && account.data) {
    addPushTag('login');
    loginPush(account.data.id);
    await dispatch(userSession.renewSession(login.data, account.data));
    await storeSignInExpiry();
    // Not waited for: the bookings in it may have to wait for this sign-in themselves.
    void dispatch(userSession.fetchUserData());
  }
};
