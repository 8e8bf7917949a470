import { latestOnly } from '@/services/latestOnly';
import type { StoreTask } from '@/store/appStore';
import { DealsAndRewardsActions } from '@/store/dealsAndRewards/dealsAndRewardsSlice';
import { LoadingActions } from '@/store/loading/loadingSlice';
import type { LoadingKey } from '@/store/loading/loadingTypes';
import { UserSelectors } from '@/store/user/userSlice';

import { loyaltyService } from '../services/loyaltyService';

const startRewardFetch = latestOnly();

/** Leaves no current reward, also when one is on its way. */
export const dropCurrentReward = (): StoreTask<void> => (dispatch) => {
  startRewardFetch();
  dispatch(DealsAndRewardsActions.setCurrentUserReward(undefined));
};

/** Makes this reward the current one. Meanwhile there is none, so that nobody takes another level's for it. */
export const getRewardById =
  (rewardId: string, key: LoadingKey): StoreTask<Promise<void>> =>
  async (dispatch, getState) => {
    if (!UserSelectors.isUserLogged(getState())) return;
    const isCurrent = startRewardFetch(() => UserSelectors.auth(getState())?.id);
    dispatch(DealsAndRewardsActions.clearCurrentUserReward());
    const token = UserSelectors.auth(getState())?.token ?? '';
    const { value } = await dispatch(LoadingActions.load(key, loyaltyService.getRewardById(token, rewardId)));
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
    if (!UserSelectors.isUserLogged(getState())) return;
    const { isSuccessful, data } = await dispatch(
      loyaltyService.generateCoupon({ promotionId, tokenUser, uri, expireCouponDate }),
    );
    if (isSuccessful && data) dispatch(DealsAndRewardsActions.setCouponGenerated(data));
  };
