/*
 * Checks what the visitor sees when the answer to a booking or a payment is lost, and that no
 * second booking is made where the first may exist. The book helper takes one spot as far as the
 * pressed Pay button; the tests differ in what wire answers to the booking, the list of
 * reservations and the booking's details. The outcome is read mostly from the route and its
 * reason: confirmed, unconfirmed or a payment error. Tests of the payment time share waitInVain,
 * which stops just past the limit.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { bookingDTO, configureBookings, makeBooking, unitDTO, zoneDTO } from '~/src/testing/bookings';
import { openScreen } from '~/src/testing/openScreen';
import { accepted } from '~/src/testing/parking';
import { maria, signIn } from '~/src/testing/userAccounts';
import { wire, type WireAnswer } from '~/src/testing/wire';
import { navigateQUVABookingZones } from '@/navigation/navigate';
import { navigationService } from '@/navigation/navigationService';
import { appStore } from '@/store/appStore';
import { QUVAConfigType as Kind } from '@/store/config/configTypes';
import { DialogSelectors } from '@/store/dialog/dialogSlice';
import { NetInfoActions } from '@/store/netInfo/netInfoSlice';
import { QUVAActions } from '@/store/quva/quvaSlice';

import QUVABookingResultScreen from './QUVABookingResultScreen';
import QUVABookingZonesScreen from './QUVABookingZonesScreen';

/**
 * The result screen has no text of its own here for an unconfirmed booking, so the words for an
 * unpaid one are expected in its place.
 */
const texts = {
  quva_cycling_hub_booking_zones_screen_header_label: 'Next',
  quva_parking_spot_booking_units_list_item_name_label: 'Spot {unit}',
  quva_booking_details_screen_pay_now_label: 'Pay',
  quva_booking_mb_way_screen_title_label: 'Approve it',
  quva_booking_result_screen_try_again_button: 'Try again',
  quva_booking_details_screen_all_bookings_label: 'My bookings',
  quva_booking_previous_unpaid_booking_exists_error_dialog_description_label: 'Unpaid',
  smart_parking_register_data_screen_country_code: 'PT',
};

const now = new Date('2026-05-04T10:07:00Z').getTime();
/** The first time that is offered. */
const times = { start_date: '2026-05-04T10:12:00Z', end_date: '2026-05-04T11:12:00Z' };
/**
 * The booking as the back end would list it if the lost request had got through: same times, same
 * phone number, still pending. Tests change one field at a time to make it match no longer.
 */
const asked = { ...times, state: 'pending', payment_params: { phone_number: '+351912345678' } };

const pass = (seconds: number) => act(async () => jest.advanceTimersByTimeAsync(seconds * 1000));
const press = async (name: string) => {
  await fireEvent.press(screen.getByText(name));
  await pass(0.5);
};
const route = () => navigationService.getCurrentRoute();
/**
 * A refusal comes as a readable body with an error code, unlike a broken connection or a 502.
 */
const refusal = (reason: string): WireAnswer => ({
  body: { error_code: 1, error_message: { non_field_errors: [reason] } },
});
const bookings = (...list: object[]) => accepted(list);

/** Chooses a spot and pays for it. */
const book = async () => {
  // The result screen is registered as well, because these tests follow the booking beyond the
  // payment and look at what it shows. Time spent here after Pay is half a second, which counts
  // towards the payment time below.
  await openScreen({ QUVABookingZones: QUVABookingZonesScreen, QUVABookingResult: QUVABookingResultScreen }, () =>
    navigateQUVABookingZones({ email: maria.email, quvaConfigType: Kind.PARKING_SPOT, bookNow: true }),
  );
  await pass(1);
  await press('Spot P1');
  await press('Next');
  await press('Pay');
};

beforeEach(() => {
  jest.useFakeTimers({ now });
  configureBookings({ translations: texts });
  signIn();
  appStore.dispatch(QUVAActions.setVisitor({ uuid: 'v1', email: maria.email }));
  // Starts with no bookings known to the app. One that turns up in the list after a lost answer
  // can then be recognised as new.
  appStore.dispatch(QUVAActions.setParkingSpotVisitorReservations([]));
  wire.on('GET', '/fetch_service_zones/1', accepted([zoneDTO(11)]));
  wire.on('GET', '/fetch_zone_units/11', accepted([unitDTO(1)]));
  wire.on('GET', '/fetch_service_free_units/1', accepted([unitDTO(1)]));
  wire.on('GET', '/fetch_cost_estimate/1', accepted({ amount: 3 }));
});
afterEach(() => jest.useRealTimers());

// Four ways in which the request can have worked although the app did not hear so. A refusal for
// an unpaid booking belongs here too: when a request is sent twice, the second copy meets the
// booking made by the first.
it.each<[string, WireAnswer]>([
  ['the back end breaks down', { status: 502 }],
  ['the connection breaks', { none: true }],
  ['the answer cannot be read', { body: '<html>' }],
  ['the phone has sent the request twice', refusal('previous unpaid booking exists')],
])('a booking that was made all the same is paid, not made again, when %s', async (_case, answer) => {
  // The booking fails, the reservations reveal b1, and its details report it as paid. The flow
  // thus continues with the booking that was found, and the single request at the end proves that
  // no other was made.
  wire.on('POST', '/book', answer);
  wire.on('GET', '/fetch_visitor_reservations/v1', bookings(bookingDTO('b1', asked)));
  wire.on('GET', '/fetch_booking_details/b1', accepted(bookingDTO('b1', { ...asked, state: 'paid' })));
  await book();
  expect(screen.getByText('Approve it')).toBeTruthy();
  await pass(5);
  expect(route()).toMatchObject({ params: { reason: 'booking_confirmed', bookingId: 'b1' } });
  expect(wire.requests('/book')).toHaveLength(1);
});

