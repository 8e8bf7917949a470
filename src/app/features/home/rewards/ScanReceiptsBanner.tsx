/*
 * Picks the banner for a receipts campaign by looking up the entry's campaign id in the
 * configuration.
 */
import { ConfigSelectors } from '@/store/config/configSlice';
import { FirebaseScanReceiptsCampaignType } from '@/store/data/receiptRecords';
import { useAppSelector } from '@/store/hooks';

import type { ReceiptBannerProps } from './receiptBannerSizes';
import { ScanReceiptsDefaultBanner } from './ScanReceiptsDefaultBanner';
import { ScanReceiptsLevelsBanner } from './ScanReceiptsLevelsBanner';

/** Leads to a campaign in which receipts count; nothing for one that the centre does not run. */
export const ScanReceiptsBanner = ({ contentConfig }: ReceiptBannerProps) => {
  // Gives undefined when the configuration, its campaigns or a matching id is missing, and the
  // banner then draws nothing.
  const campaign = useAppSelector((state) =>
    ConfigSelectors.scanReceiptsConfig(state)?.campaigns?.find(
      ({ campaign_id: id }) => id === contentConfig.campaign_id,
    ),
  );

  if (!campaign) return null;
  // Every type other than DEFAULT goes to the levels banner, including one added later. Both
  // banners receive the entry and not the campaign found here.
  return campaign.type === FirebaseScanReceiptsCampaignType.DEFAULT ? (
    <ScanReceiptsDefaultBanner contentConfig={contentConfig} />
  ) : (
    <ScanReceiptsLevelsBanner contentConfig={contentConfig} />
  );
};
