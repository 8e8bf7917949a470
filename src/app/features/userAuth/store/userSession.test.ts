/*
 * Drives the session tasks through the one `appStore` and the device storage, while `wire` plays
 * the back end: a test registers answers for a path, runs a task, then reads the store, the
 * storage and the requests made. The feature tasks are replaced by ones that only note their call
 * in `asked`. Store and module counters outlive a test, so each one starts with a sign-out.
 * Several tests hold an answer back on a promise, to put a sign-in or a second request in the
 * middle of a first one.
 */
import { waitFor } from '@testing-library/react-native';

import { configureUserAccounts, maria, signIn } from '~/src/testing/userAccounts';
import { wire } from '~/src/testing/wire';
import { setFeatureTaskLoaders } from '@/navigation/featureTasks';
import { appStore, type StoreTask } from '@/store/appStore';
import { AutomatedLocksActions } from '@/store/automatedLocks/automatedLocksSlice';
import { DealsAndRewardsActions } from '@/store/dealsAndRewards/dealsAndRewardsSlice';
import { QUVAActions } from '@/store/quva/quvaSlice';
import { SmartParkingActions } from '@/store/smartParking/smartParkingSlice';
import { LocalStorage } from '@/store/storage/LocalStorage';
import { UserSelectors } from '@/store/user/userSlice';
import { VantorHubActions } from '@/store/vantorHub/vantorHubSlice';

import { completeSignIn } from './completeSignIn';
import { savedSignIn } from './savedSignIn';
import { userSession } from './userSession';
import { setVisitorDataAside } from './visitorDataAside';

// Jest lifts this above the imports, so modules that read a build value while loading get these.
// The factory replaces the whole module: a value not listed here is undefined.
jest.mock('@/platform/buildValues', () => ({
  buildValues: { OUTSIDE_SERVICES: 'demo', DEMO_CENTRE_URL: 'http://centre.test' },
}));

const { dispatch, getState } = appStore;
/**
 * The extra field shows that coupons are kept just as they come, since they are compared whole.
 */
const coupons = [{ couponId: 'c', anything: 1 }];
const rui = { ...maria, id: '8', email: 'rui@example.com' };

let asked: unknown[][];

/**
 * Three layers: the loader, the task creator it resolves to, and the task. The note is made only
 * when the task runs, so `asked` holds the order of running: a call without arguments leaves
 * `['plates']`, one with a user `['visitor', user]`.
 */
const remember =
  (name: string) =>
  async () =>
  (...given: unknown[]): StoreTask<void> =>
  () => {
    asked.push([name, ...given]);
  };

beforeEach(async () => {
  asked = [];
  setFeatureTaskLoaders({
    fetchVisitor: remember('visitor'),
    fetchVisitorLicensePlates: remember('plates'),
    fetchVisitorPaymentMethods: remember('payment'),
  });
  configureUserAccounts();
  wire.on('POST', '/fetch_user_coupons', { body: coupons });
  // Awaited, because its last step removes the stored user state and would otherwise reach into
  // the test.
  await dispatch(userSession.logoutUser());
});

it('asks nothing for a signed-out visitor', async () => {
  await dispatch(userSession.fetchUserData());
  expect(wire.requests()).toEqual([]);
});

it('refreshes the account, then what others know of the visitor, then the coupons, and keeps it all', async () => {
  signIn();
  wire.on('POST', '/fetch_user', { body: { ...maria, gender: 1, name: 'Mia' } });
  await dispatch(userSession.fetchUserData());
  // The answer changes only the name, so the full name has to follow from it.
  const user = { ...maria, name: 'Mia', fullName: 'Mia Reis' };
  expect(UserSelectors.user(getState())).toMatchObject(user);
  // The visitor task is given the user from the store after the update, so it must already see the
  // new name.
  expect(asked).toEqual([['visitor', expect.objectContaining(user)], ['plates'], ['payment']]);
  await expect(LocalStorage.getUserState()).resolves.toMatchObject({ auth: { token: 'session-1' }, user, coupons });
});

