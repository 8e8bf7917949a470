import { dayjs } from '@/services/dates';
import { CouponStatus } from '@/store/user/userRecords';
import type { UserCoupon } from '@/store/user/userRecords';

import { type BenefitsFilter, BenefitsFilters } from './benefits';

const MINUTES_TO_EXPIRE = 20;

/** How long a coupon counts in the shop once it is used. */
export const getCouponMinutes = ({ minutesToExpire }: Pick<UserCoupon, 'minutesToExpire'>): number =>
  minutesToExpire ?? MINUTES_TO_EXPIRE;

/** When a used coupon stops counting, in milliseconds; NaN without a time of use. */
export const findCouponEnd = (useTime: string | undefined, minutes: number): number =>
  dayjs(useTime ?? '').valueOf() + minutes * 60_000;

/**
 * Until when a coupon can be used, in milliseconds; NaN for one without an end. What it tells is its last day, in UTC: an
 * end at midnight stands for the whole day.
 */
const findLastMoment = ({ couponEndDate }: UserCoupon): number => {
  const end = dayjs.utc(couponEndDate ?? null);
  return (end.isSame(end.startOf('day')) ? end.endOf('day') : end).valueOf();
};

/** One without an end stays good. */
export const hasCouponExpired = (coupon: UserCoupon, now: number): boolean => findLastMoment(coupon) < now;

/** Whether a coupon waits to be used. */
export const isCouponUsable = (coupon: UserCoupon, now: number): boolean =>
  coupon.status === CouponStatus.VALID && !hasCouponExpired(coupon, now);

/** A used coupon whose minutes in the shop still run. */
export const isCouponRunning = (coupon: UserCoupon, now: number): boolean =>
  coupon.status === CouponStatus.USED && findCouponEnd(coupon.useRewardDateTime, getCouponMinutes(coupon)) >= now;

/** One list of the wallet, the newest coupon first. A coupon that ran out without being used is in neither. */
export const filterCoupons = (coupons: readonly UserCoupon[], filter: BenefitsFilter, now: number): UserCoupon[] =>
  coupons
    .filter((coupon) =>
      filter === BenefitsFilters.ARCHIVE
        ? coupon.status !== CouponStatus.VALID
        : coupon.status === CouponStatus.VALID && findLastMoment(coupon) >= now,
    )
    .reverse();

/** Text keys by what the back end says of a coupon that it refuses; its wording is its own. */
const refusals: [reason: string, key: string][] = [
  [
    'MaximunCoupons. Max coupon limit exceeded!',
    'deals_and_rewards_promotion_details_snackbar_activate_max_uses_error_label',
  ],
  [
    'MaximunCoupons. Reward max coupon limit exceeded!',
    'deals_and_rewards_promotion_details_snackbar_activate_max_uses_level_error_label',
  ],
  [
    'O utilizador não tem esta recompensa garantida!',
    'deals_and_rewards_promotion_details_snackbar_activate_temporary_undisposed_error_label',
  ],
];

/** The key of the text that tells why a coupon was refused; nothing for a reason that nobody knows. */
export const findRefusalKey = (errorBody: unknown): string | undefined => {
  const reason = String((errorBody as { errors?: { 1?: unknown[] } } | undefined)?.errors?.[1]?.[0] ?? '');
  return refusals.find(([part]) => reason.includes(part))?.[1];
};
