/*
 * Shows the standing of the visitor in the campaign with levels: the current level, a bar with
 * markers, a banner on what is still missing and the prize being collected for. The campaign comes
 * from the configuration, its accumulator is looked up with it, and `getLevelsProgress` turns that
 * into the numbers which the bar and the texts share. Nothing is kept in local state, so a new
 * accumulator in the store redraws it all. The button below starts a scan for the campaign, and a
 * loading layer shows while accumulators are being fetched.
 */
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ActionButton } from '@/components/buttons/ActionButton';
import { AppImage } from '@/components/image/AppImage';
import { Loading } from '@/components/loading/Loading';
import { MainContentTabSectionTitle } from '@/components/section/MainContentTabSectionTitle';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { Images } from '@/constants/Images';
import { defaultActionButtonHeight, loadingPlaceholderStyle } from '@/constants/sizes';
import { gaps, SIDE_MARGIN } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { ScanReceiptsLevelsPrizesVerticalListItem } from '@/features/scanReceipts/components/ScanReceiptsLevelsPrizesVerticalList';
import { convertScanReceiptsUserAccumulatorsCardListValue as writeAmount } from '@/features/scanReceipts/services/accumulatorAmount';
import { findCampaignAccumulator, scanReceipt } from '@/features/scanReceipts/store/campaigns';
import { navigateScanReceiptsLevelsPrizesList } from '@/navigation/navigate';
import { fillPlaceholders, renderStringWithEmbeddedLinks } from '@/services/texts';
import { useText } from '@/services/useText';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { LoadingSelectors } from '@/store/loading/loadingSlice';
import { LoadingTypes } from '@/store/loading/loadingTypes';

import { getLevelsProgress, type LevelsProgress } from '../services/levelsProgress';
import { findLevelsCampaign } from '../store/listProfileTabs';

/**
 * Height of the bar as well as width and height of a marker; half of it as radius makes the marker
 * a circle.
 */
const MARKER_SIZE = 18;
/**
 * The track is this much shorter than the bar at both ends, so that a marker at either end has
 * room around the end of the track.
 */
const TRACK_INSET = 8;

/**
 * Takes shares of the whole between 0 and 1 and turns them into widths and offsets. With a track
 * of 300, a share of 0.25 fills 75 and sets the left edge of its marker at 75. Offsets count from
 * the bar and not from the inset track, so that marker has its centre at 75 + 9 = 84, next to the
 * end of the fill at 8 + 75 = 83.
 */
const ProgressBar = ({ filled, markers }: Pick<LevelsProgress, 'filled' | 'markers'>) => {
  // Worked out from the window instead of measured, so the first drawing is already right. It
  // holds only while the column around the bar has `SIDE_MARGIN` as its horizontal padding; change
  // both together.
  const barWidth = useWindowDimensions().width - 2 * (SIDE_MARGIN + TRACK_INSET);
  // Markers are siblings of the track and not its children: the track is 8 high and hides what
  // reaches over it, which rounds the fill but would cut the markers. They are keyed by level, so
  // level numbers must differ.
  return (
    <View style={styles.bar}>
      <View style={styles.track}>
        <View style={[styles.filled, { width: filled * barWidth }]} />
      </View>
      {markers.map(({ level, position, isPassed }) => (
        <View key={level} style={[styles.marker, { left: position * barWidth }, isPassed && styles.passedMarker]}>
          {isPassed && <AppImage source={Images.icCheck} style={styles.check} tintColor={Colors.white1} />}
        </View>
      ))}
    </View>
  );
};

