/*
 * Drives the booking screen through whole bookings, from the first choice to the request that is
 * sent, against canned answers from wire and a clock that moves when a test moves it. The shared
 * setup signs in and gives service 1 two zones, four spots and two prices; a test replaces single
 * answers before the step that asks for them. Presses go through press and time through pass, so
 * loads, price questions and polls settle in a known order. What was booked is read from the
 * recorded requests, the rest from the screen, the route and the store.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { bookingDTO, configureBookings, unitDTO, zoneDTO } from '~/src/testing/bookings';
import { openScreen } from '~/src/testing/openScreen';
import { accepted } from '~/src/testing/parking';
import { maria, signIn } from '~/src/testing/userAccounts';
import { wire, type WireAnswer } from '~/src/testing/wire';
import { executeCallback } from '@/features/userAuth/store/executeCallback';
import { navigateQUVABookingZones } from '@/navigation/navigate';
import type { NavigationCallback } from '@/navigation/navigationCallback';
import { navigationService } from '@/navigation/navigationService';
import { appStore } from '@/store/appStore';
import { BaseModalSelectors } from '@/store/baseModal/baseModalSlice';
import { BaseModal } from '@/store/baseModal/baseModalTypes';
import { QUVAConfigType as Kind } from '@/store/config/configTypes';
import { LoadingTypes } from '@/store/loading/loadingTypes';
import type { QUVAUnit } from '@/store/quva/bookingRecords';
import { QUVAActions } from '@/store/quva/quvaSlice';
import { SnackbarSelectors } from '@/store/snackbar/snackbarSlice';
import { LocalStorage } from '@/store/storage/LocalStorage';
import { UserActions } from '@/store/user/userSlice';

import { fetchQUVAVisitorReservations } from '../store/fetchQUVAVisitorReservations';
import { startQUVAFlow } from '../store/startQUVAFlow';
import QUVABookingZonesScreen from './QUVABookingZonesScreen';

/**
 * Short words that the tests look for on the screen, so each has to stay distinct from the others.
 * The slot blocks are a list among strings, hence the cast; one block from 0 to 24 takes in every
 * hour that the tests use.
 */
const texts = {
  quva_cycling_hub_booking_zones_screen_header_label: 'Next',
  quva_parking_spot_booking_units_list_item_name_label: 'Spot {unit}',
  quva_parking_spot_booking_zones_list_item_name_label: '{zone}',
  quva_booking_details_screen_pay_now_label: 'Pay',
  quva_booking_form_screen_confirm_button: 'Confirm',
  quva_booking_result_screen_try_again_button: 'Try again',
  quva_christmas_booking_form_screen_confirm_button: 'Santa’s waiting',
  quva_christmas_booking_screen_slots_list_blocks: [{ title: '', start: 0, end: 24 }] as never,
  booking_service_list_item_free_label: 'Free',
  quva_booking_details_screen_insert_cupon_label: 'Coupon',
  quva_booking_form_screen_price_coupon_code_input_invalid_error: 'Not valid',
  generic_error_dialog_description_label: 'Something failed',
  login_screen_mobile_number_input_hint: 'Phone',
  login_screen_email_input_invalid_error: 'No e-mail',
  booking_confirm_screen_email_input_hint: 'E-mail',
  quva_booking_form_screen_payment_method_vat_input_hint: 'VAT',
  quva_booking_form_screen_payment_method_invoice_data_check_box_label: 'Invoice',
  quva_booking_previous_unit_already_has_booking_error_dialog_description_label: 'Taken',
  quva_booking_after_hours_error_dialog_description_label: 'Too late',
  quva_personal_shopper_booking_zones_screen_all_label: 'Everybody',
  smart_parking_register_data_screen_country_code: 'PT',
};

/**
 * Spread into the booking hours of tests that set their own opening times. Whole hours and a delay
 * of five minutes keep the expected times easy to work out.
 */
const hourly = {
  start_time_input_interval_minutes: 60,
  end_time_input_interval_minutes: 60,
  book_now_delay_minutes: 5,
};

