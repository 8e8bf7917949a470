import { useEffect, useEffectEvent, useState } from 'react';

import type { UserAccumulator, UserReward } from '@/store/dealsAndRewards/rewardRecords';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { LoadingActions } from '@/store/loading/loadingSlice';
import { LoadingTypes } from '@/store/loading/loadingTypes';
import { UserSelectors } from '@/store/user/userSlice';

import { fetchReward } from '../store/rewardTasks';

/** By their ids; null for one that could not be had, nothing while it is not known. */
type LevelRewards = Readonly<Record<string, UserReward | null | undefined>>;

/**
 * The rewards of all levels of a mission, reached or not: asked for again whenever the visitor, the mission or `renewal`
 * changes. What is known stays until its answer comes, so that nothing disappears meanwhile.
 */
export const useLevelRewards = (mission: UserAccumulator | undefined, renewal: unknown): LevelRewards => {
  const dispatch = useAppDispatch();
  const user = useAppSelector(UserSelectors.user);
  const [rewards, setRewards] = useState<LevelRewards>({});

  const loadReward = useEffectEvent(async (rewardId: string) => {
    const request = dispatch(fetchReward(rewardId));
    const { value } = await dispatch(LoadingActions.load(LoadingTypes.FETCH_CURRENT_USER_REWARD, request));
    return (value.isSuccessful && value.data) || null;
  });
  const listRewardIds = useEffectEvent(() => mission?.levels.map(({ rewardId }) => rewardId) ?? []);

  useEffect(() => {
    let isCurrent = true;
    listRewardIds().forEach(async (rewardId) => {
      const reward = await loadReward(rewardId);
      if (isCurrent) setRewards((known) => ({ ...known, [rewardId]: reward }));
    });
    return () => {
      isCurrent = false;
    };
  }, [mission?.id, renewal, user]);

  return rewards;
};
