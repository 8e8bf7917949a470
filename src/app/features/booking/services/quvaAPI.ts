/*
 * Defines the calls to the booking back end as one object. Each entry gives quvaCall an endpoint,
 * a method and small functions that turn the call's arguments into path values, a query or a body;
 * the tuple types fix which arguments a caller passes and in which order. Two entries differ: book
 * reads its answer with readBooking, and fetchAvailableDates goes through publicCall with its own
 * axios instance.
 */
import axios from 'axios';

import { callsOf, type ReadAnswer } from '@/services/runCall';
import { getQUVAAPI, getQUVAAPIService } from '@/services/serviceRegistry';

import { quvaCall, readEnvelope, type QUVAEnvelope } from './quvaCall';
import type {
  AvailabilityType,
  BookingDTO,
  QUVABookingRequest,
  QUVACostEstimate,
  QUVACouponValidation,
  QUVAInvoiceDocument,
  UnitDTO,
  UnitSlotDTO,
  VisitorDTO,
  VisitorIdentity,
  ZoneDTO,
} from './quvaRecords';

type Id = string | number;

/**
 * A function and not a constant, so the id is looked up again for each request and follows the
 * service that is registered then. It is undefined while there is no service.
 */
const getCentreId = () => getQUVAAPIService()?.shopping_center_id;

const byId = (id: Id) => ({ id });
/**
 * Like byId, this passes its value on unencoded, so it suits ids that need no escaping; text typed
 * by a visitor belongs in byVisitor or has to be encoded by the entry itself.
 */
const byUuid = (uuid: string) => ({ uuid });
/** E-mails and codes that a visitor typed may hold signs with a meaning in an address. */
const byVisitor = (uuidOrEmail: string) => ({ uuid_or_email: encodeURIComponent(uuidOrEmail) });

/**
 * Shared by creating and updating, so a field added here goes into both bodies. The uuid is left
 * out because a visitor who is being created has none yet.
 */
const describeVisitor = ({ email, phoneNumber, externalId }: VisitorIdentity) => ({
  phone_number: phoneNumber,
  shopping_center_lumo_id: getCentreId(),
  external_id: externalId,
  email,
});

/** A refused booking says why; its reason counts more than the code. */
const readBooking: ReadAnswer = (answer, isAccepted) => {
  // An accepted answer can still carry a reason for refusal, and only its first one is used. The
  // data may be null or have no errors, which leaves the reason undefined.
  const reason = isAccepted && (answer.data as QUVAEnvelope | null)?.error_message?.non_field_errors?.[0];
  // An accepted answer with status 200 and the reason "Slot taken" becomes a failure with that
  // message and still status 200. Without a reason, or when the code was not accepted,
  // readEnvelope decides.
  return reason ? { isSuccessful: false, message: reason, status: answer.status } : readEnvelope(answer, isAccepted);
};

/** The one call that needs no keys. */
const publicCall = callsOf({ http: axios.create(), getService: getQUVAAPIService, getBase: getQUVAAPI });

