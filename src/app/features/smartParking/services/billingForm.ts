import { type Country, DEFAULT_COUNTRY_CODE, DEFAULT_COUNTRY_NAME } from '@/constants/Countries';
import type { ProfileType } from '@/store/quva/paymentTypes';
import type { VisitorBillingProfile } from '@/store/smartParking/parkingRecords';

import { findCountry } from './countryOptions';
import type { BillingProfileChanges } from './parkingRecords';

/** One receiver of invoices as the form holds it. */
export interface BillingForm {
  name: string;
  email: string;
  /** Tax number */
  nif: string;
  address: string;
  postalCode: string;
  /** Town */
  district: string;
  country?: Country;
  isDefault: boolean;
}

export const toBillingForm = (profile?: VisitorBillingProfile): BillingForm => ({
  name: profile?.name ?? '',
  email: profile?.email ?? '',
  nif: profile?.vatNumber ?? '',
  address: profile?.address ?? '',
  postalCode: profile?.postalCode ?? '',
  district: profile?.locality ?? '',
  country: findCountry(profile ? profile.countryCode : DEFAULT_COUNTRY_CODE),
  isDefault: profile?.default === true,
});

export const toProfileChanges = (form: BillingForm, profileType: `${ProfileType}`): BillingProfileChanges => ({
  name: form.name,
  email: form.email.trim(),
  vatNumber: form.nif,
  address: form.address || null,
  postalCode: form.postalCode || null,
  locality: form.district || null,
  countryCode: form.country?.code ?? '',
  profileType,
});

export const isBillingFormFilled = ({ name, email, nif, country }: BillingForm): boolean =>
  name !== '' && email !== '' && nif !== '' && country !== undefined;

/** Puts the dash of a Portuguese postal code in while it is typed, and takes it out again: 4050-123. */
export const shapePostalCode = (former: string, typed: string, country?: Country): string => {
  if (country?.name !== DEFAULT_COUNTRY_NAME) return typed;
  // Who types the dash as well finds it there already.
  if (typed.endsWith('--')) return typed.slice(0, -1);
  if (typed.length === 4 && typed.length > former.length) return `${typed}-`;
  if (typed.length !== 5) return typed;
  return (typed.replace(/[\s-]/g, '').match(/.{1,4}/g) ?? []).join('-');
};

/** A postal code without the dash that was put in before its country was chosen; nothing when there is none to take out. */
export const takeOutPostalDash = (postalCode: string): string | undefined =>
  /^\d{4}-\d?$/.test(postalCode) ? postalCode.replace('-', '') : undefined;
