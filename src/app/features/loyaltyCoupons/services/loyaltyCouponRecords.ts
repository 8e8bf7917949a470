export type { LoyaltyShopkeeper, LoyaltyShopkeeperValidation } from '@/store/loyalty/shopkeeperRecords';

export const UserLoyaltyCouponType = { PRIZE_DRAW: '1', OFFER: '2', SCRATCH_CARD: '3' } as const;

export const UserLoyaltyCouponState = {
  ACTIVE: 'ACTIVE',
  AWARDED: 'AWARDED',
  USED: 'USED',
  EXPIRED: 'EXPIRED',
} as const;

/** What shop staff can do with a customer's coupon; a message tells why not, in words for the screen. */
export interface UserLoyaltyCouponValidation {
  canRedeem: boolean;
  canSwap: boolean;
  redeemErrorMessage?: string;
  swapErrorMessage?: string;
}

/** Times are in UTC: "YYYY-MM-DD HH:mm:ss". */
export interface ConfirmedPinDTO {
  id: string | number;
  api_token_expires?: string;
}

export interface ShopkeeperDTO {
  backoffice_users_name?: string | null;
  redeem_store_name?: string | null;
  api_token_expires?: string;
}

/** The flags are "1" for yes. */
export interface CouponValidationDTO {
  error?: string | number | boolean;
  result?: {
    redeemed?: string;
    redeem_loyalty?: string;
    code_additional_permission_loyalty?: string;
    /** The code that the coupon was swapped for. */
    code_additional_loyalty?: string | null;
    expire_date?: string;
  };
}
