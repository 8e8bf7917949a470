/*
 * Fixes which coupons each list of the wallet shows, and how the wording of a refusal leads to a
 * text key.
 */
import type { UserCoupon } from '@/store/user/userRecords';

import { BenefitsFilters } from './benefits';
import { filterCoupons, findRefusalKey } from './couponRules';

test('the wallet has what can be used and what was, the newest first, and nothing that ran out unused', () => {
  const coupon = (couponId: string, status: UserCoupon['status'], couponEndDate?: string): UserCoupon => ({
    couponId,
    status,
    couponEndDate,
  });
  // Frozen, so reversing the given list in place would throw. A ends exactly at now and stays,
  // while its neighbour ended a second earlier. B ends at 13:00 UTC, and an end at midnight lasts
  // through 10 May.
  const coupons = Object.freeze([
    coupon('A', 'Valid', '2026-05-10T12:00:00'),
    coupon('ran out', 'Valid', '2026-05-10T11:59:59'),
    coupon('used', 'Used', '2026-06-01'),
    coupon('B', 'Valid', '2026-05-10T14:00:00+01:00'),
    coupon('no end', 'Valid'),
    coupon('last day', 'Valid', '2026-05-10T00:00:00Z'),
    coupon('redeemed', 'Redeemed'),
  ]);
  const now = Date.parse('2026-05-10T12:00:00Z');
  const idsIn = (filter: (typeof BenefitsFilters)[keyof typeof BenefitsFilters]) =>
    filterCoupons(coupons, filter, now).map(({ couponId }) => couponId);
  expect(idsIn(BenefitsFilters.AVAILABLE)).toEqual(['last day', 'B', 'A']);
  expect(idsIn(BenefitsFilters.ARCHIVE)).toEqual(['redeemed', 'used']);
});

// The reason is read at errors[1][0], which fits an object with the key 1 as well as an array.
// Words around the known sentence do not matter.
test.each([
  [{ errors: { 1: ['x MaximunCoupons. Reward max coupon limit exceeded! y'] } }, /max_uses_level_error/],
  [{ errors: [[], ['MaximunCoupons. Max coupon limit exceeded!']] }, /max_uses_error/],
  [{ errors: { 1: ['O utilizador não tem esta recompensa garantida!'] } }, /temporary_undisposed/],
])('a refusal that is known: %j', (body, key) => {
  expect(findRefusalKey(body)).toMatch(key);
});

// A body of another shape must give undefined and not throw. The last one shows that case counts.
test.each([undefined, '', '<html>', {}, { errors: null }, { errors: { 1: ['maximuncoupons'] } }])(
  'a refusal that nobody knows: %j',
  (body) => expect(findRefusalKey(body)).toBeUndefined(),
);
