/*
 * Lets shop staff sign in with a code sent by SMS, then check, redeem or swap a visitor's coupon.
 * Open codes, session ends and coupons live in the service's state; staff are fixed. isOpen
 * decides both redeeming and swapping, and each of these marks the coupon so that it closes for
 * the other too.
 */
import { randomInt } from 'node:crypto';

import { defineService } from './service.mjs';

/** The loyalty-coupon programme, as shop staff use it. It says in the body of every answer whether it refuses. */

const key = 'kupora';
const apiKey = 'demo-kupora-key';
const day = 24 * 60 * 60 * 1000;

/**
 * error is the text 'false', not a boolean, and there is no HTTP status in either kind of answer.
 */
const accept = (result) => ({ body: { error: 'false', result } });
const refuse = (message, error = 'true') => ({ body: { error, message } });

/** "2027-01-31 18:00:00", in UTC. */
const timeText = (time) => new Date(time).toISOString().slice(0, 19).replace('T', ' ');

const staff = [
  { id: 42, phone: '912000333', name: 'Teresa Lobo', store: 'Café Alvorada' },
  { id: 43, phone: '912000444', name: 'Duarte Pinho', store: 'Livraria Folha Solta' },
];

/** Codes by what can be done with them; days until they end. */
const coupons = (now) =>
  [
    ['RIBEIRA-1', { mayRedeem: true }, 30],
    ['RIBEIRA-2', { mayRedeem: true }, 30],
    ['TROCA-1', { maySwap: true }, 30],
    ['TROCA-2', { maySwap: true }, 30],
    ['ANTIGO-1', { mayRedeem: true, maySwap: true }, -2],
  ].map(([code, rights, days]) => ({ code, ...rights, end: now.getTime() + days * day }));

const findCoupon = (centre, { body }) => centre[key].coupons.find(({ code }) => code === body.coupon_code);
/**
 * Compared as text, so 42 and '42' find the same person.
 */
const findStaff = (id) => staff.find((one) => String(one.id) === String(id));
const flag = (isSet) => (isSet ? '1' : '0');

/** Whether a member of staff can do this with the coupon now. */
const isOpen = (centre, coupon, right) =>
  coupon?.[right] && !coupon.redeemed && !coupon.swappedFor && coupon.end > centre.now().getTime();

export const couponProgramme = defineService({
  key,
  addressInConfiguration: true,
  entry: { api_key: apiKey, share_link_url: '{origin}/site/ofertas/{deal_id}' },
  // This runs on the body's key, and the optional chaining turns a request without a body into a
  // refusal instead of an exception.
  refuse: (_centre, { body }) => (body?.api_key === apiKey ? undefined : refuse('Unknown key')),
  // The coupons' ends are counted from the moment the state is created. ANTIGO-1 therefore starts
  // two days past its end and is refused despite having both rights.
  createState: (centre) => ({ pins: {}, sessions: {}, coupons: coupons(centre.now()) }),
  calls: {
    send_loyalty_shopkeeper_login_pin: {
      method: 'POST',
      answer: (centre, { body, origin }) => {
        // The phone must be sent as stored, without the +351 that is added for the message.
        const person = staff.find(({ phone }) => phone === body.phone);
        if (!person) return refuse('Unknown phone');
        // The upper bound is excluded, so the code has exactly six figures.
        const code = String(randomInt(100_000, 1_000_000));
        // Kept by code, because the confirming call finds the person from the code alone. A new
        // code does not cancel an earlier one of the same person.
        centre[key].pins[code] = person;
        centre.sendMessage(
          { kind: 'sms', to: `+351 ${person.phone}`, text: `Cupões da Ribeira: o seu código é ${code}.`, code },
          origin,
        );
        return accept({});
      },
    },
    confirm_loyalty_shopkeeper_login_pin: {
      method: 'POST',
      answer: (centre, { body }) => {
        const person = centre[key].pins[body.phone_token];
        if (!person) return refuse('Wrong code');
        // Removed at once, so that a code works a single time.
        delete centre[key].pins[body.phone_token];
        const end = centre.now().getTime() + day;
        // One end per person: signing in again replaces it with a full day from now.
        centre[key].sessions[person.id] = end;
        return accept({ id: person.id, api_token_expires: timeText(end) });
      },
    },
    validate_loyalty_shopkeeper: {
      method: 'POST',
      answer: (centre, { body }) => {
        const person = findStaff(body.backoffice_id);
        // Someone who has not signed in gets the end "1970-01-01 00:00:00", which reads as long
        // expired.
        return person
          ? accept({
              backoffice_users_name: person.name,
              redeem_store_name: person.store,
              api_token_expires: timeText(centre[key].sessions[person.id] ?? 0),
            })
          : refuse('Unknown member of staff');
      },
    },
    validate_user_loyalty_coupon: {
      method: 'POST',
      answer: (centre, request) => {
        const coupon = findCoupon(centre, request);
        if (!coupon) return refuse('Unknown coupon', '404');
        // Reports rather than judges: an expired or redeemed coupon is still described, with flags
        // as '1' or '0' and the end in UTC.
        return accept({
          redeemed: flag(coupon.redeemed),
          redeem_loyalty: flag(coupon.mayRedeem),
          code_additional_permission_loyalty: flag(coupon.maySwap),
          code_additional_loyalty: coupon.swappedFor ?? null,
          expire_date: timeText(coupon.end),
        });
      },
    },
    redeem_user_loyalty_coupon: {
      method: 'POST',
      answer: (centre, request) => {
        const coupon = findCoupon(centre, request);
        // An unknown coupon makes isOpen give undefined, so it is refused like one that is past
        // its end, redeemed, swapped or without the right.
        if (!findStaff(request.body.backoffice_id) || !isOpen(centre, coupon, 'mayRedeem')) return refuse('Refused');
        // findCoupon returns the stored object, so this mark lasts and closes the coupon.
        coupon.redeemed = true;
        return accept({});
      },
    },
    swap_user_loyalty_coupon: {
      method: 'POST',
      answer: (centre, request) => {
        const coupon = findCoupon(centre, request);
        // The staff id has another name here than in the redeeming call.
        const { backoffice_id_swap: id, code_additional: other } = request.body;
        // A coupon cannot be swapped for itself.
        if (!findStaff(id) || !isOpen(centre, coupon, 'maySwap') || other === coupon.code) return refuse('Refused');
        coupon.swappedFor = other;
        return accept({});
      },
    },
    send_user_loyalty_coupon_code_to_email: {
      method: 'POST',
      answer: (centre, { body, origin }) => {
        // Visitors belong to another service's state; only their mail address is needed here.
        const account = centre.vantor_hub_plazanet.accounts.find(({ id }) => String(id) === String(body.user_id));
        if (!account) return refuse('Unknown visitor', '404');
        const text = `O código do seu cupão é ${body.coupon_code}.`;
        centre.sendMessage(
          { kind: 'mail', to: account.email, subject: 'O seu prémio', text, code: body.coupon_code },
          origin,
        );
        // Success is '200' in this call, not 'false', which is why accept is not used.
        return { body: { error: '200', result: {} } };
      },
    },
    fetch_user_loyalty_coupons: { method: 'POST', answer: () => accept([]) },
  },
});
