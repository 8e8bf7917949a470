import { settle } from '@/navigation/settle';
import type { ScanReceiptsCampaignConfig, ScanReceiptsFilledForm } from '@/store/data/receiptRecords';

import { type ScanReceipt, ScanReceiptsStatus } from '../services/scanReceiptRecords';
import { scanReceiptsService } from '../services/scanReceiptsService';

const MOST_LOOKS = 30;
const MOST_FAILED_LOOKS = 5;
const TIME_BETWEEN_LOOKS = 1000;

/**
 * Looks once a second until the back end has read the receipt, half a minute at most. A short time without network must
 * not end it: a second photograph of the same receipt counts as a duplicate.
 */
const waitForReading = async (id: string): Promise<ScanReceipt | undefined> => {
  let failedLooks = 0;
  for (let look = 1; look <= MOST_LOOKS; look += 1) {
    const { isSuccessful, data } = await scanReceiptsService.fetchInfo(id);
    const receipt = isSuccessful ? data : undefined;
    if (receipt && receipt.status !== ScanReceiptsStatus.SCANNING) return receipt;
    failedLooks = receipt ? 0 : failedLooks + 1;
    if (failedLooks === MOST_FAILED_LOOKS) return undefined;
    await settle(TIME_BETWEEN_LOOKS);
  }
  return undefined;
};

/** Whether a receipt with this fault may go on; only a campaign's own list can stop it. */
const canGoOn = ({ form }: ScanReceiptsCampaignConfig, errorCode?: string | number) => {
  const errors = form?.automatic_verification_errors;
  if (!errorCode || !errors || !Object.hasOwn(errors, errorCode)) return true;
  return errors[errorCode]?.can_send_to_sc_verification === true;
};

/** Sends a picture or file of a receipt and gives what was read; nothing when it cannot be used. */
export const readReceipt = async (
  campaign: ScanReceiptsCampaignConfig,
  pictureUri: string,
  participant: ScanReceiptsFilledForm['fields'],
): Promise<ScanReceipt | undefined> => {
  const { isSuccessful, data } = await scanReceiptsService.scan({
    ...participant,
    pictureUri,
    scanType: campaign.scan_type,
    termsVersion: campaign.form?.terms_version,
  });
  if (!isSuccessful || !data) return undefined;
  const receipt = await waitForReading(data.id);
  const isUsable =
    receipt?.status === ScanReceiptsStatus.SCANNED && canGoOn(campaign, receipt.automaticVerificationError);
  return isUsable ? receipt : undefined;
};
