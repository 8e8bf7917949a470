import { Colors } from '@/constants/Colors';
import { calculateDateDifference, getDateHourFormatted, ISO8601_COMPLETE_DATE_LOCAL_2_FORMAT } from '@/services/dates';
import { PaymentState } from '@/store/quva/paymentTypes';
import type { ParkingSession } from '@/store/smartParking/parkingRecords';

export const describeDay = ({ startedAt }: ParkingSession): string =>
  getDateHourFormatted(startedAt, ISO8601_COMPLETE_DATE_LOCAL_2_FORMAT);

export const describeDuration = ({ startedAt, endedAt }: ParkingSession): string =>
  calculateDateDifference(startedAt, endedAt);

/** Amounts stand as the back end sends them. */
export const describeAmount = ({ amount }: ParkingSession): string =>
  amount === undefined || amount === null ? '' : `${amount}€`;

const countDecimals = (number: string): number => number.split('.')[1]?.length ?? 0;

/**
 * What the stay would have cost without the discount of a retail card, with as many decimals as the amount at least; empty
 * when there was none.
 */
export const describeFullPrice = ({ amount, rovantaDiscountAmount }: ParkingSession): string => {
  const discount = parseFloat(String(rovantaDiscountAmount ?? ''));
  if (Number.isNaN(discount)) return '';
  // The sum of two binary fractions may carry dust: 0.1 and 0.2 make no 0.3.
  const sum = String(Number((Number(amount ?? 0) + discount).toFixed(4)));
  return `${Number(sum).toFixed(Math.max(countDecimals(sum), countDecimals(String(amount ?? ''))))}€`;
};

interface PaymentLook {
  labelKey: string;
  border: string;
  plate: string;
  amount: string;
  footer: string;
}

const green = { border: Colors.green30, plate: Colors.green80, amount: Colors.green70, footer: Colors.green10 };

const freeLook: PaymentLook = { labelKey: 'smart_parking_filter_free', ...green };

const looks = new Map<string | undefined, PaymentLook>([
  [undefined, freeLook],
  [PaymentState.FREE, freeLook],
  [PaymentState.PAID, { labelKey: 'smart_parking_payment_state_paid', ...green }],
  [
    PaymentState.REFUNDED,
    {
      labelKey: 'smart_parking_payment_state_refunded',
      border: Colors.gray30,
      plate: Colors.gray90,
      amount: Colors.gray50,
      footer: Colors.gray10,
    },
  ],
]);

const unpaidLook: PaymentLook = {
  labelKey: 'smart_parking_payment_state_failed',
  border: Colors.gray20,
  plate: Colors.pink80,
  amount: Colors.pink60,
  footer: Colors.pink10,
};

/** How a tile tells the state of the payment; what is neither paid, free nor given back counts as unpaid. */
export const getPaymentLook = ({ payment }: ParkingSession): PaymentLook =>
  looks.get(payment?.state ?? undefined) ?? unpaidLook;
