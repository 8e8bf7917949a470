import type { ConsentItem } from '@/store/config/remoteConfiguration';

export const FirebaseScanReceiptsCampaignType = { DEFAULT: 'default', LEVELS: 'levels' } as const;

/** How the amounts of a campaign's accumulator are written. */
export interface ScanReceiptsAccumulatorCardConfig {
  /** The amount is in cents and shown in euros. */
  convert_value_to_currency?: boolean;
  /** Only whole numbers: what lies behind the point is cut off. */
  round_value?: boolean;
  value_decimal_places?: number;
}

interface FormFieldConfig {
  show?: boolean;
  required?: boolean;
}

/** A campaign in which visitors collect with their receipts. */
export interface ScanReceiptsCampaignConfig {
  campaign_id: string;
  /** The same value; some callers know a campaign by this one. */
  id?: string;
  type?: string;
  /** Under this name the back end keeps a visitor's receipts of the campaign. */
  scan_type?: string;
  login_required?: boolean;
  /** `type` of the accumulator that the receipts count towards. */
  accumulator?: string;
  accumulator_card?: ScanReceiptsAccumulatorCardConfig;
  form?: {
    fields?: { name?: FormFieldConfig; phone?: FormFieldConfig; vat?: FormFieldConfig };
    /** A consent is required unless it says otherwise. */
    consent_items?: Pick<ConsentItem, 'id' | 'required'>[];
    terms_version?: string | number;
    /** By the code of what a reading found wrong: may the centre still look at such a receipt? */
    automatic_verification_errors?: Record<string, { can_send_to_sc_verification?: boolean }>;
  };
}

export interface ScanReceiptsConfig {
  contact_email?: string;
  campaigns?: ScanReceiptsCampaignConfig[];
}

/** Who takes part, kept on the device from one receipt to the next. */
export interface ScanReceiptsFilledForm {
  fields: { email: string; name: string; phone: string; vat: string };
  consents: (string | number)[];
  terms_version?: string | number;
}

/** What the receipt form starts from. */
export interface ScanReceiptsFlow {
  campaignConfig: ScanReceiptsCampaignConfig;
  filledForm: ScanReceiptsFilledForm;
}

/** Campaign id to true for every campaign in which a receipt was submitted on this device. */
export type ScanReceiptsParticipatedCampaignsMap = Record<string, true>;
