import type { LoadComponent } from '@/components/loading/LateComponent';
import { notBuilt } from '@/navigation/notBuilt';
import type { ExpiringReward } from '@/store/dealsAndRewards/rewardRecords';
import type { UserCoupon } from '@/store/user/userRecords';

interface MainTabBars {
  /** Above the content */
  ActiveCouponBanner?: LoadComponent<{ activeCoupon: UserCoupon }>;
  ExpiringRewardBanner?: LoadComponent<{ expiringRewardDate: ExpiringReward }>;
  /** Below it */
  ShoppingServiceBanner?: LoadComponent<{ hasActiveServices: boolean }>;
}

/** What surrounds the content of a tab. Their features add them here. */
export const mainTabBars: MainTabBars = {
  ActiveCouponBanner: notBuilt,
  ExpiringRewardBanner: notBuilt,
  ShoppingServiceBanner: notBuilt,
};
