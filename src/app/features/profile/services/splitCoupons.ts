/*
 * Parts coupons by one rule at one moment, so each lands in exactly one list and keeps its order.
 */
import { hasCouponExpired } from '@/features/rewards/services/couponRules';
import type { UserCoupon } from '@/store/user/userRecords';

export const splitCoupons = (coupons: readonly UserCoupon[], now: number) => ({
  valid: coupons.filter((coupon) => !hasCouponExpired(coupon, now)),
  expired: coupons.filter((coupon) => hasCouponExpired(coupon, now)),
});
