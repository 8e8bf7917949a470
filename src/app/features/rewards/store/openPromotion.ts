import { navigatePromotionDetails } from '@/navigation/navigate';
import type { StoreTask } from '@/store/appStore';
import type { RewardPromotion } from '@/store/dealsAndRewards/rewardRecords';
import type { UserCoupon } from '@/store/user/userRecords';
import { UserSelectors } from '@/store/user/userSlice';

interface PromotionPress {
  promotion: RewardPromotion;
  missionId?: string | number;
  rewardId?: string;
  /** The coupon that the visitor has made of it: opened as from the wallet, so that no second one is made. */
  claim?: UserCoupon;
  /** Some promotions are for holders of the retail card; how a visitor without one gets it depends on the place. */
  offerCard: () => void;
}

/** Opens a promotion to save or use it. */
export const openPromotion =
  ({ promotion, missionId, rewardId, claim, offerCard }: PromotionPress): StoreTask<void> =>
  (_, getState) => {
    const isRovanta = promotion.exclusiveChanelType === 1;
    if (isRovanta && !UserSelectors.user(getState())?.associatedRovantaCardNumber) {
      offerCard();
      return;
    }
    navigatePromotionDetails({
      promotionId: promotion.promotionId,
      fromWallet: claim !== undefined,
      missionId,
      rewardId,
      isRovanta,
      emissionDate: claim?.emissionDate,
    });
  };
