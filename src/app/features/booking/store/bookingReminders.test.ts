/*
 * Drives the reminder tasks through the app store and checks two traces they leave: the requests
 * to the push service, answered here by the wire, and the map in LocalStorage from notification
 * ids to booking uuids. The first tests call the tasks directly; the group at the end loads
 * bookings from a stubbed answer and lets the reminders follow from that. Maps and notes are
 * emptied before each test, but the module's set of refusals lives on from one test to the next,
 * so whatever gets refused needs a name that no other test uses.
 */
import { waitFor } from '@testing-library/react-native';

import { bookingDTO, configureBookings, makeBooking, unitDTO } from '~/src/testing/bookings';
import { accepted } from '~/src/testing/parking';
import { signIn } from '~/src/testing/userAccounts';
import { wire } from '~/src/testing/wire';
import { push } from '@/platform/push';
import { appStore } from '@/store/appStore';
import { QUVAConfigType as Kind } from '@/store/config/configTypes';
import { LoadingTypes } from '@/store/loading/loadingTypes';
import type { QUVABooking } from '@/store/quva/bookingRecords';
import { QUVAActions } from '@/store/quva/quvaSlice';
import { LocalStorage } from '@/store/storage/LocalStorage';

import {
  cancelQUVABookingNotification,
  cancelQUVABookingNotifications,
  noteBookingToRemindOf,
  scheduleQUVABookingNotifications,
} from './bookingReminders';
import { fetchQUVAVisitorReservations } from './fetchQUVAVisitorReservations';

const { dispatch } = appStore;
/**
 * In minutes: 1440 is a whole day, so a booking two hours ahead is too late for its first reminder
 * and gets two, while one 48 hours ahead gets all three.
 */
const notifications = {
  minutes_before_show_booking_reminder_start_notification: 1440,
  minutes_before_show_booking_will_start_notification: 15,
  minutes_before_show_booking_will_end_notification: 10,
};
const inHours = (hours: number) => new Date(Date.now() + hours * 3_600_000).toISOString();
/**
 * Has neither unit nor state, hence the cast. That holds only while the booking lies ahead: once
 * one has begun, its unit is compared with those of the others.
 */
const booking = (uuid: string, from = 2) =>
  ({ uuid, startDate: inHours(from), endDate: inHours(from + 1) }) as QUVABooking;

/**
 * The map is keyed by notification id, so two equal ids would leave one entry for two reminders.
 */
let lastId = 0;

beforeEach(async () => {
  jest.spyOn(push, 'getDeviceId').mockResolvedValue('device');
  configureBookings({
    parking_spot: { notifications, quva_service_id: 1 },
    obru: { notifications },
    personal_shopper: { workshops: { notifications } },
    translations: { quva_personal_shopper_booking_reminder_start_notification_title_label: 'Soon' },
  });
  wire.on('POST', '/notifications', () => ({ body: { id: `n${(lastId += 1)}` } }));
  wire.on('DELETE', /notifications/, { body: {} });
  for (const kind of Object.values(Kind)) await LocalStorage.removeQUVANotificationsMap(kind);
  // Uuids such as 'b1' and 'first' recur, and a note that is already there is kept as it is: its
  // planned moments would keep a later test from planning anything.
  await LocalStorage.updateQUVAReminderNotes(() => null);
  dispatch(QUVAActions.clearVisitor());
});

/**
 * Reminders are requested side by side, so the order of arrival says nothing; ISO times in UTC
 * sort as text in the order they are due.
 */
const planned = () =>
  wire
    .requests('/notifications')
    .map(({ body }) => body as Record<string, any>)
    .sort((one, other) => one.send_after.localeCompare(other.send_after));

it('plans what is still ahead and remembers whose it is', async () => {
  const soon = booking('b1');
  await dispatch(scheduleQUVABookingNotifications(Kind.PARKING_SPOT, soon));
  const before = (date: string, minutes: number) => new Date(Date.parse(date) - minutes * 60_000).toISOString();
  expect(planned().map(({ send_after }) => send_after)).toEqual([before(soon.startDate, 15), before(soon.endDate, 10)]);
  expect(Object.values((await LocalStorage.getQUVANotificationsMap(Kind.PARKING_SPOT)) ?? {})).toEqual(['b1', 'b1']);
});

