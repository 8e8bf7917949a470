/*
 * Runs the reservation load and the extension check against the real app store, with answers
 * registered on wire standing in for the back end. A test registers an answer, calls load(), then
 * reads either the lists in the store or, through opened(), the dialog that the load has left
 * open. The store and LocalStorage outlive a single test, so beforeEach puts back the
 * configuration, the visitor and the records of what was already asked. Times are reckoned back
 * from the real clock, because the questions depend on how long ago a booking ended.
 */
import { bookingDTO, configureBookings, unitDTO } from '~/src/testing/bookings';
import { accepted } from '~/src/testing/parking';
import { maria, signIn } from '~/src/testing/userAccounts';
import { wire } from '~/src/testing/wire';
import { appStore } from '@/store/appStore';
import { BaseModalActions, BaseModalSelectors } from '@/store/baseModal/baseModalSlice';
import { BaseModal } from '@/store/baseModal/baseModalTypes';
import { QUVAConfigType as Kind } from '@/store/config/configTypes';
import { LoadingTypes } from '@/store/loading/loadingTypes';
import type { QUVABooking } from '@/store/quva/bookingRecords';
import { QUVAActions, QUVASelectors } from '@/store/quva/quvaSlice';
import { LocalStorage } from '@/store/storage/LocalStorage';
import { UserActions } from '@/store/user/userSlice';

import { canExtendQUVABooking } from './canExtendQUVABooking';
import { fetchQUVAVisitorReservations } from './fetchQUVAVisitorReservations';

const { dispatch, getState } = appStore;
const path = '/fetch_visitor_reservations/v1';
const minute = 60_000;
const ago = (milliseconds: number) => new Date(Date.now() - milliseconds).toISOString();
/**
 * The service id decides which configured section the booking falls under; the default 1 is the
 * parking service set in beforeEach. finished('b1', 20) is a parking booking that ended 20 minutes
 * before the call.
 */
const finished = (uuid: string, minutesAgo: number, serviceId = 1) =>
  bookingDTO(uuid, {
    state: 'finished',
    end_date: ago(minutesAgo * minute),
    unit: unitDTO(1, { service: { id: serviceId } }),
  });

const load = () => dispatch(fetchQUVAVisitorReservations('v1', LoadingTypes.FETCH_QUVA_HISTORY));
/**
 * Closes the dialog as it reads it, so that a second call after another load shows whether that
 * load opened anything. Feedback dialogs are told apart by the kind in their props, others by
 * their type; null means that none was open.
 */
const opened = () => {
  const state = getState();
  const props = BaseModalSelectors.baseModalProps(state) as { quvaConfigType?: string } | undefined;
  const type = BaseModalSelectors.baseModalType(state) ?? null;
  dispatch(BaseModalActions.hideBaseModal());
  return type === BaseModal.FEEDBACK ? props?.quvaConfigType : type;
};

beforeEach(async () => {
  // Parking has service 1 and a feedback link, Christmas has service 20 and no link. The tests
  // lean on this difference, and on 99 belonging to neither.
  configureBookings({
    parking_spot: { quva_service_id: 1, booking_zones: undefined },
    christmas: { quva_service_id: 20 },
    translations: { quva_parking_spot_feedback_link: 'http://x', quva_save_car_location_feedback_link: 'http://y' },
  });
  signIn();
  dispatch(QUVAActions.clearVisitor());
  dispatch(QUVAActions.setVisitor({ uuid: 'v1', email: maria.email }));
  dispatch(BaseModalActions.hideBaseModal());
  // The tests reuse the uuid b1. A record left by an earlier test would count it as asked already
  // and keep the dialog shut.
  await LocalStorage.storeFinishedReservationsFeedbackAsked([]);
  await LocalStorage.storeFinishedReservationsAsked([]);
  await LocalStorage.storeCarLocationsStartDate([]);
});

it('files the bookings by service, and keeps them when a load fails', async () => {
  const bookings = [
    bookingDTO('paid'),
    bookingDTO('pending', { state: 'pending' }),
    bookingDTO('santa', { unit: unitDTO(2, { service: { id: 20 } }) }),
    bookingDTO('unknown', { unit: unitDTO(3, { service: { id: 99 } }) }),
  ];
  // The first load gets the bookings, the second the 500. The lists must read the same after both.
  wire.on('GET', path, accepted(bookings), { status: 500 });
  const shown = () => {
    const { parkingSpotVisitorReservations: parking, christmasVisitorReservations: santa } = getState().quva;
    return [parking, santa].map((list) => list.map(({ uuid }) => uuid));
  };
  await load();
  // The pending booking is dropped for its state, and the one of service 99 is in neither list.
  expect(shown()).toEqual([['paid'], ['santa']]);
  await load();
  expect(shown()).toEqual([['paid'], ['santa']]);
});

it('an answer after the sign-out brings nothing back', async () => {
  let answer = () => undefined as void;
  // The answer is held back until answer() is called. The promise runs its function at once, so
  // the real resolve has replaced the empty one before it is needed.
  wire.on('GET', path, { ...accepted([bookingDTO('b1')]), after: new Promise<void>((resolve) => (answer = resolve)) });
  const loading = load();
  // Signing out while the call is under way changes the owner that the load compares, so the late
  // booking must not be written.
  dispatch(UserActions.logout());
  dispatch(QUVAActions.clearVisitor());
  answer();
  await loading;
  expect(QUVASelectors.parkingSpotVisitorReservations(getState())).toEqual([]);
});

