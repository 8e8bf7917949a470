import { FailureBoundary } from '@/components/loading/FailureBoundary';
import { useTimedSelector } from '@/services/useTimedSelector';
import { DealsAndRewardsSelectors } from '@/store/dealsAndRewards/dealsAndRewardsSlice';
import { useAppSelector } from '@/store/hooks';
import { UserSelectors } from '@/store/user/userSlice';

import { mainTabBars } from '../mainTabBars';
import { findActiveCoupon } from '../services/visitorState';
import { LateSection } from './LateSection';

const Banner = () => {
  const activeCoupon = useTimedSelector((state, now) => findActiveCoupon(UserSelectors.coupons(state), now));
  const isSignedIn = useAppSelector(UserSelectors.isUserLogged);
  const expiringRewardDate = useAppSelector(DealsAndRewardsSelectors.expiringReward);

  if (activeCoupon) {
    return <LateSection key="coupon" load={mainTabBars.ActiveCouponBanner} given={{ activeCoupon }} />;
  }
  // A guest has none to lose, and need not load the banner.
  if (!isSignedIn) return null;
  return <LateSection key="reward" load={mainTabBars.ExpiringRewardBanner} given={{ expiringRewardDate }} />;
};

/** Above a tab's content: the coupon in use, or else the reward that is about to expire. */
export const LoyaltyBanner = () => (
  <FailureBoundary>
    <Banner />
  </FailureBoundary>
);
