/*
 * Answers what the screens and lists need to know about a deal or a coupon: which of the two it
 * is, whether it can be saved, and its title, picture, end, figure and prices. The functions are
 * pure and read hub data through tolerant readers, so a missing field ends in a default or in
 * nothing. Title and figure both start from `discountOf`, whose `discountConfigurationType` picks
 * a row in a table; a type without a row falls back to the deal's own title and to no figure.
 */
import { formatExpiryDate } from '@/services/dates';
import { isRecord, readNumber, readRecords, readText } from '@/services/outsideData';
import { fillPlaceholders } from '@/services/texts';
import type { RootState } from '@/store/appStore';
import { ConfigSelectors } from '@/store/config/configSlice';
import type { UserCoupon } from '@/store/user/userRecords';

import {
  type DealOrCoupon,
  type VantorHubDeal,
  type VantorHubDealDiscountConfiguration,
  VantorHubDealDiscountConfigurationType as Discount,
  VantorHubDealType,
} from './dealRecords';

/**
 * The presence of the key decides, even if its value is undefined.
 */
export const isUserCoupon = (item: DealOrCoupon): item is UserCoupon => 'couponId' in item;

/**
 * A coupon may carry a `promotionId` as well, so that key alone does not prove a deal.
 */
export const isVantorHubDealItem = (item: DealOrCoupon): item is VantorHubDeal =>
  'promotionId' in item && !isUserCoupon(item);

export const vantorHubDealSoldOut = (item: DealOrCoupon): boolean => isVantorHubDealItem(item) && item.soldOut === true;

/** Whether the centre lets visitors save deals as coupons. */
export const canVisitorsSaveDeals = (state: RootState): boolean => {
  // Both flags must be exactly `true`; a configuration that is missing or holds other values keeps
  // saving switched off.
  const features = ConfigSelectors.featuresConfig(state);
  return features?.promotional_platform === true && features.promotional_platform_user === true;
};

/** Whether a deal can be saved as a coupon: `useAppSelector(vantorHubDealCanBeApplied(deal))`. */
export const vantorHubDealCanBeApplied =
  (item: DealOrCoupon) =>
  (state: RootState): boolean =>
    isVantorHubDealItem(item) && item.type === VantorHubDealType.EXCLUSIVE && canVisitorsSaveDeals(state);

/**
 * Anything but a record becomes an empty one, so callers can read fields without checks and find
 * them undefined.
 */
const discountOf = ({ discountConfiguration }: DealOrCoupon): VantorHubDealDiscountConfiguration =>
  isRecord(discountConfiguration) ? discountConfiguration : {};

export const vantorHubDealHasNewPriceLabel = (item: DealOrCoupon): boolean =>
  discountOf(item).discountConfigurationType === Discount.INICIAL_AMOUNT_AND_PERCENT;

/** Discounts that make a title of their own, with the fields that fill its text, in this order. */
const titles = new Map<unknown, { name: string; fields: (keyof VantorHubDealDiscountConfiguration)[] }>([
  [Discount.BUY_AND_WIN_PRIZE, { name: 'buy_and_win_prize', fields: ['buyingThis', 'offerThis'] }],
  [Discount.BUY_AND_WIN_VALUE_WITH_DISCOUNT, { name: 'buy_and_win_value_with_discount', fields: ['buyingThis'] }],
  [Discount.BUY_AND_WIN_ABSOLUTE_DISCOUNT, { name: 'buy_and_win_absolute_discount', fields: ['buyingThis'] }],
  [Discount.SPECIAL, { name: 'special', fields: ['specialDiscountDescription'] }],
]);

/**
 * Takes the discount's translated text where its type has a row in `titles`, else the deal's own
 * title. A special discount described as "3 for 2" with the text "Only now:
 * {specialDiscountDescription}" gives "Only now: 3 for 2".
 */
export const getVantorHubDealTitle = (
  translations: Record<string, unknown> | undefined,
  item: DealOrCoupon,
): string => {
  const discount = discountOf(item);
  const title = titles.get(discount.discountConfigurationType);
  // Percent, value and old-and-new-price discounts end here, as does a deal without a discount.
  if (!title) return readText(item.title) ?? '';
  const values = title.fields.map((field) => [field, readText(discount[field])]);
  return fillPlaceholders(
    readText(translations?.[`deal_list_item_${title.name}_title_label`]),
    Object.fromEntries(values),
  );
};

/**
 * Only the first picture counts; without one the result is undefined.
 */
export const getDealImage = (item: DealOrCoupon): string | undefined =>
  readText(readRecords((item as VantorHubDeal).images)[0]?.imageUrl);

/** The last day of a deal or coupon, as it is shown. */
export const getDealEnd = (item: DealOrCoupon): string =>
  formatExpiryDate(readText(isVantorHubDealItem(item) ? item.endDate : (item as UserCoupon).couponEndDate));

/**
 * A value that cannot be read as a number becomes "0"; 7.5 becomes "7.5", with a point.
 */
const toDecimalText = (value: unknown) => String(readNumber(value) ?? 0);

export interface DiscountFigure {
  figure: string;
  prefix?: string;
  suffix?: string;
}

/**
 * Percentages carry a suffix and amounts in euros a prefix, so a row has one or the other.
 */
const figures = new Map<unknown, { field: keyof VantorHubDealDiscountConfiguration } & Omit<DiscountFigure, 'figure'>>([
  [Discount.PERCENT, { field: 'discountPercent', suffix: '%' }],
  [Discount.VALUE, { field: 'discountValue', prefix: '€' }],
  // A percentage, in spite of its name.
  [Discount.BUY_AND_WIN_VALUE_WITH_DISCOUNT, { field: 'valueWithDiscount', suffix: '%' }],
  [Discount.BUY_AND_WIN_ABSOLUTE_DISCOUNT, { field: 'absoluteDiscount', prefix: '€' }],
]);

/** How much a discount takes off; nothing for one that is told in words. */
export const getDiscountFigure = (item: DealOrCoupon): DiscountFigure | undefined => {
  const discount = discountOf(item);
  const row = figures.get(discount.discountConfigurationType);
  return row && { figure: toDecimalText(discount[row.field]), prefix: row.prefix, suffix: row.suffix };
};

/** A price in two parts, which are drawn in two sizes: "12," and "5". */
export interface PriceParts {
  euros: string;
  cents: string;
}

/**
 * The comma belongs to the euros part. 20 gives "20," and "00", while 15.9 gives "15," and "9", as
 * single decimals are not padded.
 */
const splitPrice = (value: unknown): PriceParts => {
  const [euros, cents] = toDecimalText(value).split('.');
  return { euros: `${euros},`, cents: cents || '00' };
};

/**
 * Meant for deals that pass `vantorHubDealHasNewPriceLabel`; for others `valueWithDiscount` may be
 * a percentage, and missing prices come out as "0," and "00".
 */
export const getDealPrices = (item: DealOrCoupon): { before: PriceParts; now: PriceParts } => {
  const { discountInitialValue, valueWithDiscount } = discountOf(item);
  return { before: splitPrice(discountInitialValue), now: splitPrice(valueWithDiscount) };
};
