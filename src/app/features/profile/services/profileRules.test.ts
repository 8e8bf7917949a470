/*
 * Checks the plain rules behind the profile tabs, without store or rendering: how coupons are
 * split by their end, how a balance becomes progress through levels, and how the time to a draw is
 * written. The moment is handed in as an argument, so no clock has to be faked.
 */
import { mapFetchUserAccumulatorResponse } from '@/features/rewards/services/loyaltyMappers';
import type { AccumulatorLevel } from '@/store/dealsAndRewards/rewardRecords';

import { getLevelsProgress } from './levelsProgress';
import { splitCoupons } from './splitCoupons';
import { writeTimeLeft } from './writeTimeLeft';

test('a coupon is good on the whole of its last day, told in UTC, or until the time of its end', () => {
  const coupons = [
    { couponId: 'midnight', couponEndDate: '2026-08-01T00:00:00' },
    { couponId: 'day', couponEndDate: '2026-08-01' },
    { couponId: 'noon', couponEndDate: '2026-08-01T13:00:00+01:00' },
    { couponId: 'before', couponEndDate: '2026-07-31T23:59:59Z' },
    { couponId: 'endless' },
  ];
  // Ids of the coupons still valid at a moment, in the order of the list above.
  const idsAt = (time: string) => splitCoupons(coupons, Date.parse(time)).valid.map(({ couponId }) => couponId);
  // 13:00 at +01:00 is 12:00 UTC, this very moment: a coupon is still good at the instant of its
  // end.
  expect(idsAt('2026-08-01T12:00:00Z')).toEqual(['midnight', 'day', 'noon', 'endless']);
  // A time of midnight without a zone counts like a bare date, so both last to the end of the day.
  expect(idsAt('2026-08-01T23:59:59Z')).toEqual(['midnight', 'day', 'endless']);
  expect(idsAt('2026-08-02T00:00:00Z')).toEqual(['endless']);
  // Months count from 0 in `Date.UTC`, so 7 is August.
  expect(splitCoupons(coupons, Date.UTC(2026, 7, 1)).expired).toEqual([coupons[3]]);
});

describe('progress through the levels', () => {
  // Levels 1, 2 and 3, reached at 100, 200 and 400.
  const levels = [100, 200, 400].map((limit, index) => ({ level: index + 1, limit }) as AccumulatorLevel);

  // At exactly 100 the first level is passed and the second is being collected for. 250 of 400
  // fills 0.625, and 900 is held at 1. Without a limit the balance takes its place: 250 of 250 is
  // full, so even the marker at 400 counts as passed.
  test.each([
    // balance, limit, level collected for, last one, filled, markers passed
    [0, 400, 1, false, 0, []],
    [100, 400, 2, false, 0.25, [1]],
    [250, 400, 3, true, 0.625, [1, 2]],
    [400, 400, 3, true, 1, [1, 2, 3]],
    [900, 400, 3, true, 1, [1, 2, 3]],
    [250, undefined, 3, true, 1, [1, 2, 3]],
  ])('%s of %s', (balance, limit, level, isLastLevel, filled, passed) => {
    const progress = getLevelsProgress({ balance, limit, levels });
    expect(progress).toMatchObject({ currentLevel: { level }, isLastLevel, filled });
    expect(progress.markers.filter(({ isPassed }) => isPassed).map((marker) => marker.level)).toEqual(passed);
  });

  test('an accumulator that comes without a limit is full', () => {
    // The balance arrives as text and the limit as null; the cast gets this partial answer past
    // the mapper's parameter type.
    const accumulator = mapFetchUserAccumulatorResponse({ balance: '250', limit: null } as never);
    expect(getLevelsProgress(accumulator)).toMatchObject({ limit: 250, isLimitReached: true, filled: 1 });
  });

  test('what has no size yet is drawn at the left end', () => {
    // Balance 0 without a limit makes the limit 0 too, and a share of it must be 0 and not NaN.
    const progress = getLevelsProgress({ balance: 0, levels });
    expect([progress.filled, ...progress.markers.map(({ position }) => position)]).toEqual([0, 0, 0, 0]);
    // Without an accumulator the limit is 1 instead, so 0 doesn't count as reached.
    expect(getLevelsProgress()).toMatchObject({ filled: 0, isLimitReached: false, currentLevel: undefined });
  });
});

test.each([
  ['2026-08-01T20:05:09', '10:05:09'],
  ['2026-08-01T09:00:00', '00:00:00'],
  [undefined, '00:00:00'],
])('the time until a draw at %s', (draw, expected) => {
  // The draw and the present are both read as local time, so the difference doesn't depend on the
  // zone.
  expect(writeTimeLeft(draw, new Date('2026-08-01T10:00:00').getTime())).toBe(expected);
});
