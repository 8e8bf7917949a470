interface ShopkeeperCameraParams {
  couponCode?: string;
  /** A code read before comes under the name that the flow gave it. */
  [codeName: string]: unknown;
}

declare module '@/navigation/routeParams' {
  interface RouteParams {
    LoyaltyCouponDetails: { data: object };
    LoyaltyShopkeeperRedeemCamera: ShopkeeperCameraParams;
    LoyaltyShopkeeperSwapCamera: ShopkeeperCameraParams;
    LoyaltyShopkeeperEnterQRCode: {
      navRouteAfterFlow?: string;
      navRouteParamAfterFlow?: string;
      firstCouponCode?: string;
    };
    LoyaltyShopkeeperResult: { image: 'redeem_success' | 'swap_success' | 'error'; title?: string };
  }
}

export {};
