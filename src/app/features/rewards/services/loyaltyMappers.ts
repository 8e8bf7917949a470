/*
 * Turns the records of the accumulators' back end into the store's UserAccumulator, with defaults
 * for most fields that cannot be read. Both mappers unfold the flat traits through mapLevels, and
 * each sets its own accumulatorValidator, by which the mission rules recognise a mission not yet
 * begun.
 */
import { readNumber, readText } from '@/services/outsideData';
import { AccumulatorValidator } from '@/store/dealsAndRewards/rewardRecords';
import type { AccumulatorLevel, UserAccumulator } from '@/store/dealsAndRewards/rewardRecords';

import type { AccumulatorTypeDTO, UserAccumulatorDTO } from './loyalRecords';

/** More would be a mistake in the back office, and a row of levels that no phone can show. */
const mostLevels = 100;

const mapLevels = (traits: UserAccumulatorDTO['traits']): AccumulatorLevel[] => {
  // A count of "3" gives three levels, 2.7 gives two and 250 is cut to 100; a missing or negative
  // one gives none.
  const count = Math.min(Math.floor(readNumber(traits?.LEVELS) ?? 0), mostLevels);
  return Array.from({ length: Math.max(count, 0) }, (_, index) => {
    const level = index + 1;
    // For level 2 and VALUE this reads LEVEL-2-VALUE. A level with missing traits keeps its place
    // with empty texts and limit 0.
    const trait = (name: string) => traits?.[`LEVEL-${level}-${name}`];
    return {
      level,
      image: readText(trait('IMG')) ?? '',
      title: readText(trait('HEADER')) ?? '',
      description: readText(trait('DESCRIPTION')) ?? '',
      limit: readNumber(trait('VALUE')) ?? 0,
      rewardId: readText(trait('PROMO')) ?? '',
    };
  });
};

/**
 * The limit has no default here, unlike the balance, which becomes 0 when unreadable.
 */
export const mapFetchUserAccumulatorResponse = (accumulator: UserAccumulatorDTO): UserAccumulator => ({
  id: accumulator.id,
  type: accumulator.type,
  balance: readNumber(accumulator.balance) ?? 0,
  limit: readNumber(accumulator.limit),
  timesReachedLimit: accumulator.times_reached_limit,
  levels: mapLevels(accumulator.traits),
  expirationDate: readText(accumulator.date_end) ?? '',
  startDate: readText(accumulator.date_start) ?? '',
  name: readText(accumulator.name) ?? '',
  accumulatorValidator: AccumulatorValidator.WITH_ACCUMULATOR,
});

/** What a visitor who has collected nothing yet could collect. */
export const mapFetchAccumulatorTypeResponse = (type: AccumulatorTypeDTO): UserAccumulator => ({
  id: 0,
  type: type.identifier,
  balance: 0,
  limit: readNumber(type.limit),
  timesReachedLimit: 0,
  levels: mapLevels(type.traits),
  expirationDate: '',
  startDate: '',
  name: readText(type.name) ?? '',
  accumulatorValidator: AccumulatorValidator.WITHOUT_ACCUMULATOR,
});