/**
 * With five minutes of delay, 10:07 makes 10:12 the first start on offer and 11:12 its end. Those
 * times are written out in the expectations below, so moving this clock means changing them too.
 */
const now = new Date('2026-05-04T10:07:00Z').getTime();
/**
 * The async timer call also lets promises settle between timers, and act has React apply the
 * updates they cause. Without it an answer could still be under way when the next line looks at
 * the screen.
 */
const pass = (seconds: number) => act(async () => jest.advanceTimersByTimeAsync(seconds * 1000));
/**
 * The half second after the press leaves room for the answers and the navigation that it sets off.
 * Tests that need two presses without a pause use fireEvent directly.
 */
const press = async (name: string) => {
  await fireEvent.press(screen.getByText(name));
  await pass(0.5);
};
/**
 * The countdown starts when this is called, not when the request goes out. An answer set up with
 * later(5) before the screen opens is therefore due five seconds after the setup, however late it
 * is asked for.
 */
const later = (seconds: number) => new Promise((resolve) => setTimeout(resolve, seconds * 1000));
/**
 * A missing button makes getByRole throw, so false means that the button is there and disabled. A
 * button that says nothing about its state counts as enabled.
 */
const isEnabled = (name: string) => !screen.getByRole('button', { name }).props.accessibilityState?.disabled;
/**
 * Holds one body per booking request, in order. Comparing the whole list with one entry proves the
 * content and also that nothing was booked twice.
 */
const bodies = () => wire.requests('/book').map(({ body }) => body as Record<string, any>);

const price = (amount: number): WireAnswer => accepted({ amount });
/**
 * The params come after the e-mail, so a test could replace it. The second at the end gives zones,
 * units and free places time to arrive before the first expectation.
 */
const open = async (params: Parameters<typeof navigateQUVABookingZones>[0]) => {
  await openScreen({ QUVABookingZones: QUVABookingZonesScreen }, () =>
    navigateQUVABookingZones({ email: maria.email, ...params }),
  );
  await pass(1);
};
const openParking = () => open({ quvaConfigType: Kind.PARKING_SPOT, bookNow: true });

// The fake clock comes first, so that whatever reads the time or starts a timer during the setup
// already runs on it. Of the four spots, P1 and P2 are in zone 11 and in service, P3 belongs to
// zone 12, and P4 is out of service.
beforeEach(() => {
  jest.useFakeTimers({ now });
  configureBookings({ translations: texts });
  signIn();
  appStore.dispatch(QUVAActions.setVisitor({ uuid: 'v1', email: maria.email }));
  const units = [unitDTO(1), unitDTO(2), unitDTO(3, { zone: 12 }), unitDTO(4, { in_service: false })];
  wire.on('GET', '/fetch_service_zones/1', accepted([zoneDTO(11), zoneDTO(12)]));
  wire.on('GET', '/fetch_zone_units/11', accepted(units.filter(({ zone }) => zone.id === 11)));
  wire.on('GET', '/fetch_zone_units/12', accepted([units[2]]));
  // P1 and P3 are free, so P2 is the spot that is listed but already taken. The different prices,
  // 3 and 5, show whose estimate has ended up on the sheet.
  wire.on('GET', '/fetch_service_free_units/1', accepted([units[0], units[2]]));
  wire.on('GET', '/fetch_cost_estimate/1', price(3));
  wire.on('GET', '/fetch_cost_estimate/3', price(5));
});
// Hands the real clock back even after a failed test, so that no fake time leaks into whatever
// runs next.
afterEach(() => jest.useRealTimers());

