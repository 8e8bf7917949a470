import { dayjs } from '@/services/dates';
import { readRecords } from '@/services/outsideData';
import { isSameId } from '@/services/texts';
import type { AccumulatorLevel, RewardPromotion, UserReward } from '@/store/dealsAndRewards/rewardRecords';
import type { UserCoupon } from '@/store/user/userRecords';

import { BenefitsStatus, type BenefitsStatusValue } from './benefits';

const DAYS_TO_EXPIRE = 30;
const WARNING_DAYS = 7;

/** Whole days until then, cut toward zero: the last day and the one after it count as none. */
export const countDaysLeft = (end: string, now: number): number => dayjs(end).diff(now, 'day');

/** Until when a reward can be chosen in a mission, told by its position; nothing for one that never ends. */
export const findRewardEnd = (reward: UserReward | undefined, missionIndex: number): string | undefined => {
  const grants = Array.isArray(reward?.associationDateTime) ? reward.associationDateTime : [];
  const grant = grants[missionIndex] ?? grants.at(-1);
  const end = grant ? dayjs(grant).add(reward?.daysToExpire ?? DAYS_TO_EXPIRE, 'day') : undefined;
  return end?.isValid() ? end.toISOString() : undefined;
};

export type RewardState = 'available' | 'expiring' | 'expired';

export const classifyReward = (reward: UserReward | undefined, missionIndex: number, now: number): RewardState => {
  const end = findRewardEnd(reward, missionIndex);
  const daysLeft = end ? countDaysLeft(end, now) : Infinity;
  if (daysLeft < 0) return 'expired';
  return daysLeft < (reward?.warningDaysToExpire ?? WARNING_DAYS) ? 'expiring' : 'available';
};

/** How the reward of a level is marked in the row of levels. */
export interface LevelRewardFlags {
  rewardUsed: boolean;
  rewardExpired: boolean;
  rewardExpiring: boolean;
  rewardAvailable: boolean;
}

interface Mission {
  id?: string | number;
  /** Position in the list of missions. */
  index: number;
}

/** A level whose reward could not be asked for is not marked. */
export const flagLevelReward = (
  reward: UserReward | undefined,
  mission: Mission,
  coupons: readonly UserCoupon[],
  now: number,
): LevelRewardFlags => {
  const state = reward && classifyReward(reward, mission.index, now);
  const promotions = readRecords(reward?.promotions);
  return {
    rewardUsed: coupons.some(
      (coupon) =>
        isSameId(coupon.missionIdExternal, mission.id) &&
        promotions.some(({ promotionId }) => isSameId(promotionId, coupon.promotionId)),
    ),
    rewardExpired: state === 'expired',
    rewardExpiring: state === 'expiring',
    rewardAvailable: state === 'available',
  };
};

interface ShownLevel {
  /** The one that the visitor looks at, from 1. */
  level: number;
  /** The highest one reached in the shown mission, 0 for none. */
  reachedLevel: number;
  /** The visitor has one mission and no level of it yet. */
  isAtStart: boolean;
  /** Nothing while the rewards of the levels are not known. */
  isRewardUsed?: boolean;
  rewardState: RewardState;
}

const statusOf = {
  available: BenefitsStatus.AVAILABLE,
  expiring: BenefitsStatus.EXPIRING,
  expired: BenefitsStatus.INVALID,
};

/** What the visitor is told about a level; nothing while it cannot be told. */
export const findBenefitsStatus = ({
  level,
  reachedLevel,
  isAtStart,
  isRewardUsed,
  rewardState,
}: ShownLevel): BenefitsStatusValue | undefined => {
  if (level > reachedLevel + 1) return BenefitsStatus.BLOCKED;
  if (level > reachedLevel || isAtStart) return BenefitsStatus.MISSING;
  if (isRewardUsed === undefined) return undefined;
  return isRewardUsed ? BenefitsStatus.CHOOSEN : statusOf[rewardState];
};

/** The coupon that a promotion was saved as, chosen from this reward in this mission. */
export const findClaim = (
  coupons: readonly UserCoupon[],
  promotionId: string | number | undefined,
  missionId: string | number | undefined,
  rewardId: string | number | undefined,
): UserCoupon | undefined =>
  coupons.find(
    (coupon) =>
      isSameId(coupon.promotionId, promotionId) &&
      isSameId(coupon.missionIdExternal, missionId) &&
      isSameId(coupon.useRewardId, rewardId),
  );

interface Benefit {
  promotion: RewardPromotion;
  claim?: UserCoupon;
}

/** The promotions of a reward in their order. Of a reward that is used up, only the chosen one. */
export const listBenefits = (
  reward: UserReward | undefined,
  missionId: string | number | undefined,
  coupons: readonly UserCoupon[],
): { benefits: Benefit[]; isChosen: boolean } => {
  const benefits = readRecords(reward?.promotions)
    .sort((one, other) => (one.position ?? 0) - (other.position ?? 0))
    .map((promotion) => ({
      promotion,
      claim: findClaim(coupons, promotion.promotionId, missionId, reward?.rewardId),
    }));
  const chosen = benefits.filter(({ claim }) => claim);
  return { benefits: chosen.length > 0 ? chosen : benefits, isChosen: chosen.length > 0 };
};

interface LevelUpQuestion {
  current?: AccumulatorLevel;
  /** The last level that the visitor was told of. */
  known?: AccumulatorLevel | null;
}

interface LevelUpAnswer {
  /** What to celebrate. */
  celebrates?: 'levelUp' | 'missionFinished';
  /** Whether the current level is known from now on. */
  isKept: boolean;
}

/** On the rewards tab: a rise counts while the visitor looks at the newest mission. */
export const decideLevelUp = ({
  current,
  known,
  levelCount,
  isNewestMission,
}: LevelUpQuestion & { levelCount: number; isNewestMission: boolean }): LevelUpAnswer => {
  if (!current) return { isKept: false };
  if (!known || current.level <= known.level || !isNewestMission) return { isKept: true };
  return { isKept: true, celebrates: current.level === levelCount ? 'missionFinished' : 'levelUp' };
};

/** On the home tab, which leaves the first level and the end of a mission to the rewards tab. */
export const decideHomeLevelUp = ({ current, known }: LevelUpQuestion): LevelUpAnswer =>
  current && known
    ? { isKept: true, celebrates: current.level > known.level ? 'levelUp' : undefined }
    : { isKept: false };