/** The reservable-services back end, as far as bookings need it. Only `quvaService` calls it. */
export const quvaAPI = {
  // Visitors
  createVisitor: quvaCall<[visitor: VisitorIdentity], VisitorDTO>({
    endpoint: 'create_visitor',
    method: 'POST',
    body: describeVisitor,
  }),
  updateVisitor: quvaCall<[visitor: VisitorIdentity & { uuid: string }], VisitorDTO>({
    endpoint: 'update_visitor',
    method: 'PUT',
    // The endpoint takes a uuid or an e-mail in the same place; here it is the uuid, which the
    // encoding leaves as it is.
    path: ({ uuid }) => byVisitor(uuid),
    body: (visitor) => ({ ...describeVisitor(visitor), uuid: visitor.uuid }),
  }),
  fetchVisitor: quvaCall<[uuidOrEmail: string], VisitorDTO[]>({
    endpoint: 'fetch_visitor',
    method: 'GET',
    // Without the fallback, String would turn a missing centre id into the word "undefined" and
    // send that as the id.
    path: (uuidOrEmail) => ({
      shopping_center_lumo_id: encodeURIComponent(String(getCentreId() ?? '')),
      ...byVisitor(uuidOrEmail),
    }),
  }),
  fetchVisitorReservations: quvaCall<[visitorUuid: string], BookingDTO[]>({
    endpoint: 'fetch_visitor_reservations',
    method: 'GET',
    path: byVisitor,
  }),

  // What can be booked, when, and for how much
  fetchServiceZones: quvaCall<[serviceId: Id], ZoneDTO[]>({
    endpoint: 'fetch_service_zones',
    method: 'GET',
    path: byId,
  }),
  fetchServiceFreeUnits: quvaCall<[serviceId: Id, startDatetime: string, endDatetime: string], UnitDTO[]>({
    endpoint: 'fetch_service_free_units',
    method: 'GET',
    path: byId,
    // Path and query functions receive the same arguments. byId reads only the first one, so the
    // id has to stay first in the tuple, and the query skips it.
    query: (_serviceId, startDatetime, endDatetime) => ({ start_datetime: startDatetime, end_datetime: endDatetime }),
  }),
  fetchZoneUnits: quvaCall<[zoneId: Id], UnitDTO[]>({ endpoint: 'fetch_zone_units', method: 'GET', path: byId }),
  fetchUnitFreeSlots: quvaCall<[unitId: Id, askDate: string], UnitSlotDTO[]>({
    endpoint: 'fetch_unit_free_slots',
    method: 'GET',
    path: byId,
    query: (_unitId, askDate) => ({ ask_date: askDate }),
  }),
  fetchDatesWithSlots: quvaCall<
    [zoneId: Id, startDate: string, endDate: string, unitId: Id, availabilityType: `${AvailabilityType}`],
    string[]
  >({
    endpoint: 'fetch_dates_with_slots',
    method: 'GET',
    path: byId,
    // Two ids travel here: the zone's in the path, the unit's in the query. Both have the type Id,
    // so the compiler does not notice when a caller swaps them.
    query: (_zoneId, startDate, endDate, unitId, availabilityType) => ({
      start_date: startDate,
      end_date: endDate,
      availability_type: availabilityType,
      unit_id: unitId,
    }),
  }),
  fetchAvailableDates: publicCall<[id: Id]>({ endpoint: 'fetch_available_dates', method: 'GET', path: byId }),
  fetchCostEstimate: quvaCall<[unitId: Id, startDate: string, endDate: string], QUVACostEstimate>({
    endpoint: 'fetch_cost_estimate',
    method: 'GET',
    path: byId,
    query: (_unitId, startDate, endDate) => ({ start_date: startDate, end_date: endDate }),
  }),
  validateCoupon: quvaCall<[couponCode: string], QUVACouponValidation>({
    endpoint: 'validate_coupon',
    method: 'GET',
    // A code such as "A&B/10" becomes "A%26B%2F10" and so remains a single value in the address.
    path: (couponCode) => ({ coupon_code: encodeURIComponent(couponCode) }),
  }),

  // Bookings
  book: quvaCall<[request: QUVABookingRequest], BookingDTO>({
    endpoint: 'book',
    method: 'POST',
    // Sent unchanged, so the caller has to build the request with the field names that go over the
    // wire.
    body: (request) => request,
    read: readBooking,
  }),
  fetchBookingDetails: quvaCall<[bookingUuid: string], BookingDTO>({
    endpoint: 'fetch_booking_details',
    method: 'GET',
    path: byUuid,
  }),
  changeBookingUnit: quvaCall<[change: { bookingId: string; visitorId: string; unitId: Id }]>({
    endpoint: 'change_booking_unit',
    method: 'POST',
    // The change comes as one object, not as separate arguments, so three ids cannot be mixed up
    // by position. The booking's goes into the path, the other two into the body.
    path: ({ bookingId }) => byUuid(bookingId),
    body: ({ unitId, visitorId }) => ({ unit_id: unitId, visitor_uuid: visitorId }),
  }),
  cancelBooking: quvaCall<[bookingUuid: string]>({ endpoint: 'cancel_booking', method: 'POST', path: byUuid }),
  generateInvoiceDocument: quvaCall<[bookingUuid: string], QUVAInvoiceDocument>({
    endpoint: 'generate_invoice_document',
    method: 'GET',
    path: byUuid,
  }),
  openParkingGate: quvaCall<[bookingUuid: string]>({ endpoint: 'open_parking_gate', method: 'POST', path: byUuid }),
  requestOpenLock: quvaCall<[bookingUuid: string]>({ endpoint: 'request_open_lock', method: 'POST', path: byUuid }),
  confirmOpenLock: quvaCall<[bookingUuid: string, pin: string]>({
    endpoint: 'confirm_open_lock',
    method: 'POST',
    path: byUuid,
    // The pin travels in the body; byUuid takes only the first argument, so the pin stays out of
    // the address.
    body: (_bookingUuid, pin) => ({ pin }),
  }),
};
