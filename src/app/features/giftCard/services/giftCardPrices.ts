import { maskMoney } from '@/services/money';

import { type GiftCardCartItem, PackageKind } from './giftCardRecords';

/** All in cents. */
const CARD_FEE = 100;
const PREMIUM_BOX_FEE = 150;
const SHIPPING_FEE = 350;
/** Only the card fees are taxed, with 23 %. */
const VAT_OF_CARD = 23;

/** What a line costs, by the rows in which it is shown. */
export const priceLine = ({ amount, quantity, kindOfPackage }: GiftCardCartItem) => {
  const cards = amount * 100 * quantity;
  const fees = CARD_FEE * quantity;
  const boxes = kindOfPackage === PackageKind.PREMIUM ? PREMIUM_BOX_FEE * quantity : 0;
  return { cards, fees, boxes, subtotal: cards + fees + boxes };
};

export const countCards = (cartItems: readonly GiftCardCartItem[]): number =>
  cartItems.reduce((sum, { quantity }) => sum + quantity, 0);

export const priceOrder = (cartItems: readonly GiftCardCartItem[], isShipped: boolean) => ({
  total: cartItems.reduce((sum, line) => sum + priceLine(line).subtotal, isShipped ? SHIPPING_FEE : 0),
  vat: VAT_OF_CARD * countCards(cartItems),
});

/** 10850 cents are "108,50". */
export const writePrice = (cents: number): string => maskMoney(cents, { delimiter: '' });

/** 10850 cents are "108,5", 5200 are "52". */
export const writeShortPrice = (cents: number): string => String(cents / 100).replace('.', ',');
