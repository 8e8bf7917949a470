import { type Country, DEFAULT_COUNTRY_NAME } from '@/constants/Countries';

const portuguesePlate = /^(?:[0-9A-Za-z]{2}-){2}[0-9A-Za-z]{2}$/;

const isPortuguese = (country?: Country) => country?.name === DEFAULT_COUNTRY_NAME;

/** Without the blanks, dots and dashes that people write between its groups. */
const signsOf = (plate: string): string => plate.replace(/[\s.\-–—]/g, '');

const inPairs = (text: string): string => (signsOf(text).match(/..?/g) ?? []).join('-');

/** Puts the dashes in while a Portuguese plate is typed, and takes them out again; nothing when there is none to move. */
const moveDashes = (former: string, typed: string): string | undefined => {
  const signs = signsOf(typed);
  // No Portuguese plate is as long: in pairs, a Spanish one would pass for another car.
  if (signs.length > 6) return signs;
  const written = typed.replace(/[\s.\-–—]+/g, '-').replace(signs.length === 6 ? /^-|-$/g : /^-/, '');
  if (written !== typed) return signs.length === 6 ? inPairs(signs) : written;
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

/** Whether a plate is too long for the country that is chosen for it. */
export const isPlateFromAbroad = (plate: string, country?: Country): boolean =>
  isPortuguese(country) && signsOf(plate).length > 6;

/** The car park's list of vehicles knows neither blanks nor accents. */
export const cleanVehicleName = (name: string): string =>
  name.replace(/[^0-9A-Za-z!@#$%^&*()_+\-=[\]{};':\\|,.<>/?"]/g, '');
