/*
 * Checks the mission rules on accumulators built by the real mappers, so the reading of traits is
 * tested along with the arithmetic.
 */
import type { UserAccumulator } from '@/store/dealsAndRewards/rewardRecords';

import { mapFetchAccumulatorTypeResponse, mapFetchUserAccumulatorResponse } from './loyaltyMappers';
import {
  findReachedLevel,
  findReachedLevelNumber,
  getUserAccumulatorProgessBar,
  getUserMissingBalance,
  sortMissions,
} from './missionRules';

/**
 * For 200 and 400 this gives LEVELS "2", LEVEL-1-VALUE 200 and LEVEL-2-VALUE 400. Limits may be
 * text or numbers, as the mapper reads both.
 */
const traits = (...limits: (number | string)[]) => ({
  LEVELS: String(limits.length),
  ...Object.fromEntries(limits.map((limit, index) => [`LEVEL-${index + 1}-VALUE`, limit])),
});

/**
 * The cast lets the record stay incomplete; the balance and the levels are what these rules work
 * with.
 */
const mission = (balance: number, ...limits: (number | string)[]): UserAccumulator =>
  mapFetchUserAccumulatorResponse({ balance, traits: traits(...limits) } as never);

// A limit that is met exactly counts as reached. Progress starts anew at each level: 300 is
// halfway from 200 to 400, and (400 - 300) / 100 leaves 1 euro.
test.each([
  [0, 0, '2', '0'],
  [100, 0, '1', '50'],
  [200, 1, '2', '0'],
  [300, 1, '1', '50'],
  [400, 2, '4', '0'],
  [799, 2, '0.01', '99.75'],
  [800, 3, '0', '100'],
  [900, 3, '0', '100'],
])('a balance of %i cents, with levels at 200, 400 and 800', (balance, level, missing, progress) => {
  const shown = mission(balance, '200', 400, '800');
  expect(findReachedLevel(shown)?.level).toBe(level);
  expect(findReachedLevelNumber(shown)).toBe(level);
  expect(getUserMissingBalance(shown)).toBe(missing);
  expect(getUserAccumulatorProgessBar(shown)).toBe(progress);
});

// Amounts are neither rounded nor padded: 450 cents give 4.5, and a third of the way keeps all its
// digits.
test('amounts are as short as they can be written', () => {
  expect([376, 450, 500, 1].map((limit) => getUserMissingBalance(mission(0, limit)))).toEqual([
    '3.76',
    '4.5',
    '5',
    '0.01',
  ]);
  expect(getUserAccumulatorProgessBar(mission(100, 300))).toBe('33.33333333333333');
});

// No levels means no reached level at all, whereas a mission not begun reports level 0 and still
// has its 300 cents, 3 euros, ahead.
test('a mission without levels, and one that the visitor has not begun', () => {
  const empty = mapFetchUserAccumulatorResponse({ balance: 700, traits: null } as never);
  expect(findReachedLevel(empty)).toBeUndefined();
  expect([getUserMissingBalance(empty), getUserAccumulatorProgessBar(empty)]).toEqual(['0', '0']);

  const template = mapFetchAccumulatorTypeResponse({ identifier: 'receipts', name: '', limit: 0, traits: traits(300) });
  expect(findReachedLevel(template)?.level).toBe(0);
  expect([getUserMissingBalance(template), getUserAccumulatorProgessBar(template)]).toEqual(['3', '0']);
});

// An unreadable start counts as earliest, so noDate comes first. Freezing proves that a copy is
// sorted, and toBe that an ordered list keeps its identity.
test('missions stand in the order in which they began, and a list in order stays the same one', () => {
  const [march, january, noDate] = ['2024-03-01', '2024-01-10', ''].map((startDate) => ({ ...mission(0), startDate }));
  const given = Object.freeze([march, january, noDate]) as UserAccumulator[];
  const sorted = sortMissions(given);
  expect(sorted).toEqual([noDate, january, march]);
  expect(sortMissions(sorted)).toBe(sorted);
});
