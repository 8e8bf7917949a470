/*
 * Drives visitorCallsOf against a small back end that refuses an outdated session with 401, while
 * the user accounts renew the session through the saved sign-in. In the setup a payment succeeds
 * with 'session-2' alone, which is what a new login hands out, and find is refused with every
 * session. The tests read the order and number of requests from wire to see who shares a renewal,
 * when a call is repeated, and what becomes of the visitor when the renewal fails.
 */
import axios from 'axios';

import { configureUserAccounts, maria, signIn } from '~/src/testing/userAccounts';
import { wire, type WireAnswer, type WireRequest } from '~/src/testing/wire';
import { featureTaskLoaders } from '@/navigation/navigators/featureTaskLoaders';
import { setFeatureTaskLoaders } from '@/navigation/featureTasks';
import { readBodyAndStatus } from '@/services/runCall';
import { getUserToken } from '@/services/serviceRegistry';
import { appStore } from '@/store/appStore';
import { LoadingSelectors } from '@/store/loading/loadingSlice';
import { LoadingTypes } from '@/store/loading/loadingTypes';
import { UserActions, UserSelectors } from '@/store/user/userSlice';

import { savedSignIn } from '../store/savedSignIn';
import { userService } from './userService';
import { visitorCallsOf } from './visitorCalls';

const call = visitorCallsOf({
  http: axios.create(),
  getService: () => ({ base_url: 'http://bookings.test', endpoints: { pay: { url: '/pay' }, find: { url: '/find' } } }),
  // Built anew for each attempt, so a repeated call carries 'session-2' where the first one had
  // 'session-1'.
  getHeaders: () => ({ tokenUser: getUserToken() }),
  read: readBodyAndStatus,
});
const pay = call<[amount: number]>({ endpoint: 'pay', method: 'POST', body: (amount) => ({ amount }) });
const find = call({ endpoint: 'find', method: 'GET' });

/**
 * The first is a bare refusal by the bookings back end; the second is the answer of the user
 * accounts to an ended session, which sets off a new login.
 */
const refused = { status: 401 };
const dead = { status: 401, body: { value: [{ errorCode: '10000' }] } };
const login = { body: { id: maria.id, tokenUser: 'session-2', isPlazanetUser: true } };
/**
 * Pairs of session and body in the order of sending. The header is looked up in lower case
 * although it is set as tokenUser.
 */
const payments = () => wire.requests('/pay').map(({ headers, body }) => [headers.tokenuser, body]);

beforeEach(async () => {
  configureUserAccounts();
  // The silent sign-in is the real one. The fetchVisitor in its place makes a visitor call during
  // the renewal; a renewal that waited for it could never end, because that call waits for the
  // same renewal.
  setFeatureTaskLoaders({
    silentSignIn: featureTaskLoaders.silentSignIn,
    // Refused with any session, also in the midst of a renewal.
    fetchVisitor: async () => () => () => find(),
  });
  // The user accounts find the session in the body, the payment below finds it in a header.
  const ofNewSession = ({ body }: WireRequest) =>
    (body as { tokenUser: string }).tokenUser === 'session-2' ? { body: maria } : dead;
  wire.on('POST', '/request_token', { body: { accessToken: 'platform' } });
  wire.on('POST', '/login', login);
  wire.on('POST', '/fetch_user', ofNewSession);
  wire.on('POST', '/fetch_user_coupons', { body: [] });
  wire.on('GET', '/find', refused);
  wire.on('POST', '/pay', ({ headers }) => (headers.tokenuser === 'session-2' ? { status: 200 } : refused));
  await savedSignIn.write(maria.email, 'secret');
  signIn(maria, 'session-1');
});

it('a payment that is refused for its session is made once more with a new one, which all calls share', async () => {
  // All three leave before any answer arrives, so both first attempts precede the repeats. find is
  // refused again and keeps its 401, since a call is repeated once at most.
  const results = await Promise.all([pay(1), pay(2), find()]);
  expect(results.map(({ status }) => status)).toEqual([200, 200, 401]);
  expect(payments()).toEqual([
    ['session-1', { amount: 1 }],
    ['session-1', { amount: 2 }],
    ['session-2', { amount: 1 }],
    ['session-2', { amount: 2 }],
  ]);
  expect(wire.requests('/login')).toHaveLength(1);
});

it('a renewal without an answer leaves the visitor who they are, and the next payment tries again, unseen', async () => {
  const isCovered: boolean[] = [];
  // A function as answer runs when the login request arrives, so it notes whether the app was
  // covered at that moment.
  const noting = (answer: WireAnswer) => () => {
    isCovered.push(LoadingSelectors.isLoading(appStore.getState(), LoadingTypes.APP));
    return answer;
  };
  const body = { errors: { busy: ['Later.'] } };
  const lost = [{ none: true }, { status: 503, body: '<html>' }, { status: 500, body }, { status: 429, body }];
  // Four failures and then a good login: five payments use them up, one login each.
  wire.on('POST', '/login', ...[...lost, login].map(noting));
  signIn(maria, 'session-0');
  for (let payment = 0; payment < lost.length; payment += 1) {
    await expect(pay(1)).resolves.toMatchObject({ status: 401 });
  }
  expect(UserSelectors.user(appStore.getState())).toEqual(maria);
  await expect(pay(1)).resolves.toMatchObject({ status: 200 });
  // Only the first attempt shows the cover; the later ones for the same ended session stay unseen.
  expect(isCovered).toEqual([true, false, false, false, false]);

  // The next session that ends is renewed under the cover again.
  wire.on('POST', '/fetch_user', dead, { body: maria });
  await appStore.dispatch(userService.fetchUser('session-2'));
  // Skips the five logins noted above, which leaves the sixth.
  expect(isCovered.slice(lost.length + 1)).toEqual([true]);
});

it('a renewal that is refused signs the visitor out, also for a reason that the app does not know', async () => {
  // The errors have the same form as in the lost answers above; with status 400 instead of 500 or
  // 429 they count as a refusal.
  wire.on('POST', '/login', { status: 400, body: { errors: { blocked: ['Ask the desk.'] } } });
  await expect(pay(1)).resolves.toMatchObject({ status: 401 });
  expect(UserSelectors.isUserLogged(appStore.getState())).toBe(false);
});

it.each<[string, () => void]>([
  ['a guest', () => appStore.dispatch(UserActions.logout())],
  ['another visitor', () => signIn({ ...maria, id: '8' }, 'session-8')],
])('a payment is never repeated as %s', async (_who, change) => {
  // The visitor changes while the payment waits for the renewal. The account is answered well, so
  // only the comparison of session and id in isRenewed can keep the payment from being repeated.
  wire.on('POST', '/fetch_user', () => {
    change();
    return { body: maria };
  });
  await expect(pay(1)).resolves.toMatchObject({ status: 401 });
  // Made by whoever is there now. It goes out once, with their own session or none, which brings
  // the total to two.
  await pay(1);
  expect(payments().map(([session]) => session)).not.toContain('session-2');
  expect(payments()).toHaveLength(2);
});
