import { useEffect, useEffectEvent, useRef } from 'react';

import { useHasFocus } from '@/components/screen/useHasFocus';
import { useNavigationEvents } from '@/components/screen/useNavigationEvents';
import { userSession } from '@/features/userAuth/store/userSession';
import { DealsAndRewardsSelectors } from '@/store/dealsAndRewards/dealsAndRewardsSlice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { LoadingTypes } from '@/store/loading/loadingTypes';
import { UserSelectors } from '@/store/user/userSlice';
import { VantorHubSelectors } from '@/store/vantorHub/vantorHubSlice';

import { celebrateLevel } from '../store/celebrateLevel';
import { fetchUserAccumulators, getUserCurrentMission } from '../store/missionTasks';
import { dropCurrentReward, getRewardById } from '../store/rewardTasks';
import type { MissionLevel } from './useMissionLevel';

/** Asks for missions and rewards whenever they may have changed, and celebrates a new level. */
export const useMissionUpdates = (
  {
    missions,
    missionIndex,
    isNewestMission,
    mission,
    levels,
    levelIndex,
    level,
    reachedLevel,
    isWithinReach,
  }: MissionLevel,
  renewal: number,
) => {
  const dispatch = useAppDispatch();
  const user = useAppSelector(UserSelectors.user);
  const couponCount = useAppSelector(UserSelectors.coupons).length;
  const currentLevel = useAppSelector(DealsAndRewardsSelectors.currentUserLevel);
  const platformToken = useAppSelector((state) => VantorHubSelectors.plazanetAuthTokenData(state)?.accessToken);

  const fetchMissions = () =>
    void dispatch(fetchUserAccumulators(user?.email ?? '', LoadingTypes.FETCH_USER_ACCUMULATORS));
  const fetchMissionsAnew = useEffectEvent(fetchMissions);
  useEffect(() => fetchMissionsAnew(), [user, missionIndex, couponCount, renewal]);

  useEffect(() => {
    dispatch(getUserCurrentMission(missions));
  }, [dispatch, missions]);

  const isAway = useRef(false);
  const rewardId = level?.rewardId;
  const fetchReward = useEffectEvent(() => {
    // Meanwhile the current reward may be that of a level which is being celebrated.
    if (isAway.current || rewardId === undefined || reachedLevel === undefined) return;
    if (isWithinReach) {
      void dispatch(getRewardById(rewardId, LoadingTypes.FETCH_CURRENT_USER_REWARD));
      void dispatch(userSession.fetchUserCoupons());
    } else {
      dispatch(dropCurrentReward());
    }
  });
  useEffect(() => fetchReward(), [mission, levelIndex, reachedLevel, platformToken]);

  // Only while the visitor looks at this tab: the others have their own.
  const hasFocus = useHasFocus();
  const lookForNewLevel = useEffectEvent(() => {
    void dispatch(celebrateLevel(currentLevel, { shown: { levelCount: levels.length, isNewestMission } }));
  });
  useEffect(() => {
    if (hasFocus) lookForNewLevel();
  }, [currentLevel, hasFocus, missionIndex, couponCount, renewal]);

  useNavigationEvents({
    onFocus: () => {
      // A receipt may have been scanned meanwhile.
      if (isAway.current) fetchMissions();
      isAway.current = false;
      // So may a coupon have been used on another phone, or taken by the shop.
      void dispatch(userSession.fetchUserCoupons());
    },
    onBlur: () => {
      isAway.current = true;
    },
  });
};