// The answer is matched to the session by `isSameId`; a strict comparison of number and string
// would drop it and leave the old name.
it('knows the account again when its id comes as a number', async () => {
  signIn();
  wire.on('POST', '/fetch_user', { body: { ...maria, id: Number(maria.id), name: 'Mia' } });
  await dispatch(userSession.fetchUser());
  expect(UserSelectors.user(getState())?.name).toBe('Mia');
});

// The first body fails the comparison with the signed-in id, the second has no id at all. Both end
// `fetchUser` before the store is touched and before any feature task runs.
it.each([
  ['another account', { ...maria, id: '8', name: 'Rui' }],
  ['no account', { name: 'Nobody' }],
])('drops an answer for %s', async (_name, body) => {
  signIn();
  wire.on('POST', '/fetch_user', { body });
  await dispatch(userSession.fetchUser());
  expect(UserSelectors.user(getState())).toEqual(maria);
  expect(asked).toEqual([]);
});

// Say the two requests get the numbers 4 and 5. If 5 is answered first, `newestAnswered` is 5 and
// the late 4 is dropped: "Mia" stays. If 5 fails, `newestAnswered` is still below 4, so the late
// answer counts: "Ana".
it.each([
  ['the newer of two answers', { body: { ...maria, name: 'Mia' } }, 'Mia'],
  ['the older answer when the newer request has failed', { status: 500 }, 'Ana'],
])('keeps the account of %s', async (_case, newer, name) => {
  signIn();
  let answerFirst: (value?: unknown) => void = () => undefined;
  const isAnswered = new Promise((resolve) => (answerFirst = resolve));
  wire.on('POST', '/fetch_user', { after: isAnswered, body: { ...maria, name: 'Ana' } }, newer);
  const first = dispatch(userSession.fetchUser());
  // The first request must have taken the held answer before the second is sent, or the two
  // answers would change places.
  await waitFor(() => expect(wire.requests('/fetch_user')).toHaveLength(1));
  await dispatch(userSession.fetchUser());
  answerFirst();
  await first;
  expect(UserSelectors.user(getState())?.name).toBe(name);
});

it('drops coupons that arrive when somebody else has signed in', async () => {
  signIn();
  const fetch = dispatch(userSession.fetchUserCoupons());
  // Takes over the session while the request for the first account is still open; its answer then
  // belongs to an id that is no longer signed in.
  signIn(rui, 'session-8');
  await fetch;
  expect(UserSelectors.coupons(getState())).toEqual([]);
});

it('shares a request for coupons, and asks once more for who has changed them, without the older answer', async () => {
  signIn();
  let answerFirst: (value?: unknown) => void = () => undefined;
  const isAnswered = new Promise((resolve) => (answerFirst = resolve));
  wire.on('POST', '/fetch_user_coupons', { after: isAnswered, body: [{ couponId: 'old' }] }, { body: coupons });
  const shown: unknown[] = [];
  // Gathers the coupons at every change of the store, so that old ones shown only for a moment are
  // caught too.
  const stop = appStore.subscribe(() => shown.push(...UserSelectors.coupons(getState())));
  // The first call sends a request and the second shares it. The third sets `next`, the fourth
  // finds it set, and the fifth waits for it as well: five calls, two requests. With `next` set,
  // the first answer is not stored.
  const fetches = [false, false, true, true, false].map((anew) => dispatch(userSession.fetchUserCoupons(anew)));
  await waitFor(() => expect(wire.requests('/fetch_user_coupons')).toHaveLength(1));
  answerFirst();
  await Promise.all(fetches);
  stop();
  expect(wire.requests('/fetch_user_coupons')).toHaveLength(2);
  expect(UserSelectors.coupons(getState())).toEqual(coupons);
  expect(shown).not.toContainEqual({ couponId: 'old' });
});

const level = { level: 1, image: '', title: 'Café', description: '', limit: 5000, rewardId: 'r' };

/**
 * Six records tied to an e-mail or account id. `logoutUser` leaves them in place; `deleteUser` has
 * them removed.
 */
