declare module '@/navigation/routeParams' {
  interface RouteParams {
    VantorHubDealsList: { exclusiveChannelId?: string | number };
    VantorHubDealDetails: { data: object; userCouponData?: object };
    WordPressDealDetails: { data: object };
  }
}

export {};
