import { notBuiltCalls } from '../notBuilt.mjs';

/** How a visitor pays for parking. */
export const paymentCalls = notBuiltCalls('quva', [
  'authorization_status_payment_method',
  'create_payment_method_credit_card',
  'create_payment_method_mbway',
  'default_payment_method',
  'delete_payment_method',
  'fetch_payment_method',
  'retry_payment',
]);