// Zone 11 is open at first: P3 is hidden as it lies in zone 12, and P4 because it is out of
// service. P2 can be pressed but is not free, so the button stays disabled. Changing the zone
// drops the choice of P1, and P3 then brings its own price of 5.
it('a free spot of the chosen zone is booked for the first time that is offered', async () => {
  await openParking();
  expect(screen.queryByText('Spot P3')).toBeNull();
  expect(screen.queryByText('Spot P4')).toBeNull();
  expect(isEnabled('Next')).toBe(false);
  await press('Spot P2');
  expect(isEnabled('Next')).toBe(false);
  await press('Spot P1');
  expect(isEnabled('Next')).toBe(true);
  await press('Zone 12');
  expect(isEnabled('Next')).toBe(false);
  await press('Spot P3');
  await press('Next');
  expect(screen.getByText('€5')).toBeTruthy();

  // The answer is held back for half a second so that the second press on Pay falls into the time
  // when the first request is still open. A single body below shows that the second press sent
  // nothing.
  const answer = { ...accepted(bookingDTO('b1', { state: 'pending' })), after: later(0.5) };
  wire.on('POST', '/book', answer);
  await fireEvent.press(screen.getByText('Pay'));
  await fireEvent.press(screen.getByText('Pay'));
  await pass(1);
  // The start is the clock plus the delay, 10:07 and 5 minutes, and the end lies one hour behind
  // it. The phone number is the country code and the number of the account joined together.
  expect(bodies()).toEqual([
    {
      visitor_uuid: 'v1',
      unit_id: 3,
      start_date: '2026-05-04T10:12:00.000Z',
      end_date: '2026-05-04T11:12:00.000Z',
      payment_method: 'mbway',
      payment_params: { phone_number: '+351912345678' },
      invoice_phone_number: '+351912345678',
    },
  ]);

  // The booking was answered as pending, so the result is not open yet. The next look at its
  // details finds it locked, which counts as confirmed, and five seconds are enough for that look.
  wire.on('GET', '/fetch_booking_details/b1', accepted(bookingDTO('b1', { state: 'locked' })));
  await pass(5);
  expect(navigationService.getCurrentRoute()).toMatchObject({
    name: 'QUVABookingResult',
    params: { type: 'success', reason: 'booking_confirmed', bookingId: 'b1', navigationCallbackKey: 'QUVA' },
  });
});

// The prefix comes from the account and not from a fixed country: +33 and 612345678 have to reach
// the payment as one number.
it('who has a number from abroad is asked for the money there', async () => {
  signIn({ ...maria, countryCode: '+33', phoneNumber: '612345678' });
  wire.on('POST', '/book', accepted(bookingDTO('b1')));
  await openParking();
  await press('Spot P1');
  await press('Next');
  await press('Pay');
  expect(bodies()).toEqual([expect.objectContaining({ payment_params: { phone_number: '+33612345678' } })]);
});

// The choice has to survive the detour through the login. The sheet shows €3 afterwards, the price
// of P1, although the spot is not pressed a second time.
it('who is signed out while choosing signs in before the payment, and finds the same choice', async () => {
  await openParking();
  await press('Spot P1');
  await act(async () => void appStore.dispatch(UserActions.logout()));
  await press('Next');
  const { name, params } = navigationService.getCurrentRoute()!;
  expect(name).toBe('QUVAAuthLogin');

  // Plays the end of the login by hand: it takes the callback from the params of the login route,
  // signs in, and runs it with the result added. The visitor has to be signed in before the
  // callback runs, or the next press would lead back to the login.
  const { navigationCallbackKey, navigationCallbackParams } = params as NavigationCallback;
  await act(async () => {
    signIn();
    appStore.dispatch(executeCallback(navigationCallbackKey, { ...navigationCallbackParams, flowResultType: 'login' }));
  });
  await press('Next');
  expect(screen.getByText('€3')).toBeTruthy();
});

// P1's estimate is under way when the visitor moves on to P3, whose estimate fails. When the late
// €3 arrives, it must neither appear nor enable the payment, since it belongs to a spot that is no
// longer chosen.
it('a price belongs to what is chosen: none from before, and none that comes late', async () => {
  wire.on('GET', '/fetch_cost_estimate/1', { ...price(3), after: later(5) });
  wire.on('GET', '/fetch_cost_estimate/3', { status: 500 });
  await openParking();
  await press('Spot P1');
  await press('Zone 12');
  await press('Spot P3');
  await press('Next');
  await pass(5);
  expect(isEnabled('Pay')).toBe(false);
  expect(screen.queryByText(/€\d/)).toBeNull();
});

