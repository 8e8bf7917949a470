/*
 * Adds an optional scan_receipts section to the RemoteConfiguration type by declaration merging.
 */
import type { ScanReceiptsConfig } from '@/store/data/receiptRecords';

declare module '@/store/config/remoteConfiguration' {
  interface RemoteConfiguration {
    scan_receipts?: ScanReceiptsConfig;
  }
}
