/*
 * Draws the banner of a levels campaign in one of two wordings, chosen by whether the store holds
 * an accumulator for the campaign. The entry's id leads to the campaign, the campaign to the
 * accumulator, and that accumulator decides both the texts and what a press does. While the
 * accumulators are being fetched, a loading cover stands over the banner.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { Loading } from '@/components/loading/Loading';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { Images } from '@/constants/Images';
import { loadingPlaceholderStyle } from '@/constants/sizes';
import { convertScanReceiptsUserAccumulatorsCardListValue as writeAmount } from '@/features/scanReceipts/services/accumulatorAmount';
import {
  findCampaignAccumulator,
  scanReceipt,
  showRegisterToScanReceiptsDialog,
} from '@/features/scanReceipts/store/campaigns';
import { navigateUserProfile } from '@/navigation/navigate';
import { fillPlaceholders } from '@/services/texts';
import { useText } from '@/services/useText';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { LoadingSelectors } from '@/store/loading/loadingSlice';
import { LoadingTypes } from '@/store/loading/loadingTypes';
import { UserSelectors } from '@/store/user/userSlice';

import {
  type ReceiptBannerProps,
  SCAN_RECEIPTS_BANNER_BORDER_RADIUS,
  SCAN_RECEIPTS_BANNER_HEIGHT,
  SCAN_RECEIPTS_BANNER_MARGIN,
} from './receiptBannerSizes';

/** For a campaign with prizes at several levels: invites to it, or tells how far the visitor has come. */
export const ScanReceiptsLevelsBanner = ({ contentConfig }: ReceiptBannerProps) => {
  const dispatch = useAppDispatch();
  const text = useText();
  const { width } = useWindowDimensions();
  // Decides only what a press does; the wording depends on the accumulator below.
  const isVisitorKnown = useAppSelector((state) => Boolean(UserSelectors.user(state)));
  // The same loading type that UserBenefitsBanner passes when it fetches the accumulators, so that
  // fetch covers this banner as well.
  const isLoading = useAppSelector((state) => LoadingSelectors.isLoading(state, LoadingTypes.FETCH_USER_ACCUMULATORS));
  // The same lookup as in ScanReceiptsBanner, made again because only the entry is handed down.
  // The campaign may be undefined here, which the code below allows for.
  const campaign = useAppSelector((state) =>
    ConfigSelectors.scanReceiptsConfig(state)?.campaigns?.find(
      ({ campaign_id: id }) => id === contentConfig.campaign_id,
    ),
  );
  const collected = useAppSelector((state) => findCampaignAccumulator(state, campaign));

  // The order of the checks matters. A visitor who is not known gets the dialog about registering,
  // before anything else is considered. A known visitor with an accumulator goes to the campaign's
  // tab in the profile, and one without it starts by scanning a first receipt.
  const onPress = () => {
    if (!isVisitorKnown) dispatch(showRegisterToScanReceiptsDialog());
    else if (collected) navigateUserProfile({ navigateToTab: 'scan_receipts_levels_campaign' });
    else if (campaign) void dispatch(scanReceipt(campaign.campaign_id, true));
  };

  // Part of the text keys below, so both values must match keys in the translations. It tells of
  // taking part in the campaign, not of being signed in: a known visitor without an accumulator
  // still reads the not_registered texts.
  const state = collected ? 'registered' : 'not_registered';
  // The inner width of the block, for example 390 - 2 * 20 = 350; the absolute background does not
  // get it from the layout.
  const backgroundWidth = width - 2 * SCAN_RECEIPTS_BANNER_MARGIN;
  // Both wordings pass through the same placeholders; without an accumulator, balance and limit
  // are written as 0. The loading cover is a sibling of the press area and not its child, so it is
  // neither clipped by the banner nor part of what is pressed.
  return (
    <View style={styles.block}>
      <PressArea onPress={onPress} style={styles.banner}>
        <AppImage
          fit="cover"
          source={Images.imgScanReceiptsLevelsBannerBackground}
          style={[styles.background, { width: backgroundWidth }]}
        />
        <View style={styles.texts}>
          <AppText numberOfLines={2} style={styles.title}>
            {text(`scan_receipts_levels_banner_${state}_user_title_label`)}
          </AppText>
          <AppText numberOfLines={1} style={styles.subtitle}>
            {fillPlaceholders(text(`scan_receipts_levels_banner_${state}_user_sub_title_label`), {
              balance: writeAmount(collected?.balance ?? 0, campaign?.accumulator_card),
              limit: writeAmount(collected?.limit ?? 0, campaign?.accumulator_card),
            })}
          </AppText>
        </View>
        <AppImage source={Images.imgScanReceiptsLevelsBannerGift} style={styles.gift} />
      </PressArea>
      <Loading handleAndroidBackPress={false} show={isLoading} style={[loadingPlaceholderStyle, styles.loading]} />
    </View>
  );
};

/**
 * Height and margin sit on the block, so the cover and the banner share one frame. The padding
 * leaves 130 - 2 * 20 = 90 for the texts, and two lines of title with one of subtitle need 2 * 28
 * + 24 = 80. The cover repeats the radius to match the banner's corners.
 */
const styles = StyleSheet.create({
  block: { height: SCAN_RECEIPTS_BANNER_HEIGHT, margin: SCAN_RECEIPTS_BANNER_MARGIN },
  banner: {
    overflow: 'hidden',
    flexDirection: 'row',
    height: SCAN_RECEIPTS_BANNER_HEIGHT,
    borderRadius: SCAN_RECEIPTS_BANNER_BORDER_RADIUS,
  },
  background: { position: 'absolute', top: 0, left: 0, height: SCAN_RECEIPTS_BANNER_HEIGHT },
  texts: { flex: 1, justifyContent: 'space-between', paddingVertical: 20, paddingLeft: 20 },
  title: { ...fonts.lato.bold, fontSize: 24, lineHeight: 28, color: Colors.white1 },
  subtitle: { ...fonts.lato.regular, fontSize: 16, lineHeight: 24, color: Colors.white1 },
  gift: { width: 142, height: SCAN_RECEIPTS_BANNER_HEIGHT },
  loading: { borderRadius: SCAN_RECEIPTS_BANNER_BORDER_RADIUS, backgroundColor: Colors.alabaster },
});
