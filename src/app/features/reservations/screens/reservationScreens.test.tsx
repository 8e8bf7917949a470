/*
 * Runs the reservation screens against a fake server, a fake clock and the real store and
 * navigation. Most tests follow one pattern: `wire` gets its answers, a screen is opened, time is
 * moved on with `pass`, and then texts, the current route and the number of requests are checked.
 * Several answers given for one path are used up in order, which lets a test play a back end that
 * changes its mind. The clock moves only when a test moves it, so the seconds in a booking and the
 * seconds passed can be added up by hand.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';

import { bookingDTO, configureBookings, makeBooking, unitDTO } from '~/src/testing/bookings';
import { openScreen } from '~/src/testing/openScreen';
import { accepted, refused } from '~/src/testing/parking';
import { maria, signIn } from '~/src/testing/userAccounts';
import { wire } from '~/src/testing/wire';
import QUVABookingResultScreen from '@/features/booking/screens/QUVABookingResultScreen';
import { fetchQUVAVisitorReservations } from '@/features/booking/store/fetchQUVAVisitorReservations';
import {
  navigateQUVABookingDetails,
  navigateQUVABookingHistory,
  navigateQUVABookingOpenGate,
  navigateQUVABookingResult,
} from '@/navigation/navigate';
import { navigationService } from '@/navigation/navigationService';
import { calendar } from '@/platform/calendar';
import { appStore } from '@/store/appStore';
import { QUVAConfigType as Kind } from '@/store/config/configTypes';
import { DataActions } from '@/store/data/dataSlice';
import { DialogActions, DialogSelectors } from '@/store/dialog/dialogSlice';
import { LoadingTypes } from '@/store/loading/loadingTypes';
import { useAppSelector } from '@/store/hooks';
import { QUVAActions, QUVASelectors } from '@/store/quva/quvaSlice';
import { LocalStorage } from '@/store/storage/LocalStorage';

import { ServiceIcons } from '../components/ServiceIcons';
import QUVABookingDetailsScreen from './QUVABookingDetailsScreen';
import QUVABookingHistoryScreen from './QUVABookingHistoryScreen';
import QUVABookingOpenGateScreen from './QUVABookingOpenGateScreen';

/**
 * Short labels in place of the real texts, so that the tests can find and press them. The
 * Portuguese labels used further down are not set here, because those words do not come from the
 * translations.
 */
const texts = {
  quva_booking_history_item_available_in_label: 'Starts in',
  quva_booking_history_item_already_started: 'Ends in',
  quva_booking_details_screen_cancel_button: 'Cancel',
  quva_booking_add_to_calendar_label: 'To the calendar',
  quva_booking_add_to_calendar_success_label: 'Saved',
  cancel_booking_dialog_button_label: 'Yes, cancel',
  quva_booking_details_screen_extend_button: 'Extend',
  quva_booking_details_screen_pay_now_label: 'Pay',
  quva_booking_result_screen_booking_confirmed_action_button: 'See it',
  quva_booking_result_screen_try_again_button: 'Try again',
  quva_parking_spot_booking_history_item_open_gate_button: 'Open',
  quva_confirm_open_lock_dialog_title_label: 'Code',
  smart_parking_register_data_screen_country_code: 'PT',
  general_nothing_there_title_label: 'Nothing there',
  general_not_loaded_title_label: 'Not loaded',
  no_internet_placeholder_button: 'Load again',
};

const now = Date.parse('2026-05-04T10:00:00Z');
/**
 * Turns seconds relative to the fixed start into a date string: `at(3)` is 10:00:03 and `at(-60)`
 * is 09:59:00, both on the same day.
 */
const at = (seconds: number) => new Date(now + seconds * 1000).toISOString();
const detailsPath = '/fetch_booking_details/b1';

/**
 * The booking `b1` as the back end would send it. Start and end are seconds from the beginning of
 * the test, and the map id `A11` is what the barrier tests compare their pillars with.
 */
const dto = (state: string, start: number, end: number) =>
  bookingDTO('b1', {
    state,
    start_date: at(start),
    end_date: at(end),
    amount: 3,
    unit: unitDTO(1, { map_id: 'A11' }),
  });
