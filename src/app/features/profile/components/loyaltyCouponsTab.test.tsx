/*
 * Walks through the loyalty coupons tab on the real store with a faked clock. Translations and
 * coupons are dispatched before rendering, then the filters are pressed one after another.
 * Navigation is replaced by a spy, so a press can be checked without a navigator.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { Phone } from '~/src/testing/Phone';
import { navigationService } from '@/navigation/navigationService';
import { appStore } from '@/store/appStore';
import { ConfigActions } from '@/store/config/configSlice';
import type { UserLoyaltyCoupon } from '@/store/user/userRecords';
import { UserActions } from '@/store/user/userSlice';

import { KuporaUserProfileLoyaltyCouponsTab } from './KuporaUserProfileLoyaltyCouponsTab';

const tab = 'user_profile_screen_loyalty_coupons_tab';

/**
 * The draw lies three seconds after the faked time. Neither names a zone, so both are read as
 * local time and the test holds in whichever zone it runs.
 */
const coupons: UserLoyaltyCoupon[] = [
  { couponCode: 'today', couponType: '1', state: 'ACTIVE', title: 'Viagem', prizeDrawDate: '2026-08-01T12:00:03' },
  { couponCode: 'old', couponType: '2', state: 'EXPIRED', title: 'Gelado', couponExpiryDate: '2026-07-01T12:00:00' },
];

test('coupons by state: a draw of today counts down, what has expired cannot be opened', async () => {
  jest.useFakeTimers({ now: new Date('2026-08-01T12:00:00') });
  const navigate = jest.spyOn(navigationService, 'navigate').mockReturnValue(undefined);
  const translations = { [`${tab}_expired_filter_label`]: 'Expirados', [`${tab}_used_filter_label`]: 'Usados' };
  appStore.dispatch(
    ConfigActions.setFirebaseConfig({ translations: { ...translations, [`${tab}_list_empty_title_label`]: 'Nada' } }),
  );
  appStore.dispatch(UserActions.setLoyaltyRewards(coupons));
  await render(<KuporaUserProfileLoyaltyCouponsTab />, { wrapper: Phone });

  expect(screen.getByText('00:00:03')).toBeTruthy();
  // Goes two seconds past the draw, to show that the countdown stops at zero and doesn't turn
  // negative. `act` lets React draw what the timers changed.
  await act(async () => jest.advanceTimersByTime(5000));
  expect(screen.getByText('00:00:00')).toBeTruthy();
  await fireEvent.press(screen.getByText('Viagem'));
  expect(navigate).toHaveBeenCalledWith('LoyaltyCouponDetails', expect.objectContaining({ data: coupons[0] }));

  await fireEvent.press(screen.getByText('Expirados'));
  expect(screen.queryByText('Viagem')).toBeNull();
  await fireEvent.press(screen.getByText('Gelado'));
  // Still the one call from the active coupon: the press on the expired one added none.
  expect(navigate).toHaveBeenCalledTimes(1);

  // No coupon is in this state, so the title for an empty list appears.
  await fireEvent.press(screen.getByText('Usados'));
  expect(screen.getByText('Nada')).toBeTruthy();
  jest.useRealTimers();
});
