import type { UnknownAction } from '@reduxjs/toolkit';

import type { AppDispatch, StoreTask } from '@/store/appStore';
import type { VantorHubAuthTokenData } from '@/store/vantorHub/vantorHubRecords';
import {
  type VantorHubAuthTokenDataDTO,
  VantorHubAuthTokenDataMapper,
} from '@/store/vantorHub/VantorHubAuthTokenDataMapper';

import type { APIResponse } from './apiResponse';
import { requireSecrets } from './secretsDocument';

/** Performs one request; runs a second time when the platform's token had to be renewed. */
export type APICall<Data = unknown> = () => Promise<APIResponse<Data>>;

/** One back end of the platform: where its token comes from and where it is kept. */
export interface RenewableToken {
  requestToken: () => Promise<APIResponse<VantorHubAuthTokenDataDTO>>;
  setTokenData: (tokenData: VantorHubAuthTokenData) => UnknownAction;
  storeTokenData: (tokenData: VantorHubAuthTokenData) => Promise<unknown>;
}

/**
 * What else a refusal asks for, besides a new token: "none" for an ordinary one, "done" when it has been seen to,
 * "hopeless" when the caller is to get the refusal as it is.
 */
export type Recovery = 'none' | 'done' | 'hopeless';

type Recover = (refused: APIResponse) => Promise<Recovery>;

/** Passes on what an answer holds, in the words of the app. */
export const processAPIResponse = <Body, Model>(
  { isSuccessful, data, status }: APIResponse<Body>,
  mapSuccess: (body: Body | undefined) => Model | undefined,
  mapError: (body: Body | undefined) => unknown,
): APIResponse<Model> => ({
  isSuccessful,
  data: (isSuccessful ? mapSuccess(data) : mapError(data)) as Model | undefined,
  status,
});

/**
 * Makes the request road of a back end whose token runs out: a call that is refused for its token is repeated once with
 * a new one, and calls that meet while a token is on its way share it. Each back end has a road of its own.
 */
export const renewingRoad = ({ requestToken, setTokenData, storeTokenData }: RenewableToken) => {
  let renewal: Promise<boolean> | undefined;

  const renewToken = async (dispatch: AppDispatch): Promise<boolean> => {
    try {
      // They name the app to the back end.
      if (!(await requireSecrets())) return false;
      const { isSuccessful, data } = await requestToken();
      if (!isSuccessful || !data) return false;
      const tokenData = VantorHubAuthTokenDataMapper.mapDTOToModel(data);
      dispatch(setTokenData(tokenData));
      await storeTokenData(tokenData);
      return true;
    } catch {
      return false;
    }
  };

  const shareRenewal = (dispatch: AppDispatch): Promise<boolean> => {
    renewal ??= renewToken(dispatch).finally(() => {
      renewal = undefined;
    });
    return renewal;
  };

  const afterRenewal = async <Data>(call: APICall<Data>) => {
    while (renewal) await renewal;
    return call();
  };

  return <Data>(call: APICall<Data>, recover?: Recover): StoreTask<Promise<APIResponse<Data>>> =>
    async (dispatch) => {
      /** Only with a token that counts does the back end tell what else has ended. The token is not renewed again. */
      const repeat: APICall<Data> = async () => {
        const answer = await call();
        const isSeenTo = answer.status === 401 && (await recover?.(answer)) === 'done';
        return isSeenTo ? call() : answer;
      };
      if (renewal) return afterRenewal(repeat);

      const refused = await call();
      if (refused.status !== 401) return refused;

      const recovery = (await recover?.(refused)) ?? 'none';
      if (recovery === 'hopeless') return refused;
      // Another call began to renew the token while this one was on its way.
      if (recovery === 'none' && renewal) return afterRenewal(repeat);
      if (!(await shareRenewal(dispatch))) return refused;
      return recovery === 'done' ? call() : repeat();
    };
};
