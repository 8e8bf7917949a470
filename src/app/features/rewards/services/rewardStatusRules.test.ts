/*
 * Fixes how dates, coupons and reached levels decide the state of a reward, the status of a level,
 * the benefits on offer and the celebration of a new level. Times are counted from a fixed now,
 * and small builders fill in the usual fields, so that a case names just what it is about. The
 * expired state that classifyReward can give is also what the level cases pass on as rewardState.
 */
import type { AccumulatorLevel, UserReward } from '@/store/dealsAndRewards/rewardRecords';
import type { UserCoupon } from '@/store/user/userRecords';

import {
  classifyReward,
  decideHomeLevelUp,
  decideLevelUp,
  findBenefitsStatus,
  findRewardEnd,
  flagLevelReward,
  listBenefits,
} from './rewardStatusRules';

const now = Date.parse('2026-05-20T12:00:00Z');
/**
 * A negative number gives a time ahead: daysAgo(-2) is 22 May at noon UTC.
 */
const daysAgo = (days: number) => new Date(now - days * 86_400_000).toISOString();
const reward = (fields: Partial<UserReward>): UserReward => ({ rewardId: 'R', ...fields });

describe('how long a reward can be chosen', () => {
  // These rewards name no number of days, and the rows follow from 30: granted 22 days ago, 8 are
  // left. The state stays expiring for a while after the end, at 12 hours past but no longer at
  // 36.
  test.each([
    ['is not granted yet', undefined, 'available'],
    ['has no readable date', ['soon'], 'available'],
    ['ends in 8 days', [daysAgo(22)], 'available'],
    ['ends in 4 days and a half', [daysAgo(25.5)], 'expiring'],
    ['ended 12 hours ago', [daysAgo(30.5)], 'expiring'],
    ['ended a day and a half ago', [daysAgo(31.5)], 'expired'],
  ])('one that %s', (_, associationDateTime, expected) => {
    expect(classifyReward(reward({ associationDateTime }), 0, now)).toBe(expected);
  });

  test('the back end says how many days, and each mission has its own', () => {
    // The index picks the mission's own date. With 5 days to expire, the first ended 4 days ago;
    // the second has exactly 2 left, which does not yet count as within the warning of 2; the
    // third has no date, so it is not granted.
    const short = reward({ associationDateTime: [daysAgo(9), daysAgo(3)], daysToExpire: 5, warningDaysToExpire: 2 });
    expect([0, 1, 2].map((index) => classifyReward(short, index, now))).toEqual(['expired', 'available', 'available']);
    expect(findRewardEnd(short, 1)).toBe(daysAgo(-2));
  });
});

// The reward state is expired in every row, yet it shows only in the last one: a level not reached
// yet, an unknown use and a chosen reward all go before it.
test.each([
  ['beyond the next level', { level: 3, reachedLevel: 1 }, 'blocked'],
  ['the next level', { level: 2, reachedLevel: 1 }, 'missing'],
  ['the first level of a visitor without any', { level: 1, reachedLevel: 0, isAtStart: true }, 'missing'],
  ['a reached level whose reward is not known', { level: 1, reachedLevel: 1, isRewardUsed: undefined }, undefined],
  ['a reward that was chosen and has ended', { level: 1, reachedLevel: 2, isRewardUsed: true }, 'choosen'],
  ['a reward that has ended', { level: 2, reachedLevel: 2 }, 'invalid'],
])('%s', (_, shown, expected) => {
  // The row is spread last so that it wins. That is how an explicit undefined for isRewardUsed
  // replaces the usual false and stands for not known.
  const usual = { isAtStart: false, isRewardUsed: false, rewardState: 'expired' as const };
  expect(findBenefitsStatus({ ...usual, ...shown })).toBe(expected);
});

/**
 * Listed against their positions on purpose: the benefits are expected as P1, P2.
 */
const promotions = [
  { promotionId: 'P2', position: 2 },
  { promotionId: 'P1', position: 1 },
];
/**
 * The defaults belong to mission 7, reward R and promotion P1, so an override makes a coupon
 * foreign in just that respect.
 */
const coupon = (fields: Partial<UserCoupon>): UserCoupon => ({
  couponId: 'C',
  promotionId: 'P1',
  missionIdExternal: 7,
  useRewardId: 'R',
  ...fields,
});

test('of a reward that is used up only the chosen promotion stays; other missions and rewards do not count', () => {
  const own = reward({ promotions });
  const idsFor = (...coupons: UserCoupon[]) =>
    listBenefits(own, 7, coupons).benefits.map(({ promotion }) => promotion.promotionId);
  expect(idsFor()).toEqual(['P1', 'P2']);
  expect(idsFor(coupon({ missionIdExternal: 8 }), coupon({ useRewardId: 'S' }))).toEqual(['P1', 'P2']);
  // The mission's id arrives as text here and still matches the number 7, so a strict comparison
  // of the raw values would break this case.
  expect(idsFor(coupon({ promotionId: 'P2', missionIdExternal: '7' }))).toEqual(['P2']);
  expect(listBenefits(undefined, 7, [])).toEqual({ benefits: [], isChosen: false });
});

// The coupon names reward S, which listBenefits would pass over, but the level still counts as
// used. Used and available can both be true, as the second follows from the date alone.
test('a level is marked by its reward, and as used whichever reward the coupon names', () => {
  const granted = reward({ promotions, associationDateTime: [daysAgo(1)] });
  const mission = { id: 7, index: 0 };
  expect(flagLevelReward(granted, mission, [coupon({ useRewardId: 'S' })], now)).toEqual({
    rewardUsed: true,
    rewardExpired: false,
    rewardExpiring: false,
    rewardAvailable: true,
  });
  // Without a reward no flag may be true, even though the coupon belongs to mission 7.
  expect(Object.values(flagLevelReward(undefined, mission, [coupon({})], now))).not.toContain(true);
});

describe('a new level', () => {
  const level = (number: number) => ({ level: number }) as AccumulatorLevel;

  // Here known is the level from before and current the one now. A celebration needs a known lower
  // level and the newest mission; level 4 of 4 makes it missionFinished.
  test.each([
    ['for the first time on this device', 2, undefined, true, { isKept: true }],
    ['after a lower one', 2, 1, true, { isKept: true, celebrates: 'levelUp' }],
    ['after a lower one, and the last', 4, 3, true, { isKept: true, celebrates: 'missionFinished' }],
    ['while an older mission is looked at', 2, 1, false, { isKept: true }],
    ['that is none: a new mission has begun', 0, 4, true, { isKept: true }],
    ['that is not known yet', undefined, 1, true, { isKept: false }],
  ])('%s', (_, current, known, isNewestMission, expected) => {
    // Compared with undefined and not by truth, because 0 is a real level number of a mission just
    // begun, while undefined means not known yet.
    const question = {
      current: current === undefined ? undefined : level(current),
      known: known === undefined ? undefined : level(known),
    };
    expect(decideLevelUp({ ...question, levelCount: 4, isNewestMission })).toEqual(expected);
  });

  // No level count is given here, so level 4 celebrates as levelUp. A level equal to the known one
  // is kept without a celebration.
  test('on the home tab the first one is left to the rewards tab, and the last one is like any other', () => {
    expect(decideHomeLevelUp({ current: level(2) })).toEqual({ isKept: false });
    expect(decideHomeLevelUp({ current: level(4), known: level(3) })).toEqual({ isKept: true, celebrates: 'levelUp' });
    expect(decideHomeLevelUp({ current: level(3), known: level(3) })).toEqual({ isKept: true });
  });
});
