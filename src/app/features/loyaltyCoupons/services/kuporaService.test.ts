/*
 * Checks the programme's calls and mappers together, from the request on the wire to the record
 * that the store gets. Each test sets up replies with wire, calls kuporaService or kuporaAPI and
 * compares the outcome. The clock stands still at noon UTC on 10 May 2026, and the dates in the
 * replies are chosen around that moment. Translations are set up so that each message comes back
 * as a short name.
 */
import { configureUserAccounts } from '~/src/testing/userAccounts';
import { wire } from '~/src/testing/wire';

import { kuporaAPI } from './kuporaAPI';
import { kuporaService } from './kuporaService';

/**
 * Answers every endpoint name with a path of the same name, so no list of endpoints has to be kept
 * here.
 */
const endpoints = new Proxy({}, { get: (_, name: string) => ({ url: `/${name}` }) });

beforeEach(() => {
  // nextTick and setImmediate stay real, so work queued on them goes on although nobody moves the
  // clock.
  jest.useFakeTimers({ now: Date.parse('2026-05-10T12:00:00Z'), doNotFake: ['nextTick', 'setImmediate'] });
  // The key holds an ampersand on purpose: it would split the form in two if it were not escaped.
  // Each long translation key leads to its short name, such as "redeem_denied".
  configureUserAccounts({
    _general: {
      network: { access_id: '', access_key: '', access_name: '' },
      services: { kupora: { base_url: 'http://coupons.test', api_key: 'a&b', endpoints } },
    },
    translations: Object.fromEntries(
      [
        'redeem_invalid',
        'swap_invalid',
        'redeem_redeemed',
        'redeem_denied',
        'redeem_expired',
        'swap_denied',
        'swap_swapped',
        'swap_expired',
      ].map((name) => [`loyalty_shopkeeper_${name}_error_dialog_description_label`, name]),
    ),
  });
});
// Gives the real clock back after each test.
afterEach(() => jest.useRealTimers());

// The three expected values belong to redeeming, listing and mailing, in that order, which use
// three different readers. The text "false" passes only the first, while a missing error passes
// only the second.
test.each([
  ['false', [true, false, false]],
  [false, [true, true, false]],
  ['200', [false, false, true]],
  [200, [false, false, true]],
  [undefined, [false, true, false]],
])('whether an answer with the error %j is a success', async (error, expected) => {
  // Both message fields are filled, as the list takes its message from error_message and the other
  // two from message.
  wire.on('POST', /./, { body: { error, result: [1], message: 'why', error_message: 'why' } });
  const results = [
    await kuporaAPI.redeemUserLoyaltyCoupon('42', 'C'),
    await kuporaAPI.fetchUserLoyaltyCoupons(),
    await kuporaAPI.sendUserLoyaltyCouponCodeToEmail('7', 'C'),
  ];
  expect(results).toEqual(
    expected.map((isSuccessful) => (isSuccessful ? { isSuccessful, data: [1] } : { isSuccessful, message: 'why' })),
  );
});

test('sends the key with the fields, and the day of a swap in UTC', async () => {
  // 01:30 at two hours ahead of UTC is 23:30 UTC on the day before, so the swap must carry
  // 2026-05-09.
  jest.setSystemTime(Date.parse('2026-05-10T01:30:00+02:00'));
  await kuporaService.swapUserLoyaltyCoupon('42', 'A+1', 'B 2');
  const [{ body, headers }] = wire.requests('/swap_user_loyalty_coupon');
  expect(headers['content-type']).toMatch('application/x-www-form-urlencoded');
  // Reading the form back decodes it. "A+1" and "a&b" come out whole only if the plus and the
  // ampersand were escaped when sent.
  expect(Object.fromEntries(new URLSearchParams(String(body)))).toEqual({
    backoffice_id_swap: '42',
    coupon_code: 'A+1',
    code_additional: 'B 2',
    swap_date_loyalty: '2026-05-09',
    api_key: 'a&b',
  });
});

/**
 * A coupon with both rights that ends exactly at the frozen time. The rows below each change what
 * they test.
 */
const open = { redeem_loyalty: '1', code_additional_permission_loyalty: '1', expire_date: '2026-05-10 12:00:00' };

// The expected values are canRedeem, canSwap, the redeem message and the swap message. An
// unreadable end forbids both actions but gives no message, and the row without rights shows that
// a denial is told before an expiry.
test.each([
  ['ends this very second', open, [true, true, undefined, undefined]],
  ['has ended', { ...open, expire_date: '2026-05-10 11:59:59' }, [false, false, 'redeem_expired', 'swap_expired']],
  ['has no readable end', { ...open, expire_date: 'soon' }, [false, false, undefined, undefined]],
  ['is redeemed', { ...open, redeemed: '1', redeem_loyalty: '0' }, [false, true, 'redeem_redeemed', undefined]],
  ['is swapped', { ...open, code_additional_loyalty: '' }, [true, false, undefined, 'swap_swapped']],
  ['has no rights', { expire_date: '2020-01-01 00:00:00' }, [false, false, 'redeem_denied', 'swap_denied']],
])('what can be done with a coupon that %s', async (_, result, expected) => {
  wire.on('POST', /./, { body: { error: 'false', result } });
  const { data } = await kuporaService.validateUserLoyaltyCoupon('42', 'C');
  expect([data?.canRedeem, data?.canSwap, data?.redeemErrorMessage, data?.swapErrorMessage]).toEqual(expected);
});

test('a code that nobody knows, and an answer that tells nothing', async () => {
  // The first call meets the unknown code. The next three meet an answer without a result, a body
  // that is no record and no answer at all, and each must end as a bare failure.
  wire.on('POST', /./, { body: { error: 404 } }, { body: { error: 'true' } }, { body: '<html>' }, { none: true });
  const ask = () => kuporaService.validateUserLoyaltyCoupon('42', 'C');
  expect((await ask()).data).toMatchObject({ canRedeem: false, redeemErrorMessage: 'redeem_invalid' });
  for (let time = 0; time < 3; time += 1) expect(await ask()).toEqual({ isSuccessful: false });
});

test('the session of shop staff', async () => {
  // The id comes as a number and must leave the mapper as text.
  wire.on('POST', '/confirm_loyalty_shopkeeper_login_pin', {
    body: { error: 'false', result: { id: 42, api_token_expires: '2026-05-10 10:00:00' } },
  });
  expect((await kuporaService.confirmLoyaltyShopkeeperLoginPin('123456')).data).toEqual({
    id: '42',
    tokenExpiryDate: '2026-05-10T10:00:00.000Z',
  });

  // The first session ended one second before the frozen time; the second has an end that cannot
  // be read, which does not count as expired. Names that are missing become a dash.
  const sessions = [
    { api_token_expires: '2026-05-10 11:59:59', redeem_store_name: 'Café' },
    { api_token_expires: '?' },
  ];
  wire.on('POST', '/validate_loyalty_shopkeeper', ...sessions.map((result) => ({ body: { error: false, result } })));
  const validate = async () => (await kuporaService.validateLoyaltyShopkeeper('42')).data;
  expect(await validate()).toEqual({ name: '-', store: 'Café', isExpired: true });
  expect(await validate()).toEqual({ name: '-', store: '-', isExpired: false });
});