const answer = (state: string, start: number, end: number) => accepted(dto(state, start, end));

/** In small steps: a clock that runs by itself stumbles over timers that a redraw takes away. */
const pass = async (seconds: number) => {
  // Each step is a tenth of a second inside its own `act`, so `pass(3)` makes 30 steps and React
  // can draw in between. One big jump would not let a timer that a redraw creates start at its
  // proper time.
  for (let step = 0; step < seconds * 10; step += 1) await act(async () => jest.advanceTimersByTimeAsync(100));
};
/**
 * Gives the screen half a second after the press. Tests that need two presses without a pause use
 * `fireEvent` directly for the first one.
 */
const press = async (name: string) => {
  await fireEvent.press(screen.getByText(name));
  await pass(0.5);
};
const route = () => navigationService.getCurrentRoute();
/**
 * Counts the requests for the details of `b1` since the start of the test. A rising number means
 * that the screen has refreshed itself.
 */
const asked = () => wire.requests(detailsPath).length;

/**
 * Opens the details screen with a booking that is already known, so no details request is needed
 * for it. `more` adds route parameters such as `canExtendBooking`. The tenth of a second at the
 * end belongs to the elapsed time of the test.
 */
const open = async (state: string, start: number, end: number, more: object = {}) => {
  const booking = makeBooking(dto(state, start, end));
  await openScreen({ QUVABookingDetails: QUVABookingDetailsScreen }, () =>
    navigateQUVABookingDetails({ quvaConfigType: Kind.PARKING_SPOT, booking, ...more }),
  );
  await pass(0.1);
};

beforeEach(() => {
  // Comes first, so that whatever the following lines set up already sees the fixed time.
  jest.useFakeTimers({ now });
  configureBookings({ translations: texts, shopping: { map_directions_to_url: 'app://map/{locationId}' } });
  signIn();
  appStore.dispatch(QUVAActions.setVisitor({ uuid: 'v1', email: maria.email }));
  // The store is shared by all tests in the file. Bookings and dialogs left over from the previous
  // test would otherwise be found by the next one.
  appStore.dispatch(QUVAActions.setParkingSpotVisitorReservations([]));
  appStore.dispatch(DialogActions.hideDialog());
  // The details screen loads the visitor's reservations when it opens. This default gives that
  // load an empty list, and tests that care about the list replace it.
  wire.on('GET', /^\/fetch_visitor_reservations/, accepted([]));
});
afterEach(() => jest.useRealTimers());

it('a booking starts, ends, and leaves when the back end has noticed', async () => {
  wire.on('GET', detailsPath, answer('started', 3, 10), answer('started', 3, 10), answer('finished', 3, 10));
  await open('paid', 3, 10);
  expect(screen.getByText('Starts in')).toBeTruthy();
  // The start lies at second 3, so the countdown has just run out and the refresh hides the text.
  // Three more seconds are enough for the answer, after which the same countdown position counts
  // towards the end.
  await pass(3);
  expect(screen.queryByText('Starts in')).toBeNull();
  await pass(3);
  expect(screen.getByText('Ends in')).toBeTruthy();
  expect(asked()).toBe(1);

  // One refresh after the other, two seconds each.
  await pass(6.5);
  // The booking ends at second 10, and by now about 12.6 seconds have passed. The second answer
  // still says started, so the screen has to stay. Only the third one says finished and leads to
  // the main screen.
  expect(asked()).toBe(2);
  expect(route()?.name).toBe('QUVABookingDetails');
  await pass(4);
  expect(asked()).toBe(3);
  expect(route()?.name).toBe('Main');
  // Ten more seconds show that the refreshing stops with the screen and does not go on in the
  // background.
  await pass(10);
  expect(asked()).toBe(3);
});

