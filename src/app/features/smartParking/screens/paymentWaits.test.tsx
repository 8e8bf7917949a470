/*
 * Walks the waiting screens for MB WAY and card payments on a fake clock, with scripted answers
 * from the wire and the app's own store and navigation. A test opens a wait, lets time go by with
 * pass, and then looks at the current route, the dialog in the store or the number of requests
 * sent. A later wire.on for a path plays a change at the back end, so its place between two steps
 * of time is part of the test. Store and navigation are shared by the tests, which is why the
 * dialog is cleared before each one.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { openScreen } from '~/src/testing/openScreen';
import { accepted, configureParking, signInToParking } from '~/src/testing/parking';
import { wire } from '~/src/testing/wire';
import {
  navigateQUVABookingCreditCard,
  navigateSmartParkingMBWay,
  navigateSmartParkingRefreshPaymentMethod,
} from '@/navigation/navigate';
import { navigationService } from '@/navigation/navigationService';
import { returnHere } from '@/navigation/returnHere';
import { backButton } from '@/platform/backButton';
import { appStore } from '@/store/appStore';
import { QUVAConfigType } from '@/store/config/configTypes';
import { DialogActions, DialogSelectors } from '@/store/dialog/dialogSlice';
import type { VisitorPaymentMethod } from '@/store/smartParking/parkingRecords';

import QUVABookingCreditCardScreen from './QUVABookingCreditCardScreen';
import SmartParkingMBWayScreen from './SmartParkingMBWayScreen';

/**
 * Still pending: the status path gives this back until a test answers with the state "active".
 */
const method: VisitorPaymentMethod = { uuid: 'm1', payment_method_type: 'mbway', state: 'pending' };
const screens = { SmartParkingMBWay: SmartParkingMBWayScreen, QUVABookingCreditCard: QUVABookingCreditCardScreen };
const sessionsPath = '/fetch_parking_sessions';
/**
 * The uuid is the one that toCharge names, so the state given here is the state of the stay being
 * waited for.
 */
const sessionIs = (state: string) => accepted([{ uuid: 's1', state }]);

/**
 * The async form lets promises settle between timers, so a request sent by one timer can be
 * answered before the next one runs; act lets React draw the result.
 */
const pass = (seconds: number) => act(async () => jest.advanceTimersByTimeAsync(seconds * 1000));
const openRoute = () => navigationService.getCurrentRoute()?.name;
const stack = () => navigationService.ref.getRootState()?.routes.map(({ name }) => name);
/**
 * Typed as functions so that a test can press a button by calling it. It is undefined while no
 * dialog is shown.
 */
const getDialog = () => DialogSelectors.dialogProps(appStore.getState()) as Record<string, () => void> | undefined;

const openWait = (open: () => void) =>
  openScreen(screens, () => {
    // Lies under the wait, so that leaving the wait has a screen to arrive at; the tests of the
    // Cancel button and of the stack look for it.
    navigateSmartParkingRefreshPaymentMethod({});
    open();
  });

beforeEach(() => {
  // Has to come before a screen is opened, or the screen's timers would run on the real clock and
  // pass could not move them.
  jest.useFakeTimers();
  appStore.dispatch(DialogActions.hideDialog());
  configureParking({
    translations: { general_list_cancel_button: 'Cancel', smart_parking_payment_unconfirmed_title: 'May be paid' },
  });
  signInToParking();
});
afterEach(() => jest.useRealTimers());

const newMethod = { quvaConfigType: QUVAConfigType.SMART_PARKING, paymentMethodResponse: method };

