import type { GiftCardCheckoutParams, GiftCardDraftItem, GiftCardPaymentParams } from './services/giftCardRecords';

declare module '@/navigation/routeParams' {
  interface RouteParams {
    GiftCardShippingMethods: { cartItems: GiftCardDraftItem[] };
    GiftCardShoppingCart: GiftCardCheckoutParams;
    GiftCardPaymentsMethods: GiftCardCheckoutParams;
    GiftCardPayment: GiftCardPaymentParams;
  }
}
