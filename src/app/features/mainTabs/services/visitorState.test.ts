/*
 * Checks which records make a visitor count as active and which used coupon is picked as the
 * current one. The activity tests put records into the real `appStore` and read them back through
 * `hasActiveServices`, so what one test dispatches can reach the next. The coupon test needs no
 * store: it passes plain lists to `findActiveCoupon`. Both work from one fixed `now`, which keeps
 * the results independent of the real clock.
 */
import { appStore } from '@/store/appStore';
import { AutomatedLocksActions } from '@/store/automatedLocks/automatedLocksSlice';
import { ParkingSessionState } from '@/store/quva/paymentTypes';
import { QUVAActions } from '@/store/quva/quvaSlice';
import type { QUVABooking } from '@/store/quva/bookingRecords';
import type { ParkingSession } from '@/store/smartParking/parkingRecords';
import type { ParkingQRCode } from '@/store/storeCarLocation/carLocationRecords';
import type { UserCoupon } from '@/store/user/userRecords';
import { SmartParkingActions } from '@/store/smartParking/smartParkingSlice';
import { StoreCarLocationActions } from '@/store/storeCarLocation/storeCarLocationSlice';

import { findActiveCoupon, hasActiveServices } from './visitorState';

const now = Date.parse('2026-05-10T12:00:00Z');
/**
 * Negative hours lie in the past, and fractions work too: 21 minutes ago is passed as -0.35.
 */
const inHours = (hours: number) => new Date(now + hours * 3600000).toISOString();
/**
 * The cast lets a booking carry just the three fields that the activity rule reads.
 */
const booking = (state: string, startsIn: number, endsIn: number) =>
  ({ state, startDate: inHours(startsIn), endDate: inHours(endsIn) }) as QUVABooking;

const isActive = () => hasActiveServices(appStore.getState(), now);

describe('what counts as under way', () => {
  beforeEach(() => {
    appStore.dispatch(QUVAActions.clearVisitor());
  });

  // A booking counts from 48 hours before its start. At 47 hours that moment passed an hour ago;
  // at 49 it is still an hour away. The cancelled row has valid times, so its state alone rules it
  // out.
  test.each([
    ['starts in 47 hours', 'paid', 47, 50, true],
    ['starts in 49 hours', 'paid', 49, 52, false],
    ['has begun', 'started', -1, 1, true],
    ['has ended', 'started', -3, -1, false],
    ['was cancelled', 'canceled', -1, 1, false],
  ])('a booking that %s', (_, state, startsIn, endsIn, expected) => {
    appStore.dispatch(QUVAActions.setMeetingPodsVisitorReservations([booking(state, startsIn, endsIn)]));
    expect(isActive()).toBe(expected);
  });

  test('a hospital event counts until it begins, and some kinds never do', () => {
    appStore.dispatch(QUVAActions.setHospitalTeddoraVisitorReservationsAction([booking('paid', 1, 3)]));
    expect(isActive()).toBe(true);
    appStore.dispatch(QUVAActions.setHospitalTeddoraVisitorReservationsAction([booking('paid', -1, 3)]));
    // Paid and an hour away, this would count if its kind were listed in `bookingKinds`.
    appStore.dispatch(QUVAActions.setObruVisitorReservationsAction([booking('paid', 1, 3)]));
    expect(isActive()).toBe(false);
  });

  // The steps build on each other, and the stroller added at the end is not taken out again, so a
  // test that expects `false` should not follow in this store.
  test('a parked car, a saved place and a stroller', () => {
    const parking = (state: ParkingSessionState) =>
      SmartParkingActions.setParkingSession([{ state } as ParkingSession]);
    appStore.dispatch(parking(ParkingSessionState.ENDED));
    expect(isActive()).toBe(false);
    appStore.dispatch(parking(ParkingSessionState.ONGOING));
    expect(isActive()).toBe(true);

    // Ends the parking again, so that the saved place alone accounts for the next `true`.
    appStore.dispatch(parking(ParkingSessionState.ENDED));
    appStore.dispatch(StoreCarLocationActions.set({ QRCodeId: 'A1' } as ParkingQRCode));
    expect(isActive()).toBe(true);

    appStore.dispatch(StoreCarLocationActions.clear());
    appStore.dispatch(AutomatedLocksActions.addBabyStroller({ lockId: '1', tripId: '1' }));
    expect(isActive()).toBe(true);
  });
});

test('the coupon in use is the one used last that still counts; of two with one time the first', () => {
  // A negative `minutesAgo` puts the use in the future. Without `minutesToExpire` the usual 20
  // minutes apply.
  const coupon = (couponId: string, status: UserCoupon['status'], minutesAgo: number, minutesToExpire?: number) => ({
    couponId,
    status,
    useRewardDateTime: inHours(-minutesAgo / 60),
    minutesToExpire,
  });
  const find = (...coupons: UserCoupon[]) => findActiveCoupon(coupons, now)?.couponId;

  // Every entry drops out for a reason of its own. The first lies exactly one minute ahead, which
  // is no longer below `now` plus the tolerance of 60000 ms.
  const others = [
    coupon('still to come', 'Used', -1),
    coupon('not used', 'Valid', 1),
    coupon('taken by the shop', 'Redeemed', 1),
    { couponId: 'without time', status: 'Used' } as const,
    coupon('over after the usual 20 minutes', 'Used', 21),
    coupon('over after its own', 'Used', 6, 5),
  ];
  expect(find(...others)).toBeUndefined();
  expect(find(coupon('older', 'Used', 19), ...others)).toBe('older');
  // Used 60 minutes ago with 90 to run, it has 30 left.
  expect(find(coupon('long', 'Used', 60, 90), ...others)).toBe('long');
  // Half a minute ahead is within the clock tolerance.
  expect(find(coupon('just used', 'Used', -0.5), ...others)).toBe('just used');
  // Its code stays in reach when a promotion is sent to the retail card after it.
  const sentToCard = { ...coupon('card', 'Used', 1), isRovantaCardPromotion: true };
  expect(find(coupon('older', 'Used', 19), sentToCard)).toBe('older');
  // A later time must be strictly greater to replace the one held, so the first of the two at 7
  // minutes stays.
  expect(find(coupon('older', 'Used', 19), coupon('last', 'Used', 7), coupon('last too', 'Used', 7))).toBe('last');
});
