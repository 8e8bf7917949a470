/*
 * Posts the requests of the loyalty-coupon programme and turns each reply into an APIResponse.
 * Every request carries a form-encoded body built by form, which adds the service's key to the
 * fields. The replies mark success in different ways, so judging makes a reader from a test on the
 * body, the field that holds the data and the field that holds the message. Calls that name no
 * reader of their own use readLoyaltyAnswer.
 */
import axios from 'axios';

import type { APIResponse } from '@/services/apiResponse';
import { isRecord } from '@/services/outsideData';
import { callsOf, type ReadAnswer } from '@/services/runCall';
import { getKuporaAPIService } from '@/services/serviceRegistry';

import type { ConfirmedPinDTO, CouponValidationDTO, ShopkeeperDTO } from './loyaltyCouponRecords';

type Body = Record<string, unknown>;

/** The programme answers with a status of 200 also when it refuses; the body tells. What cannot be read has failed. */
const judging =
  (judge: (body: Body) => boolean, dataField?: string, messageField = 'message'): ReadAnswer =>
  ({ data: body }, isAccepted): APIResponse => {
    // A refused status or a body that is no record, such as an HTML page, gives a bare failure
    // without a message, so the tests below can take fields from the body.
    if (!isAccepted || !isRecord(body)) return { isSuccessful: false };
    return judge(body)
      ? { isSuccessful: true, data: dataField ? body[dataField] : body }
      : { isSuccessful: false, message: body[messageField] as string | undefined };
  };

/**
 * The flag may come as text or as a boolean. An answer without an error field is a failure here.
 */
const readLoyaltyAnswer = judging(({ error }) => error === 'false' || error === false, 'result');
/**
 * Here a missing error is a success, while any truthy value is a failure, even the text "false".
 * The message comes from error_message.
 */
const readList = judging(({ error }) => !error, 'result', 'error_message');
/**
 * Passes on every readable body whole, as mapValidateUserLoyaltyCouponResponse needs error beside
 * result to tell an unknown code from a known one.
 */
const readValidation = judging(() => true);
/**
 * For this endpoint the error field holds 200 when the mail went out; "false" counts as a failure.
 */
const readSentMail = judging(({ error }) => error === '200' || error === 200, 'result');

/**
 * The reader given here is the default; an entry below replaces it with its own read.
 */
const call = callsOf({ http: axios.create(), getService: getKuporaAPIService, read: readLoyaltyAnswer });

/** The key travels with the other fields. */
const form = (fields: Record<string, string | number | undefined>) =>
  new URLSearchParams(
    Object.entries({ ...fields, api_key: getKuporaAPIService()?.api_key }).flatMap(([name, value]) =>
      value === undefined ? [] : [[name, String(value)]],
    ),
  );

/** The loyalty-coupon programme. */
export const kuporaAPI = {
  sendLoyaltyShopkeeperLoginPin: call<[phone: string]>({
    endpoint: 'send_loyalty_shopkeeper_login_pin',
    method: 'POST',
    // The form is built inside a function, so the key is read when the body is made and not when
    // this module loads.
    body: (phone) => form({ phone }),
  }),
  confirmLoyaltyShopkeeperLoginPin: call<[pin: string], ConfirmedPinDTO>({
    endpoint: 'confirm_loyalty_shopkeeper_login_pin',
    method: 'POST',
    body: (pin) => form({ phone_token: pin }),
  }),
  validateLoyaltyShopkeeper: call<[shopkeeperId: string], ShopkeeperDTO>({
    endpoint: 'validate_loyalty_shopkeeper',
    method: 'POST',
    body: (shopkeeperId) => form({ backoffice_id: shopkeeperId }),
  }),
  fetchUserLoyaltyCoupons: call<[], unknown[]>({
    endpoint: 'fetch_user_loyalty_coupons',
    method: 'POST',
    // Newest redemptions are asked for first.
    body: () => form({ sort: 'redeemed_date', sort_direction: 'DESC', no_html: 'true' }),
    read: readList,
  }),
  validateUserLoyaltyCoupon: call<[shopkeeperId: string, couponCode: string], CouponValidationDTO>({
    endpoint: 'validate_user_loyalty_coupon',
    method: 'POST',
    body: (shopkeeperId, couponCode) => form({ backoffice_id: shopkeeperId, coupon_code: couponCode }),
    read: readValidation,
  }),
  redeemUserLoyaltyCoupon: call<[shopkeeperId: string, couponCode: string]>({
    endpoint: 'redeem_user_loyalty_coupon',
    method: 'POST',
    body: (shopkeeperId, couponCode) => form({ backoffice_id: shopkeeperId, coupon_code: couponCode }),
  }),
  swapUserLoyaltyCoupon: call<[shopkeeperId: string, couponCode: string, additionalCode: string, day: string]>({
    endpoint: 'swap_user_loyalty_coupon',
    method: 'POST',
    body: (shopkeeperId, couponCode, additionalCode, day) =>
      form({
        backoffice_id_swap: shopkeeperId,
        coupon_code: couponCode,
        code_additional: additionalCode,
        swap_date_loyalty: day,
      }),
  }),
  sendUserLoyaltyCouponCodeToEmail: call<[userId: string | number | undefined, couponCode: string]>({
    endpoint: 'send_user_loyalty_coupon_code_to_email',
    method: 'POST',
    // The user's id may be undefined. The form then leaves user_id out, where String would
    // otherwise have sent the word "undefined".
    body: (userId, couponCode) => form({ user_id: userId, coupon_code: couponCode }),
    read: readSentMail,
  }),
};
