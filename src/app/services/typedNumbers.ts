import { Countries, type Country, DEFAULT_COUNTRY_PREFIX } from '@/constants/Countries';

/** Where several countries share a prefix, the one that most of its numbers come from. */
const mainCountryCodes = ['US', 'GB', 'FI', 'AU', 'RU', 'MA', 'NZ'];

const isMain = ({ code }: Country) => mainCountryCodes.includes(code);

const findCountryOf = (number: string): Country | undefined => {
  const found = Countries.filter(({ phone_prefix: prefix }) => prefix !== '' && number.startsWith(prefix));
  // "+1684" is more exact than "+1".
  const longest = Math.max(...found.map(({ phone_prefix: prefix }) => prefix.length));
  const exact = found.filter(({ phone_prefix: prefix }) => prefix.length === longest);
  return exact.find(isMain) ?? exact[0];
};

/** How many figures a number has without its prefix, where that is known. */
export const phoneNumberLimit = (prefix?: string): number | undefined =>
  prefix === DEFAULT_COUNTRY_PREFIX ? 9 : undefined;

const figuresOf = (written: string) => written.replace(/\D/g, '');

export interface TypedPhoneNumber {
  /** Its figures, without the prefix. */
  number: string;
  /** Given when the number has the prefix of another country. */
  country?: Country;
}

/**
 * Reads a number as people keep it: "+351 912-345-678" and "00351912345678" are the "912345678" of a field that has the
 * prefix already. Nothing comes back as long as a prefix is not that of a country.
 */
export const readPhoneNumber = (typed: string, prefix = ''): TypedPhoneNumber | undefined => {
  const written = typed.replace(/[^\d+]/g, '').replace(/^00/, '+');
  if (written.startsWith('+')) {
    if (prefix !== '' && written.startsWith(prefix)) return { number: figuresOf(written.slice(prefix.length)) };
    const country = findCountryOf(written);
    return country && { number: figuresOf(written.slice(country.phone_prefix.length)), country };
  }
  const number = figuresOf(written);
  const limit = phoneNumberLimit(prefix);
  // Some phones suggest the prefix without its "+".
  const hasBarePrefix = limit !== undefined && number.length === prefix.length - 1 + limit;
  return { number: hasBarePrefix && `+${number}`.startsWith(prefix) ? number.slice(-limit) : number };
};

/** A tax number without the blanks, dots and dashes that group it, and without "PT" where only figures fit. */
export const readTaxNumber = (typed: string, limit = Infinity): string => {
  const written = typed.replace(/[\s.\-–]/g, '');
  return written.length > limit ? written.replace(/^[a-z]{2}(?=\d)/i, '') : written;
};

/** What a field takes that has room for so many characters. A full one takes no more, wherever its cursor stands. */
export const fitInto = (limit = Infinity, before: string, next: string): string => {
  if (next.length <= limit) return next;
  return before.length === limit && next.length === limit + 1 ? before : next.slice(0, limit);
};
