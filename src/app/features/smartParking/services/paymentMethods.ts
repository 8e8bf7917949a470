import { PaymentMethodState, PaymentMethodType, ParkingSessionState } from '@/store/quva/paymentTypes';
import type { ParkingSession, VisitorPaymentMethod } from '@/store/smartParking/parkingRecords';

export const isActive = ({ state }: VisitorPaymentMethod): boolean => state === PaymentMethodState.ACTIVE;

/** The method that parking is paid with: active, and the visitor's default. */
export const findUsableMethod = (methods: readonly VisitorPaymentMethod[] = []): VisitorPaymentMethod | undefined =>
  methods.find((method) => isActive(method) && method.default === true);

export const isOngoing = ({ state }: ParkingSession): boolean => state === ParkingSessionState.ONGOING;

const overStates: string[] = [
  ParkingSessionState.FINNISHED,
  ParkingSessionState.WAITING_PAYMENT,
  ParkingSessionState.PAYMENT_FAILED,
];

/** Whether a stay is over and has its price, paid or not. */
export const isOver = ({ state }: ParkingSession): boolean => overStates.includes(state);

/** Not a number for a price that is not known yet, and so neither more nor less than another. */
const toEuros = (amount: unknown): number => parseFloat(String(amount));

/** Whether a running stay got a discount between two looks at it. Without one its price can only grow. */
export const hasNewDiscount = (before: ParkingSession, now: ParkingSession): boolean =>
  toEuros(now.rovantaDiscountAmount) > (toEuros(before.rovantaDiscountAmount) || 0) ||
  toEuros(now.amount) < toEuros(before.amount);

/** Text key of what a kind of method is called in a sentence. */
export const methodNameKey = (type?: string): string =>
  type === PaymentMethodType.MBWAY
    ? 'smart_parking_dashboard_modal_payment_mbway'
    : 'smart_parking_dashboard_modal_payment_credit_card';

/** The end of a mobile number or a card number behind bullets. */
export const maskMobile = (number: unknown): string => `•••••• ${String(number ?? '').slice(-3)}`;
export const maskCard = (name: unknown): string => `•••• ${String(name ?? '').slice(-4)}`;

/** "+351 912345678", as the number is shown while the visitor approves a payment. Some prefixes come without their "+". */
export const describeMobile = ({ params }: VisitorPaymentMethod): string => {
  const prefix = String(params?.country_code ?? '');
  return `${prefix.startsWith('+') ? '' : '+'}${prefix} ${params?.phone_number ?? ''}`;
};
