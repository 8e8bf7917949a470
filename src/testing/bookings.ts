/*
 * Prepares the app's store for tests of bookings and builds the records that the back end would
 * answer with. `configureBookings` dispatches the services and endpoints first, then the hosts and
 * keys. The builders nest: a booking holds a unit, the unit a zone, and the zone its service.
 * `makeBooking` sends such a record through the app's own mapper, so tests compare with what the
 * app really makes of it.
 */
import { mapBookingResponse } from '@/features/booking/services/quvaMappers';
import type { BookingDTO } from '@/features/booking/services/quvaRecords';
import { appStore } from '@/store/appStore';
import { ConfigActions } from '@/store/config/configSlice';
import type { RemoteConfiguration } from '@/store/config/remoteConfiguration';

/** Calls whose path holds more than their own name. */
const paths: Record<string, string> = {
  fetch_visitor: '/fetch_visitor/{shopping_center_lumo_id}/{uuid_or_email}',
  fetch_visitor_reservations: '/fetch_visitor_reservations/{uuid_or_email}',
  fetch_service_zones: '/fetch_service_zones/{id}',
  fetch_service_free_units: '/fetch_service_free_units/{id}',
  fetch_zone_units: '/fetch_zone_units/{id}',
  fetch_dates_with_slots: '/fetch_dates_with_slots/{id}',
  fetch_unit_free_slots: '/fetch_unit_free_slots/{id}',
  fetch_cost_estimate: '/fetch_cost_estimate/{id}',
  validate_coupon: '/validate_coupon/{coupon_code}',
  fetch_booking_details: '/fetch_booking_details/{uuid}',
  send_notification: '/notifications',
  cancel_notification: '/notifications/{id}',
};

/**
 * Answers to whatever name is asked for: `send_notification` gives `/notifications`, and a name
 * that is not listed gives a slash and itself. A misspelt name therefore also gets a path instead
 * of undefined. The target stays empty, so copying or listing the endpoints yields none.
 */
const endpoints = new Proxy({}, { get: (_, name: string) => ({ url: paths[name] ?? `/${name}` }) });

/**
 * One set for all three services: twelve hours a day, with times chosen in steps of an hour.
 */
const hours = {
  start_hour: '08:00',
  end_hour: '20:00',
  start_time_input_interval_minutes: 60,
  end_time_input_interval_minutes: 60,
  book_now_delay_minutes: 5,
  show_unavailable_units: true,
};

/** Lets the reservable services be asked: `wire.on('GET', '/fetch_service_zones/1', accepted([...]))`. */
export const configureBookings = (rest: RemoteConfiguration = {}): void => {
  // `rest` comes after the three services and before `_general`. A caller can thus replace a
  // service, but as a whole, including its `quva_service_id`; a `_general` in `rest` is
  // overridden.
  appStore.dispatch(
    ConfigActions.setFirebaseConfig({
      parking_spot: { quva_service_id: 1, booking_zones: hours },
      christmas: { quva_service_id: 20, booking_zones: hours },
      personal_shopper: { image_query: { quva_service_id: 10, booking_zones: hours } },
      ...rest,
      _general: {
        network: { access_id: '', access_key: '', access_name: 'app' },
        services: {
          quva: { endpoints, timeout: 5000, shopping_center_id: 'the centre' },
          one_signal: { endpoints, timeout: 5000, app_id: 'push' },
          sms_pro: { endpoints, timeout: 5000 },
          word_press: { base_url: 'http://site.test', endpoints, timeout: 5000 },
        },
      },
    }),
  );
  appStore.dispatch(
    ConfigActions.setAwsSecretKeysConfig({
      quva_api: 'http://quva.test',
      quva_api_key: 'quva-key',
      token: 'shared',
      onesignal_api: 'http://push.test',
      sms_api: 'http://sms.test',
    }),
  );
};

/**
 * Fields of `service` win over the defaults: `zoneDTO(11, { id: 20 })` is "Zone 11" of service 20,
 * the one configured as `christmas`.
 */
export const zoneDTO = (id: number, service: object = {}) => ({
  id,
  name: `Zone ${id}`,
  service: {
    id: 1,
    shopping_center: { lumo_id: 'c', name: 'Centre' },
    service_type: 'parking',
    is_free: 'paid',
    ...service,
  },
});

/**
 * `zone` is a number here and becomes a whole zone: `unitDTO(3, { zone: 12 })` is "P3" in "Zone
 * 12". What remains in `rest` is laid over the unit last.
 */
export const unitDTO = (
  id: number,
  { zone = 11, name = `P${id}`, service = {}, ...rest }: Record<string, any> = {},
) => ({
  id,
  name,
  status: 'active',
  in_service: true,
  zone: zoneDTO(zone, service),
  ...rest,
});

/**
 * By default a paid hour on unit 1 in zone 11. `rest` replaces whole fields, so a `visitor` given
 * there needs its `uuid` and `email` again.
 */
export const bookingDTO = (uuid: string, rest: Record<string, any> = {}) => ({
  uuid,
  unit: unitDTO(1),
  visitor: { uuid: 'v1', email: 'maria@example.com' },
  start_date: '2026-05-04T10:00:00Z',
  end_date: '2026-05-04T11:00:00Z',
  state: 'paid',
  ...rest,
});

/** The same as the app keeps it. */
export const makeBooking = (booking: ReturnType<typeof bookingDTO>) => mapBookingResponse(booking as BookingDTO);