// The three map updates run at the same time, and each has to build on the one before. The only
// text set up serves both reminders of the start; the one of the end goes out with an empty title.
it('three answers at once lose none, and a workshop borrows a title', async () => {
  await dispatch(scheduleQUVABookingNotifications(Kind.PERSONAL_SHOPPER_WORKSHOPS, booking('b1', 48)));
  expect(planned().map(({ headings }) => headings.en)).toEqual(['Soon', 'Soon', '']);
  const map = await LocalStorage.getQUVANotificationsMap(Kind.PERSONAL_SHOPPER_WORKSHOPS);
  expect(Object.keys(map ?? {})).toHaveLength(3);
});

// The first kind has its minutes set up and still sends nothing; the second has no section in this
// configuration, so there are no minutes to reckon with.
it('a service without texts or times reminds of nothing', async () => {
  await dispatch(scheduleQUVABookingNotifications(Kind.OBRU, booking('b1', 48)));
  await dispatch(scheduleQUVABookingNotifications(Kind.MEETING_PODS, booking('b1', 48)));
  expect(wire.requests()).toEqual([]);
});

// Canceling b1 takes out a and c, b3 matches nothing and leaves the map alone, and b2 empties it,
// which stores null instead of an empty map.
it('a canceled booking takes its own reminders along, and the last one the map', async () => {
  await LocalStorage.storeQUVANotificationsMap(Kind.PARKING_SPOT, { a: 'b1', b: 'b2', c: 'b1' });
  await dispatch(cancelQUVABookingNotification(Kind.PARKING_SPOT, 'b1'));
  await expect(LocalStorage.getQUVANotificationsMap(Kind.PARKING_SPOT)).resolves.toEqual({ b: 'b2' });
  await dispatch(cancelQUVABookingNotification(Kind.PARKING_SPOT, 'b3'));
  await dispatch(cancelQUVABookingNotification(Kind.PARKING_SPOT, 'b2'));
  await expect(LocalStorage.getQUVANotificationsMap(Kind.PARKING_SPOT)).resolves.toBeNull();
  const called = () => wire.requests().map(({ method, path }) => `${method} ${path}`);
  await waitFor(() => expect(called()).toEqual(['a', 'c', 'b'].map((id) => `DELETE /notifications/${id}`)));
});

it('all reminders of all services can be called off at once', async () => {
  await LocalStorage.storeQUVANotificationsMap(Kind.PARKING_SPOT, { a: 'b1' });
  await LocalStorage.storeQUVANotificationsMap(Kind.CO_WORKING, { b: 'b2' });
  // Gives no promise to await. Each DELETE is sent only after its map was rewritten, so once both
  // have arrived the maps can be read.
  dispatch(cancelQUVABookingNotifications());
  await waitFor(() => expect(wire.requests()).toHaveLength(2));
  await expect(LocalStorage.getQUVANotificationsMap(Kind.CO_WORKING)).resolves.toBeNull();
});