it('whoever waits for a start that came late at the back end gets in with the next load of all bookings', async () => {
  // The first answer still says paid although the start has passed, the second never arrives, and
  // the third has the start.
  wire.on('GET', detailsPath, answer('paid', 3, 600), { none: true }, answer('started', 3, 600));
  await open('paid', 3, 600);
  await pass(10);
  expect(screen.getByText('Starts in')).toBeTruthy();
  // Each round hands the store a new load of all bookings, as a regular fetch would. The gate
  // button must still be missing before each round, so the one lost answer in between may not open
  // the gate controls. After the last round it is there, with three detail requests in total.
  for (const state of ['paid', 'started', 'started']) {
    expect(screen.queryByText('Open')).toBeNull();
    await act(async () =>
      appStore.dispatch(QUVAActions.setParkingSpotVisitorReservations([makeBooking(dto(state, 3, 600))])),
    );
    await pass(5);
  }
  expect(screen.getByText('Open')).toBeTruthy();
  expect(asked()).toBe(3);
});

it('an entry in the calendar is made and told once, not again when the booking starts', async () => {
  const save = jest.spyOn(calendar, 'saveEvent').mockResolvedValue();
  wire.on('GET', detailsPath, answer('started', 3, 600));
  await open('paid', 3, 600);
  // No time passes between this press and the next, so the second one arrives while the first may
  // still be at work. One saved event is expected for both.
  await fireEvent.press(screen.getByText('To the calendar'));
  await press('To the calendar');
  expect(save).toHaveBeenCalledTimes(1);
  expect(screen.getByText('Saved')).toBeTruthy();
  // This takes the booking over its start at second 3 and through the refresh. The calendar notice
  // must not survive it, or it would look as if a second entry had been made.
  await pass(6);
  expect(screen.getByText('Ends in')).toBeTruthy();
  expect(screen.queryByText('Saved')).toBeNull();
});

it('an answer for a screen that is covered by now changes nothing', async () => {
  wire.on('GET', detailsPath, answer('finished', -60, 2));
  await open('started', -60, 2);
  // The end at second 2 has passed, so the request is on its way when the next line covers the
  // screen. The answer says finished, which would normally lead away at once.
  await pass(3);
  await act(async () => navigationService.navigate('Contacts'));
  await pass(10);
  expect(asked()).toBe(1);
  // The finished booking must not pull the visitor out of the contacts. It takes effect only after
  // the return, when the details screen is in front again and leaves for the main screen.
  expect(route()?.name).toBe('Contacts');
  await act(async () => navigationService.goBack());
  await pass(5);
  expect(route()?.name).toBe('Main');
});

it('a booking that ends under another screen leaves that screen alone', async () => {
  // Collects what the app registers for changes between foreground and background, so the test can
  // play such a change itself by calling the listeners.
  const listeners: ((state: AppStateStatus) => void)[] = [];
  const spy = jest.spyOn(AppState, 'addEventListener').mockImplementation((_event, listener) => {
    listeners.push(listener as (typeof listeners)[number]);
    return { remove: () => undefined } as ReturnType<typeof AppState.addEventListener>;
  });
  AppState.currentState = 'active';
  await open('started', -60, 5);
  await act(async () => navigationService.navigate('Contacts'));
  // Back from another app, the countdown runs on although its screen is covered.
  for (const state of ['background', 'active'] as const) {
    await act(async () => listeners.forEach((listener) => listener(state)));
  }
  // The booking ends at second 5, well within this time. As its screen is covered, neither a
  // request nor a change of route may follow.
  await pass(10);
  expect(asked()).toBe(0);
  expect(route()?.name).toBe('Contacts');
  // Resolves after 2.5 seconds of the fake clock, which the three seconds after the return cover.
  // The answer thus comes late but still within the wait.
  const later = new Promise((resolve) => setTimeout(resolve, 2500));
  wire.on('GET', detailsPath, { ...answer('finished', -60, 5), after: later });
  await act(async () => navigationService.goBack());
  await pass(3);
  expect(asked()).toBe(1);
  expect(route()?.name).toBe('Main');
  // Gives `AppState` its real method back. Without this the following tests would register their
  // listeners in this test's list.
  spy.mockRestore();
});

