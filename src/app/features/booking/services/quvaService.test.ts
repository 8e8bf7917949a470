/*
 * Runs `quvaService` against answers registered on `wire`, so that address, headers, envelope and
 * mapping are tested together. Answers are registered before the call that needs them; afterwards
 * a test looks at the result or at the requests that `wire` has recorded.
 */
import { bookingDTO, configureBookings, unitDTO } from '~/src/testing/bookings';
import { accepted } from '~/src/testing/parking';
import { wire } from '~/src/testing/wire';

import type { QUVABookingRequest } from './quvaRecords';
import { quvaService } from './quvaService';

beforeEach(() => configureBookings());

/**
 * The cast lets two members stand for a whole request.
 */
const request = { unit_id: 7, payment_method: 'mbway' } as QUVABookingRequest;
const refusal = { non_field_errors: ['unit already has a booking'] };

it('what a visitor typed cannot change the address, and no empty authorisation is sent', async () => {
  wire.on('GET', /fetch_visitor/, accepted([]));
  // An empty list has no first visitor, so the service answers with an empty list instead of a
  // record, and the call still counts as successful.
  await expect(quvaService.fetchVisitor('ana+a/b?c@x.pt')).resolves.toEqual({
    isSuccessful: true,
    data: [],
    status: 200,
  });
  // No answer is registered for this call, since only its request is looked at.
  await quvaService.validateCoupon('A/B?');
  const [visitor, coupon] = wire.requests();
  expect(visitor!.path).toBe('/fetch_visitor/the%20centre/ana%2Ba%2Fb%3Fc%40x.pt');
  // Header names are compared in lower case: `tokenUser` is found as `tokenuser`.
  expect(visitor!.headers).toMatchObject({ 'x-api-key': 'quva-key', 'app-id': 'app', tokenuser: 'shared' });
  expect(visitor!.headers).not.toHaveProperty('authorization');
  expect(coupon!.path).toBe('/validate_coupon/A%2FB%3F');
});

// The first row fails although its code is 0. The third carries a complete booking, but its code
// is the text "0", which the strict comparison in `readEnvelope` does not accept.
it.each([
  ['refused with a reason', { error_code: 0, data: null, error_message: refusal }, refusal.non_field_errors[0]],
  ['refused without one', { error_code: 3, data: null, error_message: null }, undefined],
  ['understood by its number alone', { error_code: '0', data: bookingDTO('b1') }, undefined],
])('a booking is %s', async (_case, body, message) => {
  wire.on('POST', '/book', { body });
  const result = await quvaService.book(request);
  expect([result.isSuccessful, result.message]).toEqual([false, message]);
});

it('a booking comes in the words of the app', async () => {
  const service = { is_free: 'free', extra_info: { additional_price_value: null, exclusive_channel_id: 5 } };
  wire.on(
    'POST',
    '/book',
    accepted(bookingDTO('b1', { unit: unitDTO(7, { service }), last_device_interaction: null })),
  );
  const { data } = await quvaService.book(request);
  expect(data).toMatchObject({ uuid: 'b1', unit: { id: 7, isAvailable: true, zone: { availableUnits: 0 } } });
  expect(data!.unit.zone.service).toMatchObject({ paymentType: 'free', extraPriceValue: '', exclusiveChannelId: 5 });
  expect(data!.lastDeviceInteraction).toBeUndefined();
});

it.each([
  ['a record that lacks a part', [unitDTO(1), { id: 2, name: 'no zone' }]],
  ['what is no list', { id: 1 }],
])('%s makes the whole answer useless', async (_case, data) => {
  // In the first case unit 2 has no zone to map, and the readable unit 1 is lost with it.
  wire.on('GET', '/fetch_zone_units/11', accepted(data));
  // The status goes as well as the data.
  await expect(quvaService.fetchZoneUnits(11)).resolves.toEqual({ isSuccessful: false });
});

it('an old booking whose place is gone hides no other', async () => {
  // The null unit makes `mapBookingResponse` throw for this entry, and `mapRecords` leaves it out.
  const bookings = [bookingDTO('old', { state: 'finished', unit: null }), bookingDTO('b1')];
  wire.on('GET', '/fetch_visitor_reservations/v1', accepted(bookings));
  const { data } = await quvaService.fetchVisitorReservations('v1');
  expect(data!.map(({ uuid }) => uuid)).toEqual(['b1']);
});

it('bookings stand in the order in which a visitor needs them', async () => {
  // The hour is not padded, so it must have two digits.
  const at = (hour: number) => `2026-05-04T${hour}:00:00Z`;
  const lock = { unit: unitDTO(2, { service: { service_type: 'lock' } }) };
  const opened = { last_device_interaction: { interaction_type: 'open', created_at: at(10) } };
  // Their ranks are 999, 3, 2, 2, 1, 1 and 0. Where ranks are equal the later start wins, so 13:00
  // precedes 11:00 and 12:00 precedes 10:00. The opened parking starts at 10:00 and still comes
  // first, because rank goes before time.
  const bookings = [
    bookingDTO('canceled', { state: 'canceled' }),
    bookingDTO('finished', { state: 'finished' }),
    bookingDTO('paid early', { start_date: at(10) }),
    bookingDTO('locked late', { state: 'locked', start_date: at(12) }),
    bookingDTO('lock under way', { state: 'started', start_date: at(13), ...lock, ...opened }),
    bookingDTO('parking, not opened', { state: 'started', start_date: at(11) }),
    bookingDTO('parking, opened', { state: 'started', start_date: at(10), ...opened }),
  ];
  wire.on('GET', '/fetch_visitor_reservations/v1', accepted(bookings));
  const { data } = await quvaService.fetchVisitorReservations('v1');
  expect(data!.map(({ uuid }) => uuid)).toEqual([
    'parking, opened',
    'lock under way',
    'parking, not opened',
    'locked late',
    'paid early',
    'finished',
    'canceled',
  ]);
});