const storeFormData = () =>
  Promise.all([
    LocalStorage.setUserRegisterSmartParkingState({ userEmail: maria.email, isRegistered: true }),
    LocalStorage.setUserSmartParkingDataRegister({ userEmail: maria.email }),
    LocalStorage.updateOpenGiftCardOrders(() => ({ '2026-05-01T10:00:00Z': maria.id })),
    LocalStorage.storeScanReceiptsFilledForm({
      fields: { email: maria.email, name: '', phone: '', vat: '' },
      consents: [],
    }),
    LocalStorage.storeExpiringRewardDate({ endDate: '2030-01-01', userEmail: maria.email }),
    LocalStorage.storeUserCurrentLevel({ ...level, id: maria.id }),
  ]);
const readFormData = async () => {
  const stored = await Promise.all([
    LocalStorage.getUserRegisterSmartParkingState(),
    LocalStorage.getUserSmartParkingDataRegister(),
    LocalStorage.getScanReceiptsFilledForm(),
    LocalStorage.getExpiringRewardDate(),
    LocalStorage.getUserCurrentLevel(),
    LocalStorage.getOpenGiftCardOrders(),
  ]);
  // Only the count matters: six means that nothing was lost, an empty list that all were removed.
  return stored.filter(Boolean);
};

it('signs out with all that is the visitor’s, and nothing of the app’s', async () => {
  // Taken after the sign-out in `beforeEach`, as the measure for the slices below.
  const signedOut = getState();
  signIn();
  dispatch(QUVAActions.setVisitor({ uuid: 'v', email: maria.email }));
  dispatch(DealsAndRewardsActions.setActiveCoupon(true));
  // An empty list is enough to show the clearing, as the value is undefined when signed out.
  dispatch(SmartParkingActions.setLicensePlates([]));
  dispatch(AutomatedLocksActions.setBabyStrollers([{ lockId: 'l', tripId: 't' }]));
  dispatch(VantorHubActions.setPlazanetAuthTokenData({ accessToken: 'platform' }));
  await Promise.all([
    dispatch(userSession.persistUserState()),
    savedSignIn.write(maria.email, 'secret'),
    LocalStorage.storeUserTokenExpireDate('2030-01-01'),
    LocalStorage.storeStoreCarLocationOnboardingShownState(true),
    LocalStorage.storeQUVAInvoiceData({ name: 'Maria' }),
    LocalStorage.storeQUVALastBookingVisitorData({ uuid: 'v', email: maria.email }),
    LocalStorage.storeWalkthroughShownState(true),
    storeFormData(),
  ]);

  await dispatch(userSession.logoutUser());

  for (const slice of ['user', 'quva', 'dealsAndRewards', 'smartParking', 'automatedLocks'] as const) {
    expect(getState()[slice]).toEqual(signedOut[slice]);
  }
  // The last value is false and not null, because signing out stores false there instead of
  // removing the entry.
  await expect(
    Promise.all([
      LocalStorage.getUserState(),
      savedSignIn.read(),
      LocalStorage.getUserTokenExpireDate(),
      LocalStorage.getBabyStrollerTrips(),
      LocalStorage.getQUVAInvoiceData(),
      LocalStorage.getQUVALastBookingVisitorData(),
      LocalStorage.getStoreCarLocationOnboardingShownState(),
    ]),
  ).resolves.toEqual([null, null, null, null, null, null, false]);
  expect(getState().vantorHub.plazanetAuthTokenData?.accessToken).toBe('platform');
  await expect(LocalStorage.getWalkthroughShownState()).resolves.toBe(true);
  await expect(readFormData()).resolves.toHaveLength(6);
});