it('whoever pays for more time keeps the sheet when the time is up', async () => {
  wire.on('GET', detailsPath, answer('finished', -60, 5));
  await open('started', -60, 5, { canExtendBooking: true });
  await press('Extend');
  // Fifteen seconds beyond the end at second 5, and still no request: the open extension sheet
  // holds the refresh back.
  await pass(20);
  expect(asked()).toBe(0);
  // The screen and the open sheet each have a header with a back button. The sheet comes later in
  // the tree, so the last match is the one that closes it. The refresh that was held back then
  // follows.
  await fireEvent.press(screen.getAllByTestId('header-back').at(-1)!);
  await pass(5);
  expect(asked()).toBe(1);
  expect(route()?.name).toBe('Main');
});

it('more time is paid once its own price is there', async () => {
  // The first request for a price fails and the second brings 1.5, so there is a phase in which
  // the sheet is open without a price.
  wire.on('GET', '/fetch_cost_estimate/1', { status: 500 }, accepted({ amount: 1.5 }));
  wire.on('POST', '/book', refused);
  await open('started', -60, 600, { canExtendBooking: true });
  await press('Extend');
  await press('Pay');
  // Without a price the press on the pay button must not book anything. Only after the retry does
  // the same press send one booking.
  expect(wire.requests('/book')).toHaveLength(0);
  await press('Try again');
  expect(screen.getByText('€1.5')).toBeTruthy();
  await press('Pay');
  expect(wire.requests('/book')).toHaveLength(1);
  const { query } = wire.requests('/fetch_cost_estimate/1').at(-1)!;
  // The extra time starts exactly where the booking ends and lasts one hour: from second 600 to
  // second 4200, or from 10:10 to 11:10.
  expect(query).toEqual({ start_date: at(600), end_date: at(600 + 3600) });
});

it('after a refused payment for more time the way back leads to the booking, also from its own result', async () => {
  // The details are reached from a result screen here and not through `open`, so the permission to
  // extend has to come from the configuration. The interval of 60 minutes fits the 3600 seconds of
  // the extension below.
  const parking_spot = {
    quva_service_id: 1,
    booking_zones: { end_time_input_interval_minutes: 60 },
    booking_details: { can_extend_booking: true },
  };
  configureBookings({ parking_spot, translations: texts } as object);
  wire.on('GET', detailsPath, answer('started', -60, 600));
  wire.on('GET', '/fetch_cost_estimate/1', accepted({ amount: 1.5 }));
  wire.on('GET', '/fetch_service_free_units/1', accepted([unitDTO(1)]));
  // The extension is a booking of its own, `b2`, and it is already canceled when it is looked up.
  // That is what makes the payment count as failed.
  const extension = { state: 'canceled', start_date: at(600), end_date: at(600 + 3600) };
  wire.on('POST', '/book', accepted(bookingDTO('b2', extension)));
  wire.on('GET', '/fetch_booking_details/b2', accepted(bookingDTO('b2', extension)));
  // Both screens are real, because the route goes from the result to the details, on to a second
  // result and back again.
  await openScreen({ QUVABookingDetails: QUVABookingDetailsScreen, QUVABookingResult: QUVABookingResultScreen }, () =>
    navigateQUVABookingResult({
      quvaConfigType: Kind.PARKING_SPOT,
      bookingId: 'b1',
      type: 'success',
      reason: 'booking_confirmed',
    }),
  );
  await press('See it');
  await press('Extend');
  await press('Pay');
  await pass(5);
  expect(route()).toMatchObject({ params: { reason: 'booking_payment_error' } });
  // Has to end at the details of the booking and not at the first result screen, which also lies
  // on the way.
  await press('Try again');
  expect(route()?.name).toBe('QUVABookingDetails');
  // The sheet of another try can be closed like the first one's.
  await press('Extend');
  // The last back button is again the one of the sheet. It must close the sheet only, so the route
  // stays and the pay button disappears.
  await fireEvent.press(screen.getAllByTestId('header-back').at(-1)!);
  await pass(1);
  expect(route()?.name).toBe('QUVABookingDetails');
  expect(screen.queryByText('Pay')).toBeNull();
});

