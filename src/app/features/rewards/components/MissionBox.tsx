import { Fragment, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Loading } from '@/components/loading/Loading';
import { NothingToShow } from '@/components/placeholders/NothingToShow';
import { useHasFocus } from '@/components/screen/useHasFocus';
import { useNavigationEvents } from '@/components/screen/useNavigationEvents';
import { Colors } from '@/constants/Colors';
import { loadingPlaceholderStyle } from '@/constants/sizes';
import { gaps } from '@/constants/spacing';
import { DashedLine } from '@/features/booking/components/DashedLine';
import { userSession } from '@/features/userAuth/store/userSession';
import { useNow } from '@/services/useNow';
import type { RewardPromotion } from '@/store/dealsAndRewards/rewardRecords';
import { DealsAndRewardsSelectors } from '@/store/dealsAndRewards/dealsAndRewardsSlice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { LoadingSelectors } from '@/store/loading/loadingSlice';
import { LoadingTypes } from '@/store/loading/loadingTypes';
import { UserSelectors } from '@/store/user/userSlice';
import { VantorHubSelectors } from '@/store/vantorHub/vantorHubSlice';

import { BenefitsStatus } from '../services/benefits';
import { findReachedLevelNumber, getUserMissingBalance } from '../services/missionRules';
import {
  classifyReward,
  findBenefitsStatus,
  findRewardEnd,
  flagLevelReward,
  listBenefits,
} from '../services/rewardStatusRules';
import { celebrateLevel } from '../store/celebrateLevel';
import { fetchUserAccumulators, getUserCurrentMission } from '../store/missionTasks';
import { forgetExpiringReward, noteExpiringReward } from '../store/noteExpiringReward';
import { openPromotion } from '../store/openPromotion';
import { dropCurrentReward, getRewardById } from '../store/rewardTasks';
import { BenefitsCardItem } from './BenefitsCardItem';
import { BenefitsMessageItem } from './BenefitsMessageItem';
import { LevelsRow } from './LevelsRow';
import { MissionPager } from './MissionPager';
import { RetailCardSheet } from './RetailCardSheet';
import { useLevelRewards } from './useLevelRewards';
import { useMissionsState } from './useMissionsState';
import { useStoreFinder } from './useStoreFinder';

interface MissionBoxProps {
  /** Another value asks for everything again. */
  renewal: number;
  onRenew: () => void;
}

