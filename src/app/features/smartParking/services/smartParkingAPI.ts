/*
 * Describes each call to the car park's back end as data: the name of an endpoint, a method, and
 * functions that build path, query and body from the call's argument. `quvaCall` turns such a
 * description into the function that is called. Arguments are mostly camelCase and become
 * snake_case here, while answers keep the back end's spelling and are renamed later by the
 * service. Several calls share one endpoint name and differ only in their method, so a change to
 * that name concerns all of them.
 */
import { quvaCall as call } from '@/features/booking/services/quvaCall';
import { DeviceType } from '@/store/quva/paymentTypes';
import type { RovantaCard, VisitorPaymentMethod } from '@/store/smartParking/parkingRecords';

import { mapBillingProfileChanges } from './parkingMappers';
import type {
  BillingProfileChanges,
  ParkingSessionDTO,
  VisitorBillingProfileDTO,
  VisitorLicensePlateDTO,
} from './parkingRecords';

/** Most calls concern a visitor of the reservable-services back end. */
interface OfVisitor {
  visitorId: string;
}

/** One of the visitor's records, or the parking session itself. */
interface OfRecord {
  /**
   * Next to a `visitorId` this is the id of the plate, profile, method or card, never the
   * visitor's own.
   */
  uuid: string;
}

const visitorPath = ({ visitorId }: OfVisitor) => ({ visitor_uuid: visitorId });
/**
 * Both ids end up in the address: in the service's tests, visitor v1 and plate p1 give
 * /edit_visitor_license_plates/v1/p1.
 */
const recordPath = ({ visitorId, uuid }: OfVisitor & OfRecord) => ({ visitor_uuid: visitorId, uuid });
/**
 * For calls on a parking session, which name no visitor.
 */
const uuidPath = ({ uuid }: OfRecord) => ({ uuid });

