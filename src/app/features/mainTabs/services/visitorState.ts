import { isCouponRunning } from '@/features/rewards/services/couponRules';
import { dayjs } from '@/services/dates';
import type { RootState } from '@/store/appStore';
import { AutomatedLocksSelectors } from '@/store/automatedLocks/automatedLocksSlice';
import { QUVAConfigType } from '@/store/config/configTypes';
import { ParkingSessionState } from '@/store/quva/paymentTypes';
import { QUVASelectors } from '@/store/quva/quvaSlice';
import type { QUVABooking } from '@/store/quva/bookingRecords';
import type { UserCoupon } from '@/store/user/userRecords';
import { SmartParkingSelectors } from '@/store/smartParking/smartParkingSlice';
import { StoreCarLocationSelectors } from '@/store/storeCarLocation/storeCarLocationSlice';

const activeStates = ['paid', 'started', 'locked'];
const hoursBeforeStart = 48;

/** From two days before its start until `end`; both bounds are open. */
export const isUnderWay = ({ state, startDate }: QUVABooking, end: string, now: number): boolean =>
  activeStates.includes(state) &&
  dayjs(startDate).subtract(hoursBeforeStart, 'hour').isBefore(now) &&
  dayjs(end).isAfter(now);

const untilItsEnd = (booking: QUVABooking) => booking.endDate;

/** Until when a booking of each kind counts; the other kinds never do. */
const bookingKinds: [QUVAConfigType, (booking: QUVABooking) => string][] = [
  [QUVAConfigType.CYCLING_HUB, untilItsEnd],
  [QUVAConfigType.MEETING_PODS, untilItsEnd],
  [QUVAConfigType.CO_WORKING, untilItsEnd],
  [QUVAConfigType.PARKING_SPOT, untilItsEnd],
  [QUVAConfigType.PERSONAL_SHOPPER, untilItsEnd],
  [QUVAConfigType.CHRISTMAS, untilItsEnd],
  // Nothing is left to be done in the app once this event has begun.
  [QUVAConfigType.HOSPITAL_TEDDORA, (booking) => booking.startDate],
];

/** Whether the visitor has a booking soon or under way, a parked car, or a borrowed stroller. */
export const hasActiveServices = (state: RootState, now: number): boolean =>
  bookingKinds.some(([kind, getEnd]) =>
    QUVASelectors.quvaVisitorReservations(state, kind)?.some((booking) => isUnderWay(booking, getEnd(booking), now)),
  ) ||
  SmartParkingSelectors.parkingSession(state)?.some((session) => session.state === ParkingSessionState.ONGOING) ||
  StoreCarLocationSelectors.hasCarLocation(state) ||
  AutomatedLocksSelectors.babyStrollers(state).length > 0;

/** By this much a phone's clock may be behind without hiding what has just begun. */
const clockTolerance = 60_000;

/**
 * The coupon that the visitor used last and that still counts; of two with one time, the first in the list. What has gone
 * on the retail card has no code to come back to.
 */
export const findActiveCoupon = (coupons: UserCoupon[], now: number): UserCoupon | undefined => {
  let latest: { coupon: UserCoupon; time: number } | undefined;
  coupons.forEach((coupon) => {
    if (coupon.isRovantaCardPromotion || !isCouponRunning(coupon, now)) return;
    const time = dayjs(coupon.useRewardDateTime).valueOf();
    if (time < now + clockTolerance && (!latest || time > latest.time)) latest = { coupon, time };
  });
  return latest?.coupon;
};
