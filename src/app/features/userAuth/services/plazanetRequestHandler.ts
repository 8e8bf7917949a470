import type { APIResponse } from '@/services/apiResponse';
import { getVantorHubPlazanetAuthClientId, getVantorHubPlazanetAuthClientSecret } from '@/services/serviceRegistry';
import { isSameId } from '@/services/texts';
import { type APICall, processAPIResponse, renewingRoad } from '@/services/tokenRenewal';
import type { StoreTask } from '@/store/appStore';
import type { VantorHubAuthTokenData } from '@/store/vantorHub/vantorHubRecords';
import { SecureStorage } from '@/store/storage/SecureStorage';
import { UserSelectors } from '@/store/user/userSlice';
import { VantorHubActions } from '@/store/vantorHub/vantorHubSlice';

import { plazanetAuthTokenClient } from './plazanetAuthTokenClient';
import { renewSession } from './renewedSession';
import { recoverSession } from './sessionRecovery';

/**
 * One request to the user accounts. It may run twice, the second time after the visitor was signed in again: `upToDate`
 * gives its arguments with the session that counts by then.
 */
type AccountCall<Data> = (
  upToDate: <Arguments extends unknown[]>(args: Arguments) => Arguments,
) => Promise<APIResponse<Data>>;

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

    return dispatch(renewing(callWithSession, (refused) => dispatch(recoverSession(refused, start))));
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
