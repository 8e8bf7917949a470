import type { GiftCardCheckoutParams, GiftCardDraftItem, GiftCardPaymentParams } from './services/giftCardRecords';

declare module '@/navigation/routeParams' {
  interface RouteParams {
    /** What was put together before the screen was left. */
    GiftCard: { cartItems?: GiftCardDraftItem[] };
    GiftCardShippingMethods: { cartItems: GiftCardDraftItem[] };
    GiftCardShoppingCart: GiftCardCheckoutParams;
    GiftCardPaymentsMethods: GiftCardCheckoutParams;
    GiftCardPayment: GiftCardPaymentParams;
  }
}
