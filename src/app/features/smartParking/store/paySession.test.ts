/*
 * Checks when an unpaid session may be charged again, and where `startPayment` leads when the
 * methods are not loaded yet. `paySession` remembers the latest charge of each session in a map
 * that outlives a single test, so every case uses a session id of its own; a reused id would meet
 * the charge of an earlier case.
 */
import { accepted, configureParking, signInToParking } from '~/src/testing/parking';
import { wire } from '~/src/testing/wire';
import { navigationService } from '@/navigation/navigationService';
import { appStore } from '@/store/appStore';
import { DialogActions, DialogSelectors } from '@/store/dialog/dialogSlice';
import type { VisitorPaymentMethod } from '@/store/smartParking/parkingRecords';
import { SmartParkingActions } from '@/store/smartParking/smartParkingSlice';

import { paySession, startPayment } from './paySession';

const { dispatch } = appStore;
const charges = (sessionId: string) =>
  wire.requests(`/retry_payment/${sessionId}`).map(({ body }) => (body as any).payment_method_uuid);
const method = (uuid: string): VisitorPaymentMethod => ({ uuid, payment_method_type: 'mbway', state: 'active' });

beforeEach(() => {
  configureParking();
  signInToParking();
});

test.each([
  ['pays when the stay is still unpaid', 's1', 'payment_failed', ['old', 'new']],
  ['is not charged when the former one has paid', 's2', 'finished', ['old']],
])('a method that replaces one that is just being charged %s', async (_case, sessionId, state, charged) => {
  // Holds the first charge open until the test calls `breakOff`, so that the later calls meet a
  // charge that is still under way.
  let breakOff = () => {};
  const after = new Promise<void>((resolve) => {
    breakOff = resolve;
  });
  wire.on('POST', `/retry_payment/${sessionId}`, { none: true, after }, accepted());
  wire.on('GET', '/fetch_parking_sessions', accepted([{ uuid: sessionId, state }]));

  const former = dispatch(paySession(sessionId, method('old')));
  const replacement = dispatch(paySession(sessionId, method('new')));
  // By now `new` is the latest charge of the session and unanswered, so this call adds no request.
  // It can be awaited before `breakOff` because it does not wait for the charges ahead of it.
  await dispatch(paySession(sessionId, method('new')));
  breakOff();
  await Promise.all([former, replacement]);
  // In `s1` the session reads `payment_failed` once the former charge has ended, so `new` is
  // charged after `old`. In `s2` it reads `finished`, and the replacement gives up without a
  // request.
  expect(charges(sessionId)).toEqual(charged);
});

test.each([
  ['unpaid', 's3', 'payment_failed', 2],
  ['paid', 's4', 'finished', 1],
  ['being paid', 's5', 'waiting_payment', 1],
])('a second charge by the same method depends on the stay, not on an old list: %s', async (...row) => {
  const [, sessionId, state, count] = row;
  jest.useFakeTimers();
  wire.on('POST', `/retry_payment/${sessionId}`, accepted());
  wire.on('GET', '/fetch_parking_sessions', accepted([{ uuid: sessionId, state }]));
  await dispatch(paySession(sessionId, method('old')));
  // The first charge is answered, so the same method is not turned away at once; the state of the
  // session decides. While that stays `waiting_payment` it is asked for repeatedly, so the call is
  // not awaited and the fake clock is moved on instead.
  void dispatch(paySession(sessionId, method('old')));
  await jest.advanceTimersByTimeAsync(12_000);
  jest.useRealTimers();
  expect(charges(sessionId)).toHaveLength(count);
});

test.each([
  ['pay with the method', accepted([{ ...method('m1'), default: true }]), ['SmartParkingMBWay'], false],
  ['ask for a method where there is none', accepted([]), ['SmartParkingRefreshPaymentMethod'], false],
  ['ask for none that may be there', { status: 503 }, [], true],
])('methods that were not loaded are asked for first, to %s', async (_case, answer, routes, isDialogShown) => {
  const navigate = jest.spyOn(navigationService, 'navigate').mockImplementation(() => undefined);
  // Clearing makes the methods undefined, which `startPayment` takes as not loaded; an empty list
  // would count as known and skip the fetch. The dialog is hidden as well, so that one left open
  // by an earlier case is not counted.
  dispatch(SmartParkingActions.clearSmartParking());
  dispatch(DialogActions.hideDialog());
  wire.on('GET', '/fetch_payment_method/v1', answer);
  await dispatch(startPayment('s6', { uuid: 's6', state: 'payment_failed' }));
  expect(navigate.mock.calls.map(([name]) => name)).toEqual(routes);
  expect(DialogSelectors.isShowingDialog(appStore.getState())).toBe(isDialogShown);
  navigate.mockRestore();
});