/** How far the visitor has come in the campaign with levels, and what the next one gives. */
export const UserProfileScanReceiptsLevelsCampaignTab = () => {
  const dispatch = useAppDispatch();
  const text = useText();
  const { bottom } = useSafeAreaInsets();
  const { width } = useWindowDimensions();
  // The selector that also decides whether this tab is listed. It can still give undefined once
  // the configuration changes, hence the checks on `campaign` further down.
  const campaign = useAppSelector(findLevelsCampaign);
  const accumulator = useAppSelector((state) => findCampaignAccumulator(state, campaign));
  const isLoading = useAppSelector((state) => LoadingSelectors.isLoading(state, LoadingTypes.FETCH_USER_ACCUMULATORS));
  // Accepts a missing accumulator and then tells 0 of 1: an empty bar without markers, level 0 in
  // the heading and no prize section.
  const progress = getLevelsProgress(accumulator);
  const { balance, limit, isLimitReached, currentLevel, isLastLevel } = progress;

  const tabText = (name: string) => text(`user_profile_screen_scan_receipts_levels_campaign_tab_${name}`);
  const writeLevel = (level: number) => fillPlaceholders(tabText('level_label'), { level });
  // The card settings of the campaign go along with each amount, so the figures on this tab are
  // written in one manner.
  const write = (amount: number) => writeAmount(amount, campaign?.accumulator_card);

  // Looked up by the token's name as it stands in the translation; a token that isn't here gives
  // undefined, which draws nothing.
  const balanceTokens: Record<string, string> = { balance: write(balance), limit: write(limit) };
  // Under the name `balance` the banner gets what is missing to the limit of the campaign, not
  // what has been collected: at 250 of 400 that is 150. Without a title the prize is an empty
  // string, and the check in the banner then leaves out its element.
  const bannerTokens: Record<string, string> = {
    balance: write(limit - balance),
    level: writeLevel((currentLevel?.level ?? 0) + 1),
    prize: currentLevel?.title ?? '',
  };

  // The list of prizes needs both the campaign and the accumulator, so a press does nothing until
  // both are there.
  const showPrizes = () => {
    if (campaign && accumulator) {
      navigateScanReceiptsLevelsPrizesList({ campaignConfig: campaign, userAccumulator: accumulator });
    }
  };

  // The button stands beside the scroll view and not in it, so it stays in place while the column
  // scrolls. Once the limit is reached, the line with balance and limit goes and the banner
  // changes its text, as nothing is missing any more. The prize section needs a current level. The
  // loading layer comes last, because later siblings are drawn above earlier ones.
  return (
    <View style={styles.tab}>
      <ScrollView contentContainerStyle={styles.column} style={styles.tab}>
        <AppText style={styles.status}>{tabText('status_label')}</AppText>
        <AppText style={styles.level}>{writeLevel(currentLevel?.level ?? 0)}</AppText>
        <View style={styles.balance}>
          <AppText style={styles.caption}>{tabText('balance_label')}</AppText>
          {!isLimitReached && (
            <AppText style={styles.caption}>
              {renderStringWithEmbeddedLinks(tabText('balance_limit_label'), (key, token) =>
                token === 'balance' ? (
                  <AppText key={key} style={styles.reached}>
                    {balanceTokens.balance}
                  </AppText>
                ) : (
                  balanceTokens[token]
                ),
              )}
            </AppText>
          )}
        </View>
        <ProgressBar {...progress} />
        <View style={styles.banner}>
          <AppImage
            fit="cover"
            source={Images.imgScanReceiptsLevelsBannerBackground}
            style={[styles.bannerBackground, { width: width - 2 * SIDE_MARGIN }]}
          />
          <AppText numberOfLines={2} style={styles.bannerText}>
            {isLimitReached
              ? tabText('limit_reached_label')
              : renderStringWithEmbeddedLinks(
                  tabText(isLastLevel ? 'last_level_label' : 'next_level_label'),
                  (key, token) =>
                    bannerTokens[token] && (
                      <AppText key={key} style={styles.bannerValue}>
                        {bannerTokens[token]}
                      </AppText>
                    ),
                )}
          </AppText>
        </View>
        {currentLevel && (
          <>
            <MainContentTabSectionTitle
              onSeeAllPress={showPrizes}
              seeAllColor={Colors.dustyGray2}
              seeAllLabel={tabText('next_prize_see_all_button')}
              style={styles.sectionTitle}
              titleColor={Colors.mineShaft1}
              titleLabel={tabText('next_prize_section_label')}
            />
            <ScanReceiptsLevelsPrizesVerticalListItem campaignId={campaign?.campaign_id} item={currentLevel} />
          </>
        )}
        <AppText style={styles.description}>{tabText('description_label')}</AppText>
      </ScrollView>
      <ActionButton
        color={Colors.victoria}
        label={tabText('button')}
        onPress={() => campaign && void dispatch(scanReceipt(campaign.campaign_id, true))}
        style={[styles.button, { height: defaultActionButtonHeight + bottom, paddingBottom: bottom }]}
      />
      <Loading show={isLoading} style={[loadingPlaceholderStyle, styles.loading]} />
    </View>
  );
};

/**
 * The bar centres its track: 18 less 8 leaves 5 above and below, while markers start at the top
 * and take the full height. The banner and its background both have a height of 78 and must change
 * together; the background's width is set inline, since it depends on the window.
 */
const styles = StyleSheet.create({
  tab: { flex: 1 },
  column: { paddingHorizontal: SIDE_MARGIN, paddingVertical: gaps.wide },
  status: { ...fonts.lato.bold, fontSize: 12, lineHeight: 16, color: Colors.victoria },
  level: { ...fonts.lato.bold, fontSize: 18, lineHeight: 24, color: Colors.mineShaft1 },
  balance: { flexDirection: 'row', justifyContent: 'space-between', marginTop: gaps.normal },
  caption: textStyles.caption,
  reached: { color: Colors.black },
  bar: { height: MARKER_SIZE, marginTop: gaps.tight, justifyContent: 'center' },
  track: {
    overflow: 'hidden',
    height: 8,
    marginHorizontal: TRACK_INSET,
    borderRadius: 4,
    backgroundColor: Colors.alto5,
  },
  filled: { height: 8, borderRadius: 4, backgroundColor: Colors.victoria },
  marker: {
    position: 'absolute',
    top: 0,
    width: MARKER_SIZE,
    height: MARKER_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: MARKER_SIZE / 2,
    backgroundColor: Colors.alto5,
  },
  passedMarker: { backgroundColor: Colors.victoria },
  check: { width: 12, height: 12 },
  banner: {
    overflow: 'hidden',
    height: 78,
    justifyContent: 'center',
    marginTop: gaps.wide,
    paddingHorizontal: gaps.normal,
    borderRadius: 10,
  },
  bannerBackground: { position: 'absolute', top: 0, left: 0, height: 78 },
  bannerText: { ...fonts.lato.regular, fontSize: 16, lineHeight: 22, color: Colors.alabaster, textAlign: 'center' },
  bannerValue: fonts.lato.bold,
  sectionTitle: { marginTop: gaps.normal, marginHorizontal: 0 },
  description: {
    ...fonts.lato.regular,
    marginTop: gaps.wide,
    fontSize: 12,
    lineHeight: 18,
    color: Colors.dustyGray1,
    textAlign: 'center',
  },
  button: { borderRadius: 0, paddingVertical: 0 },
  loading: { backgroundColor: Colors.transparent },
});
