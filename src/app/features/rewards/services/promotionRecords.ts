/** A promotion before there is a coupon of it, as the user accounts send it. */
export type RewardPromotionDetails = {
  promotionId: string;
  title?: string;
  storeName?: string;
  /** Of the store in the directory. */
  mktInfoStoreId?: string | number;
  endDate?: string;
  /** Minutes during which a used coupon counts. */
  minutesToExpire?: number;
  /** HTML */
  smallDescription?: string;
};
