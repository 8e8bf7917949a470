/*
 * Translates between the back end's records, with their snake_case names, and the ones the app
 * keeps in camelCase. Plates, billing profiles and sessions come in, and only changes to a billing
 * profile go out. A session carries its billing profile inside and hands it to the same mapper
 * that serves a profile on its own.
 */
import type { ParkingSession, VisitorBillingProfile, VisitorLicensePlate } from '@/store/smartParking/parkingRecords';

import type {
  BillingProfileChanges,
  ParkingSessionDTO,
  VisitorBillingProfileDTO,
  VisitorLicensePlateDTO,
} from './parkingRecords';

/** Values stay as they are sent: amounts are shown like that, and texts are compared. */

export const mapLicensePlate = (plate: VisitorLicensePlateDTO): VisitorLicensePlate => ({
  uuid: plate.uuid,
  plateNumber: plate.plate_number,
  countryCode: plate.country_code,
  name: plate.name,
});

/**
 * A null address, locality or postal code becomes undefined, which toBillingForm shows as an empty
 * text. On the way back toProfileChanges turns that empty text into null again.
 */
export const mapBillingProfile = (profile: VisitorBillingProfileDTO): VisitorBillingProfile => ({
  id: profile.id,
  uuid: profile.uuid,
  profileType: profile.profile_type,
  default: profile.default,
  name: profile.name,
  vatNumber: profile.vat_number,
  address: profile.address ?? undefined,
  locality: profile.locality ?? undefined,
  postalCode: profile.postal_code ?? undefined,
  countryCode: profile.country_code,
  email: profile.email,
  phoneNumber: profile.phone_number,
  createdAt: profile.created_at,
  updatedAt: profile.updated_at,
});

/** Fields that are not set are left out of the request, null empties a field. */
export const mapBillingProfileChanges = (profile: BillingProfileChanges) => ({
  name: profile.name,
  vat_number: profile.vatNumber,
  address: profile.address,
  locality: profile.locality,
  postal_code: profile.postalCode,
  country_code: profile.countryCode,
  email: profile.email,
  phone_number: profile.phoneNumber,
  profile_type: profile.profileType,
});

/**
 * Times stay texts, since the history filter cuts the day off before the "T" and getElapsed reads
 * them as UTC. A null payment becomes undefined, and a finished stay without one passes as paid in
 * the history. The billing profile is checked first because its mapper reads the fields at once
 * and would throw on null.
 */
export const mapParkingSession = (session: ParkingSessionDTO): ParkingSession => ({
  uuid: session.uuid,
  state: session.state,
  licensePlate: session.license_plate,
  licensePlateCountryCode: session.license_plate_country_code,
  startedAt: session.started_at,
  endedAt: session.ended_at,
  amount: session.amount,
  amountNet: session.amount_net,
  amountTaxes: session.amount_taxes,
  rovantaDiscountAmount: session.rovanta_loyalty_card_discount_amount,
  payment: session.payment ?? undefined,
  paymentMethod: session.payment_method ?? undefined,
  billingProfile: session.billing_profile ? mapBillingProfile(session.billing_profile) : undefined,
  invoice: session.invoice,
  visitor: session.visitor,
  isSuccessful: session.is_successful,
  createdAt: session.created_at,
  updatedAt: session.update_at,
});
