import type { ConsentItem } from '@/store/config/remoteConfiguration';

/** A campaign in which visitors collect with their receipts. */
export interface ScanReceiptsCampaignConfig {
  campaign_id: string;
  id?: string;
  type?: string;
  scan_type?: string;
  login_required?: boolean;
  accumulator?: string;
  accumulator_card?: {
    convert_value_to_currency?: boolean;
    round_value?: boolean;
    value_decimal_places?: number;
  };
  form?: {
    fields?: Record<string, { show?: boolean; required?: boolean }>;
    consent_items?: ConsentItem[];
    terms_version?: string | number;
    /** Text key by the code of what a reading found wrong. */
    automatic_verification_errors?: Record<string, unknown>;
  };
}

declare module '@/store/config/remoteConfiguration' {
  interface RemoteConfiguration {
    scan_receipts?: { contact_email?: string; campaigns?: ScanReceiptsCampaignConfig[] };
  }
}
