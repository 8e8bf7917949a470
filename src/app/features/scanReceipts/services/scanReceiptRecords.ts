export enum ScanReceiptsStatus {
  SCANNING = 'scanning',
  SCANNED = 'scanned',
  VALIDATED = 'validated',
  TO_VERIFY = 'to_verify',
  CANCELED = 'canceled',
  REJECTED = 'rejected',
}

export interface ScanReceipt {
  id: string;
  uuid: string;
  status: ScanReceiptsStatus;
  automaticallyVerified: boolean;
  /** Code of what the reading found wrong. */
  automaticVerificationError?: string | number;
  /** Cents */
  amount?: number;
  storeName?: string;
  storeLogo?: string;
  /** Date and time of the reading. */
  scannetAt?: string;
  /** Number of the reason why the centre refused the receipt. */
  rejectReason?: number;
}
