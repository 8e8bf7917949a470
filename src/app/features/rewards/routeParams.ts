import type { AccumulatorLevel } from '@/store/dealsAndRewards/rewardRecords';
import type { UserCoupon } from '@/store/user/userRecords';

import type { BenefitsFilter } from './services/benefits';
import type { RewardPromotionDetails } from './services/promotionRecords';

declare module '@/navigation/routeParams' {
  interface RouteParams {
    /** The available coupons when left out. */
    UserPromotionsWallet: { tab?: BenefitsFilter };
    PromotionDetails: {
      promotionId?: string | number;
      fromWallet?: boolean;
      missionId?: string | number;
      rewardId?: string | number;
      /** The promotion is for holders of the retail card. */
      isRovanta?: boolean;
      /** Tells the coupons of one promotion apart. */
      emissionDate?: string;
    };
    PromotionQRCodeScan: {
      data?: UserCoupon | RewardPromotionDetails;
      code?: string;
      externalCode?: string;
      externalCouponImage?: string;
      useRewardDateTime?: string;
    };
    LevelUp: { level?: AccumulatorLevel };
  }
}
