export const CARD_NUMBER_LENGTH = 13;

const hasCardPrefix = (number: string): boolean => /^(185|225)/.test(number);

export const validCardNumber = (number: string): boolean =>
  number.length === CARD_NUMBER_LENGTH && hasCardPrefix(number);

/**
 * The text under a field for the card's number; nothing while the number may still become right. A wrong start tells
 * from the third figure on; `errorHint` is what a request for the number has brought.
 */
export const findCardNumberHint = (number: string, errorHint: string, prefixHint: string): string | undefined =>
  number.length > 2 && !hasCardPrefix(number) ? prefixHint : errorHint || undefined;
