import { notBuiltCalls } from '../notBuilt.mjs';

/** Visitors, bookable units, their free times and the bookings. */
export const bookingCalls = notBuiltCalls('quva', [
  'book',
  'cancel_booking',
  'change_booking_unit',
  'confirm_open_lock',
  'create_visitor',
  'fetch_available_dates',
  'fetch_booking_details',
  'fetch_cost_estimate',
  'fetch_dates_with_slots',
  'fetch_service_free_units',
  'fetch_service_zones',
  'fetch_unit_free_slots',
  'fetch_visitor',
  'fetch_visitor_devices',
  'fetch_visitor_reservations',
  'fetch_zone_units',
  'generate_invoice_document',
  'open_parking_gate',
  'request_open_lock',
  'update_visitor',
  'validate_coupon',
]);
