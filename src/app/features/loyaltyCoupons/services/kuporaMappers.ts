/*
 * Turns the raw replies of the programme into the records that the app works with. Times are read
 * as UTC through one helper, and missing names or ids get a fallback text. The coupon mapper first
 * settles whether the code is known, then finds at most one fault each for redeeming and swapping,
 * and from these come the permissions and the messages.
 */
import { dayjs, ISO8601_COMPLETE_DATE_TIME_2_FORMAT } from '@/services/dates';
import { isRecord, readText } from '@/services/outsideData';

import type {
  ConfirmedPinDTO,
  CouponValidationDTO,
  LoyaltyShopkeeper,
  LoyaltyShopkeeperValidation,
  ShopkeeperDTO,
  UserLoyaltyCouponValidation,
} from './loyaltyCouponRecords';

/**
 * Text that does not fit the format gives an invalid date instead of an exception: isValid and
 * isBefore then give false, and valueOf gives NaN.
 */
const readTime = (time?: string) => dayjs.utc(time ?? '', ISO8601_COMPLETE_DATE_TIME_2_FORMAT);

export const mapConfirmLoyaltyShopkeeperLoginPinResponse = (answer: ConfirmedPinDTO): LoyaltyShopkeeper => {
  // The validity has to be checked first, because toISOString throws on an invalid date.
  const end = readTime(answer.api_token_expires);
  return { id: readText(answer.id) ?? '', tokenExpiryDate: end.isValid() ? end.toISOString() : '' };
};

/**
 * Only an end that can be read and has passed counts as expired; an unreadable one leaves
 * isExpired false.
 */
export const mapValidateLoyaltyShopkeeperResponse = (answer: ShopkeeperDTO): LoyaltyShopkeeperValidation => ({
  name: readText(answer.backoffice_users_name) ?? '-',
  store: readText(answer.redeem_store_name) ?? '-',
  isExpired: readTime(answer.api_token_expires).isBefore(dayjs()),
});

/** What can be done with a coupon and, for what cannot, the text that tells why. */
export const mapValidateUserLoyaltyCouponResponse = (
  { error, result }: CouponValidationDTO,
  text: (key: string) => string,
): UserLoyaltyCouponValidation => {
  const reason = (action: 'redeem' | 'swap', name: string) =>
    text(`loyalty_shopkeeper_${action}_${name}_error_dialog_description_label`);
  // String lets the number 404 and the text "404" both count as an unknown code. Such an answer
  // needs no result, so this comes before the check on it.
  if (String(error) === '404') {
    return {
      canRedeem: false,
      canSwap: false,
      redeemErrorMessage: reason('redeem', 'invalid'),
      swapErrorMessage: reason('swap', 'invalid'),
    };
  }
  // The service's callers see this error as a plain failure, { isSuccessful: false }, as the tests
  // show.
  if (!isRecord(result)) throw new TypeError('The answer tells nothing of the coupon.');

  const isRedeemed = result.redeemed === '1';
  const mayRedeem = result.redeem_loyalty === '1';
  // Any text counts as a swap, even an empty one; only undefined and null mean that none took
  // place.
  const isSwapped = result.code_additional_loyalty !== undefined && result.code_additional_loyalty !== null;
  const maySwap = result.code_additional_permission_loyalty === '1';
  // Neither holds for an end that cannot be read.
  const timeLeft = readTime(result.expire_date).valueOf() - Date.now();
  // With an end at 12:00:00 and the clock at 12:00:00 the time left is 0, which is still in time.
  // An unreadable end gives NaN, for which both comparisons are false, so neither constant can be
  // replaced by the negation of the other.
  const isInTime = timeLeft >= 0;
  const isExpired = timeLeft < 0;

  // The first fault found is the one told. A redeemed coupon whose redeem_loyalty is "0" is
  // therefore reported as redeemed and not as denied.
  const findRedeemFault = () => {
    if (isRedeemed) return 'redeemed';
    if (!mayRedeem) return 'denied';
    return isExpired ? 'expired' : undefined;
  };
  // The permission is asked first here, and a coupon that has been redeemed may still be swapped.
  const findSwapFault = () => {
    if (!maySwap) return 'denied';
    if (isSwapped) return 'swapped';
    return isExpired ? 'expired' : undefined;
  };
  const redeemFault = findRedeemFault();
  const swapFault = findSwapFault();
  return {
    canRedeem: !redeemFault && isInTime,
    canSwap: !swapFault && isInTime,
    redeemErrorMessage: redeemFault && reason('redeem', redeemFault),
    swapErrorMessage: swapFault && reason('swap', swapFault),
  };
};
