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
  email: form.email,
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
  if (typed.length === 4 && typed.length > former.length) return `${typed}-`;
  if (typed.length !== 5) return typed;
  return (typed.replace(/[\s-]/g, '').match(/.{1,4}/g) ?? []).join('-');
};