// The three answers are used up in turn: no answer when the spot is chosen, a 500 when the sheet
// opens, and the price after Try again. A fourth question, or one fewer, would shift which step
// sees the €3.
it('nobody pays before the price is known: it is asked for again with the sheet, and by hand', async () => {
  wire.on('GET', '/fetch_cost_estimate/1', { none: true }, { status: 500 }, price(3));
  await openParking();
  await press('Spot P1');
  await press('Next');
  expect(isEnabled('Pay')).toBe(false);
  await press('Try again');
  expect(screen.getByText('€3')).toBeTruthy();
  expect(isEnabled('Pay')).toBe(true);
});

// Zone and unit both carry the free mark of the service. The failed estimate would block a paid
// booking; here the button reads Confirm and stays enabled, as there is no amount to wait for.
it('what is free is booked whether or not its price can be had', async () => {
  const service = { is_free: 'free' };
  wire.on('GET', '/fetch_service_zones/1', accepted([zoneDTO(11, service)]));
  wire.on('GET', '/fetch_zone_units/11', accepted([unitDTO(1, { service })]));
  wire.on('GET', '/fetch_cost_estimate/1', { status: 500 });
  await openParking();
  await press('Spot P1');
  await press('Next');
  expect(screen.getByText('Free')).toBeTruthy();
  expect(isEnabled('Confirm')).toBe(true);
});

// The opening hours run over midnight, from 22:00 on the 4th to 04:00 on the 5th. One o'clock
// therefore belongs to the evening of the 4th in the list of times, yet the visitor comes on the
// 5th, and the sheet has to say so.
it('the sheet names the day on which the visitor comes, also after midnight', async () => {
  const booking_zones = { ...hourly, start_hour: '22:00', end_hour: '04:00' };
  configureBookings({ parking_spot: { quva_service_id: 1, booking_zones }, translations: texts });
  await openParking();
  await fireEvent.press(screen.getByLabelText('Tempo, 22:00 - 23:00'));
  await press('01:00');
  await press('Confirmar');
  await press('Spot P1');
  await press('Next');
  expect(screen.getByText('01:00 : 02:00')).toBeTruthy();
  expect(screen.getByText(/^05 \S+ 2026$/)).toBeTruthy();
});

// An opening hour of 9h cannot be parsed. Treating it as a day without places would hide the
// failure and leave nothing to try again, so the two texts are told apart here.
it('hours that cannot be read are a failure to try again, not a day without a free place', async () => {
  const words = { general_not_loaded_title_label: 'Not loaded', no_internet_placeholder_button: 'Load again' };
  const configure = (start_hour: string) =>
    configureBookings({
      parking_spot: { quva_service_id: 1, booking_zones: { ...hourly, start_hour, end_hour: '22:00' } },
      translations: { ...texts, ...words, quva_booking_nothing_free_title_label: 'Nothing free' },
    });
  configure('9h');
  await openParking();
  expect(screen.getByText('Not loaded')).toBeTruthy();
  expect(screen.queryByText('Nothing free')).toBeNull();
  // The configuration is repaired while the screen stays open, so the retry has to read the hours
  // afresh instead of keeping those from the first load.
  configure('09:00');
  await press('Load again');
  await pass(1);
  expect(screen.getByText('Spot P1')).toBeTruthy();
});

