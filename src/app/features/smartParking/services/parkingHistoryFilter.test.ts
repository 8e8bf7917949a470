/*
 * Runs the history filter over one fixed list of stays and compares the uuids that are left, in
 * their order. The stays differ in payment, plate, invoice and day, so that a row of the table
 * shows which of them a field lets through. The last test covers how a chip is set, replaced and
 * released.
 */
import type { ParkingSession } from '@/store/smartParking/parkingRecords';

import {
  emptyFilter,
  filterParkingTransactions,
  type ParkingHistoryFilter,
  filterParkingByPaymentState,
} from './parkingHistoryFilter';

/**
 * By default a stay crosses midnight, from 5 to 6 May, so the first day is seen to be compared
 * with the start: 06/05/2026 as first day lists nothing, although most of these stays end on that
 * day.
 */
const session = (uuid: string, fields: Partial<ParkingSession>): ParkingSession => ({
  uuid,
  state: 'finished',
  licensePlate: 'AA-00-AA',
  startedAt: '2026-05-05T23:30:00Z',
  endedAt: '2026-05-06T00:30:00Z',
  billingProfile: { profileType: 'personal' },
  ...fields,
});

/**
 * "free" is finished without a payment and so counts as paid. "uncharged" has none either but
 * still waits for it, so it passes whichever chip is pressed.
 */
const sessions = [
  session('paid', { payment: { state: 'paid' } }),
  session('failed', { state: 'payment_failed', payment: { state: 'failed' }, licensePlate: 'BB-00-BB' }),
  session('pending', { state: 'waiting_payment', payment: { state: 'pending' } }),
  session('refunded', { payment: { state: 'refunded' }, billingProfile: { profileType: 'business' } }),
  session('free', {}),
  session('uncharged', { state: 'waiting_payment' }),
  session('older', { payment: { state: 'paid' }, startedAt: '2026-04-30T10:00:00Z', endedAt: '2026-04-30T11:00:00Z' }),
];

const all = sessions.map(({ uuid }) => uuid);

test.each<[string, Partial<ParkingHistoryFilter> | undefined, string[]]>([
  ['no filter', undefined, all],
  ['empty fields', {}, all],
  ['the unpaid chip', { state: 'pending' }, ['failed', 'pending', 'uncharged']],
  ['the paid chip', { state: 'paid' }, ['paid', 'free', 'uncharged', 'older']],
  ['the refunded chip', { state: 'refunded' }, ['refunded', 'uncharged']],
  ['a vehicle', { vehicles: ['BB-00-BB'] }, ['failed']],
  ['a kind of invoice', { profiles: ['business'] }, ['refunded']],
  ['a first day, itself included', { start_date: '05/05/2026' }, all.slice(0, -1)],
  ['a first day too late', { start_date: '06/05/2026' }, []],
  ['a last day, itself included', { end_date: '30/04/2026' }, ['older']],
  [
    'all at once',
    { vehicles: ['AA-00-AA'], end_date: '06/05/2026', state: 'paid', profiles: ['personal'] },
    ['paid', 'free', 'uncharged', 'older'],
  ],
])('%s', (_name, filter, expected) => {
  // An undefined filter stays undefined and takes the early return; an empty object becomes a full
  // filter whose fields let all pass.
  const listed = filterParkingTransactions(sessions, filter && { ...emptyFilter, ...filter });
  expect(listed.map(({ uuid }) => uuid)).toEqual(expected);
});

test('a chip replaces the one before, and lets go when it is pressed again', () => {
  const paid = filterParkingByPaymentState(undefined, 'paid');
  expect(paid).toEqual({ ...emptyFilter, state: 'paid' });
  expect(filterParkingByPaymentState({ ...paid, vehicles: ['x'] }, 'pending')).toEqual({
    ...paid,
    vehicles: ['x'],
    state: 'pending',
  });
  expect(filterParkingByPaymentState(paid, 'paid').state).toBeUndefined();
});
