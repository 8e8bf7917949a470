import { navigateUserAuthLogin } from '@/navigation/navigate';
import { hideBaseModal } from '@/notices/baseModals';
import { hideDialog, showForcedSignInDialog } from '@/notices/dialogs';
import { underLoading } from '@/notices/underLoading';
import { isSameEmail } from '@/services/texts';
import type { StoreTask } from '@/store/appStore';
import { UserSelectors } from '@/store/user/userSlice';

import { userService } from '../services/userService';
import { completeSignIn, storeSignInExpiry } from './completeSignIn';
import { savedSignIn } from './savedSignIn';
import { userSession } from './userSession';
import { setVisitorDataAside } from './visitorDataAside';

/** What earlier versions kept in place of a password. */
const notPasswords = ['true', 'false'];

const askToSignIn = (): StoreTask<void> => (dispatch) => {
  dispatch(
    showForcedSignInDialog(() => {
      navigateUserAuthLogin({
        navigationCallbackKey: 'USER_AUTH',
        navigationCallbackParams: { initialNavigationRouteKey: null, flowType: 'standard' },
      });
      dispatch(hideDialog());
      // A panel that was open when the session ended would cover the sign-in.
      dispatch(hideBaseModal());
    }),
  );
};

const signInAgain = (): StoreTask<Promise<void>> => async (dispatch, getState) => {
  const auth = UserSelectors.auth(getState());
  const email = UserSelectors.user(getState())?.email;
  const saved = await savedSignIn.read();

  if (auth?.id) await setVisitorDataAside(auth.id);
  await dispatch(userSession.endSession());

  if (!saved || !isSameEmail(saved.username, email)) {
    dispatch(askToSignIn());
    return;
  }
  const { username, password } = saved;
  if (notPasswords.includes(password)) return;

  const login = await dispatch(underLoading(userService.login(username, password)));
  if (!login.isSuccessful || !login.data) return;
  await storeSignInExpiry();
  await savedSignIn.write(username, password);
  await dispatch(completeSignIn(login.data));
};

/**
 * The visitor's session has ended: signs them out, and in again with the saved password. Without one the visitor is
 * asked; nobody waits for the answer.
 */
export const silentSignIn = (): StoreTask<Promise<void>> => async (dispatch, getState) => {
  await dispatch(signInAgain());
  if (!UserSelectors.isUserLogged(getState())) dispatch(userSession.closeProfileQuestion());
};