// In the first case both texts with a euro sign are expected, the price and the zero that is left
// of it. In the second no estimate came, so no amount may be shown at all, and the coupon still
// has to be enough to confirm.
it.each([
  ['whatever the booking costs', price(3), ['3€', '€0']],
  ['also when the price could not be had', { status: 500 }, []],
])('a coupon pays %s, and half of its code is not asked about', async (_case, estimate, total) => {
  wire.on('GET', '/fetch_cost_estimate/1', estimate);
  wire.on('GET', '/validate_coupon/GIFT', accepted({ usable: true }));
  wire.on('POST', '/book', accepted(bookingDTO('b1')));
  await openParking();
  await press('Spot P1');
  await press('Next');
  // An empty phone field blocks a payment by phone. A coupon needs no phone, so the later Confirm
  // works in spite of it, and the invoice phone number is still the one of the account.
  await fireEvent.changeText(screen.getByLabelText('Phone'), '');
  expect(isEnabled('Pay')).toBe(false);
  // No time passes between the two entries, so GIF is replaced before it is asked about. The one
  // request is for GIFT, with the blank behind it cut off.
  await fireEvent.changeText(screen.getByLabelText('Coupon'), 'GIF');
  // Keyboards add a blank behind a word.
  await fireEvent.changeText(screen.getByLabelText('Coupon'), 'GIFT ');
  await pass(1);
  expect(wire.requests(/validate_coupon/)).toHaveLength(1);
  expect(screen.queryAllByText(/€/).map((shown) => shown.props.children)).toEqual(total);
  await press('Confirm');
  expect(bodies()).toEqual([
    expect.objectContaining({
      payment_method: 'coupon',
      payment_params: { coupon_code: 'GIFT' },
      invoice_phone_number: '+351912345678',
    }),
  ]);
});

// A lost answer says nothing about the coupon, so the payment stays blocked until the code is
// cleared or an answer comes. A refusal is an answer: WRONG shows its message and lets the visitor
// pay.
it('a coupon whose answer is lost is asked about again: nobody pays what it covers', async () => {
  // Takes the last part of each request path, which is the code, so that the list shows which
  // codes were asked about and in which order.
  const codes = () => wire.requests(/validate_coupon/).map(({ path }) => path.split('/').at(-1));
  const type = async (code: string) => {
    await fireEvent.changeText(screen.getByLabelText('Coupon'), code);
    await pass(1);
  };
  // The answers for GIFT are spent in turn: the first entry gets the 502, the second no answer,
  // and the reopened form the good one.
  wire.on('GET', '/validate_coupon/GIFT', { status: 502 }, { none: true }, accepted({ usable: true }));
  wire.on('GET', '/validate_coupon/LATE', { status: 502, after: later(2) });
  wire.on('GET', '/validate_coupon/WRONG', { body: { error_code: 1 } });
  await openParking();
  await press('Spot P1');
  await press('Next');
  await type('GIFT');
  expect(screen.getByText('Something failed')).toBeTruthy();
  expect(isEnabled('Pay')).toBe(false);

  // Without the code nothing is left to wait for, and a closed form asks nothing.
  await type('');
  expect(isEnabled('Pay')).toBe(true);
  await type('GIFT');
  // Closes the sheet while the second GIFT is still without an answer. Ten seconds later the list
  // has not grown; the question goes out again when Next reopens the form, which has kept the
  // code.
  await fireEvent.press(screen.getAllByTestId('header-back').at(-1)!);
  await pass(10);
  expect(codes()).toEqual(['GIFT', 'GIFT']);
  await press('Next');
  await pass(1);
  expect(codes()).toEqual(['GIFT', 'GIFT', 'GIFT']);
  expect(isEnabled('Confirm')).toBe(true);

  // WRONG replaces LATE after a second. Ten more seconds bring no further request for LATE,
  // because a code that is no longer in the field has no right to be asked about again.
  await type('LATE');
  await type('WRONG');
  await pass(10);
  expect(codes().slice(3)).toEqual(['LATE', 'WRONG']);
  expect(screen.getByText('Not valid')).toBeTruthy();
  expect(isEnabled('Pay')).toBe(true);
});

