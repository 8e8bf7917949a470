/*
 * Sends account calls through the app's own store against scripted network answers, then checks
 * what was sent, what the caller got and what store and storage hold. Each test starts after a
 * logout, with the platform token "old" in the store and a fresh one ready to be handed out. The
 * first group has that platform token refused, the second the visitor's own session. Store,
 * storage and saved sign-in are shared by all tests, so the setup before each one has to put them
 * back.
 */
import { configureUserAccounts, maria, signIn } from '~/src/testing/userAccounts';
import { wire, type WireAnswer, type WireRequest } from '~/src/testing/wire';
import { showGenericErrorDialog } from '@/notices/dialogs';
import { setUp } from '@/startup/setUp';
import { appStore } from '@/store/appStore';
import { AutomatedLocksActions, AutomatedLocksSelectors } from '@/store/automatedLocks/automatedLocksSlice';
import { BaseModalActions, BaseModalSelectors } from '@/store/baseModal/baseModalSlice';
import { DialogActions, DialogSelectors } from '@/store/dialog/dialogSlice';
import { LocalStorage } from '@/store/storage/LocalStorage';
import { SecureStorage } from '@/store/storage/SecureStorage';
import { UserSelectors } from '@/store/user/userSlice';
import { VantorHubActions, VantorHubSelectors } from '@/store/vantorHub/vantorHubSlice';

import { completeSignIn } from '../store/completeSignIn';
import { savedSignIn } from '../store/savedSignIn';
import { userSession } from '../store/userSession';
import { userService } from './userService';

// Jest lifts this call above the imports, so modules that read the build values while they load
// get these already.
jest.mock('@/platform/buildValues', () => ({
  buildValues: { OUTSIDE_SERVICES: 'demo', DEMO_CENTRE_URL: 'http://centre.test' },
}));

const { dispatch, getState } = appStore;
const expired = { status: 401, body: { title: 'Unauthorized' } };
/**
 * Has status 401 like `expired`, so only the body tells them apart: this one leads to a new
 * sign-in of the visitor, `expired` does not.
 */
const deadSession = { status: 401, body: { value: [{ errorCode: '10000' }] } };
/**
 * Months count from 0, so this is 2 January 2030, 03:04:05.006 UTC. It is sent as a number and
 * kept as ISO text.
 */
const expiresIn = Date.UTC(2030, 0, 2, 3, 4, 5, 6);
const newToken = { body: { accessToken: 'fresh', expiresIn, tokenType: 'Bearer', scope: 'all' } };

/** Accepts the fresh platform token only. */
const unlessFresh =
  (answer: WireAnswer) =>
  ({ headers }: WireRequest): WireAnswer =>
    headers.authorization === 'Bearer fresh' ? answer : expired;

/**
 * Holds a scripted answer back until the test calls `open`, so that other things can happen while
 * a request is under way.
 */
const gate = () => {
  let open = () => {};
  const after = new Promise<void>((resolve) => {
    open = resolve;
  });
  // The promise has run its function by now, so `open` is its resolve and no longer the empty
  // function from above.
  return { after, open };
};

/**
 * Looks again after a real timer each time, which lets pending promises go on in between. A
 * condition that is never met ends only with Jest's own time limit.
 */
const until = async (isDone: () => boolean) => {
  while (!isDone()) await new Promise((resolve) => setTimeout(resolve, 1));
};

const bearers = (path: string) => wire.requests(path).map(({ headers }) => headers.authorization);

beforeAll(setUp);

beforeEach(async () => {
  configureUserAccounts();
  await dispatch(userSession.logoutUser());
  dispatch(DialogActions.hideDialog());
  // The first attempt of a call goes out with this token, which `unlessFresh` refuses.
  dispatch(VantorHubActions.setPlazanetAuthTokenData({ accessToken: 'old' }));
  // A test that scripts the same path again replaces this answer.
  wire.on('POST', '/request_token', newToken);
});

