/*
 * Lays out a scrolling page that advertises the rewards programme, from a banner and an invitation
 * down to a list of questions. Single texts come through useText, while the three lists come from
 * the translations config, and a list that turns out empty takes its whole section with it. The
 * sign-in state decides what differs: guests get the register and login controls, signed-in
 * visitors a back arrow and the bottom inset. A guest's presses lead to sign-up or login and carry
 * a callback naming where to go on; a signed-in visitor's scan goes to the store with the current
 * campaign.
 */
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { startScanning, useRewardsCampaign } from '@/components/baseModals/useRewardsCampaign';
import { IconButton } from '@/components/buttons/IconButton';
import { MainButton } from '@/components/buttons/MainButton';
import { ShadowButton } from '@/components/buttons/ShadowButton';
import { TextLink } from '@/components/buttons/TextLink';
import { AppImage } from '@/components/image/AppImage';
import { useStorageUrl } from '@/components/image/useStorageUrl';
import { type Advantage, AdvantagesList } from '@/components/landing/AdvantagesList';
import { type Faq, FaqList } from '@/components/landing/FaqList';
import { type MoreAdvantage, MoreAdvantagesList } from '@/components/landing/MoreAdvantagesList';
import { ScreenStatusBar } from '@/components/screen/ScreenStatusBar';
import { ZIGZAG_LINES_HEIGHT, ZigZagLines } from '@/components/sheet/ZigZagLines';
import { AppText } from '@/components/text/AppText';
import { Colors, ScreenColors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { gaps, SIDE_MARGIN } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { navigateUserAuthLogin, navigateUserAuthSignUp } from '@/navigation/navigate';
import { navigationCallbackTo } from '@/navigation/navigationCallback';
import { navigationService } from '@/navigation/navigationService';
import { readRecords } from '@/services/outsideData';
import { useText } from '@/services/useText';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { UserSelectors } from '@/store/user/userSlice';

/** Presents the rewards programme: to guests in its tab, to all others as a screen of its own. */
const DealsAndRewardsLandingPageScreen = () => {
  const dispatch = useAppDispatch();
  const text = useText();
  // The banner and the zigzag edge are sized from the window, so they follow a rotation. The
  // banner is half as high as it is wide: a width of 400 gives a height of 200.
  const { width } = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  const isSignedIn = useAppSelector(UserSelectors.isUserLogged);
  // Only the scan button reads the campaign; the rest of the page shows the same with or without
  // one.
  const campaign = useRewardsCampaign();
  const lists = useAppSelector(ConfigSelectors.translationsConfig);
  // The banner's name is itself a text of the config. An empty one becomes undefined, so that the
  // hook sees "no picture" rather than a name without characters.
  const banner = useStorageUrl(text('deals_and_rewards_landing_page_banner_image') || undefined);
  // Builds the key from the short name: 'faq' reads
  // deals_and_rewards_landing_page_screen_faq_data. The optional chaining covers a config that is
  // not there yet. Entry is only asserted by the caller, not checked, so the fields of a record
  // are as good as the config that holds them. The comma in <Entry,> keeps the parser of a .tsx
  // file from taking it for a JSX tag.
  const readList = <Entry,>(name: string) =>
    readRecords(lists?.[`deals_and_rewards_landing_page_screen_${name}_data`] as Entry[]) as Entry[];
  // These names are part of the config's keys: renaming one here without the config empties its
  // section. The lengths are checked below, so a list component is never mounted without entries.
  const advantages = readList<Advantage>('advantages');
  const moreAdvantages = readList<MoreAdvantage>('more_advantages');
  const questions = readList<Faq>('faq');

  // Needs an account first and a campaign second. A guest is sent to log in even when no campaign
  // is known, and a signed-in press without a campaign does nothing.
  const scan = () => {
    // The callback differs from the 'deal_and_rewards' of the register and login controls, because
    // this guest asked to scan and not just to get in.
    if (!isSignedIn) navigateUserAuthLogin(navigationCallbackTo('scan_receipts'));
    else if (campaign) dispatch(startScanning(campaign));
  };

  // The top inset sits on the outer view, so the content scrolls below the status bar and not
  // under it. The back arrow is placed absolutely inside the scrolled content, after the banner:
  // it is drawn over the picture and scrolls away with it. A false from "isSignedIn &&" is a valid
  // style and adds nothing.
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <ScreenStatusBar />
      {/* In the guests' tab the tab bar stands below. */}
      <ScrollView contentContainerStyle={isSignedIn && { paddingBottom: bottom }}>
        <AppImage fit="cover" priority="high" source={banner} style={{ width, height: width / 2 }} />
        {isSignedIn && (
          <IconButton
            color={Colors.white1}
            icon={Images.icArrowBack}
            onPress={navigationService.goBack}
            size={20}
            style={styles.back}
          />
        )}
        <View style={styles.invitation}>
          <AppText accessibilityRole="header" style={styles.title}>
            {text('deals_and_rewards_landing_page_screen_register_title')}
          </AppText>
          {!isSignedIn && (
            <>
              <ShadowButton
                color={Colors.white1}
                label={text('deals_and_rewards_landing_page_screen_register_button_label')}
                onPress={() => navigateUserAuthSignUp(navigationCallbackTo('deal_and_rewards'))}
                shadowColor={Colors.black}
                style={styles.register}
              />
              <TextLink
                isBold
                label={text('deals_and_rewards_landing_page_screen_login_button_label')}
                lead={text('deals_and_rewards_landing_page_screen_login_label')}
                onPress={() => navigateUserAuthLogin(navigationCallbackTo('deal_and_rewards'))}
                style={styles.login}
              />
            </>
          )}
        </View>
        <ZigZagLines
          backgroundColor={Colors.transparent}
          color={Colors.schoolBusYellow}
          height={ZIGZAG_LINES_HEIGHT}
          position="bottom"
          width={width}
        />
        <View style={styles.programme}>
          <View style={styles.texts}>
            <AppText style={styles.appName}>{text('deals_and_rewards_landing_page_screen_app_name')}</AppText>
            <AppText accessibilityRole="header" style={textStyles.heading}>
              {text('deals_and_rewards_landing_page_screen_advantages_title')}
            </AppText>
            <AppText style={textStyles.lead}>
              {text('deals_and_rewards_landing_page_screen_advantages_description')}
            </AppText>
          </View>
          {advantages.length > 0 && <AdvantagesList advantagesData={advantages} />}
          <MainButton
            icon={Images.icScan}
            label={text('deals_and_rewards_landing_page_screen_scan_button_label')}
            onPress={scan}
            style={styles.scan}
          />
        </View>
        {moreAdvantages.length > 0 && (
          <MoreAdvantagesList
            backgroundColor={Colors.alabaster}
            bold
            border={false}
            description={text('deals_and_rewards_landing_page_screen_more_advantages_title')}
            iconColor={Colors.amaranth}
            moreAdvantagesData={moreAdvantages}
            title={text('deals_and_rewards_landing_page_screen_more_advantages_description')}
            title2={text('deals_and_rewards_landing_page_screen_shopping_name')}
            zigzag
          />
        )}
        {questions.length > 0 && (
          <FaqList
            contact={false}
            faqData={questions}
            subtitle={text('deals_and_rewards_landing_page_screen_faq_description')}
            title={text('deals_and_rewards_landing_page_screen_faq_title')}
          />
        )}
      </ScrollView>
    </View>
  );
};

