/*
 * Turns the snake_case records of the booking back end into those the app keeps, and puts mapped
 * bookings in order for display. The mappers nest: a booking maps its unit, the unit its zone, the
 * zone its service and the service its shopping centre, so a gap at any of these levels throws out
 * of the outermost mapper. The sorting reads mapped fields and must therefore run after the
 * mapping.
 */
import type {
  QUVABooking,
  QUVADeviceInteraction,
  QUVAService,
  QUVAShoppingCenter,
  QUVAUnit,
  QUVAVisitor,
  QUVAZone,
} from '@/store/quva/bookingRecords';

import {
  BookingStatus,
  QUVADeviceInteractionType,
  QUVAServiceType,
  type BookingDTO,
  type DeviceInteractionDTO,
  type QUVACostEstimate,
  type QUVACouponValidation,
  type QUVAInvoiceDocument,
  type QUVAUnitSlot,
  type ServiceDTO,
  type UnitDTO,
  type UnitSlotDTO,
  type VisitorDTO,
  type ZoneDTO,
} from './quvaRecords';

/*
 * Wire records to the app's own. Nested records are needed: one that is missing fails here, and with it the call. Ids
 * and amounts keep their kind.
 */

export const mapVisitorResponse = ({ uuid, email, phone_number: phoneNumber }: VisitorDTO): QUVAVisitor => ({
  uuid,
  email,
  phoneNumber,
});

export const mapShoppingCenterResponse = ({
  lumo_id: lumoId,
  name,
}: ServiceDTO['shopping_center']): QUVAShoppingCenter => ({ lumoId, name });

/**
 * An `extra_info` that is null or absent gives no channel id and an empty extra price. The
 * fallbacks use `??`, so an id of 0 is kept. The payment type is cast, not checked: whatever word
 * arrives is passed on.
 */
export const mapServiceResponse = (service: ServiceDTO): QUVAService => ({
  id: service.id,
  shoppingCenter: mapShoppingCenterResponse(service.shopping_center),
  type: service.service_type,
  paymentType: service.is_free as QUVAService['paymentType'],
  slotCost: service.slot_cost,
  slotDuration: service.slot_duration,
  vat: service.vat,
  exclusiveChannelId: service.extra_info?.exclusive_channel_id ?? undefined,
  extraPriceValue: service.extra_info?.additional_price_value ?? '',
});

export const mapZoneResponse = ({ id, name, service }: ZoneDTO): QUVAZone => ({
  id,
  name,
  service: mapServiceResponse(service),
  // The booking screen counts them.
  availableUnits: 0,
});

/**
 * `isAvailable` starts as true whatever `status` and `in_service` say. A null `map_id` becomes
 * undefined.
 */
export const mapUnitResponse = (unit: UnitDTO): QUVAUnit => ({
  id: unit.id,
  name: unit.name,
  status: unit.status,
  inService: unit.in_service,
  remoteId: unit.remote_id,
  mapId: unit.map_id ?? undefined,
  zone: mapZoneResponse(unit.zone),
  isAvailable: true,
});

export const mapUnitSlotResponse = (slot: UnitSlotDTO): QUVAUnitSlot => {
  // A slot has no nested record whose absence would make the mapping fail, so a missing or empty
  // start has to be refused by hand.
  if (!slot.slot_start) throw new TypeError('The slot has no start.');
  return { startDate: slot.slot_start, duration: slot.duration, availableBookings: slot.available_bookings };
};

export const mapValidateCouponResponse = ({ usable }: QUVACouponValidation): QUVACouponValidation => ({ usable });

export const mapDeviceInteractionResponse = (interaction: DeviceInteractionDTO): QUVADeviceInteraction => ({
  createdAt: interaction.created_at,
  deviceType: interaction.device_type,
  interactionType: interaction.interaction_type,
});

/**
 * A null or absent last interaction becomes undefined, which `rankOf` reads as a car park booking
 * not yet opened.
 */
export const mapBookingResponse = (booking: BookingDTO): QUVABooking => ({
  uuid: booking.uuid,
  unit: mapUnitResponse(booking.unit),
  visitor: mapVisitorResponse(booking.visitor),
  paymentMethod: booking.payment_method,
  paymentParams: booking.payment_params,
  invoiceName: booking.invoice_name,
  invoiceVat: booking.invoice_vat_number,
  invoiceAddress: booking.invoice_address,
  invoiceLocality: booking.invoice_locality,
  invoicePostalCode: booking.invoice_postal_code,
  invoiceCountry: booking.invoice_country_code,
  invoiceEmail: booking.invoice_email,
  invoicePhoneNumber: booking.invoice_phone_number,
  startDate: booking.start_date,
  endDate: booking.end_date,
  state: booking.state,
  amount: booking.amount,
  lastDeviceInteraction: booking.last_device_interaction
    ? mapDeviceInteractionResponse(booking.last_device_interaction)
    : undefined,
});

/**
 * Picks the four known members, so anything else in the answer is left behind.
 */
export const mapCostEstimateResponse = (estimate: QUVACostEstimate): QUVACostEstimate => ({
  amount: estimate.amount,
  amount_net: estimate.amount_net,
  vat_rate: estimate.vat_rate,
  amount_taxes: estimate.amount_taxes,
});

export const mapGenerateInvoiceDocumentResponse = ({ document }: QUVAInvoiceDocument): QUVAInvoiceDocument => ({
  document,
});

/**
 * The lower rank stands first. A started lock booking gets 1 even after an open interaction,
 * because only parking can reach 0.
 */
const rankOf = ({ state, unit, lastDeviceInteraction }: QUVABooking): number => {
  switch (state) {
    case BookingStatus.STARTED:
      // A visitor whose car is inside needs the way out more than one who still has to open something.
      return unit.zone.service.type === QUVAServiceType.PARKING &&
        lastDeviceInteraction?.interactionType === QUVADeviceInteractionType.OPEN
        ? 0
        : 1;
    case BookingStatus.PAID:
    case BookingStatus.LOCKED:
      return 2;
    case BookingStatus.FINISHED:
      return 3;
    // Cancelled bookings and states unknown here end up behind the finished ones.
    default:
      return 999;
  }
};

/**
 * Compares by character codes, which is also the order in time as long as both dates share one
 * format and zone: "2026-05-04T10:00:00Z" against "2026-05-04T12:00:00Z" gives -1.
 * `sortReservations` passes the later argument first to turn this round.
 */
const compareText = (one: string, other: string) => (one < other ? -1 : Number(one > other));

/** Under way first, then what comes, what was and the rest; among equals the latest start first. */
export const sortReservations = (bookings: QUVABooking[]): QUVABooking[] =>
  [...bookings].sort((one, other) => rankOf(one) - rankOf(other) || compareText(other.startDate, one.startDate));
