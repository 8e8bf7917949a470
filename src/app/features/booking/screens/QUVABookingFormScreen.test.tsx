/*
 * Plays the form as a visitor would: the screen is opened by the app's own navigation call, and
 * the answers of the back end are set with wire. Before each test the timers are faked, a visitor
 * is signed in and the price has arrived. The tests then fill in fields, press the button and
 * compare what was posted to /book and which route is current afterwards.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { bookingDTO, configureBookings, unitDTO } from '~/src/testing/bookings';
import { openScreen } from '~/src/testing/openScreen';
import { accepted } from '~/src/testing/parking';
import { maria, signIn } from '~/src/testing/userAccounts';
import { wire } from '~/src/testing/wire';
import { navigateQUVABookingForm } from '@/navigation/navigate';
import { navigationService } from '@/navigation/navigationService';
import { appStore } from '@/store/appStore';
import { QUVAConfigType } from '@/store/config/configTypes';
import { DialogSelectors } from '@/store/dialog/dialogSlice';
import { QUVAActions } from '@/store/quva/quvaSlice';

import { mapUnitResponse } from '../services/quvaMappers';
import QUVABookingFormScreen from './QUVABookingFormScreen';

const texts = {
  quva_booking_form_screen_pay_button: 'Pay',
  quva_booking_form_screen_identification_phone_input_hint: 'Phone',
  quva_booking_details_screen_insert_cupon_label: 'Coupon',
  quva_booking_form_screen_invalid_form_dialog_description_label: 'Incomplete',
};
const span = { startTime: '2026-05-04T10:00:00.000Z', endTime: '2026-05-04T11:00:00.000Z' };
const pay = () => fireEvent.press(screen.getByText('Pay'));
/**
 * Reads anew what was posted so far, so an empty list shows that a press sent nothing.
 */
const bodies = () => wire.requests('/book').map(({ body }) => body as Record<string, unknown>);
/**
 * Moves the fake clock by 500 ms inside act, so that pending answers and the renders they cause
 * are done before the next check.
 */
const settle = () => act(async () => jest.advanceTimersByTimeAsync(500));

beforeEach(async () => {
  jest.useFakeTimers();
  configureBookings({
    translations: texts,
    parking_spot: { quva_service_id: 1, booking_form: { inputs: { user_phone: { show: true } } } },
  });
  signIn();
  appStore.dispatch(QUVAActions.setVisitor({ uuid: 'v1', email: maria.email }));
  // The coupon below takes this amount as its discount: 3 less 3 gives the "€ 0" that its test
  // looks for.
  wire.on('GET', '/fetch_cost_estimate/1', accepted({ amount: 3 }));
  wire.on('GET', '/validate_coupon/GIFT', accepted({ usable: true }));
  await openScreen({ QUVABookingForm: QUVABookingFormScreen }, () =>
    navigateQUVABookingForm({
      quvaConfigType: QUVAConfigType.PARKING_SPOT,
      email: maria.email,
      unit: mapUnitResponse(unitDTO(1) as never),
      ...span,
    }),
  );
  // The price has to be there before a coupon is checked, since validateCoupon copies it into the
  // discount.
  await settle();
});
afterEach(() => jest.useRealTimers());

it('an incomplete form is told so, and a complete one waits for the payment of what it booked', async () => {
  // Neither a phone nor a coupon is given yet, so isFormFilled fails before bookUnit is reached.
  await pay();
  expect(DialogSelectors.dialogProps(appStore.getState())).toMatchObject({ description: 'Incomplete' });
  expect(bodies()).toEqual([]);

  wire.on('POST', '/book', accepted(bookingDTO('b1', { state: 'pending' })));
  // The spaces on both sides must be gone in the request; the pattern leaves room for a dialling
  // prefix in front only.
  await fireEvent.changeText(screen.getByLabelText('Phone'), ' 912345678 ');
  await pay();
  await settle();
  expect(bodies()).toEqual([
    {
      visitor_uuid: 'v1',
      unit_id: 1,
      start_date: span.startTime,
      end_date: span.endTime,
      payment_method: 'mbway',
      payment_params: { phone_number: expect.stringMatching(/912345678$/) },
    },
  ]);
  expect(navigationService.getCurrentRoute()).toMatchObject({ name: 'QUVABookingMBWay', params: { bookingId: 'b1' } });
});

it('a coupon pays it all, without a phone', async () => {
  wire.on('POST', '/book', accepted(bookingDTO('b1')));
  await fireEvent.changeText(screen.getByLabelText('Coupon'), 'GIFT');
  // Typing only stores the code; leaving the field is what has it checked.
  await fireEvent(screen.getByLabelText('Coupon'), 'blur');
  await settle();
  expect(screen.getByText('€ 0')).toBeTruthy();
  await pay();
  await settle();
  expect(bodies()).toEqual([
    expect.objectContaining({ payment_method: 'coupon', payment_params: { coupon_code: 'GIFT' } }),
  ]);
  expect(navigationService.getCurrentRoute()?.name).toBe('QUVABookingResult');
});
