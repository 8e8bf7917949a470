import { IS_IOS } from '@/constants/platform';

/**
 * Pictures that live in the native part of each build, by the name of their platform resource.
 * The names are given to an image component as addresses.
 */
export const BundledImages = IS_IOS
  ? ({
      scanReceiptsBannerBackground: 'ScanReceiptsBannerBackground',
      scanReceiptsBannerImage: 'ScanReceiptsBannerImage',
      scanReceiptsBigCardBackground: 'ScanReceiptsBigCardBackground',
      scanReceiptsBigCardImage: 'ScanReceiptsBigCardImage',
      scanReceiptsSmallCardBackground: 'ScanReceiptsSmallCardBackground',
      scanReceiptsSmallCardImage: 'ScanReceiptsSmallCardImage',
      scanReceiptsSubmittedBackground: 'ScanReceiptsSubmittedBackground',
      scanReceiptsSubmittedImage: 'ScanReceiptsSubmittedImage',
    } as const)
  : ({
      scanReceiptsBannerBackground: 'scan_receipts_banner_background',
      scanReceiptsBannerImage: 'scan_receipts_banner_image',
      scanReceiptsBigCardBackground: 'scan_receipts_big_card_background',
      scanReceiptsBigCardImage: 'scan_receipts_big_card_image',
      scanReceiptsSmallCardBackground: 'scan_receipts_small_card_background',
      scanReceiptsSmallCardImage: 'scan_receipts_small_card_image',
      scanReceiptsSubmittedBackground: 'scan_receipts_submitted_background',
      scanReceiptsSubmittedImage: 'scan_receipts_submitted_image',
    } as const);
