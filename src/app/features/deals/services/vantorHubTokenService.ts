/*
 * Binds the shared token renewal to the hub by handing it the request for a token, the store
 * action that keeps it and the writer to secure storage. The road that comes out is offered under
 * two names, and the storage accessors are wrapped as store tasks, so that callers dispatch them
 * as they do other tasks.
 */
import { getVantorHubAuthClientId, getVantorHubAuthClientSecret } from '@/services/serviceRegistry';
import { processAPIResponse, renewingRoad } from '@/services/tokenRenewal';
import type { StoreTask } from '@/store/appStore';
import { SecureStorage } from '@/store/storage/SecureStorage';
import type { VantorHubAuthTokenData } from '@/store/vantorHub/vantorHubRecords';
import { VantorHubActions } from '@/store/vantorHub/vantorHubSlice';

import { vantorHubAuthAPI } from './vantorHubAuthAPI';

const handleTokenRefresh = renewingRoad({
  // The id and the secret are read inside the function, so at each request and not once when this
  // module loads.
  requestToken: () => vantorHubAuthAPI.requestToken(getVantorHubAuthClientId(), getVantorHubAuthClientSecret()),
  setTokenData: VantorHubActions.setAuthTokenData,
  storeTokenData: SecureStorage.setVantorHubAuthTokenData,
});

/** The road that every call to the deals takes: the app's token is renewed when the hub refuses it. */
export const vantorHubTokenService = {
  makeRequest: handleTokenRefresh,
  handleTokenRefresh,
  processAPIResponse,

  getVantorHubAuthTokenData: (): StoreTask<Promise<VantorHubAuthTokenData | undefined>> => () =>
    SecureStorage.getVantorHubAuthTokenData(),
  setVantorHubAuthTokenData:
    (tokenData: VantorHubAuthTokenData): StoreTask<Promise<boolean>> =>
    () =>
      SecureStorage.setVantorHubAuthTokenData(tokenData),
  deleteVantorHubAuthTokenData: (): StoreTask<Promise<boolean>> => () => SecureStorage.deleteVantorHubAuthTokenData(),
};
