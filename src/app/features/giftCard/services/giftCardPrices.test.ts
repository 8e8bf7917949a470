/*
 * Checks the sums in cents together with the two ways of writing them, for whole orders and for a
 * single line.
 */
import { priceLine, priceOrder, writePrice, writeShortPrice } from './giftCardPrices';

const line = (amount: number, quantity: number, kindOfPackage = 1) => ({ amount, quantity, kindOfPackage });

// Shipped, three cards of 25 euros make 7500 + 300 + 350 = 8150 cents. An emptied line adds
// neither fees nor VAT.
test.each([
  ['picked up', [line(25, 3)], false, '78,00', '78', '0,69'],
  ['shipped', [line(25, 3)], true, '81,50', '81,5', '0,69'],
  ['in a premium box', [line(50, 2, 4)], true, '108,50', '108,5', '0,46'],
  ['of two kinds', [line(2500, 1, 4), line(25, 1)], false, '2528,50', '2528,5', '0,46'],
  ['with a line that was emptied', [line(50, 1), line(100, 0, 4)], false, '51,00', '51', '0,23'],
  ['empty', [line(50, 0)], false, '0,00', '0', '0,00'],
])('an order %s', (_name, cart, isShipped, total, shortTotal, vat) => {
  const prices = priceOrder(cart, isShipped);
  expect([writePrice(prices.total), writeShortPrice(prices.total), writePrice(prices.vat)]).toEqual([
    total,
    shortTotal,
    vat,
  ]);
});

// The subtotal leaves shipping out, because that fee belongs to the order.
test('the rows of a line', () => {
  expect(priceLine(line(50, 2, 4))).toEqual({ cards: 10000, fees: 200, boxes: 300, subtotal: 10500 });
});
