import type { APIResponse } from '@/services/apiResponse';
import type { UserLoyaltyCoupon } from '@/store/user/userRecords';

import type { UserLoyaltyCouponValidation } from './services/loyaltyCouponRecords';

/** A code that was typed comes back under the name of what it was typed for. */
type TypedCode<Names extends string> = { couponCode?: string } & {
  [Name in Names]?: APIResponse<UserLoyaltyCouponValidation>;
};

declare module '@/navigation/routeParams' {
  interface RouteParams {
    LoyaltyCouponDetails: { data: UserLoyaltyCoupon };
    LoyaltyShopkeeperRedeemCamera: TypedCode<'redeem'>;
    LoyaltyShopkeeperSwapCamera: TypedCode<'swap1' | 'swap2'>;
    LoyaltyShopkeeperEnterQRCode: {
      navRouteParamAfterFlow: 'redeem' | 'swap1' | 'swap2';
      /** What the second code of a swap must differ from. */
      firstCouponCode?: string;
    };
    LoyaltyShopkeeperResult: { image: 'redeem_success' | 'swap_success' | 'error'; title?: string };
  }
}
