import { dayjs } from '@/services/dates';
import { AccumulatorValidator } from '@/store/dealsAndRewards/rewardRecords';
import type { AccumulatorLevel, UserAccumulator } from '@/store/dealsAndRewards/rewardRecords';

/** Stands for no level reached yet. */
export const noLevel: AccumulatorLevel = { level: 0, image: '', title: '', description: '', limit: 0, rewardId: '' };

type Progress = Pick<UserAccumulator, 'balance' | 'levels'>;

/** Position of the level that the visitor is on the way to; the number of levels when all are reached. */
const findNextLevel = ({ balance, levels }: Progress): number => {
  const next = levels.findIndex(({ limit }) => limit > balance);
  return next < 0 ? levels.length : next;
};

/** The highest level that the balance has come up to; nothing for a mission without levels. */
export const findReachedLevel = (mission: UserAccumulator): AccumulatorLevel | undefined => {
  if (mission.accumulatorValidator === AccumulatorValidator.WITHOUT_ACCUMULATOR) return noLevel;
  if (mission.levels.length === 0) return undefined;
  return mission.levels[findNextLevel(mission) - 1] ?? noLevel;
};

/** Number of that level, 0 for none. */
export const findReachedLevelNumber = (mission: Progress): number =>
  mission.levels[findNextLevel(mission) - 1]?.level ?? 0;

/** What is left to spend up to the next level, in euros, as short as the number can be written. */
export const getUserMissingBalance = (mission: Progress): string => {
  const next = mission.levels[findNextLevel(mission)];
  return next ? String((next.limit - mission.balance) / 100) : '0';
};

/** How far the visitor has come from the last level to the next one, in per cent. */
export const getUserAccumulatorProgessBar = (mission: UserAccumulator): string => {
  if (mission.accumulatorValidator === AccumulatorValidator.WITHOUT_ACCUMULATOR || mission.levels.length === 0) {
    return '0';
  }
  const position = findNextLevel(mission);
  const next = mission.levels[position];
  if (!next) return '100';
  const start = mission.levels[position - 1]?.limit ?? 0;
  return String(Math.min(((mission.balance - start) / (next.limit - start)) * 100, 100));
};

const startOf = ({ startDate }: UserAccumulator): number => {
  const start = dayjs(startDate.slice(0, 10)).valueOf();
  return Number.isNaN(start) ? -Infinity : start;
};

/** Oldest first, as missions are numbered. A list that is in order already is given back itself. */
export const sortMissions = (missions: UserAccumulator[]): UserAccumulator[] => {
  const isSorted = missions.every((mission, index) => index === 0 || startOf(missions[index - 1]) <= startOf(mission));
  if (isSorted) return missions;
  return [...missions].sort(
    (one, other) => Number(startOf(one) > startOf(other)) - Number(startOf(one) < startOf(other)),
  );
};
