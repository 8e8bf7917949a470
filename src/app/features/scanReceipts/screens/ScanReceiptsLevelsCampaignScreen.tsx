/*
 * Shows the introduction to a levels campaign: a coloured band with texts and a picture, a short
 * preview of the prizes, a description and a button to start. The campaign and the visitor's
 * accumulator arrive as screen params, feed the preview and are handed on unchanged when the full
 * prize list is opened. Scrolling drives two things: an animated value that fades the floating
 * header bar's colours, and a boolean that switches the status bar. Sizes in the band follow the
 * window width, so the fade distance changes with it.
 */
import { useState } from 'react';
import { Animated, Platform, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AppImage } from '@/components/image/AppImage';
import { HeaderBar } from '@/components/screen/HeaderBar';
import { ScreenStatusBar } from '@/components/screen/ScreenStatusBar';
import { MainContentTabSectionTitle } from '@/components/section/MainContentTabSectionTitle';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { headerBarHeight } from '@/constants/sizes';
import { gaps, SIDE_MARGIN } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { navigateScanReceiptsLevelsPrizesList } from '@/navigation/navigate';
import { useScreenParams } from '@/navigation/useScreenParams';
import { useText } from '@/services/useText';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppSelector } from '@/store/hooks';

import { ScanReceiptsLevelsCampaignHeaderInfo } from '../components/ScanReceiptsLevelsCampaignHeaderInfo';
import { ScanReceiptsLevelsPrizesHorizontalList } from '../components/ScanReceiptsLevelsPrizesHorizontalList';
import { StartCampaignButton } from '../components/StartCampaignButton';

/**
 * The preview takes the first levels in the order they arrive, without sorting. With five levels
 * it shows three, with two it shows both; the full list is reached through "see all".
 */
const SHOWN_PRIZES = 3;