test('a new method that replaces another pays for the stay once, also when the visitor comes back', async () => {
  // Two answers in order: the first question finds the method pending, the second finds it active.
  // Hence the wait is still open after 5.1 seconds and over after 10.1.
  wire.on(
    'POST',
    '/authorization_status_payment_method/v1/m1',
    accepted(method),
    accepted({ ...method, state: 'active' }),
  );
  wire.on('POST', '/retry_payment/s1', accepted());
  await openWait(() =>
    navigateSmartParkingMBWay({ ...newMethod, refreshMethodPayment: true, parkingSessionUuid: 's1' }),
  );
  expect(screen.getByText('10:00')).toBeTruthy();
  await pass(5.1);
  expect(openRoute()).toBe('SmartParkingMBWay');
  await pass(5);
  expect(openRoute()).toBe('SmartParkingPaymentMethodSuccess');
  // Returns to the wait that has already succeeded. It moves on to the success screen again, and
  // the count below shows that this sends no second charge.
  await act(async () => navigationService.goBack());
  await pass(5.1);
  expect(openRoute()).toBe('SmartParkingPaymentMethodSuccess');
  expect(wire.requests('/retry_payment/s1')).toHaveLength(1);
});

test('a method that nobody approves ends in a refusal when the time is over', async () => {
  wire.on('POST', '/authorization_status_payment_method/v1/m1', accepted(method));
  await openWait(() => navigateSmartParkingMBWay(newMethod));
  // One second more than the 10:00 that the wait for a new method starts with.
  await pass(601);
  expect(navigationService.getCurrentRoute()).toMatchObject({
    name: 'SmartParkingPaymentMethodSuccess',
    params: { success: false },
  });
});

const toNewMethod = () => navigateSmartParkingMBWay(newMethod);
const toCharge = { paymentMethodResponse: method, parkingSessionUuid: 's1' };
const toMBWayCharge = () => navigateSmartParkingMBWay({ ...toCharge, retryPayment: true });
const toCardCharge = () => navigateQUVABookingCreditCard(toCharge);
const methodPath = '/authorization_status_payment_method/v1/m1';

// Each row gives the length of the wait in seconds, how it is opened, and the request whose answer
// brings the good news: the method's status for a new method, the list of sessions for a stay.
test.each([
  ['a new method', 600, toNewMethod, 'POST', methodPath, accepted({ ...method, state: 'active' })],
  ['a stay by MB WAY', 300, toMBWayCharge, 'GET', sessionsPath, sessionIs('finished')],
  ['a stay by card', 300, toCardCharge, 'GET', sessionsPath, sessionIs('finished')],
])(
  '%s that went through is not declared dead when the time is over',
  async (_what, seconds, open, verb, path, last) => {
    await openWait(open);
    await pass(seconds - 2);
    expect(openRoute()).not.toBe('SmartParkingPaymentMethodSuccess');
    // The good answer is set only now, two seconds before the end: at 598 of 600, or 298 of 300.
    // The 2.1 seconds that follow just cross the end, so a wait that gave up without heeding this
    // answer would fail here.
    wire.on(verb, path, last);
    await pass(2.1);
    expect(navigationService.getCurrentRoute()).toMatchObject({
      name: 'SmartParkingPaymentMethodSuccess',
      params: { success: true },
    });
    expect(getDialog()).toBeUndefined();
  },
);

// No answer is set here for the status or the sessions, so neither wait learns how it ended. The
// method ends on the result screen marked as unconfirmed, the stay in a dialog.
test('when nobody can tell in the end, a method may still be approved and a stay may still be paid', async () => {
  await openWait(toNewMethod);
  await pass(600);
  await pass(12);
  expect(navigationService.getCurrentRoute()).toMatchObject({ params: { success: false, isUnconfirmed: true } });

  // Another stay than s1, so that the requests counted below belong to this wait alone.
  await openWait(() => navigateSmartParkingMBWay({ ...toCharge, parkingSessionUuid: 's2', retryPayment: true }));
  await pass(300);
  await pass(12);
  expect(getDialog()).toMatchObject({ title: 'May be paid' });
  expect(getDialog()!.secondaryButtonLabel).toBeFalsy();
  await act(async () => getDialog()!.onActionButtonPress());
  // The one request is from the opening of the wait; pressing the dialog's button adds none.
  expect(wire.requests('/retry_payment/s2')).toHaveLength(1);
});

