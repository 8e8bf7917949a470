/*
 * Wraps the receipt calls for the rest of the app, so that callers get the app's own records and
 * not the service's field names. Success or failure is passed through from the calls below.
 */
import type { APIResponse } from '@/services/apiResponse';
import { mapData } from '@/services/mapData';
import { mapRecords } from '@/services/outsideData';

import { mapScanReceipt } from './scanReceiptMapper';
import type { ScanReceipt, ScanReceiptsStatus } from './scanReceiptRecords';
import { scanReceiptsAPI, type ScanRequest } from './scanReceiptsAPI';

export const scanReceiptsService = {
  // Keeps only the `id` of the answer and drops whatever else it carries.
  scan: (request: ScanRequest) => mapData(scanReceiptsAPI.scan(request), ({ id }) => ({ id })),

  fetchInfo: (id: string) => mapData(scanReceiptsAPI.fetchInfo(id), mapScanReceipt),

  /** The e-mail comes encoded for a path. */
  fetchUserReceipts: async (encodedEmail: string, scanType?: string): Promise<APIResponse<ScanReceipt[]>> => {
    const result = await mapData(scanReceiptsAPI.fetchUserReceipts(encodedEmail, scanType), (receipts) =>
      mapRecords(receipts, mapScanReceipt),
    );
    // A success without data becomes an empty list, so callers need not tell "none" from
    // "missing"; a failure is returned as it is.
    return result.isSuccessful ? { ...result, data: result.data ?? [] } : result;
  },

  /** Answers true as data; an answer that says nothing of the receipt gives none. */
  changeStatus: async (
    id: string,
    status: ScanReceiptsStatus,
    amount?: string,
    storeName?: string,
  ): Promise<APIResponse<boolean>> => {
    const { isSuccessful, data } = await scanReceiptsAPI.changeStatus(id, status, amount, storeName);
    // `!= null` rules out both null and undefined, while false or 0 would still count as an
    // answer. A success can thus come without data, so callers should look at `data` as well as
    // `isSuccessful`.
    return isSuccessful && data != null ? { isSuccessful, data: true } : { isSuccessful };
  },
};