/** What a levels campaign gives: its first prizes, and the way in. */
const ScanReceiptsLevelsCampaignScreen = () => {
  // Both params have to be passed by whoever opens this screen: `campaign_id` and `levels` are
  // read from them without a null check. Only `levels` itself may be absent, which gives an empty
  // preview.
  const { campaignConfig, userAccumulator } = useScreenParams<'ScanReceiptsLevelsCampaign'>();
  const text = useText();
  const { top } = useSafeAreaInsets();
  const { width } = useWindowDimensions();
  // The list comes from the translations config and may be absent or of another shape, so
  // rendering checks `Array.isArray` first and turns each entry into a string.
  const infos = useAppSelector(
    (state) => ConfigSelectors.translationsConfig(state)?.scan_receipts_levels_campaign_screen_header_infos,
  );
  // The lazy initialiser creates a single `Animated.Value` that lasts as long as the screen. A new
  // one on each render would lose the scroll position and detach the header's colours from it. No
  // setter is kept, because `Animated.event` writes into the value directly.
  const [scrollY] = useState(() => new Animated.Value(0));
  // Kept as state beside `scrollY` because the status bar takes plain values, not animated ones.
  // It changes at the first scrolled point, while the header bar fades gradually.
  const [isAtTop, setIsAtTop] = useState(true);

  // The band and the picture are measured for a width of 375 and grow in proportion: at 375 the
  // band is 243 high, at 750 it is 486.
  const scale = width / 375;
  const bandHeight = scale * 243;
  // Makes a colour that follows the scroll position, from `atTop` at offset 0 to `below` once the
  // band's lower edge reaches the header bar's. The band has to stay taller than header bar and
  // top inset together, since `interpolate` needs an input range that does not fall. Clamping
  // holds the end colours beyond both ends.
  const between = (atTop: string, below: string) =>
    scrollY.interpolate({
      inputRange: [0, bandHeight - headerBarHeight - top],
      outputRange: [atTop, below],
      extrapolate: 'clamp',
    });

  // Order matters for what covers what: the band comes first inside the scroll view, so texts and
  // picture are drawn over it, and the header bar follows the scroll view, so it floats above the
  // page. The start button is outside the scroll view and does not scroll away.
  return (
    <View style={styles.screen}>
      <ScreenStatusBar
        backgroundColor={isAtTop ? Colors.victoria : Colors.alabaster}
        barStyle={isAtTop ? 'light-content' : 'dark-content'}
      />
      <Animated.ScrollView
        bounces={false}
        overScrollMode="never"
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: scrollY } } }], {
          // Colours cannot be driven by the system itself.
          useNativeDriver: false,
          // Runs beside the animated mapping. A missing or negative offset counts as the top, and
          // repeating the same boolean leaves the state as it is, so scrolling further down does
          // not keep changing it.
          listener: ({ nativeEvent }: { nativeEvent: { contentOffset?: { y: number } } }) =>
            setIsAtTop((nativeEvent.contentOffset?.y ?? 0) <= 0),
        })}
        scrollEventThrottle={Platform.OS === 'web' ? 16 : 1}
        style={styles.page}
      >
        <AppImage
          fit="cover"
          source={Images.imgScanReceiptsLevelsCampaignHeaderBackground}
          style={[styles.band, { width, height: bandHeight }]}
        />
        <View style={[styles.header, { paddingTop: headerBarHeight + top }]}>
          <View style={styles.headerTexts}>
            <AppText accessibilityRole="header" numberOfLines={3} style={styles.title}>
              {text('scan_receipts_levels_campaign_screen_header_label')}
            </AppText>
            {Array.isArray(infos) &&
              infos.map((info, index) => (
                <ScanReceiptsLevelsCampaignHeaderInfo key={`info_${index}`} label={String(info)} style={styles.info} />
              ))}
          </View>
          <AppImage
            source={Images.imgScanReceiptsLevelsCampaignHeaderGirl}
            style={{ width: scale * 148, height: scale * 288 }}
          />
        </View>
        <MainContentTabSectionTitle
          titleLabel={text('scan_receipts_levels_campaign_screen_prizes_section_label')}
          seeAllLabel={text('scan_receipts_levels_campaign_screen_prizes_section_see_all_button')}
          onSeeAllPress={() => navigateScanReceiptsLevelsPrizesList({ campaignConfig, userAccumulator })}
          style={styles.sectionTitle}
        />
        <ScanReceiptsLevelsPrizesHorizontalList
          campaignId={campaignConfig.campaign_id}
          data={(userAccumulator.levels ?? []).slice(0, SHOWN_PRIZES)}
        />
        <AppText style={styles.description}>{text('scan_receipts_levels_campaign_screen_description_label')}</AppText>
      </Animated.ScrollView>
      <HeaderBar
        title=""
        backgroundColor={between(Colors.alabaster_0Pct, Colors.alabaster)}
        backIconTintColor={between(Colors.white1, Colors.black)}
        style={styles.headerBar}
      />
      <StartCampaignButton campaignId={campaignConfig.campaign_id} />
    </View>
  );
};

/**
 * The band and the header bar are absolute and take no room in the layout. The header row
 * therefore adds the bar's height and the top inset as its own padding, or its texts would start
 * underneath the bar.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.alabaster },
  page: { flex: 1 },
  band: { position: 'absolute', top: 0 },
  header: { flexDirection: 'row', paddingLeft: SIDE_MARGIN },
  headerTexts: { flex: 1 },
  title: { ...textStyles.heading, minHeight: 120, color: Colors.white1 },
  info: { marginTop: gaps.normal },
  sectionTitle: { marginTop: gaps.wide },
  description: { ...textStyles.body, marginHorizontal: SIDE_MARGIN, marginVertical: gaps.wide },
  headerBar: { position: 'absolute', top: 0, right: 0, left: 0, borderBottomWidth: 0 },
});

export default ScanReceiptsLevelsCampaignScreen;
