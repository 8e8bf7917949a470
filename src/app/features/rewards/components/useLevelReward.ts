import { useNow } from '@/services/useNow';
import { DealsAndRewardsSelectors } from '@/store/dealsAndRewards/dealsAndRewardsSlice';
import { useAppSelector } from '@/store/hooks';
import { UserSelectors } from '@/store/user/userSlice';
import { VantorHubSelectors } from '@/store/vantorHub/vantorHubSlice';

import {
  classifyReward,
  findBenefitsStatus,
  findRewardEnd,
  flagLevelReward,
  listBenefits,
} from '../services/rewardStatusRules';
import { useLevelRewards } from './useLevelRewards';
import type { MissionLevel } from './useMissionLevel';

/** What can be chosen at the level that is looked at, and what the row of levels shows of all rewards. */
export const useLevelReward = (
  { missionIndex, mission, levels, levelIndex, level, reachedLevel, isAtStart, isWithinReach }: MissionLevel,
  renewal: number,
) => {
  const now = useNow();
  const coupons = useAppSelector(UserSelectors.coupons);
  const currentReward = useAppSelector(DealsAndRewardsSelectors.currentUserReward);
  const platformToken = useAppSelector((state) => VantorHubSelectors.plazanetAuthTokenData(state)?.accessToken);

  // A new level gives its reward a new end, and a renewed token makes good what was refused for the old one.
  const rewards = useLevelRewards(mission, `${renewal}/${coupons.length}/${reachedLevel}/${platformToken}`);
  const knownReward = level && rewards[level.rewardId];
  const reward = isWithinReach ? (knownReward ?? currentReward) : undefined;
  const isWaiting = isWithinReach && !reward && knownReward === undefined;

  const missionPlace = { id: mission?.id, index: missionIndex };
  const flags = levels.map(({ rewardId }) =>
    flagLevelReward(rewards[rewardId] ?? undefined, missionPlace, coupons, now),
  );
  const status =
    level && reachedLevel !== undefined
      ? findBenefitsStatus({
          level: level.level,
          reachedLevel,
          isAtStart,
          isRewardUsed: isWaiting ? undefined : flags[levelIndex].rewardUsed,
          rewardState: classifyReward(reward, missionIndex, now),
        })
      : undefined;

  return {
    reward,
    rewardEnd: findRewardEnd(reward, missionIndex),
    isWaiting,
    // A level need not have a reward.
    hasFailed: isWithinReach && !reward && knownReward === null && level?.rewardId !== '',
    flags,
    status,
    ...listBenefits(reward, mission?.id, coupons),
  };
};