describe('an expired platform token', () => {
  it('is renewed once for all calls that meet it, and kept', async () => {
    const token = gate();
    const login = { body: { id: '7', tokenUser: 's' } };
    // The renewal stays open until all four calls have been started.
    wire.on('POST', '/request_token', { ...newToken, after: token.after });
    wire.on('POST', '/login', unlessFresh(login));
    const calls = ['a', 'b', 'c'].map((email) => dispatch(userService.login(email, 'p')));
    await until(() => wire.requests('/request_token').length > 0);
    // Joins the renewal that is under way instead of going out with the old token. So /login sees
    // three refused requests and four fresh ones, seven in all and not eight.
    const late = dispatch(userService.login('late', 'p'));
    token.open();

    const results = await Promise.all([...calls, late]);
    expect(results.map(({ status, data }) => [status, data?.token])).toEqual(Array(4).fill([200, 's']));
    expect(bearers('/login')).toEqual([...Array(3).fill('Bearer old'), ...Array(4).fill('Bearer fresh')]);
    expect(wire.requests('/request_token')).toHaveLength(1);
    // The plus and the ampersand in the secret have to arrive percent-encoded: in a form a bare &
    // would end the value and a bare + would be read as a blank.
    expect(wire.requests('/request_token')[0]).toMatchObject({
      headers: { apikey: 'tokens-key', 'content-type': 'application/x-www-form-urlencoded' },
      body: 'clientId=the-app&clientSecret=a%2Bb%26c',
    });
    expect(wire.requests('/request_token')[0].headers.authorization).toBeUndefined();

    // The store and the secure storage must hold the same record, with the expiry turned from a
    // number into text.
    const kept = { accessToken: 'fresh', expiresIn: '2030-01-02T03:04:05.006Z', tokenType: 'Bearer', scope: 'all' };
    expect(VantorHubSelectors.plazanetAuthTokenData(getState())).toEqual(kept);
    await expect(SecureStorage.getVantorHubPlazanetAuthTokenData()).resolves.toEqual(kept);
  });

  it('is renewed once a call: a second refusal is the result', async () => {
    // Refuses the fresh token too: one request, one renewal, one repeat, and then the 401 goes to
    // the caller.
    wire.on('POST', '/login', expired);
    await expect(dispatch(userService.login('a', 'p'))).resolves.toMatchObject({ isSuccessful: false, status: 401 });
    expect(wire.requests('/login')).toHaveLength(2);
    expect(wire.requests('/request_token')).toHaveLength(1);
  });

  it.each([{ status: 500 }, { none: true }, { status: 200 }])(
    'leaves the first refusal when no token comes (%j), and the next call tries again',
    async (refusal) => {
      // Answers are used up in turn: the first request for a token fails, the second succeeds.
      wire.on('POST', '/request_token', refusal, newToken);
      wire.on('POST', '/login', unlessFresh({ body: { id: '7', tokenUser: 's' } }));
      await expect(dispatch(userService.login('a', 'p'))).resolves.toMatchObject({ status: 401 });
      // Without a new token a repeat would only be refused again, so the call is sent once.
      expect(wire.requests('/login')).toHaveLength(1);
      // A failed renewal leaves nothing behind that blocks the next: this call is refused, renews
      // the token and is repeated.
      await expect(dispatch(userService.login('a', 'p'))).resolves.toMatchObject({ isSuccessful: true });
    },
  );
});

