/*
 * Translates a receipt from the service's field names into the app's own record, field by field
 * and without side effects.
 */
import { readNumber, readText } from '@/services/outsideData';

import type { ScanReceipt, ScanReceiptsStatus } from './scanReceiptRecords';

export interface ScanReceiptDTO {
  id: string;
  uuid: string;
  status: ScanReceiptsStatus;
  automatically_verified?: boolean | null;
  /**
   * Null becomes undefined in the record, but 0 and an empty string are kept, since `??` replaces
   * only null and undefined.
   */
  automatic_verification_error?: string | number | null;
  scanned_amount?: number | null;
  store_name?: string | null;
  store_logo_url?: string | null;
  scanned_at?: string | null;
  reject_reason?: number | null;
}

/**
 * `id`, `uuid` and `status` are copied unchecked.
 */
export const mapScanReceipt = (receipt: ScanReceiptDTO): ScanReceipt => ({
  id: receipt.id,
  uuid: receipt.uuid,
  status: receipt.status,
  automaticallyVerified: receipt.automatically_verified ?? false,
  automaticVerificationError: receipt.automatic_verification_error ?? undefined,
  amount: readNumber(receipt.scanned_amount),
  storeName: readText(receipt.store_name),
  storeLogo: readText(receipt.store_logo_url),
  scannetAt: readText(receipt.scanned_at),
  rejectReason: readNumber(receipt.reject_reason),
});
