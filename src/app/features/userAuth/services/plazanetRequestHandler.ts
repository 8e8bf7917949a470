import { runUnseenFeatureTask } from '@/navigation/featureTasks';
import type { APIResponse } from '@/services/apiResponse';
import { getVantorHubPlazanetAuthClientId, getVantorHubPlazanetAuthClientSecret } from '@/services/serviceRegistry';
import { isSameId } from '@/services/texts';
import { type APICall, processAPIResponse, type Recovery, renewingRoad } from '@/services/tokenRenewal';
import type { AppDispatch, RootState, StoreTask } from '@/store/appStore';
import type { VantorHubAuthTokenData } from '@/store/vantorHub/vantorHubRecords';
import { SecureStorage } from '@/store/storage/SecureStorage';
import { UserSelectors } from '@/store/user/userSlice';
import { VantorHubActions } from '@/store/vantorHub/vantorHubSlice';

import { isSessionDead } from './accountErrors';
import { plazanetAuthTokenClient } from './plazanetAuthTokenClient';
import { renewSession } from './renewedSession';

/**
 * One request to the user accounts. It may run twice, the second time after the visitor was signed in again: `upToDate`
 * gives its arguments with the session that counts by then.
 */
type AccountCall<Data> = (
  upToDate: <Arguments extends unknown[]>(args: Arguments) => Arguments,
) => Promise<APIResponse<Data>>;

let runningSignIn: Promise<void> | undefined;

/** Completes when it is certain whether a visitor whose session has ended is signed in again; mostly at once. */
export const whenSignInEnds = async (): Promise<void> => runningSignIn;

/** The dispatch functions under which silent sign-ins run: by them the road knows the calls that these make. */
const signInDispatches = new WeakSet<AppDispatch>();

const signInSilently = async (dispatch: AppDispatch, getState: () => RootState): Promise<void> => {
  // Tasks that a task dispatches get the same function, so every call made on the way is known.
  const signInDispatch = ((action: unknown) =>
    typeof action === 'function' ? action(signInDispatch, getState) : dispatch(action as never)) as AppDispatch;
  signInDispatches.add(signInDispatch);
  // It makes calls on this road itself. Whatever comes of it, the call that started this goes on.
  await signInDispatch(runUnseenFeatureTask('silentSignIn'));
};

const renewing = renewingRoad({
  requestToken: () =>
    plazanetAuthTokenClient.requestToken(getVantorHubPlazanetAuthClientId(), getVantorHubPlazanetAuthClientSecret()),
  setTokenData: VantorHubActions.setPlazanetAuthTokenData,
  storeTokenData: SecureStorage.setVantorHubPlazanetAuthTokenData,
});

const handleTokenRefresh =
  <Data>(call: AccountCall<Data>): StoreTask<Promise<APIResponse<Data>>> =>
  (dispatch, getState) => {
    const start = UserSelectors.auth(getState());

    const callWithSession: APICall<Data> = () =>
      call((args) => {
        const now = UserSelectors.auth(getState());
        return start?.token && now?.token && isSameId(start.id, now.id)
          ? renewSession(args, start.token, now.token)
          : args;
      });

    const recoverSession = async (refused: APIResponse): Promise<Recovery> => {
      if (!isSessionDead(refused)) return 'none';
      // A sign-in that is told that its session is dead cannot be mended by another one; a guest has none to renew.
      if (!start?.token || signInDispatches.has(dispatch)) return 'hopeless';
      // An answer about a session that has ended meanwhile must not end the new one.
      if (!runningSignIn && UserSelectors.auth(getState())?.token === start?.token) {
        runningSignIn = signInSilently(dispatch, getState).finally(() => {
          runningSignIn = undefined;
        });
      }
      await runningSignIn;
      return 'done';
    };

    return dispatch(renewing(callWithSession, recoverSession));
  };

/**
 * The road that every call to the user accounts takes: renews the platform's token when it has run out and, when the
 * visitor's own session has ended, signs the visitor in again first. No call rejects.
 */
export const plazanetRequestHandler = {
  makeRequest:
    <Data>(call: AccountCall<Data>): StoreTask<Promise<APIResponse<Data>>> =>
    (dispatch) =>
      dispatch(handleTokenRefresh(call)),
  handleTokenRefresh,
  processAPIResponse,

  getVantorHubPlazanetAuthTokenData: (): StoreTask<Promise<VantorHubAuthTokenData | undefined>> => () =>
    SecureStorage.getVantorHubPlazanetAuthTokenData(),
  setVantorHubPlazanetAuthTokenData:
    (tokenData: VantorHubAuthTokenData): StoreTask<Promise<boolean>> =>
    () =>
      SecureStorage.setVantorHubPlazanetAuthTokenData(tokenData),
  deleteVantorHubPlazanetAuthTokenData: (): StoreTask<Promise<boolean>> => () =>
    SecureStorage.deleteVantorHubPlazanetAuthTokenData(),
};
