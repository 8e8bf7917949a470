import { FirebaseVantorHubUserProfileTab } from '@/features/deals/services/dealRecords';
import {
  hasScanReceiptsCampaignsWithAccumulator,
  isUserRegisteredInScanReceiptsLevelsCampaign,
} from '@/features/scanReceipts/store/campaigns';
import { getText } from '@/services/useText';
import type { RootState, StoreTask } from '@/store/appStore';
import { ConfigSelectors } from '@/store/config/configSlice';
import { FirebaseScanReceiptsCampaignType, type ScanReceiptsCampaignConfig } from '@/store/data/receiptRecords';

export type ProfileTabKey = (typeof FirebaseVantorHubUserProfileTab)[keyof typeof FirebaseVantorHubUserProfileTab];

export interface ProfileTab {
  key: ProfileTabKey;
  title: string;
}

/** The campaign with prizes at several levels; a centre has one at most. */
export const findLevelsCampaign = (state: RootState): ScanReceiptsCampaignConfig | undefined =>
  ConfigSelectors.scanReceiptsConfig(state)?.campaigns?.find(
    ({ type }) => type === FirebaseScanReceiptsCampaignType.LEVELS,
  );

/** Whether a tab has anything to do with this centre and visitor. */
const tabTests: Record<ProfileTabKey, StoreTask<boolean>> = {
  user_coupons: () => true,
  loyalty_coupons: (_dispatch, getState) =>
    ConfigSelectors.featuresConfig(getState())?.promotional_platform_loyalty_coupons === true,
  scan_receipts_accumulators: hasScanReceiptsCampaignsWithAccumulator(FirebaseScanReceiptsCampaignType.DEFAULT),
  scan_receipts_levels_campaign: (dispatch, getState) =>
    dispatch(isUserRegisteredInScanReceiptsLevelsCampaign(findLevelsCampaign(getState()))),
};

const isTabKey = (key: string): key is ProfileTabKey => Object.hasOwn(tabTests, key);

/** The tabs that the centre lists, in its order, as far as the visitor has a use for them. */
export const listProfileTabs = (): StoreTask<ProfileTab[]> => (dispatch, getState) =>
  (ConfigSelectors.vantorHubUserConfig(getState())?.profile?.tabs ?? [])
    .filter(isTabKey)
    .filter((key) => dispatch(tabTests[key]))
    .map((key) => ({ key, title: getText(getState(), `user_profile_screen_${key}_tab`) }));
