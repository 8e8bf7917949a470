import { navigateScanReceiptsResult } from '@/navigation/navigate';
import { showGenericErrorDialog } from '@/notices/dialogs';
import { underLoading } from '@/notices/underLoading';
import { readCents } from '@/services/money';
import { addPushTag } from '@/services/push';
import type { StoreTask } from '@/store/appStore';
import type { ScanReceiptsCampaignConfig, ScanReceiptsFilledForm } from '@/store/data/receiptRecords';

import { ScanReceiptsStatus } from '../services/scanReceiptRecords';
import { scanReceiptsService } from '../services/scanReceiptsService';
import { storeScanReceiptsUserData } from './startScanReceiptsFlow';

/** Stands in a field for what could not be read. */
export const NOT_READ = '-';

export interface ConfirmedReceipt {
  id: string;
  status: ScanReceiptsStatus.VALIDATED | ScanReceiptsStatus.TO_VERIFY;
  /** As the visitor left the two fields. */
  value: string;
  store: string;
}

/** Whether the campaign has all that it requires of the visitor. */
export const isFormComplete = (
  { form }: ScanReceiptsCampaignConfig,
  { fields, consents }: ScanReceiptsFilledForm,
): boolean =>
  fields.email !== '' &&
  (['name', 'phone', 'vat'] as const).every((name) => {
    const field = form?.fields?.[name];
    return !field?.show || !field.required || fields[name] !== '';
  }) &&
  (form?.consent_items ?? []).every(({ id, required }) => required === false || consents.includes(id));

/** Has a receipt count, or has the centre look at it with what the visitor corrected; then shows how that ended. */
export const confirmReceipt =
  (
    campaign: ScanReceiptsCampaignConfig,
    form: ScanReceiptsFilledForm,
    { id, status, value, store }: ConfirmedReceipt,
  ): StoreTask<Promise<void>> =>
  async (dispatch) => {
    const isForCentre = status === ScanReceiptsStatus.TO_VERIFY;
    const amount = isForCentre ? readCents(value) : undefined;
    const storeName = isForCentre && store.trim() !== NOT_READ ? store.trim() || undefined : undefined;
    const end = await dispatch(
      underLoading(async () => {
        const change = await scanReceiptsService.changeStatus(id, status, amount?.toString(), storeName);
        if (change.isSuccessful && change.data === true) return status;
        // It may have gone through all the same, at this try or an earlier one.
        const { isSuccessful, data } = await scanReceiptsService.fetchInfo(id);
        return isSuccessful ? data?.status : undefined;
      }),
    );
    // The receipt can still be confirmed from the form; a second photograph of it would count as a duplicate.
    if (end === undefined || end === ScanReceiptsStatus.SCANNED) {
      dispatch(showGenericErrorDialog());
      return;
    }
    if (end !== ScanReceiptsStatus.VALIDATED && end !== ScanReceiptsStatus.TO_VERIFY) {
      navigateScanReceiptsResult({ type: 'error', campaignConfig: campaign });
      return;
    }
    const consents = (campaign.form?.consent_items ?? []).map((item) => item.id);
    void storeScanReceiptsUserData(campaign.campaign_id, { ...form, consents });
    addPushTag('dealrewards');
    navigateScanReceiptsResult({
      type: end === ScanReceiptsStatus.TO_VERIFY ? 'success_to_validade' : 'success',
      campaignConfig: campaign,
    });
  };
