import { dayjs } from '@/services/dates';
import type { UserCoupon } from '@/store/user/userRecords';

/** A coupon is good until the very moment of its end, which is told in UTC; one without an end stays good. */
const hasExpired = ({ couponEndDate }: UserCoupon, now: number): boolean =>
  dayjs.utc(couponEndDate ?? null).isBefore(now);

export const splitCoupons = (coupons: readonly UserCoupon[], now: number) => ({
  valid: coupons.filter((coupon) => !hasExpired(coupon, now)),
  expired: coupons.filter((coupon) => hasExpired(coupon, now)),
});