// Ticking the invoice box makes the number and the e-mail count. With the box cleared again an
// empty e-mail does not matter, so Pay is enabled; ticked once more, the same empty fields block
// it.
it('an invoice needs its number and an address that can be written to; without one nobody asks for it', async () => {
  wire.on('POST', '/book', accepted(bookingDTO('b1')));
  await openParking();
  await press('Spot P1');
  await press('Next');
  await fireEvent.press(screen.getByLabelText('Invoice'));
  await fireEvent.changeText(screen.getByLabelText('E-mail'), '');
  await fireEvent.press(screen.getByLabelText('Invoice'));
  expect(isEnabled('Pay')).toBe(true);
  await fireEvent.press(screen.getByLabelText('Invoice'));
  expect(isEnabled('Pay')).toBe(false);
  // The blanks around 501 are there to be cut off: the booking below carries the bare number. The
  // address maria@nowhere fills the field, so Pay can be pressed, but it is refused at that point
  // with a message.
  await fireEvent.changeText(screen.getByLabelText('VAT'), ' 501 ');
  await fireEvent.changeText(screen.getByLabelText('E-mail'), 'maria@nowhere');
  await press('Pay');
  expect(screen.getByText('No e-mail')).toBeTruthy();
  await fireEvent.changeText(screen.getByLabelText('E-mail'), maria.email);
  await press('Pay');
  expect(bodies()).toEqual([
    expect.objectContaining({
      invoice_name: 'Maria Reis',
      invoice_vat_number: '501',
      invoice_country_code: 'PT',
      invoice_email: maria.email,
    }),
  ]);
  // objectContaining does not notice extra fields, so the absence of an address that nobody
  // entered needs a check of its own.
  expect(bodies()[0]).not.toHaveProperty('invoice_address');
});

// The refusal arrives as a readable body with an error code, not as a failed request. The sheet
// closes, the visitor is told in the snackbar, and the spot loses its selection.
it('a spot that somebody else has taken is told, and can no longer be chosen', async () => {
  wire.on('POST', '/book', {
    body: { error_code: 1, error_message: { non_field_errors: ['unit already has a booking'] } },
  });
  await openParking();
  await press('Spot P1');
  await press('Next');
  // The free places are replaced before Pay is pressed, because they are loaded again as a
  // consequence of the refusal. With the old list P1 would still count as free.
  wire.on('GET', '/fetch_service_free_units/1', accepted([]));
  await press('Pay');
  await pass(1);
  expect(SnackbarSelectors.message(appStore.getState())).toBe('Taken');
  expect(screen.queryByText('Pay')).toBeNull();
  expect(isEnabled('Next')).toBe(false);
});

// The sheet keeps the start at 10:12, and six minutes after the opening it is past 10:13. The
// check happens when Pay is pressed, before any request, so the list of bodies stays empty.
it('who takes too long over the form is told so, and nothing is booked', async () => {
  await openParking();
  await press('Spot P1');
  await press('Next');
  await pass(6 * 60);
  await press('Pay');
  expect(screen.getByText('Too late')).toBeTruthy();
  expect(bodies()).toEqual([]);
});

// While the sheet is open, the time and price that the visitor is about to pay for must not change
// under their hands. Once it is closed the screen catches up: the new day, the new first time, and
// no spot chosen any more.
it('a screen that was left open over night offers the new day, but not under an open payment sheet', async () => {
  await openParking();
  await press('Spot P1');
  await press('Next');
  // This moves the clock without firing any timers; the minute that follows does that and takes it
  // to 08:31. Five minutes of delay then give the 08:36 expected below.
  jest.setSystemTime(new Date('2026-05-05T08:30:00Z'));
  await pass(60);
  expect(screen.getByText('10:12 : 11:12')).toBeTruthy();
  expect(screen.getByText('€3')).toBeTruthy();
  await fireEvent.press(screen.getAllByTestId('header-back').at(-1)!);
  await pass(1);
  expect(screen.getByLabelText(/^Data, 05 /)).toBeTruthy();
  expect(screen.getByLabelText('Tempo, 08:36 - 09:36')).toBeTruthy();
  expect(isEnabled('Next')).toBe(false);
});