// The second column is what the sessions path answers when the visitor tries again, the third the
// dialog expected then. No title means that no dialog is left and the success screen is open.
test.each([
  ['has been paid since', sessionIs('finished'), undefined],
  ['is just being paid', sessionIs('waiting_payment'), 'May be paid'],
  ['cannot be asked about', { none: true }, 'May be paid'],
])('another try does not charge a stay that %s', async (_case, standing, title) => {
  wire.on('GET', sessionsPath, sessionIs('payment_failed'));
  await openWait(toCardCharge);
  await pass(5.1);
  // Replaces the refusal after the question has opened but before its button is pressed, so the
  // new try has to ask again instead of relying on what it knew.
  wire.on('GET', sessionsPath, standing);
  await act(async () => getDialog()!.onActionButtonPress());
  expect(getDialog()?.title).toBe(title);
  expect(openRoute()).toBe(title ? 'QUVABookingCreditCard' : 'SmartParkingPaymentMethodSuccess');
  expect(wire.requests('/retry_payment/s1')).toHaveLength(1);
});

test('only its button leaves the wait, back to where it was started', async () => {
  // returnHere runs inside the opener, after the refresh screen was opened and before the wait is,
  // so "here" is the refresh screen.
  await openWait(() => navigateSmartParkingMBWay({ ...newMethod, ...returnHere() }));
  // The press counts as handled, yet the route stays the same.
  expect(backButton.press()).toBe(true);
  expect(openRoute()).toBe('SmartParkingMBWay');
  await fireEvent.press(screen.getByText('Cancel'));
  expect(openRoute()).toBe('SmartParkingRefreshPaymentMethod');
});

test.each([
  ['MB WAY', (payment: object) => navigateSmartParkingMBWay({ ...payment, retryPayment: true })],
  ['a card', (payment: object) => navigateQUVABookingCreditCard(payment)],
])(
  'paying by %s charges at once; after a refusal the visitor may try again or choose another way',
  async (_way, open) => {
    wire.on('POST', '/retry_payment/s1', accepted());
    wire.on('GET', sessionsPath, sessionIs('payment_failed'));
    await openWait(() => open({ paymentMethodResponse: method, parkingSessionUuid: 's1' }));
    // A charge has 300 seconds, half the time of a new method.
    expect(screen.getByText('05:00')).toBeTruthy();
    await pass(5.1);
    expect(wire.requests('/retry_payment/s1')).toHaveLength(1);
    await act(async () => getDialog()!.onActionButtonPress());
    // The stay still reads "payment_failed", so this time the button does charge again, unlike in
    // the test of stays that may have been paid.
    expect(wire.requests('/retry_payment/s1')).toHaveLength(2);

    // Time for the second try to be refused as well, which brings the question back with its
    // second button.
    await pass(5);
    await act(async () => getDialog()!.onSecondaryButtonPress());
    // The wait is gone: it would come back with what it knew.
    expect(stack()).toEqual(['Main', 'SmartParkingRefreshPaymentMethod']);
  },
);

test('a payment that comes through under the question closes it', async () => {
  wire.on('POST', '/retry_payment/s1', accepted());
  wire.on('GET', sessionsPath, sessionIs('payment_failed'));
  await openWait(() => navigateQUVABookingCreditCard({ paymentMethodResponse: method, parkingSessionUuid: 's1' }));
  await pass(5.1);
  expect(DialogSelectors.isShowingDialog(appStore.getState())).toBe(true);
  // Nobody presses anything from here on: the wait goes on asking while the dialog is open, and
  // closes it by itself.
  wire.on('GET', sessionsPath, sessionIs('finished'));
  await pass(5);
  expect(DialogSelectors.isShowingDialog(appStore.getState())).toBe(false);
  expect(navigationService.getCurrentRoute()).toMatchObject({
    name: 'SmartParkingPaymentMethodSuccess',
    params: { success: true, retryPayment: true },
  });
});