it('more time whose answer is lost is paid, not booked again', async () => {
  wire.on('GET', '/fetch_cost_estimate/1', accepted({ amount: 1.5 }));
  const extension = bookingDTO('b2', { state: 'pending', start_date: at(600), end_date: at(600 + 3600) });
  // The list is empty at first and contains the pending extension at the next load. This is how
  // the booking made by the lost request can be found.
  wire.on('GET', /^\/fetch_visitor_reservations/, accepted([]), accepted([extension]));
  // A gateway error leaves open whether the booking was made. In this test it was, as `b2` shows.
  wire.on('POST', '/book', { status: 502 });
  wire.on('GET', '/fetch_booking_details/b2', accepted({ ...extension, state: 'paid' }));
  await open('started', -60, 600, { canExtendBooking: true });
  await press('Extend');
  await press('Pay');
  await pass(5);
  // The confirmation names `b2`, the booking that was found. The single request to `/book` proves
  // that the lost answer did not cause a second booking.
  expect(route()).toMatchObject({ params: { reason: 'booking_confirmed', bookingId: 'b2' } });
  expect(wire.requests('/book')).toHaveLength(1);
});

// The columns are the state found before canceling, the answer to the cancellation, the expected
// number of cancellation requests, the state found afterwards, and the reason shown at the end. A
// locked or already canceled booking expects no request at all, so its state has to be looked up
// first. When the answer is lost, the later state decides: canceled counts as success. An
// undefined reason means that no result screen follows and a dialog reports the failure.
it.each([
  ['paid', accepted(), 1, 'paid', 'booking_canceled'],
  ['locked', accepted(), 0, 'locked', 'booking_canceled_error'],
  ['paid', refused, 1, 'paid', undefined],
  // The answer is lost, or another phone was quicker.
  ['paid', { none: true }, 1, 'canceled', 'booking_canceled'],
  ['canceled', accepted(), 0, 'canceled', 'booking_canceled'],
])('a booking that is %s by now is canceled or not', async (state, cancellation, count, laterState, reason) => {
  // Stores a reminder `n1` for the booking, so that the end of the test can tell whether canceling
  // has cleaned it up.
  await LocalStorage.storeQUVANotificationsMap(Kind.PARKING_SPOT, { n1: 'b1' });
  wire.on('DELETE', '/notifications/n1', { body: {} });
  wire.on('GET', detailsPath, answer(state, 600, 900), answer(laterState, 600, 900));
  wire.on('POST', '/cancel_booking', cancellation);
  await open('paid', 600, 900);
  await press('Cancel');
  await press('Yes, cancel');
  expect(wire.requests('/cancel_booking')).toHaveLength(count);
  expect((route()?.params as { reason?: string }).reason).toBe(reason);
  // Back from the news must not lead to a booking that is gone.
  expect(navigationService.isInStack('QUVABookingDetails')).toBe(reason !== 'booking_canceled');
  expect(DialogSelectors.isShowingDialog(appStore.getState())).toBe(reason === undefined);
  // The reminder goes only with a booking that is really canceled. In the other rows the visitor
  // still has the booking and keeps the reminder.
  const reminders = await LocalStorage.getQUVANotificationsMap(Kind.PARKING_SPOT);
  expect(reminders).toEqual(reason === 'booking_canceled' ? null : { n1: 'b1' });
});

it('a screen that a link opens during a cancellation stays', async () => {
  // Keeps the details answer back for two seconds, so the cancellation is still under way when the
  // other screen opens.
  const later = new Promise((resolve) => setTimeout(resolve, 2000));
  wire.on('GET', detailsPath, { ...answer('paid', 600, 900), after: later });
  wire.on('POST', '/cancel_booking', accepted());
  await open('paid', 600, 900);
  await press('Cancel');
  await press('Yes, cancel');
  await act(async () => navigationService.navigate('Contacts'));
  await pass(2);
  const names = navigationService.ref.getRootState()?.routes.map(({ name }) => name);
  // The result lies on top of the contacts, which keep their place. The details screen has been
  // taken out from below them, as it belongs to a booking that is gone.
  expect(names).toEqual(['Main', 'Contacts', 'QUVABookingResult']);
});

