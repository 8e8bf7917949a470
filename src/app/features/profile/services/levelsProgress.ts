import { getScanReceiptsUserCurrentLevel } from '@/features/scanReceipts/store/campaigns';
import type { AccumulatorLevel, UserAccumulator } from '@/store/dealsAndRewards/rewardRecords';

/** A place on the bar between 0 and 1; markers of a faulty configuration may lie behind its end. */
const share = (amount: number, limit: number) => (limit > 0 ? amount / limit : 0);

export interface LevelsProgress {
  balance: number;
  limit: number;
  isLimitReached: boolean;
  /** What the visitor collects for now; nothing without levels. */
  currentLevel?: AccumulatorLevel;
  isLastLevel: boolean;
  /** Of the whole bar. */
  filled: number;
  markers: { level: number; position: number; isPassed: boolean }[];
}

/** How far a visitor has come in a campaign with levels. */
export const getLevelsProgress = (accumulator?: Partial<UserAccumulator>): LevelsProgress => {
  const { balance = 0, levels = [] } = accumulator ?? {};
  const limit = accumulator ? (accumulator.limit ?? balance) : 1;
  const isLimitReached = balance >= limit;
  const currentLevel = getScanReceiptsUserCurrentLevel({ balance, levels });
  const levelNumber = currentLevel?.level ?? 0;
  return {
    balance,
    limit,
    isLimitReached,
    currentLevel,
    isLastLevel: levelNumber === levels.length,
    filled: Math.min(share(balance, limit), 1),
    markers: levels.map(({ level, limit: reachedAt }) => ({
      level,
      position: share(reachedAt, limit),
      isPassed: isLimitReached || levelNumber >= level + 1,
    })),
  };
};
