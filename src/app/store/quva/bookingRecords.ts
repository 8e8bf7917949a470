export interface QUVAVisitor {
  uuid: string;
  email: string;
  /** Dialling prefix and number in one text. */
  phoneNumber?: string;
  /** Kept with the visitor of the last booking when they opted in. */
  newsletter?: boolean;
}

export interface QUVAShoppingCenter {
  lumoId?: string | number;
  name?: string;
}

export interface QUVAService {
  id: number;
  shoppingCenter: QUVAShoppingCenter;
  type: 'parking' | 'lock';
  paymentType: 'free' | 'paid';
  slotCost?: number;
  /** Minutes */
  slotDuration?: number;
  vat?: number;
  exclusiveChannelId?: string | number;
  extraPriceValue: string;
}

export interface QUVAZone {
  id: number;
  name: string;
  service: QUVAService;
  availableUnits: number;
}

export interface QUVAUnit {
  id: number;
  name: string;
  status?: string;
  inService?: boolean;
  remoteId?: string | number;
  /** For parking spots the id of the code on their pillar. */
  mapId?: string;
  zone: QUVAZone;
  isAvailable: boolean;
}

export interface QUVADeviceInteraction {
  createdAt: string;
  deviceType?: string;
  interactionType: string;
}

export interface QUVABooking {
  uuid: string;
  unit: QUVAUnit;
  visitor: QUVAVisitor;
  paymentMethod?: string;
  paymentParams?: { coupon_code?: string; phone_number?: string };
  invoiceName?: string;
  invoiceVat?: string;
  invoiceAddress?: string;
  invoiceLocality?: string;
  invoicePostalCode?: string;
  invoiceCountry?: string;
  invoiceEmail?: string;
  invoicePhoneNumber?: string;
  /** ISO 8601 */
  startDate: string;
  endDate: string;
  /** "paid", "locked", "started", "finished", "canceled" or another state of the back end */
  state: string;
  amount?: number;
  lastDeviceInteraction?: QUVADeviceInteraction;
}

/** Invoice data of the last booking that asked for one. */
export interface QUVAInvoiceData {
  name?: string;
  vat?: string;
  address?: string;
  postalCode?: string;
  city?: string;
  country?: string;
}

/** Notification id to booking uuid, one entry a scheduled reminder. */
export type QUVANotificationsMap = Record<string, string>;

/** How far the reminders of a booking have come that was made on this phone. */
export interface QUVAReminderNote {
  /** ISO 8601; afterwards nothing is left to remind of. */
  endDate: string;
  /** Notification ids; an empty one where there is nothing to remind of. What is missing is still to be planned. */
  planned: { reminder_start?: string; will_start?: string; will_end?: string };
}

/** A booking that the visitor was already asked about. */
export interface AskedReservation {
  uuid: string;
}
