/** A browser has no native resources: the same pictures by their addresses. */
const address = (picture: unknown): string => String((picture as { uri?: string }).uri ?? picture);

/**
 * The keys are the same as in the native table, so callers need not know which build they run in.
 * Each path is written out in its own `require`, since a bundler has to find the files without
 * running the code. `address` takes the `uri` where the result is an object that has one, and
 * otherwise turns the result itself into a string.
 */
export const BundledImages = {
  scanReceiptsBannerBackground: address(require('../../../assets/native-images/ScanReceiptsBannerBackground.png')),
  scanReceiptsBannerImage: address(require('../../../assets/native-images/ScanReceiptsBannerImage.png')),
  scanReceiptsBigCardBackground: address(require('../../../assets/native-images/ScanReceiptsBigCardBackground.png')),
  scanReceiptsBigCardImage: address(require('../../../assets/native-images/ScanReceiptsBigCardImage.png')),
  scanReceiptsSmallCardBackground: address(
    require('../../../assets/native-images/ScanReceiptsSmallCardBackground.png'),
  ),
  scanReceiptsSmallCardImage: address(require('../../../assets/native-images/ScanReceiptsSmallCardImage.png')),
  scanReceiptsSubmittedBackground: address(
    require('../../../assets/native-images/ScanReceiptsSubmittedBackground.png'),
  ),
  scanReceiptsSubmittedImage: address(require('../../../assets/native-images/ScanReceiptsSubmittedImage.png')),
};
