/*
 * Checks the pure rules that turn a deal or coupon into titles, figures, prices and an end date.
 * The `deal` helper wraps a discount in a minimal deal, and the tables run each kind of discount
 * through the title and the figure together. The last test pits a deal against a coupon that
 * differs from it only by `couponId`.
 */
import { type DealOrCoupon, type VantorHubDealDiscountConfiguration } from './dealRecords';
import {
  getDealEnd,
  getDealPrices,
  getDiscountFigure,
  getVantorHubDealTitle,
  isVantorHubDealItem,
  vantorHubDealSoldOut,
} from './dealRules';

/**
 * The cast lets the tests leave out fields that the rules under test do not read.
 */
const deal = (discountConfiguration?: VantorHubDealDiscountConfiguration) =>
  ({ promotionId: 'P1', title: 'Own title', discountConfiguration, isExclusive: false }) as DealOrCoupon;

/**
 * There is deliberately no entry for the absolute discount, whose row below expects an empty
 * title.
 */
const translations = {
  deal_list_item_buy_and_win_prize_title_label: 'Buy {buyingThis}, get {offerThis}!',
  deal_list_item_buy_and_win_value_with_discount_title_label: '{buyingThis} and more',
  deal_list_item_special_title_label: 'Only now: {specialDiscountDescription}',
};

// A missing `discountValue` counts as 0, and a missing `offerThis` leaves its placeholder empty.
// The `$&` row proves that values go in literally, since `String.replace` would read it as a
// pattern.
it.each<[discount: VantorHubDealDiscountConfiguration | undefined, title: string, figure: string]>([
  [undefined, 'Own title', ''],
  [{ discountConfigurationType: 'Percent', discountPercent: 30 }, 'Own title', '30%'],
  [{ discountConfigurationType: 'Value', discountValue: 7.5 }, 'Own title', '€7.5'],
  [{ discountConfigurationType: 'Value' }, 'Own title', '€0'],
  [
    { discountConfigurationType: 'BuyAndWinValueWithDiscount', buyingThis: 'Jeans', valueWithDiscount: 50 },
    'Jeans and more',
    '50%',
  ],
  // The centre has no text for it.
  [{ discountConfigurationType: 'BuyAndWinAbsoluteDiscount', buyingThis: 'Tea', absoluteDiscount: 8 }, '', '€8'],
  [{ discountConfigurationType: 'BuyAndWinPrize', buyingThis: '$& tea' }, 'Buy $& tea, get !', ''],
  [{ discountConfigurationType: 'Special', specialDiscountDescription: '3 for 2' }, 'Only now: 3 for 2', ''],
])('%j is titled "%s" and takes off "%s"', (discount, title, figure) => {
  // Glues the parts together as a label would; a discount without a figure becomes an empty text.
  const shown = getDiscountFigure(deal(discount));
  expect(getVantorHubDealTitle(translations, deal(discount))).toBe(title);
  expect(shown ? `${shown.prefix ?? ''}${shown.figure}${shown.suffix ?? ''}` : '').toBe(figure);
});

// 20 has no decimals and gets "00", 15.9 keeps its single "9", and a missing price is written as
// 0.
it.each([
  [20, 15.9, '20,00', '15,9'],
  [9.99, undefined, '9,99', '0,00'],
])('writes the prices %s and %s', (discountInitialValue, valueWithDiscount, before, now) => {
  const prices = getDealPrices(
    deal({ discountConfigurationType: 'InicialAmountAndPercent', discountInitialValue, valueWithDiscount }),
  );
  expect([prices.before, prices.now].map(({ euros, cents }) => euros + cents)).toEqual([before, now]);
});

it('shows a coupon by its own end, and never as sold out', () => {
  // Both ends lie half an hour before midnight UTC. The expected days 01 and 02 are the UTC ones,
  // where a zone ahead of UTC could already show the next day.
  const times = { endDate: '2026-05-01T23:30:00Z', couponEndDate: '2026-06-02T23:30:00Z' };
  const hubDeal = { ...deal(), ...times, soldOut: true };
  const coupon = { ...hubDeal, couponId: 'C1' };
  expect([hubDeal, coupon].map((item) => [isVantorHubDealItem(item), vantorHubDealSoldOut(item)])).toEqual([
    [true, true],
    [false, false],
  ]);
  expect([hubDeal, coupon].map((item) => getDealEnd(item).slice(0, 2))).toEqual(['01', '02']);
});
