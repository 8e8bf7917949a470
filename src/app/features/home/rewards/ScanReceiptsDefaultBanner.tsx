/*
 * Draws the banner of a campaign of the default type, and starts scanning a receipt for that
 * campaign when pressed. ScanReceiptsBanner puts it up only after finding the campaign, so there
 * is no lookup here and the entry's id goes straight to the task. Background colour and texts come
 * from the store and the text service, the pictures are bundled with the app.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { BundledImages } from '@/constants/BundledImages';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { scanReceipt } from '@/features/scanReceipts/store/campaigns';
import { underLoading } from '@/notices/underLoading';
import { useText } from '@/services/useText';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import {
  type ReceiptBannerProps,
  SCAN_RECEIPTS_BANNER_BORDER_RADIUS,
  SCAN_RECEIPTS_BANNER_HEIGHT,
  SCAN_RECEIPTS_BANNER_MARGIN,
} from './receiptBannerSizes';

export const ScanReceiptsDefaultBanner = ({ contentConfig }: ReceiptBannerProps) => {
  const dispatch = useAppDispatch();
  const text = useText();
  // Follows the window, so the background is measured anew after a rotation or a change of split
  // screen.
  const { width } = useWindowDimensions();
  const backgroundColor = useAppSelector((state) => ConfigSelectors.themeConfig(state).scan_receipts_background_color);

  // The scan is dispatched inside underLoading, and void marks its promise as deliberately not
  // awaited. The background needs a width in numbers: the window less the margin on both sides,
  // for example 390 - 2 * 20 = 350, which is the width of the banner itself.
  return (
    <PressArea
      onPress={() => void dispatch(underLoading(scanReceipt(contentConfig.campaign_id ?? '', true)))}
      style={[styles.banner, { backgroundColor }]}
    >
      <AppImage
        fit="cover"
        source={BundledImages.scanReceiptsBannerBackground}
        style={[styles.background, { width: width - 2 * SCAN_RECEIPTS_BANNER_MARGIN }]}
      />
      <View style={styles.texts}>
        <AppText numberOfLines={2} style={styles.title}>
          {text('scan_receipts_default_banner_title_label')}
        </AppText>
        <AppText numberOfLines={1} style={styles.subtitle}>
          {text('scan_receipts_default_banner_sub_title_label')}
        </AppText>
      </View>
      <AppImage source={BundledImages.scanReceiptsBannerImage} style={styles.picture} />
    </PressArea>
  );
};

/**
 * The background is absolute and so ignores the padding of 20 and reaches the edges, where
 * overflow cuts it to the rounded corners. In a banner 350 wide the texts get 350 - 2 * 20 - 12 -
 * 84 = 214. With its margins the banner takes 20 + 130 + 20 = 170 of the tab's height.
 */
const styles = StyleSheet.create({
  banner: {
    overflow: 'hidden',
    flexDirection: 'row',
    alignItems: 'center',
    height: SCAN_RECEIPTS_BANNER_HEIGHT,
    margin: SCAN_RECEIPTS_BANNER_MARGIN,
    paddingHorizontal: 20,
    borderRadius: SCAN_RECEIPTS_BANNER_BORDER_RADIUS,
  },
  background: { position: 'absolute', top: 0, left: 0, height: SCAN_RECEIPTS_BANNER_HEIGHT },
  texts: { flex: 1, marginRight: 12 },
  title: { ...fonts.lato.bold, fontSize: 13, color: Colors.white1 },
  subtitle: {
    ...fonts.oswald.medium,
    fontSize: 39,
    lineHeight: 55,
    letterSpacing: -0.38,
    color: Colors.white1,
    textTransform: 'uppercase',
  },
  picture: { width: 84, height: 93 },
});
