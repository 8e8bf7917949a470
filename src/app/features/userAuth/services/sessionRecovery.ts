import { runUnseenFeatureTask } from '@/navigation/featureTasks';
import type { APIResponse } from '@/services/apiResponse';
import type { Recovery } from '@/services/tokenRenewal';
import type { AppDispatch, RootState, StoreTask } from '@/store/appStore';
import type { UserAuth } from '@/store/user/userRecords';
import { UserSelectors } from '@/store/user/userSlice';

import { isSessionDead } from './accountErrors';

let runningSignIn: Promise<void> | undefined;

/** Completes when it is certain whether a visitor whose session has ended is signed in again; mostly at once. */
export const whenSignInEnds = async (): Promise<void> => runningSignIn;

/** What the latest silent sign-in dispatches with: by it the calls are known that the sign-in makes itself. */
let signInDispatch: AppDispatch | undefined;

const signInSilently = async (dispatch: AppDispatch, getState: () => RootState): Promise<void> => {
  // Tasks that a task dispatches get the same function, so it reaches every call made on the way.
  const ownDispatch = ((action: unknown) =>
    typeof action === 'function' ? action(ownDispatch, getState) : dispatch(action as never)) as AppDispatch;
  signInDispatch = ownDispatch;
  // Whatever comes of it, the call that started this goes on.
  await ownDispatch(runUnseenFeatureTask('silentSignIn'));
};

/**
 * Sees to a refused call to the user accounts: when the visitor's session has ended, signs them in again, once for all
 * calls that meet. `start` is the session that the call began with.
 */
export const recoverSession =
  (refused: APIResponse, start: UserAuth | undefined): StoreTask<Promise<Recovery>> =>
  async (dispatch, getState) => {
    if (!isSessionDead(refused)) return 'none';
    // A sign-in that is told that its session is dead cannot be mended by another one; a guest has none to renew.
    if (!start?.token || dispatch === signInDispatch) return 'hopeless';
    // An answer about a session that has ended meanwhile must not end the new one.
    if (!runningSignIn && UserSelectors.auth(getState())?.token === start.token) {
      runningSignIn = signInSilently(dispatch, getState).finally(() => {
        runningSignIn = undefined;
      });
    }
    await runningSignIn;
    return 'done';
  };
