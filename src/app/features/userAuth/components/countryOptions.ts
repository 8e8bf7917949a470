import { Countries, type Country } from '@/constants/Countries';
import type { CountryOption } from '@/notices/baseModalProps';

/** The list of the country picker. `getName` says how an option reads as one text. */
export const getCountryOptions = (getName: (country: Country) => string = ({ name }) => name): CountryOption[] =>
  Countries.map((country, index) => ({ id: String(index), name: getName(country), country }));
