/*
 * Checks the banner hook against the real store: which colour and header padding follow from the
 * coupon and the reward, and that time alone can end the banner. The store outlives each case, so
 * every case sets both values anew.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { Phone } from '~/src/testing/Phone';
import { useLoyaltyBannerState } from '@/components/screen/useLoyaltyBannerState';
import { Colors, ScreenColors } from '@/constants/Colors';
import { appStore } from '@/store/appStore';
import { DealsAndRewardsActions } from '@/store/dealsAndRewards/dealsAndRewardsSlice';

const wrapper = ({ children }: { children: ReactNode }) => <Phone top={47}>{children}</Phone>;
/**
 * A negative number gives a moment in the past: -1 is a minute ago.
 */
const inMinutes = (minutes: number) => new Date(Date.now() + minutes * 60000).toISOString();

// Without a banner the padding is the top inset of 47 that the wrapper sets; with one it is 10. In
// the last row both reasons hold, and the coupon's green wins over the reward's pink.
test.each([
  ['nothing', false, '', ScreenColors.main, 47],
  ['a reward that has expired', false, inMinutes(-1), ScreenColors.main, 47],
  ['a reward about to expire', false, inMinutes(1), Colors.pink50, 10],
  ['a coupon in use and a reward about to expire', true, inMinutes(1), Colors.green50, 10],
])('with %s above the tabs', async (_, hasCoupon, endDate, statusBarColor, headerTopPadding) => {
  appStore.dispatch(DealsAndRewardsActions.setActiveCoupon(hasCoupon));
  appStore.dispatch(DealsAndRewardsActions.setExpiringReward({ endDate, userEmail: 'maria@example.com' }));
  const { result } = await renderHook(useLoyaltyBannerState, { wrapper });
  expect(result.current).toMatchObject({ statusBarColor, headerTopPadding });
});

test('follows the time while the store rests', async () => {
  jest.useFakeTimers();
  try {
    appStore.dispatch(DealsAndRewardsActions.setActiveCoupon(false));
    appStore.dispatch(DealsAndRewardsActions.setExpiringReward({ endDate: inMinutes(1.5), userEmail: '' }));
    const { result, unmount } = await renderHook(useLoyaltyBannerState, { wrapper });
    expect(result.current.isBannerShown).toBe(true);
    // Two minutes go past the reward's minute and a half with nothing dispatched, so the change
    // can only come from the hook's own timing.
    await act(() => jest.advanceTimersByTimeAsync(120000));
    expect(result.current.isBannerShown).toBe(false);
    await unmount();
  } finally {
    jest.useRealTimers();
  }
});
