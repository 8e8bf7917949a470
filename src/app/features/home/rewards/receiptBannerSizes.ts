export const SCAN_RECEIPTS_BANNER_HEIGHT = 130;
export const SCAN_RECEIPTS_BANNER_MARGIN = 20;
export const SCAN_RECEIPTS_BANNER_BORDER_RADIUS = 10;

/** What a home tab's entry of this kind says. */
export interface ReceiptBannerProps {
  contentConfig: { campaign_id?: string };
}
