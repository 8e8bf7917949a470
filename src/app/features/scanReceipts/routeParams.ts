declare module '@/navigation/routeParams' {
  interface RouteParams {
    ScanReceiptsOnboarding: { campaignConfig?: object; filledForm?: object };
    ScanReceiptsForm: {
      campaignConfig?: object;
      filledForm?: object;
      /** A picture that was taken for the open form. */
      pictureUri?: string;
      type?: string;
    };
    ScanReceiptsResult: { type: 'success' | 'success_to_validade' | 'error' };
    ScanReceiptsLevelsCampaign: { campaignConfig?: object; userAccumulator?: object };
    ScanReceiptsLevelsPrizesList: { campaignConfig?: object; userAccumulator?: object };
    ScanReceiptsHistory: { campaignConfig?: object };
  }
}

export {};
