import type { ScanReceiptsCampaignConfig, ScanReceiptsFlow } from '@/store/data/receiptRecords';
import type { UserAccumulator } from '@/store/dealsAndRewards/rewardRecords';

interface LevelsCampaign {
  campaignConfig: ScanReceiptsCampaignConfig;
  userAccumulator: UserAccumulator;
}

declare module '@/navigation/routeParams' {
  interface RouteParams {
    ScanReceiptsOnboarding: ScanReceiptsFlow;
    ScanReceiptsForm: Partial<ScanReceiptsFlow> & {
      /** A picture or file of the receipt, taken for the open form. */
      pictureUri?: string;
      /** MIME type, of files only. */
      type?: string;
    };
    /** What the form has to get back, as it may lie in a tab, where nothing can be handed in later. */
    ScanReceiptsCamera: Partial<ScanReceiptsFlow>;
    ScanReceiptsResult: {
      type: 'success' | 'success_to_validade' | 'error';
      /** That of the receipt; that of the whole app without it. */
      campaignConfig?: ScanReceiptsCampaignConfig;
    };
    ScanReceiptsLevelsCampaign: LevelsCampaign;
    ScanReceiptsLevelsPrizesList: LevelsCampaign;
    ScanReceiptsHistory: { campaignConfig: ScanReceiptsCampaignConfig };
  }
}
