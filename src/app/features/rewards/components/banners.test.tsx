/*
 * Tests the two banners against the real app store under a fake clock that starts at a fixed
 * moment. The coupon banner is checked for its countdown and for the active coupon that it leaves
 * in the store, the reward banner for whose remembered reward it shows. The store is shared by all
 * cases, so each one starts by clearing the rewards and signing in again.
 */
import { act, render, screen } from '@testing-library/react-native';

import { Phone } from '~/src/testing/Phone';
import { configureUserAccounts, maria, signIn } from '~/src/testing/userAccounts';
import { appStore } from '@/store/appStore';
import { DealsAndRewardsActions, DealsAndRewardsSelectors } from '@/store/dealsAndRewards/dealsAndRewardsSlice';
import { useAppSelector } from '@/store/hooks';
import { LocalStorage } from '@/store/storage/LocalStorage';

import { ActiveCouponBanner } from './ActiveCouponBanner';
import { ExpiringRewardBanner } from './ExpiringRewardBanner';

const { dispatch, getState } = appStore;
const now = Date.parse('2026-05-10T12:00:00Z');
/**
 * Relative to the fixed start, not to the moving clock; negative minutes lie in the past.
 */
const inMinutes = (minutes: number) => new Date(now + minutes * 60_000).toISOString();
const isActive = () => DealsAndRewardsSelectors.activeCoupon(getState());

beforeEach(() => {
  jest.useFakeTimers({ now });
  configureUserAccounts({ translations: { expiring_reward_banner_title_label: 'A reward ends soon' } });
  signIn();
  dispatch(DealsAndRewardsActions.clearDealsAndRewards());
});
// Fake timers must not leak into what runs afterwards.
afterEach(() => jest.useRealTimers());

/** The phone sleeps for minutes, and is awake for a moment. */
const sleepUntil = async (minute: number) => {
  // Moves the clock without firing timers, as a sleeping phone would.
  jest.setSystemTime(now + minute * 60_000);
  // The first step fires the timer that was pending, the second the one planned after it; 1001 ms
  // is just more than a full second.
  for (let step = 0; step < 2; step += 1) await act(() => jest.advanceTimersByTimeAsync(1001));
};

/**
 * Used five minutes before the start. It names no minutesToExpire, so the default applies: 15:00
 * left at the start means 20 minutes in all.
 */
const coupon = { couponId: 'C', status: 'Used', title: 'Coffee', useRewardDateTime: inMinutes(-5) } as const;

test('a coupon in use counts down to its end, and the tabs look as if it stood there for just as long', async () => {
  await render(<ActiveCouponBanner activeCoupon={coupon} />, { wrapper: Phone });
  expect(screen.getByText('15:00')).toBeTruthy();
  expect(isActive()).toBe(true);
  await sleepUntil(1);
  // The two steps after the minute take some two seconds more, hence about 13:57 and a pattern
  // instead of an exact time.
  expect(screen.getByText(/^13:5\d$/)).toBeTruthy();
  await sleepUntil(15);
  expect(screen.queryByText('Coffee')).toBeNull();
  expect(isActive()).toBe(false);
});

test('an hour is shown in minutes; a retail card promotion leaves the tabs alone, and so does a coupon that the shop took', async () => {
  const { rerender, unmount } = await render(
    <ActiveCouponBanner activeCoupon={{ ...coupon, useRewardDateTime: inMinutes(0), minutesToExpire: 90 }} />,
    { wrapper: Phone },
  );
  // Used at the start with 90 minutes to go, so the label is not turned into hours.
  expect(screen.getByText('90:00')).toBeTruthy();
  // The same banner stays mounted, which shows that the active coupon is taken back on a change of
  // props.
  await rerender(<ActiveCouponBanner activeCoupon={{ ...coupon, isRovantaCardPromotion: true }} />);
  expect(isActive()).toBe(false);
  // Puts the coupon back first, or the unmounting below would have nothing to clear.
  await rerender(<ActiveCouponBanner activeCoupon={coupon} />);
  expect(isActive()).toBe(true);
  await unmount();
  expect(isActive()).toBe(false);
});

// Each row holds a name, the remembered reward and whether the banner should appear.
test.each([
  ["this visitor's", { endDate: inMinutes(60), userEmail: maria.email }, true],
  ["another visitor's", { endDate: inMinutes(60), userEmail: 'rui@example.com' }, false],
  ['one that has ended', { endDate: inMinutes(-1), userEmail: maria.email }, false],
])('of the rewards that the device remembers, %s', async (_, reward, isShown) => {
  // Stored before the banner is rendered, so that it is there to be found.
  await LocalStorage.storeExpiringRewardDate(reward);
  // Reads the reward from the store, so that the banner renders again once the store changes.
  const Banner = () => (
    <ExpiringRewardBanner expiringRewardDate={useAppSelector(DealsAndRewardsSelectors.expiringReward)} />
  );
  await render(<Banner />, { wrapper: Phone });
  await act(() => jest.advanceTimersByTimeAsync(10));
  expect(screen.queryByText('A reward ends soon') !== null).toBe(isShown);
  // Status bar and headers follow the store: nobody else's reward may get there.
  const isInStore = DealsAndRewardsSelectors.expiringReward(getState()).endDate !== '';
  // Follows the owner and not isShown: the visitor's own ended reward is in the store too, though
  // the banner hides it.
  expect(isInStore).toBe(reward.userEmail === maria.email);
});
