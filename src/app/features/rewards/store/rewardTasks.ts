/*
 * Thunks that ask the loyalty service for rewards and coupons and store what comes back in the
 * deals and rewards slice. A request for one reward passes through a map of running requests, so
 * that callers with the same reward and tokens wait for the same answer. Making a reward current
 * and dropping it share one latest-only guard, which keeps an overtaken answer out of the store.
 * An unsuccessful or empty answer is not stored.
 */
import type { APIResponse } from '@/services/apiResponse';
import { latestOnly } from '@/services/latestOnly';
import type { StoreTask } from '@/store/appStore';
import { DealsAndRewardsActions } from '@/store/dealsAndRewards/dealsAndRewardsSlice';
import type { UserReward } from '@/store/dealsAndRewards/rewardRecords';
import { LoadingActions } from '@/store/loading/loadingSlice';
import type { LoadingKey } from '@/store/loading/loadingTypes';
import { UserSelectors } from '@/store/user/userSlice';
import { VantorHubSelectors } from '@/store/vantorHub/vantorHubSlice';

import { loyaltyService } from '../services/loyaltyService';

type RewardAnswer = Promise<APIResponse<UserReward>>;

const onTheirWay = new Map<string, RewardAnswer>();

/** A reward that is on its way is shared by all who ask for it, unless it may be refused for a token that has changed. */
export const fetchReward =
  (rewardId: string): StoreTask<RewardAnswer> =>
  (dispatch, getState) => {
    const token = UserSelectors.auth(getState())?.token ?? '';
    // Both tokens are part of the key, so after a renewal the next caller gets a request of its
    // own. A missing access token joins as empty text.
    const key = [rewardId, token, VantorHubSelectors.plazanetAuthTokenData(getState())?.accessToken].join(' ');
    const shared = onTheirWay.get(key);
    if (shared) return shared;
    // Removed on success and on failure alike, so a later call asks the service again instead of
    // getting an old answer. The removal runs after the entry is set below, as finally never calls
    // back synchronously.
    const answer = dispatch(loyaltyService.getRewardById(token, rewardId)).finally(() => onTheirWay.delete(key));
    onTheirWay.set(key, answer);
    return answer;
  };

const startRewardFetch = latestOnly();

/** Leaves no current reward, also when one is on its way. */
export const dropCurrentReward = (): StoreTask<void> => (dispatch) => {
  // Starting without a request is enough: the one before it is no longer the latest, and its
  // answer is ignored.
  startRewardFetch();
  dispatch(DealsAndRewardsActions.setCurrentUserReward(undefined));
};

/** Makes this reward the current one. Meanwhile there is none, so that nobody takes another level's for it. */
export const getRewardById =
  (rewardId: string, key: LoadingKey): StoreTask<Promise<void>> =>
  async (dispatch, getState) => {
    if (!UserSelectors.isUserLogged(getState())) return;
    // The id is passed as a function, so that it can be read again from the state once the answer
    // is there.
    const isCurrent = startRewardFetch(() => UserSelectors.auth(getState())?.id);
    dispatch(DealsAndRewardsActions.clearCurrentUserReward());
    const { value } = await dispatch(LoadingActions.load(key, dispatch(fetchReward(rewardId))));
    if (value.isSuccessful && value.data && isCurrent()) {
      dispatch(DealsAndRewardsActions.setCurrentUserReward(value.data));
    }
  };

export const fetchAllUserRewards =
  (token: string, key: LoadingKey): StoreTask<Promise<void>> =>
  async (dispatch) => {
    const { value } = await dispatch(LoadingActions.load(key, loyaltyService.fetchUserRewardsList(token)));
    if (value.isSuccessful && value.data) dispatch(DealsAndRewardsActions.setAllUserRewards(value.data));
  };

interface CouponRequest {
  promotionId: string;
  tokenUser: string;
  uri: string;
  expireCouponDate?: string;
}

export const generateCoupon =
  ({ promotionId, tokenUser, uri, expireCouponDate }: CouponRequest): StoreTask<Promise<void>> =>
  async (dispatch, getState) => {
    // Without a login nothing is sent, and the promise resolves just as it does after a success.
    if (!UserSelectors.isUserLogged(getState())) return;
    const { isSuccessful, data } = await dispatch(
      loyaltyService.generateCoupon({ promotionId, tokenUser, uri, expireCouponDate }),
    );
    if (isSuccessful && data) dispatch(DealsAndRewardsActions.setCouponGenerated(data));
  };