it('a list of bookings that could not be loaded says so, also above those that are there', async () => {
  const bookings = (...list: object[]) => accepted(list);
  // Four loads in order: an error, an empty list, an answer that never comes, and an empty list
  // again. The first and third must be reported as failures, the others as real emptiness.
  wire.on('GET', /^\/fetch_visitor_reservations/, { status: 502 }, bookings(), { none: true }, bookings());
  await openScreen({ QUVABookingHistory: QUVABookingHistoryScreen }, () =>
    navigateQUVABookingHistory({ quvaConfigType: Kind.PARKING_SPOT }),
  );
  await pass(1);
  // An error must not pass for an empty list, since the visitor may well have bookings.
  expect(screen.queryByText('Nothing there')).toBeNull();
  await press('Load again');
  expect(screen.getByText('Nothing there')).toBeTruthy();

  await act(async () => navigationService.navigate('Contacts'));
  const known = makeBooking(dto('paid', 600, 900));
  // Put into the store while the list is covered, so that on return there is something to show
  // although the next load fails.
  await act(async () => appStore.dispatch(QUVAActions.setParkingSpotVisitorReservations([known])));
  await act(async () => navigationService.goBack());
  // Coming back starts the third load. Four seconds are enough for it to be given up, and then the
  // known booking and the failure line are visible together.
  await pass(4);
  expect(screen.getByText('P1')).toBeTruthy();
  expect(screen.getByText('Not loaded')).toBeTruthy();
  // The regular load brings what was missing.
  await act(async () => appStore.dispatch(fetchQUVAVisitorReservations('v1', LoadingTypes.FETCH_QUVA_HISTORY)));
  await pass(1);
  expect(screen.getByText('Nothing there')).toBeTruthy();
});

it('the bar has the way to a booking once the services can be had', async () => {
  configureBookings({ parking_spot: { quva_service_id: 1, shopping_service_id: 7 } } as object);
  appStore.dispatch(QUVAActions.setParkingSpotVisitorReservations([makeBooking(dto('started', -60, 600))]));
  // Leaves the screen and comes back, which gives the bar an occasion to load what it is missing.
  const look = async () => {
    await act(async () => navigationService.navigate('Contacts'));
    await act(async () => navigationService.goBack());
    await pass(0.5);
  };
  wire.on('GET', '/fetch_shopping_services', { status: 500 });
  await openScreen({ Main: ServiceIcons }, () => undefined);
  await pass(0.5);
  expect(screen.queryByLabelText('Parking')).toBeNull();
  // Remembers how many requests the failing phase took instead of assuming a number. The check at
  // the end then asks for exactly one more, although the screen is visited twice after the server
  // has recovered.
  const failed = wire.requests('/fetch_shopping_services').length;
  wire.on('GET', '/fetch_shopping_services', { body: [{ ID: 7, post_title: 'Parking' }] });
  await look();
  expect(screen.getByLabelText('Parking')).toBeTruthy();
  await look();
  expect(wire.requests('/fetch_shopping_services')).toHaveLength(failed + 1);
});

it('the bar of a booking that was just made is complete when the visitor comes back to it', async () => {
  configureBookings({ parking_spot: { quva_service_id: 1, shopping_service_id: 7 } } as object);
  wire.on('GET', '/fetch_shopping_services', { body: [{ ID: 7, post_title: 'Parking' }] });
  // Mounts the icons only once the store has a booking. As the contacts are in front when that
  // happens, the bar comes into being on a covered screen.
  const Bar = () => useAppSelector(QUVASelectors.parkingSpotVisitorReservations).length > 0 && <ServiceIcons />;
  await openScreen({ Main: Bar }, () => navigationService.navigate('Contacts'));
  await act(async () =>
    appStore.dispatch(QUVAActions.setParkingSpotVisitorReservations([makeBooking(dto('started', -60, 600))])),
  );
  await pass(0.5);
  // The services are requested while the bar is still covered. They are therefore there at the
  // moment of return, and the last line makes sure that returning does not request them again.
  expect(wire.requests('/fetch_shopping_services')).toHaveLength(1);
  await act(async () => navigationService.goBack());
  expect(screen.getByLabelText('Parking')).toBeTruthy();
  expect(wire.requests('/fetch_shopping_services')).toHaveLength(1);
});

