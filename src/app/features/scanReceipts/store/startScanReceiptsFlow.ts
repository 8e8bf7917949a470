import { navigateScanReceiptsOnboarding } from '@/navigation/navigate';
import type { StoreTask } from '@/store/appStore';
import { ConfigSelectors } from '@/store/config/configSlice';
import type {
  ScanReceiptsCampaignConfig,
  ScanReceiptsFilledForm,
  ScanReceiptsFlow,
  ScanReceiptsParticipatedCampaignsMap,
} from '@/store/data/receiptRecords';
import { LocalStorage } from '@/store/storage/LocalStorage';
import { attempt } from '@/store/storage/storedValues';
import type { User } from '@/store/user/userRecords';
import { UserSelectors } from '@/store/user/userSlice';

/**
 * The form of the receipt before, made ready for this campaign and visitor. The device may have changed hands: what the
 * account lacks stays empty, or the receipt would count for somebody else.
 */
export const prepareForm = (
  { campaign_id: campaignId, form }: ScanReceiptsCampaignConfig,
  user: User | undefined,
  stored: ScanReceiptsFilledForm | null,
  participated: ScanReceiptsParticipatedCampaignsMap | null,
): ScanReceiptsFilledForm => {
  const known = stored?.fields;
  const own = { email: user?.email ?? '', name: user?.fullName ?? '', phone: user?.phoneNumber ?? '' };
  const termsVersion = form?.terms_version;
  const isSameTerms = participated?.[campaignId] === true && stored?.terms_version === termsVersion;
  return {
    fields: {
      ...(user || !known ? own : { email: known.email, name: known.name, phone: known.phone }),
      vat: known?.vat ?? '',
    },
    consents: isSameTerms
      ? (stored?.consents ?? []).filter((given) => form?.consent_items?.some(({ id }) => id === given))
      : [],
    terms_version: termsVersion,
  };
};

/** Every way into a campaign. `onReady` opens the form; with the introduction first, that one leads on to it. */
export const startScanReceiptsFlow =
  (campaignId: string, showOnboarding: boolean, onReady: (flow: ScanReceiptsFlow) => void): StoreTask<Promise<void>> =>
  async (_dispatch, getState) => {
    const campaignConfig = ConfigSelectors.scanReceiptsConfig(getState())?.campaigns?.find(
      ({ campaign_id: id }) => id === campaignId,
    );
    if (!campaignConfig) return;
    const [stored, participated] = await Promise.all([
      LocalStorage.getScanReceiptsFilledForm(),
      LocalStorage.getScanReceiptsParticipatedCampaignsMap(),
    ]);
    const user = UserSelectors.user(getState());
    if (campaignConfig.login_required !== true && !user) return;
    const flow = { campaignConfig, filledForm: prepareForm(campaignConfig, user, stored, participated) };
    if (showOnboarding) navigateScanReceiptsOnboarding(flow);
    else onReady(flow);
  };

/** Remembers who took part, for the next receipt. */
export const storeScanReceiptsUserData = async (campaignId: string, form: ScanReceiptsFilledForm): Promise<void> => {
  void attempt(LocalStorage.storeScanReceiptsFilledForm(form));
  await LocalStorage.updateScanReceiptsParticipatedCampaignsMap((participated) => ({
    ...participated,
    [campaignId]: true,
  }));
};
