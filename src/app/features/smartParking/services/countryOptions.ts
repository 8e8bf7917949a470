import { LTR_MARKER_CHAR } from '@/constants/content';
import { Countries, type Country } from '@/constants/Countries';
import type { CountryOption } from '@/notices/baseModalProps';

const optionsWith = (getName: (country: Country) => string): CountryOption[] =>
  Countries.map((country, index) => ({ id: String(index), name: getName(country), country }));

/** For plates and invoices. */
export const countryOptions = optionsWith(({ name }) => name);

/** For mobile numbers. The mark keeps "+" before the digits where a script runs from right to left. */
export const prefixOptions = optionsWith(({ phone_prefix, name }) => `${LTR_MARKER_CHAR}${phone_prefix} (${name})`);

export const findCountry = (code?: string | null): Country | undefined =>
  Countries.find((country) => country.code === code);