describe('the barrier', () => {
  // A list with a single pillar. Its id is compared with the map id of the booked unit, so `A11`
  // matches and `B22` does not.
  const codes = (id: string) => [{ QRCodeId: id, SMSText: 'Pillar A1', mappedinLocationId: 'p1', date: '' }];
  // Goes the way of a visitor: a running booking, the swipe that opens the gate sheet, then the
  // button in it. The swipe is triggered by its accessibility action, which needs no simulated
  // finger movement.
  const openBarrier = async () => {
    await open('started', -60, 900);
    await fireEvent(screen.getByTestId('swipe-knob'), 'accessibilityAction', {
      nativeEvent: { actionName: 'activate' },
    });
    await pass(0.5);
    await press('Estou em frente à cancela');
  };

  it('opens first, then the way to the spot is sent', async () => {
    appStore.dispatch(DataActions.setParkingQRCodes(codes('A11')));
    wire.on('POST', '/open_parking_gate', accepted());
    await openBarrier();
    // The message joins the text of the pillar with the configured map link, in which
    // `{locationId}` has become `p1`.
    expect(wire.requests('/send_sms').map(({ body }) => body)).toMatchObject([
      { msisdn: '+351912345678', message: 'Pillar A1 app://map/p1' },
    ]);
    expect(route()).toMatchObject({ name: 'QUVABookingOpenGateResult', params: { success: true } });
  });

  it('stays closed: nothing is sent', async () => {
    appStore.dispatch(DataActions.setParkingQRCodes(codes('A11')));
    wire.on('POST', '/open_parking_gate', refused);
    await openBarrier();
    // A refused opening sends no message, even though a matching pillar is known. The visitor gets
    // a dialog instead.
    expect(wire.requests('/send_sms')).toHaveLength(0);
    expect(DialogSelectors.isShowingDialog(appStore.getState())).toBe(true);
  });

  it('opens for a spot that no pillar knows: there is nothing to send', async () => {
    appStore.dispatch(DataActions.setParkingQRCodes(codes('B22')));
    wire.on('POST', '/open_parking_gate', accepted());
    await openBarrier();
    // The barrier does open here, so a missing pillar is no error: no message goes out, no dialog
    // appears and the booking stays in view.
    expect(wire.requests('/send_sms')).toHaveLength(0);
    expect(route()?.name).toBe('QUVABookingDetails');
    expect(DialogSelectors.isShowingDialog(appStore.getState())).toBe(false);
  });
});

it('a code for a lock counts once, also for two quick presses', async () => {
  wire.on('POST', '/request_open_lock', accepted());
  const later = new Promise((resolve) => setTimeout(resolve, 1000));
  // The first confirmation takes a second and succeeds, while a second one would be refused. If
  // both presses went through, the refusal would show.
  wire.on('POST', '/confirm_open_lock', { ...accepted(), after: later }, refused);
  await openScreen({ QUVABookingOpenGate: QUVABookingOpenGateScreen }, () =>
    navigateQUVABookingOpenGate({ booking: makeBooking(dto('started', -60, 900)), openLock: true }),
  );
  await pass(0.5);
  expect(wire.requests('/request_open_lock')).toHaveLength(1);
  await fireEvent.changeText(screen.getByLabelText('Code'), '1234');
  // Both presses happen before any time passes, so the second finds the first still waiting for
  // its answer.
  await fireEvent.press(screen.getByText('Seguinte'));
  await fireEvent.press(screen.getByText('Seguinte'));
  await pass(2);
  // One request with the typed code, and a result that reports success.
  expect(wire.requests('/confirm_open_lock').map(({ body }) => body)).toEqual([{ pin: '1234' }]);
  expect(route()).toMatchObject({ name: 'QUVABookingOpenGateResult', params: { success: true } });
});
