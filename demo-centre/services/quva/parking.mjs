import { notBuiltCalls } from '../notBuilt.mjs';

/** Visitors' cars, billing profiles, retail cards and parking sessions. */
export const parkingCalls = notBuiltCalls('quva', [
  'apply_discount_code',
  'change_parking_session_billing_profile',
  'check_plate_availability',
  'confirm_rovanta_cards',
  'default_visitor_billing_profiles',
  'delete_rovanta_cards',
  'edit_visitor_billing_profiles',
  'edit_visitor_license_plates',
  'fetch_rovanta_cards',
  'fetch_parking_sessions',
  'visitor_billing_profiles',
  'visitor_license_plates',
]);
