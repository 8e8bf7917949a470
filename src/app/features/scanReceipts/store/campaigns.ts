import { navigateScanReceiptsForm, navigateUserAuthLogin } from '@/navigation/navigate';
import { navigationCallbackTo } from '@/navigation/navigationCallback';
import { hideDialog, showMessageDialog } from '@/notices/dialogs';
import { getText } from '@/services/useText';
import type { RootState, StoreTask } from '@/store/appStore';
import { ConfigSelectors } from '@/store/config/configSlice';
import type { ScanReceiptsCampaignConfig } from '@/store/data/receiptRecords';
import type { AccumulatorLevel, UserAccumulator } from '@/store/dealsAndRewards/rewardRecords';
import { UserSelectors } from '@/store/user/userSlice';

import { startScanReceiptsFlow } from './startScanReceiptsFlow';

/** Whether visitors collect something with their receipts, in a campaign of this type where one is given. */
export const hasScanReceiptsCampaignsWithAccumulator =
  (type?: string): StoreTask<boolean> =>
  (_dispatch, getState) =>
    Boolean(
      ConfigSelectors.scanReceiptsConfig(getState())?.campaigns?.some(
        (campaign) =>
          campaign.login_required === true &&
          Boolean(campaign.accumulator) &&
          (type === undefined || campaign.type === type),
      ),
    );

export const isUserRegisteredInScanReceiptsLevelsCampaign =
  (campaign?: ScanReceiptsCampaignConfig): StoreTask<boolean> =>
  (_dispatch, getState) =>
    Boolean(campaign?.accumulator) &&
    UserSelectors.accumulators(getState()).some(({ type }) => type === campaign?.accumulator);

/** Invites a guest to sign in, and to scan a receipt right after. */
export const showRegisterToScanReceiptsDialog = (): StoreTask<void> => (dispatch, getState) => {
  const text = (key: string) => getText(getState(), key);
  const signIn = () => {
    dispatch(hideDialog());
    navigateUserAuthLogin(navigationCallbackTo('scan_receipts'));
  };
  dispatch(
    showMessageDialog(
      text('register_to_scan_receipts_dialog_title_label'),
      text('register_to_scan_receipts_dialog_description_label'),
      text('register_to_scan_receipts_dialog_button'),
      signIn,
    ),
  );
};

/** What the visitor has collected in a campaign: of several missions the newest, which stands last. */
export const findCampaignAccumulator = (
  state: RootState,
  campaign?: ScanReceiptsCampaignConfig,
): UserAccumulator | undefined =>
  UserSelectors.scanReceiptsAccumulators(state)
    .filter(({ type }) => Boolean(campaign?.accumulator) && type === campaign?.accumulator)
    .at(-1);

/** The level that the visitor is collecting for; behind the last one that last one, and none without levels. */
export const getScanReceiptsUserCurrentLevel = ({
  levels,
  balance,
}: Pick<UserAccumulator, 'levels' | 'balance'>): AccumulatorLevel | undefined =>
  levels?.find(({ limit }) => limit > balance) ?? levels?.at(-1);

/** The campaign that the third tab names: that of the whole app. A centre may have none. */
export const findAppCampaign = (state: RootState): ScanReceiptsCampaignConfig | undefined => {
  const content = ConfigSelectors.mainTabs(state)[2]?.content;
  const campaignId = Array.isArray(content) ? undefined : content?.campaign_id;
  return ConfigSelectors.scanReceiptsConfig(state)?.campaigns?.find(
    ({ campaign_id: id }) => campaignId !== undefined && id === campaignId,
  );
};

/** Leads to the form, or to the campaign's introduction first. */
export const scanReceipt = (campaignId: string, showOnboarding = false): StoreTask<Promise<void>> =>
  startScanReceiptsFlow(campaignId, showOnboarding, navigateScanReceiptsForm);