// The booking ended an hour before the clock of the test, at 09:07, which makes it one to ask
// about. The same poll is run twice: under the open sheet it must not raise the question, and once
// the sheet is closed it must.
it('nobody is asked about an earlier booking while they pay', async () => {
  const ended = bookingDTO('b0', { state: 'finished', end_date: new Date(now - 3_600_000).toISOString() });
  wire.on('GET', /fetch_visitor_reservations/, accepted([ended]));
  const poll = () =>
    act(async () => appStore.dispatch(fetchQUVAVisitorReservations('v1', LoadingTypes.FETCH_QUVA_HISTORY)));
  const question = () => BaseModalSelectors.baseModalType(appStore.getState());
  await openParking();
  await press('Spot P1');
  await press('Next');
  await poll();
  expect(question()).toBeFalsy();
  await fireEvent.press(screen.getAllByTestId('header-back').at(-1)!);
  await pass(1);
  await poll();
  expect(question()).toBe(BaseModal.INVOICE_REGISTRATION);
});

// The clock has to be set before the screen opens, since the first times are worked out then. The
// pattern covers both the zones and the free units of a service, so the empty list shows that
// neither was requested.
it('late in the day, when no end is left, nothing is asked and nothing can be booked', async () => {
  jest.setSystemTime(new Date('2026-05-04T18:58:00Z'));
  await openParking();
  expect(wire.requests(/fetch_service/)).toEqual([]);
  expect(isEnabled('Next')).toBe(false);
});

