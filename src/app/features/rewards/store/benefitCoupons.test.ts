import { configureUserAccounts, signIn } from '~/src/testing/userAccounts';
import { wire } from '~/src/testing/wire';
import { appStore } from '@/store/appStore';
import { UserActions, UserSelectors } from '@/store/user/userSlice';

import { saveBenefit, spendBenefit } from './benefitCoupons';

const { dispatch, getState } = appStore;
const choice = { promotionId: 'P1', missionId: 7, rewardId: 'R1' };
const generated = { code: 'ABC', externalCouponCode: 'EXT', extenalCouponImage: 'http://codes.test/ext.png' };
const codes = { code: 'ABC', externalCode: 'EXT', externalCouponImage: 'http://codes.test/ext.png' };
const kept = {
  couponId: 'C1',
  promotionId: 'P1',
  missionIdExternal: 7,
  useRewardId: 'R1',
  status: 'Valid',
  code: 'ABC',
  externalCode: 'EXT',
  externalCodeImageUrl: 'http://codes.test/ext.png',
};
const usedAt = '2026-05-10T12:00:00Z';

beforeEach(() => {
  configureUserAccounts();
  signIn();
  dispatch(UserActions.setCoupons([]));
  wire.on('POST', '/fetch_user_coupons', { body: [kept] });
});

const calls = () => wire.requests(/generate_coupon|use_coupon/).map(({ path }) => path);

it('saves one coupon however often the button is pressed, and then refreshes the wallet', async () => {
  let answer!: () => void;
  const after = new Promise<void>((resolve) => (answer = resolve));
  wire.on('POST', '/generate_coupon', { status: 201, body: generated, after });
  const first = dispatch(saveBenefit(choice));
  await expect(dispatch(saveBenefit(choice))).resolves.toBeUndefined();
  await expect(dispatch(spendBenefit(choice))).resolves.toBeUndefined();
  answer();
  await expect(first).resolves.toEqual({ coupon: codes });
  expect(wire.requests('/generate_coupon').map(({ body }) => body)).toEqual([
    { promotionId: 'P1', tokenUser: 'session-1', missionIdExternal: 7, useRewardId: 'R1' },
  ]);
  while (UserSelectors.coupons(getState()).length === 0) await new Promise((resolve) => setTimeout(resolve, 1));
});

it('generates a coupon before it is used, and only uses one that is there', async () => {
  wire.on('POST', '/generate_coupon', { body: generated });
  wire.on('POST', '/use_coupon', { body: { useRewardDateTime: usedAt } });
  const used = { ...codes, useRewardDateTime: usedAt };
  await expect(dispatch(spendBenefit(choice))).resolves.toEqual({ coupon: codes, used });
  await expect(dispatch(spendBenefit(choice, codes))).resolves.toEqual({ used });
  expect(calls()).toEqual(['/generate_coupon', '/use_coupon', '/use_coupon']);
});

it('keeps the generated coupon when it cannot be used', async () => {
  const refusal = { errors: { 1: ['No'] } };
  wire.on('POST', '/generate_coupon', { body: generated });
  wire.on('POST', '/use_coupon', { status: 400, body: refusal });
  await expect(dispatch(spendBenefit(choice))).resolves.toEqual({ coupon: codes, refusal });
});

it('finds the coupon whose answer was lost instead of making another one', async () => {
  wire.on('POST', '/generate_coupon', { none: true });
  await expect(dispatch(saveBenefit(choice))).resolves.toEqual({ coupon: codes });

  wire.on('POST', '/use_coupon', { status: 504 });
  wire.on('POST', '/fetch_user_coupons', { body: [{ ...kept, status: 'Used', useRewardDateTime: usedAt }] });
  await expect(dispatch(spendBenefit(choice, codes))).resolves.toEqual({
    used: { ...codes, useRewardDateTime: usedAt },
  });
});

it('does not take a refusal for a lost answer', async () => {
  wire.on('POST', '/generate_coupon', { status: 400, body: 'No' });
  await expect(dispatch(saveBenefit(choice))).resolves.toEqual({ refusal: 'No' });
  expect(wire.requests('/fetch_user_coupons')).toEqual([]);
});