it('asks about a service a quarter of an hour after it, once, and before it an invoice may be registered', async () => {
  wire.on('GET', path, accepted([finished('b1', 10)]));
  await load();
  // Ten minutes after the end only the invoice is offered. That must not use up the feedback
  // question, which the same booking still gets at 20 minutes.
  expect(opened()).toBe(BaseModal.INVOICE_REGISTRATION);
  await load();
  expect(opened()).toBeNull();

  wire.on('GET', path, accepted([finished('b1', 20)]));
  await load();
  expect(opened()).toBe(Kind.PARKING_SPOT);
  await load();
  expect(opened()).toBeNull();
});

// One minute is too soon and eight days are too long ago. The third booking ended two days ago, so
// its age is no obstacle; it is left out because service 20 has no feedback link.
it.each([
  ['that has just ended', finished('b1', 1)],
  ['of last week', finished('b1', 8 * 24 * 60)],
  ['of a service without a form', finished('b1', 2 * 24 * 60, 20)],
])('does not ask about a booking %s', async (_case, booking) => {
  wire.on('GET', path, accepted([booking]));
  await load();
  expect(opened()).toBeNull();
  // A booking that was not asked about must not be recorded as asked, or the one that has just
  // ended would never get its question.
  await expect(LocalStorage.getFinishedReservationsFeedbackAsked()).resolves.toEqual([]);
});

it('asks about the first of two at first, later about all that are new', async () => {
  const asked = async () => (await LocalStorage.getFinishedReservationsFeedbackAsked())?.map(({ uuid }) => uuid);
  const [b1, b2, b3, b4] = ['b1', 'b2', 'b3', 'b4'].map((uuid) => finished(uuid, 30));
  wire.on('GET', path, accepted([b1, b2]));
  await load();
  // Both bookings ended 30 minutes ago, yet with nothing on record only the first is noted. The
  // next load finds b1 on record and adds b2 together with the new b3 and b4.
  await expect(asked()).resolves.toEqual(['b1']);
  wire.on('GET', path, accepted([b1, b2, b3, b4]));
  await load();
  await expect(asked()).resolves.toEqual(['b1', 'b2', 'b3', 'b4']);
});

it('asks the visitor who parked how finding the car went', async () => {
  const entry = (userId: string) => ({ date: ago(2 * 24 * 60 * minute), asked: false, userId });
  // Both entries are two days old and differ only in their user, so the flags below show that just
  // the signed-in visitor's entry is marked.
  await LocalStorage.storeCarLocationsStartDate([entry('8'), entry(maria.id)]);
  wire.on('GET', path, accepted([]));
  await load();
  expect(opened()).toBe('CAR_LOCATION');
  const list = await LocalStorage.getCarLocationsStartDate();
  expect(list?.map(({ asked }) => asked)).toEqual([false, true]);
  await load();
  expect(opened()).toBeNull();
});

it('does not ask about a pushchair where the centre has no form for it', async () => {
  const record = { lockId: 'l', tripId: 't', userId: maria.id, date: ago(2 * 24 * 60 * minute), asked: false };
  // The configured texts hold links for parking and the car location only. The record has to stay
  // as it was, with asked still false.
  await LocalStorage.storeBabyStrollersDate([record]);
  wire.on('GET', path, accepted([]));
  await load();
  expect(opened()).toBeNull();
  await expect(LocalStorage.getBabyStrollersDate()).resolves.toEqual([record]);
});

describe('a booking can be extended', () => {
  const booking = { unit: { id: 1, zone: { service: { id: 1 } } }, endDate: '2026-05-04T11:00:00Z' } as QUVABooking;
  // Without an argument the whole booking_details part is missing, which has to count as not
  // offered.
  const section = (isOffered?: boolean) => ({
    parking_spot: {
      booking_details: isOffered === undefined ? undefined : { can_extend_booking: isOffered },
      booking_zones: { end_time_input_interval_minutes: 90 } as never,
    },
  });

  it.each([
    ['when its unit is free right after it', true, accepted([unitDTO(2), unitDTO(1)]), true],
    ['but not when somebody follows', true, accepted([unitDTO(2)]), false],
    ['nor without an answer', true, { none: true }, false],
    ['nor where the centre does not offer it', undefined, accepted([unitDTO(1)]), false],
  ])('%s', async (_case, isOffered, answer, expected) => {
    configureBookings(section(isOffered));
    wire.on('GET', '/fetch_service_free_units/1', answer);
    await expect(dispatch(canExtendQUVABooking(Kind.PARKING_SPOT, booking))).resolves.toBe(expected);
    // The span asked for starts at the booking's end and lasts one input interval: 11:00 plus 90
    // minutes gives 12:30. Where extending is not offered, no request may go out at all.
    expect(wire.requests().map(({ query }) => query)).toEqual(
      isOffered ? [{ start_datetime: booking.endDate, end_datetime: '2026-05-04T12:30:00.000Z' }] : [],
    );
  });
});
