/*
 * Holds the loaders of the banners around a tab's content. Each entry is a function that imports
 * its module when called, so reading this table loads no banner code.
 */
import type { LoadComponent } from '@/components/loading/LateComponent';
import type { ExpiringReward } from '@/store/dealsAndRewards/rewardRecords';
import type { UserCoupon } from '@/store/user/userRecords';

/**
 * Each key is optional, so a reader has to cope with an absent banner.
 */
interface MainTabBars {
  /** Above the content */
  ActiveCouponBanner?: LoadComponent<{ activeCoupon: UserCoupon }>;
  ExpiringRewardBanner?: LoadComponent<{ expiringRewardDate: ExpiringReward }>;
  /** Below it */
  ShoppingServiceBanner?: LoadComponent<{ hasActiveServices: boolean }>;
}

/** What surrounds the content of a tab. Their features add them here. */
export const mainTabBars: MainTabBars = {
  // Hands over the named export itself, not the module that holds it.
  ActiveCouponBanner: async () => (await import('@/features/rewards/components/ActiveCouponBanner')).ActiveCouponBanner,
  ExpiringRewardBanner: async () =>
    (await import('@/features/rewards/components/ExpiringRewardBanner')).ExpiringRewardBanner,
  ShoppingServiceBanner: async () =>
    (await import('@/features/reservations/components/ShoppingServiceBanner')).ShoppingServiceBanner,
};
