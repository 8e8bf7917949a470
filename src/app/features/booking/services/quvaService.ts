import type { APIResponse } from '@/services/apiResponse';
import { mapData } from '@/services/mapData';
import { mapRecords } from '@/services/outsideData';

import { quvaAPI } from './quvaAPI';
import {
  mapBookingResponse,
  mapCostEstimateResponse,
  mapGenerateInvoiceDocumentResponse,
  mapUnitResponse,
  mapUnitSlotResponse,
  mapValidateCouponResponse,
  mapVisitorResponse,
  mapZoneResponse,
  sortReservations,
} from './quvaMappers';

/** Maps a call's answer; whatever else comes of the call stays as it is. */
const mapped =
  <Arguments extends unknown[], Body extends object, Model>(
    call: (...args: Arguments) => Promise<APIResponse<Body>>,
    map: (body: Body) => Model,
  ) =>
  (...args: Arguments): Promise<APIResponse<Model>> =>
    mapData(call(...args), map);

/** One entry that cannot be read makes the whole list worthless: a booking must not stand on half of the truth. */
const eachOf =
  <Entry, Model>(map: (entry: Entry) => Model) =>
  (entries: Entry[]): Model[] =>
    entries.map((entry) => map(entry));

/** The reservable-services back end for bookings, in the app's own records. No call throws. */
export const quvaService = {
  createVisitor: mapped(quvaAPI.createVisitor, mapVisitorResponse),
  updateVisitor: mapped(quvaAPI.updateVisitor, mapVisitorResponse),
  /** The visitor; an empty list when there is none. */
  fetchVisitor: mapped(quvaAPI.fetchVisitor, ([visitor]) => (visitor ? mapVisitorResponse(visitor) : ([] as const))),
  /** Without those that cannot be read: an old one whose place is gone must not hide the others. */
  fetchVisitorReservations: mapped(quvaAPI.fetchVisitorReservations, (bookings) =>
    sortReservations(mapRecords(bookings, mapBookingResponse)),
  ),
  fetchServiceZones: mapped(quvaAPI.fetchServiceZones, eachOf(mapZoneResponse)),
  fetchServiceFreeUnits: mapped(quvaAPI.fetchServiceFreeUnits, eachOf(mapUnitResponse)),
  fetchZoneUnits: mapped(quvaAPI.fetchZoneUnits, eachOf(mapUnitResponse)),
  fetchUnitFreeSlots: mapped(quvaAPI.fetchUnitFreeSlots, eachOf(mapUnitSlotResponse)),
  fetchCostEstimate: mapped(quvaAPI.fetchCostEstimate, mapCostEstimateResponse),
  validateCoupon: mapped(quvaAPI.validateCoupon, mapValidateCouponResponse),
  /** A refused booking may carry the back end's reason as `message`. */
  book: mapped(quvaAPI.book, mapBookingResponse),
  fetchBookingDetails: mapped(quvaAPI.fetchBookingDetails, mapBookingResponse),
  generateInvoiceDocument: mapped(quvaAPI.generateInvoiceDocument, mapGenerateInvoiceDocumentResponse),
  fetchDatesWithSlots: quvaAPI.fetchDatesWithSlots,
  changeBookingUnit: quvaAPI.changeBookingUnit,
  cancelBooking: quvaAPI.cancelBooking,
  openParkingGate: quvaAPI.openParkingGate,
  requestOpenLock: quvaAPI.requestOpenLock,
  confirmOpenLock: quvaAPI.confirmOpenLock,
  /** The answer itself, or nothing. */
  fetchAvailableDates: async (id: string | number): Promise<unknown> => (await quvaAPI.fetchAvailableDates(id)).data,
};
