interface GiftCardDeliveryParams {
  cartItems?: object[];
  sendOtherAddress?: boolean;
  otherAddress?: { city?: string; street?: string; zipCode?: string };
  shippingName?: string;
  shippingEmail?: string;
  shippingNif?: string;
  shippingMobilePhone?: string;
}

declare module '@/navigation/routeParams' {
  interface RouteParams {
    GiftCardShippingMethods: { cartItems?: object[] };
    GiftCardShoppingCart: GiftCardDeliveryParams;
    GiftCardPaymentsMethods: GiftCardDeliveryParams;
    GiftCardPayment: {
      data?: object;
      mbWayPhoneNumber?: string;
      mbWayPrefixPhoneNumber?: string;
      mbWayPaymentMethod?: boolean;
      giftCardCost?: number;
    };
  }
}

export {};
