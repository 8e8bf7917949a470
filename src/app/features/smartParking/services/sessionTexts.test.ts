/*
 * Checks the texts and the look of a finished stay: its amount, its price before the discount, its
 * duration and the label of its payment.
 */
import type { ParkingSession } from '@/store/smartParking/parkingRecords';

import { describeAmount, describeDuration, describeFullPrice, getPaymentLook } from './sessionTexts';

const session = (fields: Partial<ParkingSession>): ParkingSession => ({ uuid: 's', state: 'finished', ...fields });

// '0.20' with 1 sums to 1.2, but the amount has two decimals, so the full price reads 1.20€. A
// discount of 0 still gives a full price, while a missing or empty one gives none. Without an
// amount the sum starts from 0.
test.each<[ParkingSession['amount'], ParkingSession['rovantaDiscountAmount'], string, string]>([
  [2, '0.50', '2€', '2.5€'],
  ['0.20', 1, '0.20€', '1.20€'],
  [0.1, 0.2, '0.1€', '0.3€'],
  ['2.40', 0, '2.40€', '2.40€'],
  ['2.40', undefined, '2.40€', ''],
  [undefined, '', '', ''],
  [undefined, '1.5 EUR', '', '1.5€'],
])('an amount of %p with a discount of %p', (amount, rovantaDiscountAmount, shown, full) => {
  const stay = session({ amount, rovantaDiscountAmount });
  expect([describeAmount(stay), describeFullPrice(stay)]).toEqual([shown, full]);
});

// Minutes are padded to two digits and seconds are cut off, not rounded: 9 minutes 59 seconds read
// 0h09.
test.each([
  ['2026-05-05T11:05:00Z', '1h05'],
  ['2026-05-05T10:09:59Z', '0h09'],
])('a stay until %s took %s', (endedAt, duration) =>
  expect(describeDuration(session({ startedAt: '2026-05-05T10:00:00Z', endedAt }))).toBe(duration),
);

// A missing payment counts as free, but a state without a look of its own, such as 'pending',
// falls through to the unpaid one.
test('what is neither paid, free nor given back counts as unpaid', () => {
  const keyOf = (payment?: ParkingSession['payment']) => getPaymentLook(session({ payment })).labelKey;
  expect(keyOf()).toBe('smart_parking_filter_free');
  expect(keyOf({ state: 'free' })).toBe('smart_parking_filter_free');
  expect(keyOf({ state: 'paid' })).toBe('smart_parking_payment_state_paid');
  expect(keyOf({ state: 'pending' })).toBe('smart_parking_payment_state_failed');
  expect(keyOf({ state: 'canceled' })).toBe('smart_parking_payment_state_failed');
});
