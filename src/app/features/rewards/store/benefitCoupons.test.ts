/*
 * Runs saveBenefit and spendBenefit through the real appStore, with wire standing in for the back
 * end. A test first sets the answers to generate_coupon, use_coupon and the wallet refresh, then
 * dispatches and compares the outcome with the requests that were sent. Much of it concerns failed
 * requests, after which the code fetches the wallet again and looks there for a coupon that came
 * about all the same.
 */
import { configureUserAccounts, signIn } from '~/src/testing/userAccounts';
import { wire } from '~/src/testing/wire';
import { userSession } from '@/features/userAuth/store/userSession';
import { appStore } from '@/store/appStore';
import { LocalStorage } from '@/store/storage/LocalStorage';
import { UserActions, UserSelectors } from '@/store/user/userSlice';

import { saveBenefit, spendBenefit } from './benefitCoupons';

const { dispatch, getState } = appStore;
const choice = { promotionId: 'P1', missionId: 7, rewardId: 'R1' };
/**
 * The key extenalCouponImage is spelt as generate reads it from the answer. The same three values
 * come back under the names in codes.
 */
const generated = { code: 'ABC', externalCouponCode: 'EXT', extenalCouponImage: 'http://codes.test/ext.png' };
const codes = { code: 'ABC', externalCode: 'EXT', externalCouponImage: 'http://codes.test/ext.png' };
/**
 * Carries the three ids of choice, which findClaim compares, and codesOf turns it into codes.
 */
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
const minutesAgo = (minutes: number) => new Date(Date.now() - minutes * 60_000).toISOString();

// The store is shared by the tests, so the wallet is emptied first. The answer set here serves the
// refresh wherever a test gives no other one.
beforeEach(() => {
  configureUserAccounts();
  signIn();
  dispatch(UserActions.setCoupons([]));
  wire.on('POST', '/fetch_user_coupons', { body: [kept] });
});

/**
 * Leaves out the wallet refreshes, as after a success nobody waits for them.
 */
const calls = () => wire.requests(/generate_coupon|use_coupon/).map(({ path }) => path);

it('saves one coupon however often the button is pressed, and then refreshes the wallet', async () => {
  // Holds back the answer until answer() is called, so that the first press is still under way
  // during the next two.
  let answer!: () => void;
  const after = new Promise<void>((resolve) => (answer = resolve));
  wire.on('POST', '/generate_coupon', { status: 201, body: generated, after });
  const first = dispatch(saveBenefit(choice));
  // Saving and spending share one lock, so both of these give undefined without sending anything.
  await expect(dispatch(saveBenefit(choice))).resolves.toBeUndefined();
  await expect(dispatch(spendBenefit(choice))).resolves.toBeUndefined();
  answer();
  await expect(first).resolves.toEqual({ coupon: codes });
  expect(wire.requests('/generate_coupon').map(({ body }) => body)).toEqual([
    { promotionId: 'P1', tokenUser: 'session-1', missionIdExternal: 7, useRewardId: 'R1' },
  ]);
  // The refresh is started without being awaited, so the outcome is there before the wallet is
  // filled. If the coupon never arrived, the test would run into its timeout.
  while (UserSelectors.coupons(getState()).length === 0) await new Promise((resolve) => setTimeout(resolve, 1));
});

it('generates a coupon before it is used, and only uses one that is there', async () => {
  wire.on('POST', '/generate_coupon', { body: generated });
  wire.on('POST', '/use_coupon', { body: { useRewardDateTime: minutesAgo(0) } });
  // Without owned codes a coupon is generated and then used, with them it is used straight away:
  // two requests and then one. The match is loose because used also carries the time of use.
  await expect(dispatch(spendBenefit(choice))).resolves.toMatchObject({ coupon: codes, used: codes });
  await expect(dispatch(spendBenefit(choice, codes))).resolves.toMatchObject({ used: codes });
  expect(calls()).toEqual(['/generate_coupon', '/use_coupon', '/use_coupon']);
});

it('keeps the generated coupon when it cannot be used', async () => {
  const refusal = { errors: { 1: ['No'] } };
  wire.on('POST', '/generate_coupon', { body: generated });
  wire.on('POST', '/use_coupon', { status: 400, body: refusal });
  // The refreshed coupon is still Valid and therefore not running, so the refusal stands, next to
  // the coupon that was generated before it.
  await expect(dispatch(spendBenefit(choice))).resolves.toEqual({ coupon: codes, refusal });
});

const refused = { status: 400, body: { errors: { 1: ['No'] } } };

