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

/** The number that a masked text stands for: 12.34 for "12,34€". */
export const unmaskMoney = (text: string, { precision = 2 }: MoneyMaskOptions = {}): number =>
  Number(getDigits(text)) / 10 ** precision;

/** What a field shows after a keystroke turned its former text into `typed`. */
export const maskTypedMoney = (typed: string, former: string, options: MoneyMaskOptions = {}): string => {
  const isDeletion = typed.length < former.length;
  const digits = getDigits(typed);
  // Deleting a sign of the mask means the digit before it.
  const kept = isDeletion && digits === getDigits(former) ? digits.slice(0, -1) : digits;
  // Nothing but zeros is left: the field becomes empty again.
  return isDeletion && Number(kept) === 0 ? '' : maskMoney(kept, options);
};