// The first look at the reservations gets no answer and the second an empty list. Neither proves
// that the booking is missing, so a third look follows, within five seconds, and finds it.
it('a back end that is slow to know its own booking is asked again', async () => {
  wire.on('POST', '/book', { none: true });
  wire.on('GET', '/fetch_visitor_reservations/v1', { none: true }, bookings(), bookings(bookingDTO('b1', asked)));
  await book();
  await pass(5);
  expect(screen.getByText('Approve it')).toBeTruthy();
});

// Each booking in the list misses by one point: the first was known beforehand, the second is
// canceled, the third ends at 12:12 instead of 11:12, and the fourth is for another spot. Taking
// any of them for the lost one would show the visitor a wrong result.
it('without such a booking the visitor hears that it may have been made, and where to look', async () => {
  const known = bookingDTO('known', { ...asked, state: 'paid' });
  appStore.dispatch(QUVAActions.setParkingSpotVisitorReservations([makeBooking(known)]));
  const others = [
    known,
    bookingDTO('canceled', { ...asked, state: 'canceled' }),
    bookingDTO('later', { ...asked, end_date: '2026-05-04T12:12:00Z' }),
    bookingDTO('elsewhere', { ...asked, unit: unitDTO(2) }),
  ];
  wire.on('POST', '/book', { none: true });
  wire.on('GET', '/fetch_visitor_reservations/v1', bookings(...others));
  await book();
  // Twelve seconds let the repeated looks run out. After that there is no Try again, since a
  // second attempt could pay for the same place twice; the way leads to the list of bookings.
  await pass(12);
  expect(route()).toMatchObject({ name: 'QUVABookingResult', params: { reason: 'booking_unconfirmed' } });
  // The centre has no words of its own for this.
  expect(screen.getByText('Unpaid')).toBeTruthy();
  expect(screen.queryByText('Try again')).toBeNull();
  await press('My bookings');
  expect(route()).toMatchObject({ name: 'QUVABookingHistory', params: { quvaConfigType: Kind.PARKING_SPOT } });
});

// Offline the request is not sent, so there is no doubt to clear up: the visitor stays on the
// booking screen and gets a dialog.
it('without a network nothing is sent, so nothing can have been made', async () => {
  appStore.dispatch(NetInfoActions.update({ isConnected: false }));
  await book();
  // The connection is restored before the expectations, so that a failing one cannot leave the
  // store offline.
  appStore.dispatch(NetInfoActions.update({ isConnected: true }));
  expect(DialogSelectors.isShowingDialog(appStore.getState())).toBe(true);
  expect(route()?.name).toBe('QUVABookingZones');
  expect(wire.requests('/book')).toEqual([]);
});

describe('when the time to pay is up', () => {
  const details = (state: string) => accepted(bookingDTO('b1', { ...asked, state }));
  /** All checks until then get the first answer. */
  const waitInVain = async (first: WireAnswer, last: WireAnswer) => {
    // Half a second passes inside book after Pay, then 297: at 297.5 seconds the app still waits.
    // The last answer is put in place there, and three more seconds lead past the limit of five
    // minutes.
    wire.on('POST', '/book', accepted(bookingDTO('b1', asked)));
    wire.on('GET', '/fetch_booking_details/b1', first);
    await book();
    await pass(297);
    expect(screen.getByText('Approve it')).toBeTruthy();
    wire.on('GET', '/fetch_booking_details/b1', last);
    await pass(3);
  };

  // None of the earlier checks got an answer, so the final one alone decides. A booking that is
  // already finished was paid as well and counts as a success like a paid one.
  it.each(['paid', 'finished'])('a last look finds what was paid: it is %s', async (state) => {
    await waitInVain({ none: true }, details(state));
    expect(route()).toMatchObject({ params: { type: 'success', reason: 'booking_confirmed' } });
  });

  // The last known state was pending, but at the end nobody answers. That leaves open whether the
  // money came in, so the result is unconfirmed and not a payment error, and Try again is missing.
  it('and nobody can be asked, no second payment is offered', async () => {
    await waitInVain(details('pending'), { none: true });
    await pass(12);
    expect(route()).toMatchObject({ params: { reason: 'booking_unconfirmed' } });
    expect(screen.queryByText('Try again')).toBeNull();
  });

  // Here the last look did get an answer, still pending, so a payment error with Try again is
  // right. Trying again first asks about the old booking: without an answer a dialog appears and
  // the route stays, and with paid the visitor is confirmed without paying twice.
  it('another try waits until somebody can be asked, and finds what was paid since', async () => {
    await waitInVain(details('pending'), details('pending'));
    wire.on('GET', '/fetch_booking_details/b1', { none: true }, details('paid'));
    await press('Try again');
    expect(DialogSelectors.isShowingDialog(appStore.getState())).toBe(true);
    expect(route()).toMatchObject({ params: { reason: 'booking_payment_error' } });
    await press('Try again');
    expect(route()).toMatchObject({ params: { reason: 'booking_confirmed' } });
  });
});
