export interface MoneyMaskOptions {
  /** Decimals. */
  precision?: number;
  /** Between whole part and decimals. */
  separator?: string;
  /** Between groups of three digits. */
  delimiter?: string;
  /** In front of the amount. */
  unit?: string;
  /** Behind the amount. */
  suffixUnit?: string;
}

const getDigits = (text: string) => text.replace(/\D/g, '');

/** Writes an amount, given as the digits of its smallest unit: "1234" as "12,34€". A text without digits stays. */
export const maskMoney = (
  amount: string | number,
  { precision = 2, separator = ',', delimiter = '.', unit = '', suffixUnit = '' }: MoneyMaskOptions = {},
): string => {
  const digits = getDigits(String(amount));
  if (!digits) return String(amount);

  const significant = digits.replace(/^0+/, '').padStart(precision + 1, '0');
  const whole = significant.slice(0, significant.length - precision);
  const decimals = significant.slice(significant.length - precision);
  const grouped = whole.replace(/\B(?=(\d{3})+$)/g, () => delimiter);
  return `${unit}${grouped}${precision > 0 ? separator + decimals : ''}${suffixUnit}`;
};

/**
 * The cents that an amount in euros stands for as visitors write it: 1234 for "12,34€", 1500 for "15". The last comma or
 * point is the decimal mark when one or two digits follow it; all others stand between groups. Nothing without a digit.
 */
export const readCents = (text: string): number | undefined => {
  const digits = getDigits(text);
  if (!digits) return undefined;
  const decimals = /[.,](\d{1,2})\D*$/.exec(text)?.[1] ?? '';
  return Number(digits + '0'.repeat(2 - decimals.length));
};

/**
 * A number with a fixed count of decimals behind a point, without groups. Halves go away from zero, which the language's
 * own `toFixed` does not do for all: 1.15 is "1.2". `divisor` 100 writes cents as euros.
 */
export const writeAmount = (value: number, decimals: number, divisor = 1): string => {
  const smallest = Math.round(Math.abs(value * 10 ** decimals) / divisor);
  const digits = String(smallest).padStart(decimals + 1, '0');
  const whole = digits.slice(0, digits.length - decimals);
  const sign = value < 0 && smallest > 0 ? '-' : '';
  return `${sign}${whole}${decimals > 0 ? `.${digits.slice(-decimals)}` : ''}`;
};

/** What a field shows after a keystroke turned its former text into `typed`. */
export const maskTypedMoney = (typed: string, former: string, options: MoneyMaskOptions = {}): string => {
  const isDeletion = typed.length < former.length;
  const digits = getDigits(typed);
  // Deleting a sign of the mask means the digit before it.
  const kept = isDeletion && digits === getDigits(former) ? digits.slice(0, -1) : digits;
  // Nothing but zeros is left: the field becomes empty again.
  return isDeletion && Number(kept) === 0 ? '' : maskMoney(kept, options);
};
