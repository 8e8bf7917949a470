/*
 * Types the answers of the car park's calls with the back end's snake_case names. Many value types
 * are taken from the app's own records by indexed access or `Pick`, so a changed value type there
 * carries over while the names stay apart. `BillingProfileChanges` goes the other way and holds
 * camelCase edits on their way out.
 */
import type { ParkingSession, VisitorBillingProfile } from '@/store/smartParking/parkingRecords';

/** The records as the back end spells them. */

export interface VisitorLicensePlateDTO {
  uuid: string;
  plate_number: string;
  country_code?: string;
  name?: string;
}

export interface VisitorBillingProfileDTO {
  id?: VisitorBillingProfile['id'];
  uuid?: string;
  profile_type?: VisitorBillingProfile['profileType'];
  default?: boolean;
  name?: string;
  vat_number?: string;
  address?: string | null;
  locality?: string | null;
  postal_code?: string | null;
  country_code?: string;
  email?: string;
  phone_number?: string;
  created_at?: string;
  updated_at?: string;
}

/**
 * The picked fields are spelled alike on both sides; fields whose names differ are declared by
 * hand below and have to be renamed by a mapper.
 */
export interface ParkingSessionDTO extends Pick<
  ParkingSession,
  'uuid' | 'state' | 'amount' | 'payment' | 'invoice' | 'visitor'
> {
  license_plate?: string;
  license_plate_country_code?: string;
  started_at?: string;
  ended_at?: string;
  amount_net?: ParkingSession['amountNet'];
  amount_taxes?: ParkingSession['amountTaxes'];
  rovanta_loyalty_card_discount_amount?: ParkingSession['rovantaDiscountAmount'];
  payment_method?: ParkingSession['paymentMethod'];
  billing_profile?: VisitorBillingProfileDTO | null;
  /**
   * Being `unknown`, the value has to be narrowed before code can use it.
   */
  is_successful?: unknown;
  created_at?: string;
  /** Spelled like this for sessions only. */
  update_at?: string;
}

/** What a visitor can say about an invoice's receiver; an emptied field is null. */
export type BillingProfileChanges = Partial<
  Pick<VisitorBillingProfile, 'name' | 'vatNumber' | 'countryCode' | 'email' | 'phoneNumber' | 'profileType'>
> &
  Partial<Record<'address' | 'locality' | 'postalCode', string | null>>;
