import type { UserAccumulator } from '@/store/dealsAndRewards/rewardRecords';

export interface User {
  id: string;
  email: string;
  name?: string;
  surname?: string;
  gender?: 'Male' | 'Female' | 'NotInformed';
  maritalStatus?: 'Single' | 'Married' | 'Divorced' | 'Widowed';
  postalCode?: string;
  locality?: string;
  /** YYYY-MM-DD */
  dateOfBirth?: string;
  /** National number, without the dialling prefix. */
  phoneNumber?: string;
  /** Dialling prefix with its "+". */
  countryCode?: string;
  newsletter?: boolean;
  smsUnsubscribe?: boolean;
  active?: boolean;
  hasPin?: boolean;
  associatedRovantaCardNumber?: string;
  businessUnitIdExternal?: string | number;
  fullName: string;
}

/** The session: the account id and the token that back ends receive. */
export interface UserAuth {
  id?: string;
  token?: string;
}

/** The result of a sign-in or of a step of mobile registration. */
export interface LoginUserResponse {
  id: string;
  token: string;
  countryCode?: string;
  phoneNumber?: string;
  /** False while the account's mobile number still has to be registered. */
  isPlazanetUser?: boolean;
  phoneAlreadyExists?: boolean;
}

export const CouponStatus = { VALID: 'Valid', USED: 'Used', REDEEMED: 'Redeemed', REFUNDED: 'Refunded' } as const;

/** A coupon as the user accounts send it; fields beyond these stay in it. */
export interface UserCoupon {
  couponId: string;
  promotionId?: string;
  status?: (typeof CouponStatus)[keyof typeof CouponStatus];
  /** UTC date-time on the last day of use */
  couponEndDate?: string;
  /** By the phone's own clock where the coupon was used on this phone: see `couponUses`. */
  useRewardDateTime?: string;
  /** Minutes after `useRewardDateTime` during which a used coupon counts as active. */
  minutesToExpire?: number;
  code?: string;
  /** The partner's own code, and the address of its picture. */
  externalCode?: string;
  externalCodeImageUrl?: string;
  title?: string;
  storeName?: string;
  /** Of the store in the directory. */
  mktInfoStoreId?: string | number;
  /** HTML */
  smallDescription?: string;
  emissionDate?: string;
  isRovantaCardPromotion?: boolean;
  exclusiveChanelId?: string | number;
  useRewardId?: string;
  missionIdExternal?: string | number;
  [field: string]: unknown;
}

/** A coupon of the loyalty-coupon programme. */
export interface UserLoyaltyCoupon {
  couponCode: string;
  /** Prize draw, offer, scratch card. */
  couponType: '1' | '2' | '3';
  state: 'ACTIVE' | 'AWARDED' | 'USED' | 'EXPIRED';
  title?: string;
  description?: string;
  image?: string;
  couponExpiryDate?: string;
  prizeDrawDate?: string;
  userId?: string | number;
}

/** The whole `user` slice, which is also what the device remembers of a signed-in visitor. */
export interface UserSlice {
  user?: User;
  auth?: UserAuth;
  coupons: UserCoupon[];
  /**
   * When this phone used a coupon, by its own clock, which may be wrong: ISO 8601, by the coupon's code. The minutes that
   * are left are counted by the same clock.
   */
  couponUses?: Record<string, string>;
  loyaltyCoupons: UserLoyaltyCoupon[];
  accumulators: UserAccumulator[];
}

/** When a visitor was last asked for missing profile data; `lastDateAsked` is empty before the first time. */
export interface UserAskInfo {
  id: string;
  firstLogin: boolean;
  firstLoginDate: string;
  lastDateAsked: string;
}
