import type { UserCoupon } from '@/store/user/userRecords';

import type { VantorHubDeal, WordPressDealDetails } from './services/dealRecords';

declare module '@/navigation/routeParams' {
  interface RouteParams {
    VantorHubDealsList: { exclusiveChannelId?: string | number };
    /** `userCouponData`: the visitor's coupon of this deal, whose code is shown. */
    VantorHubDealDetails: { data: VantorHubDeal; userCouponData?: UserCoupon };
    WordPressDealDetails: { data: WordPressDealDetails };
  }
}

export {};