// Here the visitor picks a person and a slot instead of a spot and an hour. Ana is unit 1 and free
// on the 6th and 7th, Rui is unit 2 and free on the 9th; the entry with id 0 joins the days of
// both and serves when nobody in particular is chosen.
describe('a person is booked by the slot', () => {
  const slot = (time: string) => ({ slot_start: `${time}:00`, duration: 60, available_bookings: 1 });
  const service = { id: 10 };
  const [ana, rui] = [unitDTO(1, { name: 'Ana', service }), unitDTO(2, { name: 'Rui', service })];
  const days = (...dates: string[]) => dates.map((day) => `2026-05-${day}`);
  const unitsFreeDays = [
    { id: 0, dates: days('06', '07', '09') },
    { id: 1, dates: days('06', '07') },
    { id: 2, dates: days('09') },
  ];
  // Shortens each request to the unit and the day, such as 2 09 for Rui on the 9th. It takes just
  // the last character of the path, so the unit ids in these tests must have a single digit.
  const slotRequests = () =>
    wire.requests(/free_slots/).map((request) => `${request.path.slice(-1)} ${request.query.ask_date!.slice(-2)}`);

  // Runs after the outer setup and adds service 10 to it. The list of free units is empty on
  // purpose: these bookings depend on the slots of a person, not on that list.
  beforeEach(() => {
    wire.on('GET', '/fetch_service_zones/10', accepted([zoneDTO(11, service)]));
    wire.on('GET', '/fetch_zone_units/11', accepted([ana, rui]));
    wire.on('GET', '/fetch_service_free_units/10', accepted([]));
    wire.on('GET', '/fetch_unit_free_slots/1', accepted([slot('11:00'), slot('15:00')]));
    wire.on('GET', '/fetch_unit_free_slots/2', accepted([slot('12:00')]));
    wire.on('GET', '/fetch_cost_estimate/2', price(35));
    wire.on('POST', '/book', accepted(bookingDTO('b1')));
  });

  const openConsultation = (unit?: object) =>
    open({ quvaConfigType: Kind.PERSONAL_SHOPPER_IMAGE_QUERY, unit: unit as QUVAUnit | undefined, unitsFreeDays });

  // Ana opens on the 6th, her first free day. Rui is not free then, so choosing him moves the day
  // to the 9th, and his slot at 12:00 with a duration of 60 ends at 13:00. No slot is pressed: the
  // first one is already chosen.
  it('on the first day that they are free, and on another day for another person', async () => {
    await openConsultation(ana);
    expect(slotRequests()).toEqual(['1 06']);
    await press('Rui');
    expect(slotRequests()).toEqual(['1 06', '2 09']);
    await press('Next');
    await press('Pay');
    expect(bodies()).toEqual([
      expect.objectContaining({
        unit_id: 2,
        start_date: '2026-05-09T12:00:00.000Z',
        end_date: '2026-05-09T13:00:00.000Z',
      }),
    ]);
  });

  // The parking flow starts while Ana's screen is still open. Her unit and free days have to be
  // overwritten with undefined, or the parking screen would start out with a person and days from
  // another service.
  it('and nothing of that stays when a link opens the parking spots', async () => {
    await LocalStorage.storeQUVAOnboardingShownState(Kind.PARKING_SPOT, true);
    await openConsultation(ana);
    await act(async () => appStore.dispatch(startQUVAFlow(Kind.PARKING_SPOT, true)));
    await pass(1);
    expect(isEnabled('Next')).toBe(false);
    const { params } = navigationService.getCurrentRoute()!;
    expect(params).toMatchObject({ unit: undefined, unitsFreeDays: undefined });
  });

  // At ten past midnight on the 7th the chosen 6th is over. The next timer moves the screen to
  // Ana's next free day, asks for its slots and chooses one, so Next is enabled without a press.
  it('on the next free day when the first has passed on an open screen', async () => {
    await openConsultation(ana);
    jest.setSystemTime(new Date('2026-05-07T00:10:00Z'));
    await pass(61);
    expect(slotRequests()).toEqual(['1 06', '1 07']);
    expect(isEnabled('Next')).toBe(true);
  });

  // With no unit given, the joined days decide and both people are asked about the 6th. Their
  // three slots are offered together, and the fifth radio is the one at 12:00, which belongs to
  // Rui; the booking has to carry his unit.
  it('or whoever is free, with the slots of all', async () => {
    await openConsultation();
    expect(slotRequests()).toEqual(['1 06', '2 06']);
    const rows = screen
      .getAllByRole('radio')
      .map(({ props }) => props.accessibilityState?.checked ?? props['aria-checked']);
    expect(rows).toHaveLength(6);
    await fireEvent.press(screen.getAllByRole('radio')[4]!);
    await pass(1);
    await press('Next');
    await press('Pay');
    expect(bodies()).toEqual([expect.objectContaining({ unit_id: 2, start_date: '2026-05-06T12:00:00.000Z' })]);
  });

  // Ana and Rui both have 11:00 here, yet the merged list shows it once, between them 11:00, 12:00
  // and 15:00. Since 12:00 comes from Rui alone, the booking goes to unit 2 although the screen
  // was opened with Ana.
  it('an event with several units is booked with whichever is free', async () => {
    wire.on('GET', '/fetch_service_zones/20', accepted([zoneDTO(11, { id: 20 })]));
    wire.on('GET', '/fetch_service_free_units/20', accepted([]));
    wire.on('GET', '/fetch_unit_free_slots/2', accepted([slot('11:00'), slot('12:00')]));
    await open({ quvaConfigType: Kind.CHRISTMAS, unit: ana as unknown as QUVAUnit, unitsFreeDays });
    await press('Everybody');
    expect(screen.getAllByText(/^\d\d:00$/).map(({ props }) => props.children)).toEqual(['11:00', '12:00', '15:00']);
    await press('12:00');
    await press('Next');
    await press('Santa’s waiting');
    expect(bodies()).toEqual([expect.objectContaining({ unit_id: 2, start_date: '2026-05-06T12:00:00.000Z' })]);
  });

  // Ana's slots arrive after Rui has been chosen, and his own request fails. Her 11:00 must not
  // become a time for him, so nothing is left to choose and Next stays disabled.
  it('and never at a time of the person or the day before', async () => {
    wire.on('GET', '/fetch_unit_free_slots/1', { ...accepted([slot('11:00')]), after: later(5) });
    wire.on('GET', '/fetch_unit_free_slots/2', { status: 500 });
    await openConsultation(ana);
    await press('Rui');
    await pass(5);
    expect(isEnabled('Next')).toBe(false);
  });
});