/** Cars, invoices, payment methods and sessions of the car park, as the back end sends them. */
export const smartParkingAPI = {
  createVisitorLicensePlates: call<
    [OfVisitor & { plateNumber: string; countryCode: string; name: string }],
    VisitorLicensePlateDTO
  >({
    endpoint: 'visitor_license_plates',
    method: 'POST',
    path: visitorPath,
    // Fields are picked one by one, which keeps `visitorId` out of the body; it travels in the
    // path.
    body: ({ plateNumber, countryCode, name }) => ({ plate_number: plateNumber, country_code: countryCode, name }),
  }),
  getVisitorLicensePlates: call<[OfVisitor], VisitorLicensePlateDTO[]>({
    endpoint: 'visitor_license_plates',
    method: 'GET',
    path: visitorPath,
  }),
  editVisitorLicensePlates: call<[OfVisitor & OfRecord & { name: string }], VisitorLicensePlateDTO>({
    endpoint: 'edit_visitor_license_plates',
    method: 'PUT',
    path: recordPath,
    // Only the name can be edited. The call takes no plate number or country, so another number
    // means another record.
    body: ({ name }) => ({ name }),
  }),
  deleteVisitorLicensePlate: call<[OfVisitor & OfRecord], VisitorLicensePlateDTO>({
    endpoint: 'edit_visitor_license_plates',
    method: 'DELETE',
    path: recordPath,
  }),
  /** Success means that this visitor may register the plate. */
  checkPlateAvailability: call<[OfVisitor & { plateNumber: string; countryCode: string }]>({
    endpoint: 'check_plate_availability',
    method: 'GET',
    path: visitorPath,
    // A GET carries its values in the query. No type is given for the answer's data, as the
    // outcome alone matters.
    query: ({ plateNumber, countryCode }) => ({ plate_number: plateNumber, country_code: countryCode }),
  }),

  createVisitorBillingProfiles: call<[OfVisitor & { data: BillingProfileChanges }], VisitorBillingProfileDTO>({
    endpoint: 'visitor_billing_profiles',
    method: 'POST',
    path: visitorPath,
    // A field that is not set is left out, while null is sent as null. Callers have to keep the
    // two apart: `address: null` empties the address, no `address` says nothing about it.
    body: ({ data }) => mapBillingProfileChanges(data),
  }),
  getVisitorBillingProfiles: call<[OfVisitor], VisitorBillingProfileDTO[]>({
    endpoint: 'visitor_billing_profiles',
    method: 'GET',
    path: visitorPath,
  }),
  editVisitorBillingProfiles: call<[OfVisitor & OfRecord & { data: BillingProfileChanges }], VisitorBillingProfileDTO>({
    endpoint: 'edit_visitor_billing_profiles',
    method: 'PUT',
    path: recordPath,
    // Same mapping as for a new profile; the path tells which one is meant.
    body: ({ data }) => mapBillingProfileChanges(data),
  }),
  makeDefaultVisitorBillingProfile: call<[OfVisitor & OfRecord], VisitorBillingProfileDTO>({
    endpoint: 'default_visitor_billing_profiles',
    method: 'POST',
    path: recordPath,
  }),

  /** `countryCode` is the dialling prefix with its "+". */
  createPaymentMethodMbway: call<[OfVisitor & { phoneNumber: string; countryCode: string }], VisitorPaymentMethod>({
    endpoint: 'create_payment_method_mbway',
    method: 'POST',
    path: visitorPath,
    // `country_code` holds a prefix such as +351 here, whereas for plates the same key holds a
    // code such as PT.
    body: ({ phoneNumber, countryCode }) => ({ phone_number: phoneNumber, country_code: countryCode }),
  }),
  createPaymentMethodCreditCard: call<[OfVisitor], VisitorPaymentMethod>({
    endpoint: 'create_payment_method_credit_card',
    method: 'POST',
    path: visitorPath,
  }),
  fetchPaymentMethods: call<[OfVisitor], VisitorPaymentMethod[]>({
    endpoint: 'fetch_payment_method',
    method: 'GET',
    path: visitorPath,
  }),
  makeDefaultPaymentMethod: call<[OfVisitor & OfRecord]>({
    endpoint: 'default_payment_method',
    method: 'POST',
    path: recordPath,
  }),
  deletePaymentMethod: call<[OfVisitor & OfRecord]>({
    endpoint: 'delete_payment_method',
    method: 'DELETE',
    path: recordPath,
  }),
  /** Whether the visitor has approved the method by now. */
  refreshAuthorizationStatusPaymentMethod: call<[OfVisitor & OfRecord], VisitorPaymentMethod>({
    endpoint: 'authorization_status_payment_method',
    method: 'POST',
    path: recordPath,
  }),

  getParkingSessions: call<[OfVisitor & { serviceId: string }], ParkingSessionDTO[]>({
    endpoint: 'fetch_parking_sessions',
    method: 'GET',
    // The one call that names its visitor in the query, beside the service, and has no path.
    query: ({ serviceId, visitorId }) => ({ service_uuid: serviceId, visitor_uuid: visitorId }),
  }),
  changeParkingSessionBillingProfile: call<[OfRecord & { billing_profile_uuid: string }], ParkingSessionDTO>({
    endpoint: 'change_parking_session_billing_profile',
    method: 'POST',
    path: uuidPath,
    // The argument already has the back end's spelling and passes unchanged; `uuid` is the
    // session's and stays in the path.
    body: ({ billing_profile_uuid }) => ({ billing_profile_uuid }),
  }),
  retryPayment: call<[{ parkingUuid: string; paymentMethodUuid: string }]>({
    endpoint: 'retry_payment',
    method: 'POST',
    // Two ids of different kinds meet in this call, so both have telling names: the session goes
    // into the path and the method into the body.
    path: ({ parkingUuid }) => ({ uuid: parkingUuid }),
    // The method is named explicitly, so the caller chooses what to pay with on the new attempt.
    body: ({ paymentMethodUuid }) => ({ payment_method_uuid: paymentMethodUuid }),
  }),
  applyDiscountCode: call<[OfRecord & { barcode: string }]>({
    endpoint: 'apply_discount_code',
    method: 'POST',
    path: uuidPath,
    // The session is in the path, so the body needs the scanned or typed code alone.
    body: ({ barcode }) => ({ barcode }),
  }),

  createNewVisitorDevice: call<[OfVisitor & { deviceId: string }]>({
    endpoint: 'fetch_visitor_devices',
    method: 'POST',
    path: visitorPath,
    // The endpoint's name speaks of fetching, but the POST adds a device. Its type is fixed, so
    // `deviceId` has to be an id that fits OneSignal.
    body: ({ deviceId }) => ({ device_id: deviceId, device_type: DeviceType.ONE_SIGNAL, data: {} }),
  }),
  fetchRovantaCards: call<[OfVisitor], RovantaCard[]>({
    endpoint: 'fetch_rovanta_cards',
    method: 'GET',
    path: visitorPath,
  }),
  addRovantaCard: call<[OfVisitor & { cardNumber: string }]>({
    endpoint: 'fetch_rovanta_cards',
    method: 'POST',
    path: visitorPath,
    // Same endpoint as `fetchRovantaCards`, with POST to add. The call declares no data for its
    // answer, so the new card's record has to be read from that list.
    body: ({ cardNumber }) => ({ card_number: cardNumber }),
  }),
  deleteRovantaCard: call<[OfVisitor & OfRecord]>({
    endpoint: 'delete_rovanta_cards',
    method: 'DELETE',
    path: recordPath,
  }),
  confirmAuthorizationRovantaCard: call<[OfVisitor & OfRecord & { code: string }]>({
    endpoint: 'confirm_rovanta_cards',
    method: 'POST',
    path: recordPath,
    // The card is named in the path by its `uuid`, not by its number, so it must have been added
    // and fetched before.
    body: ({ code }) => ({ code }),
  }),
};
