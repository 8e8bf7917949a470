/*
 * Checks when a refused request is answered with a booking that already exists. Each case has the
 * back end refuse the request and then list a single booking for the visitor. The outcome hangs on
 * the words of the refusal, on the state and payment details of that booking and on whether the
 * store held it before sending. The cases share one store, so each sets the loaded bookings anew.
 */
import { bookingDTO, configureBookings, makeBooking, unitDTO } from '~/src/testing/bookings';
import { accepted } from '~/src/testing/parking';
import { wire } from '~/src/testing/wire';
import { appStore } from '@/store/appStore';
import { QUVAActions } from '@/store/quva/quvaSlice';

import { sendBooking } from './sendBooking';

const times = { start_date: '2026-05-04T10:00:00Z', end_date: '2026-05-04T11:00:00Z' };
const phone = { payment_params: { phone_number: '+351912345678' } };
const request = { visitor_uuid: 'v1', unit_id: 1, ...times, payment_method: 'mbway', ...phone } as const;
const withInvoice = { ...request, invoice_vat_number: '501' };

const unpaid = { ...phone, state: 'pending' };
/**
 * The other phone rules out a match by payment details, so this one can pass just by being paid,
 * and then just for the "unit already has a booking" refusal.
 */
const paidByFriend = { payment_params: { phone_number: '+351960000000' }, state: 'paid' };
/**
 * Unit and hours still match the request; it is service 20, where a visitor may want a second
 * place, that keeps the refusal standing.
 */
const seat = { ...phone, unit: unitDTO(1, { service: { id: 20 } }) };

const isTaken = 'unit already has a booking';
const isUnpaid = 'previous unpaid booking exists';

it.each([
  ['is the one that was paid and loaded meanwhile', isTaken, request, { ...phone, isKnown: true }, true],
  ['is the paid one, whoever paid it and without the invoice', isTaken, withInvoice, paidByFriend, true],
  ['is not another seat at the same hour', isTaken, request, { ...seat, isKnown: true }, false],
  ['is not a paid one while another is unpaid', isUnpaid, request, { ...phone, isKnown: true }, false],
  ['is the unpaid one', isUnpaid, request, { ...unpaid, invoice_vat_number: '501' }, true],
  ['is the unpaid one with the same tax number', isUnpaid, withInvoice, { ...unpaid, invoice_vat_number: '501' }, true],
  ['is not an unpaid one without the tax number', isUnpaid, withInvoice, unpaid, false],
  ['is not one that another phone has to pay', isUnpaid, request, { ...paidByFriend, state: 'pending' }, false],
])('a refused booking %s', async (_case, reason, asked, { isKnown = false, ...own }: Record<string, any>, isFound) => {
  configureBookings();
  const booking = bookingDTO('own', own);
  // Has to come before the sending, which notes the known ids before its request leaves.
  appStore.dispatch(QUVAActions.setParkingSpotVisitorReservations(isKnown ? [makeBooking(booking)] : []));
  wire.on('POST', '/book', { body: { error_code: 1, error_message: { non_field_errors: [reason] } } });
  wire.on('GET', '/fetch_visitor_reservations/v1', accepted([booking]));
  const sent = await appStore.dispatch(sendBooking(asked));
  expect(sent).toEqual(isFound ? { booking: expect.objectContaining({ uuid: 'own' }) } : { message: reason });
});