// The columns are the answer, what `deleteUser` resolves to, and whether the data set aside comes
// back. After a 500 or no answer the account may be gone: the result is false, yet the data is
// dropped. Only the refusal with 400 keeps it.
it.each([
  [{ status: 200 }, true, false],
  [{ status: 500 }, false, false],
  [{ none: true }, false, false],
  // The account is still there, and so is what its next sign-in gets back.
  [{ status: 400 }, false, true],
])('forgets the visitor after the deletion of the account: %j', async (answer, isDeleted, isDataKept) => {
  signIn();
  await storeFormData();
  await LocalStorage.storeQUVAInvoiceData({ name: 'Maria' });
  // A call that meets the deletion while it is under way does this.
  await setVisitorDataAside(maria.id);
  wire.on('PUT', '/anonymize_user', answer);
  await expect(dispatch(userSession.deleteUser())).resolves.toBe(isDeleted);
  // `deleteUser` does not wait for the removal of the form data or of the data set aside. Without
  // this pause the sign-in below could put the latter back before it is gone.
  await new Promise((resolve) => setTimeout(resolve, 10));
  expect(UserSelectors.isUserLogged(getState())).toBe(false);
  await expect(readFormData()).resolves.toEqual([]);
  // `loginUser` puts back what was set aside for this id, which shows whether any was left.
  await dispatch(userSession.loginUser({ id: maria.id, token: 'session-2' }, maria));
  await expect(LocalStorage.getQUVAInvoiceData()).resolves.toEqual(isDataKept ? { name: 'Maria' } : null);
});

describe('the end of a sign-in', () => {
  const login = { id: maria.id, token: 's', isPlazanetUser: true };

  beforeEach(() => wire.on('POST', '/fetch_user', { body: maria }));

  it('fills the app with the visitor and tells the push service', async () => {
    await savedSignIn.write(rui.email, 'of somebody else');
    await expect(dispatch(completeSignIn(login))).resolves.toMatchObject({ isSignedIn: true, user: { id: maria.id } });
    expect(UserSelectors.auth(getState())).toEqual({ id: maria.id, token: 's' });
    expect(UserSelectors.coupons(getState())).toEqual(coupons);
    expect(asked).toEqual([['visitor', expect.objectContaining({ email: maria.email })], ['plates'], ['payment']]);
    // The account read to complete the sign-in is used for the rest too, not asked for a second
    // time.
    expect(wire.requests('/fetch_user')).toHaveLength(1);
    expect(wire.requests(/outside.push.tags/)[0].body).toMatchObject({ key: 'login' });
    await expect(savedSignIn.read()).resolves.toBeNull();
  });

  // The account is handed back without a session, so the caller knows whose number is missing
  // while the store stays signed out.
  it('waits for the mobile number where it has to', async () => {
    const outcome = dispatch(completeSignIn({ ...login, isPlazanetUser: false }, { needsMobileNumber: true }));
    await expect(outcome).resolves.toMatchObject({ isSignedIn: false, user: { id: maria.id } });
    expect(UserSelectors.isUserLogged(getState())).toBe(false);
  });

  // Even from a link, the visitor before may be signed out only once the new account has come.
  it('leaves everything as it was when the account does not come', async () => {
    signIn(rui);
    wire.on('POST', '/fetch_user', { status: 500 });
    await expect(dispatch(completeSignIn(login, { isFromLink: true }))).resolves.toEqual({ isSignedIn: false });
    expect(UserSelectors.user(getState())).toEqual(rui);
  });

  it('signs another visitor out first when a link brings this one', async () => {
    signIn(rui);
    dispatch(SmartParkingActions.setLicensePlates([]));
    await savedSignIn.write(rui.email, 'secret');
    await dispatch(completeSignIn(login, { isFromLink: true }));
    // `loginUser` does not clear this slice, so an undefined value proves that a full sign-out
    // came first.
    expect(getState().smartParking.licensePlates).toBeUndefined();
    await expect(savedSignIn.read()).resolves.toBeNull();
    // Expects a full UTC time: a bare date such as "2030-01-01" has no closing Z and would not
    // match.
    await expect(LocalStorage.getUserTokenExpireDate()).resolves.toMatch(/^\d{4}-.*Z$/);
    expect(UserSelectors.auth(getState())?.id).toBe(maria.id);
  });
});
