import type { UserCoupon } from '@/store/user/userRecords';

export const VantorHubDealStatus = { PUBLISHED: 'Published', SCHEDULED: 'Scheduled' } as const;

/** Only exclusive deals can be saved as coupons. */
export const VantorHubDealType = { IN_STORE: 'InStore', EXCLUSIVE: 'Exclusive', LOYALTY: 'Loyalty' } as const;

/** The hub writes "Inicial" so. */
export const VantorHubDealDiscountConfigurationType = {
  PERCENT: 'Percent',
  VALUE: 'Value',
  INICIAL_AMOUNT_AND_PERCENT: 'InicialAmountAndPercent',
  BUY_AND_WIN_PRIZE: 'BuyAndWinPrize',
  BUY_AND_WIN_VALUE_WITH_DISCOUNT: 'BuyAndWinValueWithDiscount',
  BUY_AND_WIN_ABSOLUTE_DISCOUNT: 'BuyAndWinAbsoluteDiscount',
  SPECIAL: 'Special',
} as const;

/** The tabs of the profile, as the configuration lists them. */
export const FirebaseVantorHubUserProfileTab = {
  USER_COUPONS: 'user_coupons',
  LOYALTY_COUPONS: 'loyalty_coupons',
  SCAN_RECEIPTS_ACCUMULATORS: 'scan_receipts_accumulators',
  SCAN_RECEIPTS_LEVELS_CAMPAIGN: 'scan_receipts_levels_campaign',
} as const;

type ValueOf<Enumeration> = Enumeration[keyof Enumeration];

/** How a discount is expressed; which fields count, the type tells. */
export interface VantorHubDealDiscountConfiguration {
  discountConfigurationType?: ValueOf<typeof VantorHubDealDiscountConfigurationType>;
  discountPercent?: number;
  /** Euros */
  discountValue?: number;
  /** A percentage where something must be bought first, else the new price. */
  valueWithDiscount?: number;
  absoluteDiscount?: number;
  /** The old price. */
  discountInitialValue?: number;
  buyingThis?: string;
  offerThis?: string;
  specialDiscountDescription?: string;
}

/** A deal as the hub sends it; fields beyond these stay in it. */
export interface VantorHubDealDTO {
  promotionId: string | number;
  title?: string;
  type?: ValueOf<typeof VantorHubDealType>;
  /** No coupons are left. */
  soldOut?: boolean;
  storeName?: string;
  images?: { imageUrl?: string }[];
  categories?: { categoryName?: string }[];
  endDate?: string;
  /** HTML, like `longDescription`, which holds the conditions. */
  smallDescription?: string;
  longDescription?: string;
  numberCouponsGenerated?: number;
  discountConfiguration?: VantorHubDealDiscountConfiguration;
}

export interface VantorHubDeal extends VantorHubDealDTO {
  /** Only signed-in visitors may open it. */
  isExclusive: boolean;
}

/** Lists show a visitor's coupons as they show deals. */
export type DealOrCoupon = VantorHubDeal | UserCoupon;

export interface WordPressDealDTO {
  ID?: string | number;
  post_title?: string;
  storegroup_name?: string;
  featured_image?: unknown;
  promotion_end_date?: string;
}

export interface WordPressDealDetailsDTO extends WordPressDealDTO {
  post_content?: string;
  categories?: { name?: string }[] | false;
  post_link?: string;
  post_link_mobile?: string;
}

/** A deal of the centre's site. */
export interface WordPressDeal {
  id: string;
  title?: string;
  storeName?: string;
  image?: string;
  /** ISO 8601 */
  endDate: string;
}

export interface WordPressDealDetails extends WordPressDeal {
  /** HTML */
  description?: string;
  formattedCategories: string;
  shareLink?: string;
  /** The page made for phones. */
  webViewContentUrl?: string;
}
