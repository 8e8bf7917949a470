/** What the reservable-services back end sends and takes. Everything may be missing. */

export interface VisitorDTO {
  uuid: string;
  email: string;
  phone_number?: string;
}

export interface ServiceDTO {
  id: number;
  shopping_center: { lumo_id?: string | number; name?: string };
  service_type: 'parking' | 'lock';
  /** "free", whatever its name says. */
  is_free: string;
  slot_cost?: number;
  slot_duration?: number;
  vat?: number;
  extra_info?: { exclusive_channel_id?: string | number | null; additional_price_value?: string | null } | null;
}

export interface ZoneDTO {
  id: number;
  name: string;
  service: ServiceDTO;
}

export interface UnitDTO {
  id: number;
  name: string;
  status?: string;
  in_service?: boolean;
  remote_id?: string | number;
  map_id?: string | null;
  zone: ZoneDTO;
}

export interface UnitSlotDTO {
  /** "HH:mm:ss" in UTC */
  slot_start: string;
  duration: number;
  available_bookings?: number;
}

export interface DeviceInteractionDTO {
  created_at: string;
  device_type?: string;
  interaction_type: string;
}

export interface BookingDTO {
  uuid: string;
  unit: UnitDTO;
  visitor: VisitorDTO;
  payment_method?: string;
  payment_params?: { coupon_code?: string; phone_number?: string };
  invoice_name?: string;
  invoice_vat_number?: string;
  invoice_address?: string;
  invoice_locality?: string;
  invoice_postal_code?: string;
  invoice_country_code?: string;
  invoice_email?: string;
  invoice_phone_number?: string;
  start_date: string;
  end_date: string;
  state: string;
  amount?: number;
  last_device_interaction?: DeviceInteractionDTO | null;
}

/** What a booking costs; the back end's names are kept. */
export interface QUVACostEstimate {
  amount: number;
  amount_net?: number;
  vat_rate?: number;
  amount_taxes?: number;
}

/** Whether a coupon may pay a booking. */
export interface QUVACouponValidation {
  usable?: boolean;
}

/** The invoice file, as the back end sends it. */
export interface QUVAInvoiceDocument {
  document?: unknown;
}

/** What a booking asks for. Absent members are not sent. */
export interface QUVABookingRequest {
  visitor_uuid: string;
  unit_id: number;
  /** ISO 8601 in UTC */
  start_date: string;
  end_date: string;
  /** "mbway" for free services too. */
  payment_method: 'mbway' | 'coupon';
  payment_params: { phone_number: string } | { coupon_code: string };
  invoice_name?: string;
  invoice_vat_number?: string;
  invoice_address?: string;
  invoice_postal_code?: string;
  invoice_locality?: string;
  invoice_country_code?: string;
  invoice_email?: string;
  invoice_phone_number?: string;
}

/** Who a visitor is to this back end. */
export interface VisitorIdentity {
  email: string;
  /** With its dialling prefix. */
  phoneNumber: string;
  /** The visitor's id on the platform. */
  externalId: string | number;
}

/** A time at which a unit can be booked, the same on each day that has it. */
export interface QUVAUnitSlot {
  /** "HH:mm:ss" in UTC */
  startDate: string;
  /** Minutes */
  duration: number;
  /** Places that are left. */
  availableBookings?: number;
}

/** The slot of a certain unit, whose id it carries. */
export type QUVAUnitSlotOfUnit = QUVAUnitSlot & { id: number };

/** Days of a unit, "YYYY-MM-DD"; the entry with id 0 stands for all units together. */
export interface QUVAUnitDays {
  id: number;
  dates: string[];
}

/** Which days of a unit are asked for. */
export enum AvailabilityType {
  ALL = 'all',
  FREE = 'free',
}

/** The back end's own kinds of service: they tell how a booking is opened. */
export enum QUVAServiceType {
  PARKING = 'parking',
  LOCK = 'lock',
}

export enum QUVAPaymentType {
  FREE = 'free',
  PAID = 'paid',
}

export enum QUVADeviceInteractionType {
  OPEN = 'open',
}

/** States of a booking that decide something; there are others. */
export enum BookingStatus {
  PAID = 'paid',
  LOCKED = 'locked',
  STARTED = 'started',
  FINISHED = 'finished',
  CANCELED = 'canceled',
}
