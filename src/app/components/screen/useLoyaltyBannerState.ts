import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Colors, ScreenColors } from '@/constants/Colors';
import { dayjs } from '@/services/dates';
import { useTimedSelector } from '@/services/useTimedSelector';
import type { RootState } from '@/store/appStore';
import { DealsAndRewardsSelectors } from '@/store/dealsAndRewards/dealsAndRewardsSlice';

const getBannerColor = (state: RootState, now: number): string | undefined => {
  if (DealsAndRewardsSelectors.activeCoupon(state)) {
    return Colors.green50;
  }
  return dayjs(DealsAndRewardsSelectors.expiringReward(state).endDate).isAfter(now) ? Colors.pink50 : undefined;
};

/**
 * A coupon in use or a reward about to expire stands as a banner above the tabs, reaching up behind the status bar: the
 * status bar takes its colour, and the headers below have no status bar to keep clear of.
 */
export const useLoyaltyBannerState = () => {
  const { top } = useSafeAreaInsets();
  const bannerColor = useTimedSelector(getBannerColor);

  return {
    isBannerShown: bannerColor !== undefined,
    statusBarColor: bannerColor ?? ScreenColors.main,
    /** Space that a header keeps above its content. */
    headerTopPadding: bannerColor ? 10 : top,
  };
};