describe('each load of the bookings', () => {
  const soon = (uuid: string, from: number, rest: Record<string, any> = {}) =>
    bookingDTO(uuid, { start_date: inHours(from), end_date: inHours(from + 1), ...rest });

  // Answers one load with these bookings and gives only the requests made since it began, so that
  // several loads in a test can be told apart.
  const load = async (...bookings: ReturnType<typeof bookingDTO>[]) => {
    const before = wire.requests().length;
    wire.on('GET', /fetch_visitor_reservations/, accepted(bookings));
    await dispatch(fetchQUVAVisitorReservations('v1', LoadingTypes.FETCH_QUVA_HISTORY));
    // The reminders follow by themselves.
    await new Promise((resolve) => setTimeout(resolve, 50));
    const sent = wire.requests().slice(before);
    return {
      planned: sent.filter(({ method }) => method === 'POST'),
      calledOff: sent.filter(({ method }) => method === 'DELETE').map(({ path }) => path.split('/').at(-1)),
    };
  };

  beforeEach(() => signIn());

  // A pending booking has to wait, and one without a note on this device is left alone. The third
  // load finds every moment filled in, the one that was too late with an empty id.
  it('reminds once of what was booked on this phone, as soon as it is paid', async () => {
    const own = soon('own', 2);
    await noteBookingToRemindOf(makeBooking(own));
    const other = soon('of another phone', 2);
    expect((await load({ ...own, state: 'pending' }, other)).planned).toEqual([]);
    expect((await load(own, other)).planned).toHaveLength(2);
    expect((await load(own, other)).planned).toEqual([]);
    // The wait for the payment may come to its end only now.
    await dispatch(scheduleQUVABookingNotifications(Kind.PARKING_SPOT, makeBooking(own)));
    expect(planned()).toHaveLength(2);
  });

  it('calls off what was canceled, on whichever phone, but not what is missing in the list', async () => {
    await LocalStorage.storeQUVANotificationsMap(Kind.PARKING_SPOT, { a: 'canceled', b: 'missing' });
    expect((await load(soon('canceled', 2, { state: 'canceled' }))).calledOff).toEqual(['a']);
    await expect(LocalStorage.getQUVANotificationsMap(Kind.PARKING_SPOT)).resolves.toEqual({ b: 'missing' });
  });

  it('reminds of the end of an extended stay only', async () => {
    const first = soon('first', -0.5, { state: 'started' });
    // Takes over the very end date of the first: the clock is read anew for each date, and a
    // millisecond between the two would make them separate stays.
    const next = soon('next', 0.5, { start_date: first.end_date });
    await LocalStorage.storeQUVANotificationsMap(Kind.PARKING_SPOT, { a: 'first' });
    await load(first);
    await dispatch(scheduleQUVABookingNotifications(Kind.PARKING_SPOT, makeBooking(next)));
    expect(planned().map(({ send_after }) => Date.parse(send_after))).toEqual([Date.parse(next.end_date) - 600_000]);
    await waitFor(() => expect(wire.requests('/notifications/a')).toHaveLength(1));
  });

  // The end of the first is planned, called off when the next booking continues it, and planned
  // again once that one is canceled. This works only because calling it off also clears will_end
  // in the note; otherwise the moment would still count as planned.
  it('reminds of the first end after all when the extension is canceled', async () => {
    const first = soon('first', -0.5, { state: 'started' });
    const next = soon('next', 0.5, { start_date: first.end_date });
    for (const one of [first, next]) await noteBookingToRemindOf(makeBooking(one));
    expect((await load(first)).planned).toHaveLength(1);
    expect(await load(first, next)).toMatchObject({ planned: { length: 1 }, calledOff: { length: 1 } });
    const canceled = { ...next, state: 'canceled' };
    const { planned: again } = await load(first, canceled);
    expect(again.map(({ body }) => Date.parse((body as any).send_after))).toEqual([
      Date.parse(first.end_date) - 600_000,
    ]);
    expect((await load(first, canceled)).planned).toEqual([]);
  });

  it('does so too when both were booked beforehand, but not before the first has begun', async () => {
    const first = soon('first', 2);
    const next = soon('next', 3, { start_date: first.end_date });
    // Begins at the same instant as the next booking but in another unit, so it continues nothing
    // and keeps both its reminders.
    const elsewhere = soon('elsewhere', 3, { start_date: first.end_date, unit: unitDTO(2) });
    for (const one of [first, next, elsewhere]) await noteBookingToRemindOf(makeBooking(one));
    // Two for each of the three bookings. Once the first has begun, both of its own go and so does
    // the start of the next: three of six, which leaves the end of the next and the two from
    // elsewhere.
    expect(await load(first, next, elsewhere)).toMatchObject({ planned: { length: 6 }, calledOff: [] });
    const begun = { ...first, state: 'started' };
    // The end of the first and the start of the next.
    expect(await load(begun, next, elsewhere)).toMatchObject({ planned: [], calledOff: { length: 3 } });
    const left = Object.values((await LocalStorage.getQUVANotificationsMap(Kind.PARKING_SPOT)) ?? {}).sort();
    expect(left).toEqual(['elsewhere', 'elsewhere', 'next']);
  });

  it('does not ask a push service again that has refused: the next start does', async () => {
    const own = soon('refused', 2);
    await noteBookingToRemindOf(makeBooking(own));
    // The first request is refused and the second accepted. The note then holds two moments: the
    // accepted one and the day-before reminder, which was too late and has an empty id.
    wire.on('POST', '/notifications', { status: 503 }, { body: { id: 'n' } });
    expect((await load(own)).planned).toHaveLength(2);
    expect((await load(own)).planned).toEqual([]);
    const { refused } = (await LocalStorage.getQUVAReminderNotes()) ?? {};
    expect(Object.keys(refused?.planned ?? {})).toHaveLength(2);

    await LocalStorage.storeQUVANotificationsMap(Kind.PARKING_SPOT, { kept: 'canceled' });
    wire.on('DELETE', /notifications/, { none: true });
    const canceled = soon('canceled', 2, { state: 'canceled' });
    // The entry leaves the map before the request and is put back when that fails. Its id then
    // counts as refused, so the second load doesn't try again.
    expect((await load(canceled)).calledOff).toEqual(['kept']);
    expect((await load(canceled)).calledOff).toEqual([]);
    await expect(LocalStorage.getQUVANotificationsMap(Kind.PARKING_SPOT)).resolves.toEqual({ kept: 'canceled' });
  });
});
