export interface ScanReceiptsFilledForm {
  fields: { email: string; name: string; phone: string; vat: string };
  consents: (string | number)[];
  terms_version?: string | number;
}

/** Campaign id to true for every campaign in which a receipt was submitted on this device. */
export type ScanReceiptsParticipatedCampaignsMap = Record<string, true>;
