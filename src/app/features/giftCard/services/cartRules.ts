import { type GiftCardDraftItem, PackageKind } from './giftCardRecords';

const LEAST_AMOUNT = 25;
const MOST_AMOUNT = 2500;

export const newLine: GiftCardDraftItem = { quantity: 0, amount: '', kindOfPackage: PackageKind.TRADITIONAL };

/** The whole euros that an entry begins with; no number without any. */
export const readAmount = (amount: string): number => parseInt(amount, 10);

/** Whether an amount lies outside of what a card can hold; one that is still to come does not. */
export const isAmountOutOfRange = (amount: string): boolean => {
  const euros = readAmount(amount);
  return euros < LEAST_AMOUNT || euros > MOST_AMOUNT;
};

export const isCartComplete = (cart: readonly GiftCardDraftItem[]): boolean =>
  cart.every(
    ({ quantity, amount }) => quantity > 0 && !Number.isNaN(readAmount(amount)) && !isAmountOutOfRange(amount),
  );

/** The cart with another value in one of its lines. */
export const changeLine = <Line extends object>(
  cart: readonly Line[],
  position: number,
  change: Partial<Line>,
): Line[] => cart.map((line, index) => (index === position ? { ...line, ...change } : line));

export const removeLine = <Line>(cart: readonly Line[], position: number): Line[] =>
  cart.filter((_, index) => index !== position);
