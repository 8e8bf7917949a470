import type { StoreTask } from '@/store/appStore';
import { ConfigSelectors } from '@/store/config/configSlice';
import type { UserAccumulator } from '@/store/dealsAndRewards/rewardRecords';
import { DealsAndRewardsActions } from '@/store/dealsAndRewards/dealsAndRewardsSlice';
import { LoadingActions } from '@/store/loading/loadingSlice';
import type { LoadingKey } from '@/store/loading/loadingTypes';
import { UserActions, UserSelectors } from '@/store/user/userSlice';

import { loyaltyService } from '../services/loyaltyService';
import { findReachedLevel, sortMissions } from '../services/missionRules';

/** The visitor's missions; for whoever has none yet, the one that they could begin. Nothing when that cannot be told. */
const loadMissions =
  (email: string, key: LoadingKey): StoreTask<Promise<UserAccumulator[] | undefined>> =>
  async (dispatch, getState) => {
    const type = ConfigSelectors.generalConfig(getState())?.services?.loyal?.accumulator_type ?? '';
    const { value: own } = await dispatch(LoadingActions.load(key, loyaltyService.fetchUserAccumulator(email)));
    if (!own.isSuccessful || !own.data) return undefined;
    const missions = own.data.filter((mission) => mission.type === type);
    if (missions.length > 0) return missions;
    const { value: template } = await dispatch(LoadingActions.load(key, loyaltyService.fetchAccumulatorType(type)));
    return template.isSuccessful && template.data ? [template.data] : undefined;
  };

export const fetchUserAccumulators =
  (email: string, key: LoadingKey): StoreTask<Promise<void>> =>
  async (dispatch, getState) => {
    const owner = UserSelectors.auth(getState())?.id;
    const missions = await dispatch(loadMissions(email, key));
    // Another visitor may hold the phone by now.
    if (UserSelectors.auth(getState())?.id !== owner) return;
    dispatch(DealsAndRewardsActions.setMissionFailure(!missions));
    if (missions) dispatch(UserActions.setAccumulators(sortMissions(missions)));
  };

export const getUserCurrentLevel =
  (mission: UserAccumulator): StoreTask<void> =>
  (dispatch) => {
    const level = findReachedLevel(mission);
    if (level) dispatch(DealsAndRewardsActions.setCurrentUserLevel(level));
  };

/** Makes the newest mission the current one, with the level that is reached in it; or just that of the given position. */
export const getUserCurrentMission =
  (missions: UserAccumulator[], index?: number): StoreTask<void> =>
  (dispatch, getState) => {
    if (index !== undefined) {
      if (missions[index]) dispatch(DealsAndRewardsActions.setCurrentUserMission(missions[index]));
      return;
    }
    const sorted = sortMissions(missions);
    // Only for a list that the device has kept since before lists were sorted: a new list starts all readers anew.
    if (sorted !== missions && UserSelectors.accumulators(getState()) === missions) {
      dispatch(UserActions.setAccumulators(sorted));
    }
    const newest = sorted.at(-1);
    if (newest) {
      dispatch(getUserCurrentLevel(newest));
      dispatch(DealsAndRewardsActions.setCurrentUserMission(newest));
    }
  };