export default DealsAndRewardsLandingPageScreen;

/**
 * The padding enlarges the button around its icon and is taken off its offsets again, so the arrow
 * itself stays at SIDE_MARGIN. It has to be declared above the styles, which read it as soon as
 * the module loads.
 */
const BACK_PADDING = 10;

/**
 * The invitation has the same yellow as the zigzag lines below it, and the two must change
 * together or the edge no longer looks cut from the box. The back button's radius of 20 fits an
 * icon of 20 with a padding of 10 on both sides: 40 across, thus a circle. The register button has
 * a fixed height, so its vertical padding is set to 0 to leave that height to the label.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ScreenColors.main },
  // The arrow is white, and the centre's picture may be, too.
  back: {
    position: 'absolute',
    top: SIDE_MARGIN - BACK_PADDING,
    left: SIDE_MARGIN - BACK_PADDING,
    padding: BACK_PADDING,
    borderRadius: 20,
    backgroundColor: Colors.black_50Pct,
  },
  invitation: { padding: 16, paddingTop: gaps.wide, backgroundColor: Colors.schoolBusYellow },
  title: textStyles.heading,
  register: { height: 48, marginTop: gaps.normal, paddingVertical: 0 },
  login: { justifyContent: 'center', marginTop: gaps.normal },
  programme: { paddingVertical: gaps.far },
  texts: { gap: 4, marginHorizontal: 16 },
  appName: { ...textStyles.caption, color: Colors.gray70 },
  scan: { marginTop: gaps.wide, marginHorizontal: 16 },
});