// The columns are the answer to generate_coupon, the coupon that the wallet then holds, and
// whether it is taken for the one asked for. P2 fails the comparison of ids, while the last two
// rows fail because the coupon can no longer be used.
it.each([
  ['the answer was lost', { none: true }, kept, true],
  ['an earlier try had made it', refused, kept, true],
  ['another promotion was chosen', refused, { ...kept, promotionId: 'P2' }, false],
  ['it has been used since', refused, { ...kept, status: 'Used' }, false],
  ['it has expired', refused, { ...kept, couponEndDate: '2020-01-01' }, false],
])('looks for the coupon that could not be made: %s', async (_name, answer, coupon, isFound) => {
  wire.on('POST', '/generate_coupon', answer);
  wire.on('POST', '/fetch_user_coupons', { body: [coupon] });
  const outcome = await dispatch(saveBenefit(choice));
  expect(outcome).toEqual(isFound ? { coupon: codes } : { refusal: refused.body });
});

// With minutesToExpire at 5, a use 4 minutes ago still runs and one 6 minutes ago is over.
it.each([
  ['it runs', 4, true],
  ['its minutes are over', 6, false],
])('looks for the coupon that another phone has made and used: %s', async (_name, usedFor, isFound) => {
  const useRewardDateTime = minutesAgo(usedFor);
  wire.on('POST', '/generate_coupon', refused);
  wire.on('POST', '/fetch_user_coupons', {
    body: [{ ...kept, status: 'Used', useRewardDateTime, minutesToExpire: 5 }],
  });
  const outcome = await dispatch(spendBenefit(choice));
  expect(outcome).toEqual(isFound ? { used: { ...codes, useRewardDateTime } } : { refusal: refused.body });
  // A coupon that already runs must not be sent to use_coupon again.
  expect(calls()).toEqual(['/generate_coupon']);
});

// The coupon is owned here, so it is found in the wallet by its code alone. Redeemed after 4 of 5
// minutes shows that the status counts as well as the time.
it.each([
  ['it runs, on whatever phone it was used', 'Used', 4, true],
  ['its minutes are over', 'Used', 6, false],
  ['the shop has taken it', 'Redeemed', 4, false],
])('looks for the coupon that could not be used: %s', async (_name, status, usedFor, isFound) => {
  const useRewardDateTime = minutesAgo(usedFor);
  wire.on('POST', '/use_coupon', refused);
  wire.on('POST', '/fetch_user_coupons', { body: [{ ...kept, status, useRewardDateTime, minutesToExpire: 5 }] });
  const outcome = await dispatch(spendBenefit(choice, codes));
  expect(outcome).toEqual(isFound ? { used: { ...codes, useRewardDateTime } } : { refusal: refused.body });
});

// By this phone's clock the back end's time lies ten minutes back, so a coupon of 5 minutes would
// be over at once. The phone's own time is noted instead: when the answer arrives, or when the
// request began if the answer was lost.
it.each([
  ['told', { body: { useRewardDateTime: minutesAgo(10) } }],
  ['lost', { status: 504 }],
])('counts the minutes by the phone’s clock, which is ten minutes fast, when the answer is %s', async (_, answer) => {
  const used = { ...kept, status: 'Used', useRewardDateTime: minutesAgo(10), minutesToExpire: 5 } as const;
  wire.on('POST', '/use_coupon', answer);
  wire.on('POST', '/fetch_user_coupons', { body: [used] });
  // Taken before the dispatch, so neither noted time can be earlier. ISO strings in UTC sort in
  // order of time, which lets them be compared as text.
  const start = new Date().toISOString();
  const outcome = await dispatch(spendBenefit(choice, codes));
  const time = outcome && 'used' in outcome ? (outcome.used.useRewardDateTime ?? '') : '';
  expect(time >= start).toBe(true);
  // Another fetch brings the back end's time again, which must not replace the noted one.
  await dispatch(userSession.fetchUserCoupons());
  expect(UserSelectors.coupons(getState())).toEqual([{ ...used, useRewardDateTime: time }]);
  // The device remembers it.
  dispatch(UserActions.hydrate((await LocalStorage.getUserState())!));
  dispatch(UserActions.setCoupons([used]));
  expect(UserSelectors.coupons(getState())[0].useRewardDateTime).toBe(time);
});

it('a try that came to nothing takes no minutes from the next one', async () => {
  // The same note that a lost answer leaves behind. The wallet fetched next still shows the coupon
  // as Valid, so that use never came about. If the note still counted, 10 minutes would exceed the
  // 5 allowed and the outcome would be a refusal.
  dispatch(UserActions.noteCouponUse('ABC', minutesAgo(10)));
  await dispatch(userSession.fetchUserCoupons());
  const useRewardDateTime = minutesAgo(0);
  // The phone has sent it twice: the second time it is refused.
  wire.on('POST', '/use_coupon', refused);
  wire.on('POST', '/fetch_user_coupons', {
    body: [{ ...kept, status: 'Used', useRewardDateTime, minutesToExpire: 5 }],
  });
  await expect(dispatch(spendBenefit(choice, codes))).resolves.toEqual({ used: { ...codes, useRewardDateTime } });
});
