declare module '@/navigation/routeParams' {
  interface RouteParams {
    UserPromotionsWallet: { tab?: string | number };
    PromotionDetails: {
      promotionId?: string | number;
      fromWallet?: boolean;
      missionId?: string | number;
      rewardId?: string | number;
      isRovanta?: boolean;
      emissionDate?: string;
    };
    PromotionQRCodeScan: {
      data?: object;
      code?: string;
      externalCode?: string;
      externalCouponImage?: string;
      useRewardDateTime?: string;
    };
    LevelUp: { level?: string | number | object };
  }
}

export {};
