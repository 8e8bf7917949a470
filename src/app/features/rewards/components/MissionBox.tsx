/*
 * Brings together the mission that is looked at, its levels and the benefits of the selected
 * level. useMissionLevel supplies the position, from which useLevelReward derives reward, status
 * and benefits; useMissionUpdates gets the same position and renewal. Pager and row write the
 * visitor's choice back through the setters of that position, and so start the next round. A press
 * on a benefit goes to openPromotion, which can call back to open the sheet for the retail card.
 */
import { Fragment, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Loading } from '@/components/loading/Loading';
import { NothingToShow } from '@/components/placeholders/NothingToShow';
import { Colors } from '@/constants/Colors';
import { loadingPlaceholderStyle } from '@/constants/sizes';
import { gaps } from '@/constants/spacing';
import { DashedLine } from '@/features/booking/components/DashedLine';
import type { RewardPromotion } from '@/store/dealsAndRewards/rewardRecords';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { LoadingSelectors } from '@/store/loading/loadingSlice';
import { LoadingTypes } from '@/store/loading/loadingTypes';

import { BenefitsStatus } from '../services/benefits';
import { getUserMissingBalance } from '../services/missionRules';
import { forgetExpiringReward, noteExpiringReward } from '../store/noteExpiringReward';
import { openPromotion } from '../store/openPromotion';
import { BenefitsCardItem } from './BenefitsCardItem';
import { BenefitsMessageItem } from './BenefitsMessageItem';
import { LevelsRow } from './LevelsRow';
import { MissionPager } from './MissionPager';
import { RetailCardSheet } from './RetailCardSheet';
import { useLevelReward } from './useLevelReward';
import { useMissionLevel } from './useMissionLevel';
import { useMissionsState } from './useMissionsState';
import { useMissionUpdates } from './useMissionUpdates';
import { useStoreFinder } from './useStoreFinder';

interface MissionBoxProps {
  /** Another value asks for everything again. */
  renewal: number;
  /**
   * Called by the retry button that appears when the missions or the reward could not be loaded.
   */
  onRenew: () => void;
}

/** The visitor's missions one by one: their levels, and what can be chosen at the level that is looked at. */
export const MissionBox = ({ renewal, onRenew }: MissionBoxProps) => {
  const dispatch = useAppDispatch();
  const findStore = useStoreFinder();
  const isLoadingMissions = useAppSelector((state) =>
    LoadingSelectors.isLoading(state, LoadingTypes.FETCH_USER_ACCUMULATORS),
  );
  // Hides the row of levels and shows the retry placeholder in its stead.
  const hasNoMissions = useMissionsState() === 'failed';
  // Must come before the two hooks below that take it. Its setters expect positions from 0, not
  // ids or level numbers.
  const place = useMissionLevel();
  const { missions, missionIndex, mission, levels, levelIndex, level, reachedLevel, isAtStart } = place;
  const { reward, rewardEnd, isWaiting, hasFailed, flags, status, benefits, isChosen } = useLevelReward(place, renewal);
  useMissionUpdates(place, renewal);

  // Keeps the note about an expiring reward in step with the status: it is made while the choice
  // is open and running out, and dropped once the choice is made. Without an end date there is
  // nothing to note, and other statuses leave an existing note alone.
  useEffect(() => {
    if (!rewardEnd) return;
    if (status === BenefitsStatus.EXPIRING) dispatch(noteExpiringReward(rewardEnd));
    if (status === BenefitsStatus.CHOOSEN) dispatch(forgetExpiringReward(rewardEnd));
  }, [dispatch, rewardEnd, status]);

  /** The tallest level so far: a shorter one must not pull the page down under the visitor's finger. */
  const [tallest, setTallest] = useState(0);
  // Stays set when the sheet closes, since closing changes only isCardSheetOpen; the next offer
  // replaces it.
  const [cardPromotion, setCardPromotion] = useState<RewardPromotion>();
  const [isCardSheetOpen, setIsCardSheetOpen] = useState(false);
  const onBenefitPress = (promotion: RewardPromotion) =>
    dispatch(
      openPromotion({
        promotion,
        missionId: mission?.id,
        rewardId: reward?.rewardId,
        // Runs only if openPromotion calls it. The promotion is set along with the opening, so the
        // sheet gets the id of the benefit that was pressed.
        offerCard: () => {
          setCardPromotion(promotion);
          setIsCardSheetOpen(true);
        },
      }),
    );

  // With level 2 reached, level 3 is blocked and level 2 is not. While the reached level is
  // unknown nothing counts as blocked. The row below has a rule of its own, which also blocks
  // every level when isAtStart is set.
  const isLevelBlocked = reachedLevel !== undefined && level !== undefined && reachedLevel < level.level;
  // The measured height feeds minHeight and can only grow: after 420, a level that needs 300 still
  // gets 420. The arrows add or subtract 1 without a check of the range, because the pager
  // disables them at both ends. Entries of flags belong to levels by position, so both lists must
  // keep the same order.
  return (
    <View
      onLayout={({ nativeEvent }) => setTallest(Math.max(tallest, nativeEvent.layout.height))}
      style={{ minHeight: tallest }}
    >
      <MissionPager
        count={missions.length}
        index={missionIndex}
        onArrowPress={(direction) => place.setChosenMission(missionIndex + (direction === 'right' ? 1 : -1))}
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
            onSelect={place.setChosenLevel}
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
              // Name and logo come from the store directory, not from the promotion; both stay
              // undefined when the store is not found.
              const store = findStore(promotion.mktInfoStoreId);
              // A missing soldOut leaves the card enabled, as only a plain true disables it. A
              // claim marks the card as chosen only where the level is not blocked, while isChosen
              // tells all cards of the level that the choice has been made.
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
          {(hasNoMissions || hasFailed) && (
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

/**
 * The upper left corner is square because the tab of MissionPager sits on it. The waiting style
 * holds 220 open, so that the loading layer has room before there are any benefits.
 */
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
