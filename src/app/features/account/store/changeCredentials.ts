import { isWrongPassword } from '@/features/userAuth/services/accountErrors';
import { generateChangeUserEmailDeeplinkURL } from '@/features/userAuth/services/emailLinks';
import { userService } from '@/features/userAuth/services/userService';
import { savedSignIn } from '@/features/userAuth/store/savedSignIn';
import { userSession } from '@/features/userAuth/store/userSession';
import { underLoading } from '@/notices/underLoading';
import { isAnswerLost } from '@/services/apiResponse';
import { askRepeatedly } from '@/services/askRepeatedly';
import type { StoreTask } from '@/store/appStore';
import { UserActions, UserSelectors } from '@/store/user/userSlice';

/** Has a link mailed that confirms the new address; tells whether it is on its way. */
export const requestEmailChange =
  (oldEmail: string, newEmail: string): StoreTask<Promise<boolean>> =>
  async (dispatch, getState) => {
    const link = dispatch(generateChangeUserEmailDeeplinkURL({ oldEmail, newEmail }));
    const session = UserSelectors.auth(getState())?.token ?? '';
    const { isSuccessful } = await dispatch(underLoading(userService.changeEmail(session, newEmail, link)));
    return isSuccessful;
  };

/** What the device keeps to stay signed in has to follow the new password. */
const keepNewPassword =
  (password: string, session?: string): StoreTask<Promise<void>> =>
  async (dispatch) => {
    if (session) dispatch(UserActions.setUserToken(session));
    await dispatch(userSession.persistUserState());
    const saved = await savedSignIn.read();
    if (saved) await savedSignIn.write(saved.username, password);
  };

export type PasswordChange = 'changed' | 'wrongPassword' | 'failed';

/** A lost answer leaves open which password counts. Gives a new session when it is the new one. */
const signInAnew =
  (password: string): StoreTask<Promise<string | undefined>> =>
  async (dispatch, getState) => {
    const email = UserSelectors.user(getState())?.email ?? '';
    const { isSuccessful, data } = await askRepeatedly(
      () => dispatch(userService.login(email, password)),
      (answer) => !isAnswerLost(answer),
    );
    // Another call may have found the old session ended meanwhile, and signed the visitor out.
    return isSuccessful && UserSelectors.isUserLogged(getState()) ? data?.token : undefined;
  };

export const changePassword = (current: string, next: string): StoreTask<Promise<PasswordChange>> =>
  underLoading(async (dispatch, getState) => {
    const session = UserSelectors.auth(getState())?.token ?? '';
    const result = await dispatch(userService.resetLoggedInPassword(current, next, session));
    if (isWrongPassword(result)) return 'wrongPassword';
    const newSession = isAnswerLost(result) ? await dispatch(signInAnew(next)) : result.data?.tokenUser;
    if (!result.isSuccessful && !newSession) return 'failed';
    await dispatch(keepNewPassword(next, newSession));
    return 'changed';
  });
