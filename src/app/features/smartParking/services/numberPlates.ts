import { type Country, DEFAULT_COUNTRY_NAME } from '@/constants/Countries';

const portuguesePlate = /^(?:[0-9A-Za-z]{2}-){2}[0-9A-Za-z]{2}$/;

const isPortuguese = (country?: Country) => country?.name === DEFAULT_COUNTRY_NAME;

const inPairs = (text: string): string => (text.replace(/[\s-]/g, '').match(/..?/g) ?? []).join('-');

/** Puts the dashes in while a Portuguese plate is typed, and takes them out again; nothing when there is none to move. */
const moveDashes = (former: string, typed: string): string | undefined => {
  if ((typed.length === 2 || typed.length === 5) && typed.length > former.length) return `${typed}-`;
  return typed.length === 3 || typed.length === 6 ? inPairs(typed) : undefined;
};

/** What the plate's field shows after an edit: "AB12CD" typed sign by sign reads AB-12-CD. */
export const shapePlate = (former: string, typed: string, country?: Country): string =>
  (isPortuguese(country) ? moveDashes(former, typed) : undefined) ?? typed;

/** The same for a form that takes nothing but letters, digits and dashes. */
export const shapePlainPlate = (former: string, typed: string, country?: Country): string =>
  (isPortuguese(country) ? moveDashes(former, typed) : undefined) ?? typed.replace(/[^0-9A-Za-z-]/g, '');

const bare = (plate: string): string => plate.replace(/[\s-]/g, '').toUpperCase();

/** However they are written: "ab12cd" is AB-12-CD. */
export const isSamePlate = (one: string, other: string): boolean => bare(one) === bare(other);

/** Three pairs for a Portuguese plate; of other countries the back end alone knows the rule. */
export const correctNumberPlate = (plate: string, country?: Country): boolean =>
  !isPortuguese(country) || portuguesePlate.test(plate);

/** The car park's list of vehicles knows neither blanks nor accents. */
export const cleanVehicleName = (name: string): string =>
  name.replace(/[^0-9A-Za-z!@#$%^&*()_+\-=[\]{};':\\|,.<>/?"]/g, '');