describe('a dead session', () => {
  const strollers = [{ lockId: 'l-1', tripId: 't-1' }];
  const visitor = { uuid: 'v', email: maria.email };

  /** The account service with one session that counts. */
  const serve = (counting = 'session-2') => {
    // Looks at the session in the body, not at the platform token in the header. With the default,
    // session-1 is refused and session-2, which /login hands out, is accepted.
    const forSession =
      (answer: WireAnswer) =>
      ({ body }: WireRequest) =>
        (body as { tokenUser: string }).tokenUser === counting ? answer : deadSession;
    wire.on('POST', '/login', { body: { id: maria.id, tokenUser: 'session-2', isPlazanetUser: true } });
    wire.on('POST', '/fetch_user', forSession({ body: maria }));
    wire.on('POST', '/fetch_user_coupons', forSession({ body: [] }));
    wire.on('PUT', '/set_pin', forSession({ status: 204 }));
    wire.on('PUT', '/edit_user', forSession({ status: 204 }));
  };

  beforeEach(async () => {
    serve();
    // The store holds a session that the service no longer accepts, so the first account call with
    // it is refused.
    signIn(maria, 'session-1');
    // Open over the visitor's screen: the question for what the profile lacks.
    dispatch(BaseModalActions.showAskExtraInfoModal());
    dispatch(AutomatedLocksActions.setBabyStrollers(strollers));
    await LocalStorage.storeQUVAInvoiceData({ name: 'Maria' });
    await LocalStorage.storeQUVALastBookingVisitorData(visitor);
    // The address has capitals and a blank at the end to show that it reaches /login exactly as it
    // was saved.
    await savedSignIn.write('Maria@Example.com ', 'secret');
  });

  // Covers the three places where the visitor's things lie. When they are gone, the store gives an
  // empty list and the storage null.
  const expectVisitorData = async (isThere: boolean) => {
    expect(AutomatedLocksSelectors.babyStrollers(getState())).toEqual(isThere ? strollers : []);
    await expect(LocalStorage.getQUVAInvoiceData()).resolves.toEqual(isThere ? { name: 'Maria' } : null);
    await expect(LocalStorage.getQUVALastBookingVisitorData()).resolves.toEqual(isThere ? visitor : null);
  };

  it('signs the visitor in again once and repeats every call with the new session', async () => {
    const setPin = () => dispatch(userService.setPin('1234', 'session-1'));
    const results = await Promise.all([
      setPin(),
      dispatch(userService.editUser({ ...maria, tokenUser: 'session-1' })),
      dispatch(userService.setPin('1234', 'other')),
    ]);

    // The third call carries "other", which is not the session that the store held at its start.
    // `renewSession` therefore leaves it as it is, and the repeat is refused too.
    expect(results.map(({ status }) => status)).toEqual([204, 204, 401]);
    expect(wire.requests('/login').map(({ body }) => body)).toEqual([
      { email: 'Maria@Example.com ', password: 'secret' },
    ]);
    expect(UserSelectors.auth(getState())).toEqual({ id: maria.id, token: 'session-2' });
    expect(DialogSelectors.isShowingDialog(getState())).toBe(false);
    await expect(savedSignIn.read()).resolves.toMatchObject({ password: 'secret' });
    const expiry = Date.parse((await LocalStorage.getUserTokenExpireDate())!);
    // The new session is kept for 30 minutes; rounding to whole minutes allows for the time that
    // the test itself takes.
    expect(Math.round((expiry - Date.now()) / 60_000)).toBe(30);
    await expectVisitorData(true);
    // A silent sign-in must not close what the visitor has open, nor drop their data on the way.
    expect(BaseModalSelectors.isShowingBaseModal(getState())).toBe(true);
  });

  it('is seen to as well when it shows only after the platform token was renewed', async () => {
    // Three answers for one call: the first brings a new platform token, the second a new session,
    // the third success. Only the last request carries session-2, since the first repeat comes
    // before the sign-in.
    wire.on('PUT', '/set_pin', expired, deadSession, { status: 204 });
    await expect(dispatch(userService.setPin('1234', 'session-1'))).resolves.toMatchObject({ status: 204 });
    expect(wire.requests('/set_pin').map(({ body }) => (body as { tokenUser: string }).tokenUser)).toEqual([
      'session-1',
      'session-1',
      'session-2',
    ]);
    expect(wire.requests('/request_token')).toHaveLength(1);
    expect(wire.requests('/login')).toHaveLength(1);
  });

  it('does not end a newer session when it is reported late', async () => {
    const answer = gate();
    wire.on('PUT', '/set_pin', { ...deadSession, after: answer.after }, { status: 204 });
    const call = dispatch(userService.setPin('1234', 'session-1'));
    // The session changes while the answer about session-1 is held back. `recoverSession` then
    // finds session-3 in the store, starts no sign-in, and the call is repeated with session-3, as
    // the visitor is the same.
    signIn(maria, 'session-3');
    answer.open();
    await expect(call).resolves.toMatchObject({ status: 204 });
    expect(UserSelectors.auth(getState())?.token).toBe('session-3');
    expect(wire.requests('/login')).toEqual([]);
  });

  it.each([
    ['nothing is saved', () => savedSignIn.remove()],
    ['the saved sign-in is somebody else’s', () => savedSignIn.write('rui@example.com', 'secret')],
  ])('asks when %s, and gives the visitor’s things back to nobody else', async (_name, prepare) => {
    await prepare();
    await expect(dispatch(userService.setPin('1234', 'session-1'))).resolves.toMatchObject({ status: 401 });
    expect(wire.requests('/login')).toEqual([]);
    expect(UserSelectors.isUserLogged(getState())).toBe(false);
    expect(BaseModalSelectors.isShowingBaseModal(getState())).toBe(false);
    const question = DialogSelectors.dialogProps(getState());
    expect(question).toBeDefined();
    // The error that the caller shows for its call does not cover the question; one that leads elsewhere does.
    dispatch(showGenericErrorDialog());
    // Compares by identity: the same object means that the question was not replaced by another
    // dialog.
    expect(DialogSelectors.dialogProps(getState())).toBe(question);
    dispatch(showGenericErrorDialog(() => undefined));
    expect(DialogSelectors.dialogProps(getState())).not.toBe(question);
    await expectVisitorData(false);

    // The same visitor signs in by hand, and what was put aside when the session ended comes back.
    await dispatch(completeSignIn({ id: maria.id, token: 'session-2' }));
    await expectVisitorData(true);

    // `recoverSession` goes by the session that the store held at the start and not by the
    // argument, so a dead token in the argument is enough to set it off again.
    await dispatch(userService.setPin('1234', 'dead'));
    await savedSignIn.remove();
    // Another visitor signs in between. After that the first one's things are gone for good, even
    // when she comes back herself.
    await dispatch(userSession.loginUser({ id: '8', token: 'session-9' }, { ...maria, id: '8' }));
    await dispatch(userSession.loginUser({ id: maria.id, token: 'session-2' }, maria));
    await expectVisitorData(false);
  });

  it.each(['true', 'false'])('takes the text "%s" for no password', async (text) => {
    await savedSignIn.write(maria.email, text);
    await dispatch(userService.setPin('1234', 'session-1'));
    expect(wire.requests('/login')).toEqual([]);
    expect(wire.requests('/request_token')).toHaveLength(1);
    // Unlike the case with nothing saved, no question appears here, though the visitor is signed
    // out all the same.
    expect(DialogSelectors.isShowingDialog(getState())).toBe(false);
    expect(UserSelectors.isUserLogged(getState())).toBe(false);
  });

  it('does not go round in circles when the new session is refused as well', async () => {
    // /login still hands out session-2, but the other account calls refuse it. Those that the
    // sign-in makes itself must be given up as hopeless: if they waited for the running sign-in,
    // they would wait for themselves.
    serve('none');
    await expect(dispatch(userService.setPin('1234', 'session-1'))).resolves.toMatchObject({ status: 401 });
    expect(wire.requests('/login')).toHaveLength(1);
    // The first attempt and one repeat; the second refusal starts no further sign-in.
    expect(wire.requests('/set_pin')).toHaveLength(2);
    expect(UserSelectors.isUserLogged(getState())).toBe(false);
  });
});
