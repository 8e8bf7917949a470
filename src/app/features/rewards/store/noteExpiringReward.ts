import type { StoreTask } from '@/store/appStore';
import type { ExpiringReward } from '@/store/dealsAndRewards/rewardRecords';
import { DealsAndRewardsActions, DealsAndRewardsSelectors } from '@/store/dealsAndRewards/dealsAndRewardsSlice';
import { LocalStorage } from '@/store/storage/LocalStorage';
import { UserSelectors } from '@/store/user/userSlice';

const keep =
  (reward: ExpiringReward): StoreTask<void> =>
  (dispatch) => {
    dispatch(DealsAndRewardsActions.setExpiringReward(reward));
    void LocalStorage.storeExpiringRewardDate(reward);
  };

/** Has the tabs remind the visitor of a reward that ends soon, also after the app was closed. */
export const noteExpiringReward =
  (endDate: string): StoreTask<void> =>
  (dispatch, getState) => {
    dispatch(keep({ endDate, userEmail: UserSelectors.user(getState())?.email ?? '' }));
  };

/** The reward with this end has been chosen: nothing is left to be reminded of. */
export const forgetExpiringReward =
  (endDate: string): StoreTask<void> =>
  (dispatch, getState) => {
    if (DealsAndRewardsSelectors.expiringReward(getState()).endDate === endDate) {
      dispatch(keep({ endDate: '', userEmail: '' }));
    }
  };