/** The visitor's missions one by one: their levels, and what can be chosen at the level that is looked at. */
export const MissionBox = ({ renewal, onRenew }: MissionBoxProps) => {
  const dispatch = useAppDispatch();
  const now = useNow();
  const findStore = useStoreFinder();
  const user = useAppSelector(UserSelectors.user);
  const missions = useAppSelector(UserSelectors.accumulators);
  const coupons = useAppSelector(UserSelectors.coupons);
  const currentLevel = useAppSelector(DealsAndRewardsSelectors.currentUserLevel);
  const currentReward = useAppSelector(DealsAndRewardsSelectors.currentUserReward);
  const platformToken = useAppSelector((state) => VantorHubSelectors.plazanetAuthTokenData(state)?.accessToken);
  const isLoadingMissions = useAppSelector((state) =>
    LoadingSelectors.isLoading(state, LoadingTypes.FETCH_USER_ACCUMULATORS),
  );

  // Both stay where the visitor has put them, as far as the missions allow. The newest mission comes first, also when
  // the missions come after the screen.
  const [chosenMission, setChosenMission] = useState<number>();
  const [chosenLevel, setChosenLevel] = useState(() => Math.max((currentLevel?.level ?? 0) - 1, 0));
  const newestMission = Math.max(missions.length - 1, 0);
  const missionIndex = Math.min(chosenMission ?? newestMission, newestMission);
  const mission = missions[missionIndex];
  const levels = mission?.levels ?? [];
  const levelIndex = Math.min(chosenLevel, Math.max(levels.length - 1, 0));
  const level = levels[levelIndex];
  const reachedLevel = mission ? findReachedLevelNumber(mission) : currentLevel?.level;
  const isAtStart = currentLevel?.level === 0 && missions.length <= 1;
  const couponCount = coupons.length;

  // A renewed token makes good what was refused for the old one.
  const rewards = useLevelRewards(mission, `${renewal}/${couponCount}/${platformToken}`);
  const knownReward = level && rewards[level.rewardId];
  const isWithinReach = level !== undefined && reachedLevel !== undefined && level.level <= reachedLevel + 1;
  const reward = isWithinReach ? (knownReward ?? currentReward) : undefined;
  const isWaiting = isWithinReach && !reward && knownReward === undefined;
  // A level need not have a reward.
  const hasRewardFailed = isWithinReach && !reward && knownReward === null && level.rewardId !== '';
  const hasNoMissions = useMissionsState() === 'failed';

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
  const rewardEnd = findRewardEnd(reward, missionIndex);
  const { benefits, isChosen } = listBenefits(reward, mission?.id, coupons);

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
    const shown = { levelCount: levels.length, isNewestMission: missionIndex === newestMission };
    void dispatch(celebrateLevel(currentLevel, { shown }));
  });
  useEffect(() => {
    if (hasFocus) lookForNewLevel();
  }, [currentLevel, hasFocus, missionIndex, couponCount, renewal]);

  useNavigationEvents({
    onFocus: () => {
      // A receipt may have been scanned meanwhile.
      if (isAway.current) fetchMissions();
      isAway.current = false;
    },
    onBlur: () => {
      isAway.current = true;
    },
  });

  useEffect(() => {
    if (!rewardEnd) return;
    if (status === BenefitsStatus.EXPIRING) dispatch(noteExpiringReward(rewardEnd));
    if (status === BenefitsStatus.CHOOSEN) dispatch(forgetExpiringReward(rewardEnd));
  }, [dispatch, rewardEnd, status]);

  /** The tallest level so far: a shorter one must not pull the page down under the visitor's finger. */
  const [tallest, setTallest] = useState(0);
  const [cardPromotion, setCardPromotion] = useState<RewardPromotion>();
  const [isCardSheetOpen, setIsCardSheetOpen] = useState(false);
  const onBenefitPress = (promotion: RewardPromotion) =>
    dispatch(
      openPromotion({
        promotion,
        missionId: mission?.id,
        rewardId: reward?.rewardId,
        offerCard: () => {
          setCardPromotion(promotion);
          setIsCardSheetOpen(true);
        },
      }),
    );

  const isLevelBlocked = reachedLevel !== undefined && level !== undefined && reachedLevel < level.level;
  return (
    <View
      onLayout={({ nativeEvent }) => setTallest(Math.max(tallest, nativeEvent.layout.height))}
      style={{ minHeight: tallest }}
    >
      <MissionPager
        count={missions.length}
        index={missionIndex}
        onArrowPress={(direction) => setChosenMission(missionIndex + (direction === 'right' ? 1 : -1))}
      />
      <View style={[styles.box, benefits.length > 0 && styles.boxWithRows]}>
        {!hasNoMissions && (
          <LevelsRow
            isJoined={reachedLevel !== undefined}
            isLoading={isLoadingMissions}
            levels={levels.map((one, index) => ({
              ...flags[index],
              level: one,
              isBlocked: reachedLevel !== undefined && (one.level > reachedLevel || isAtStart),
            }))}
            onSelect={setChosenLevel}
            selectedIndex={levelIndex}
          />
        )}
        <View style={isWaiting && styles.waiting}>
          {status && mission && (
            <BenefitsMessageItem
              expirationDate={rewardEnd}
              level={String(level.level)}
              missing={getUserMissingBalance(mission)}
              status={status}
            />
          )}
          {status !== BenefitsStatus.INVALID &&
            benefits.map(({ promotion, claim }, index) => {
              const store = findStore(promotion.mktInfoStoreId);
              return (
                <Fragment key={promotion.promotionId}>
                  {index > 0 && <DashedLine />}
                  <BenefitsCardItem
                    claimedAt={claim?.emissionDate ?? ''}
                    disable={promotion.soldOut === true}
                    item={promotion}
                    levelBlocked={isLevelBlocked}
                    logoImage={store?.image}
                    maxCouponsPerLevelAchieved={isChosen}
                    onItemPress={onBenefitPress}
                    promotionChoosen={claim !== undefined && !isLevelBlocked}
                    storeName={store?.name}
                  />
                </Fragment>
              );
            })}
          {(hasNoMissions || hasRewardFailed) && (
            <NothingToShow onRetry={onRenew} reason="notLoaded" style={styles.failure} />
          )}
          <Loading animateShowing={false} handleAndroidBackPress={false} show={isWaiting} style={styles.loading} />
        </View>
      </View>
      <RetailCardSheet
        isVisible={isCardSheetOpen}
        missionId={mission?.id}
        onClose={() => setIsCardSheetOpen(false)}
        promotionId={cardPromotion?.promotionId}
        rewardId={reward?.rewardId}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  box: {
    padding: gaps.normal,
    paddingTop: gaps.tight,
    borderWidth: 1,
    borderColor: Colors.gray20,
    borderRadius: 12,
    borderTopLeftRadius: 0,
    backgroundColor: Colors.white1,
  },
  // Each row has its own room below.
  boxWithRows: { paddingBottom: 0 },
  waiting: { minHeight: 220 },
  loading: { ...loadingPlaceholderStyle, backgroundColor: Colors.white1 },
  failure: { paddingVertical: gaps.wide },
});
