import { runFeatureTask } from '@/navigation/featureTasks';
import { navigateScanReceiptsForm } from '@/navigation/navigate';
import type { StoreTask } from '@/store/appStore';
import { ConfigSelectors } from '@/store/config/configSlice';
import type { TabContentConfig } from '@/store/config/remoteConfiguration';
import { useAppSelector } from '@/store/hooks';

/** The receipt campaign of the rewards programme is the one that the third tab names; a centre may have none. */
export const useRewardsCampaign = (): TabContentConfig | undefined => {
  const content = useAppSelector((state) => ConfigSelectors.mainTabs(state)[2]?.content);
  return Array.isArray(content) ? undefined : content;
};

/** Leads to the receipt form of the campaign. */
export const startScanning = (campaign: TabContentConfig): StoreTask<unknown> =>
  runFeatureTask('startScanReceiptsFlow', campaign.campaign_id, false, ({ campaignConfig, filledForm }) =>
    navigateScanReceiptsForm({ campaignConfig, filledForm }),
  );
