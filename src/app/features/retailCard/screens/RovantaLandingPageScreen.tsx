/*
 * Builds a landing page from texts in the remote configuration. One record of that configuration
 * is picked from the store, and two small readers take single texts and lists out of it; a section
 * whose list is empty is left out. The page's button leads to the card form, for visitors who are
 * not signed in by way of the login.
 */
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { IconButton } from '@/components/buttons/IconButton';
import { MainButton } from '@/components/buttons/MainButton';
import { AppImage } from '@/components/image/AppImage';
import { type Advantage, AdvantagesList } from '@/components/landing/AdvantagesList';
import { type Faq, FaqList } from '@/components/landing/FaqList';
import { type MoreAdvantage, MoreAdvantagesList } from '@/components/landing/MoreAdvantagesList';
import { ScreenStatusBar } from '@/components/screen/ScreenStatusBar';
import { AppText } from '@/components/text/AppText';
import { Colors, ScreenColors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { ownWords } from '@/constants/ownWords';
import { IS_IOS } from '@/constants/platform';
import { gaps } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { navigateRovantaAssociateCard, navigateUserAuthLogin } from '@/navigation/navigate';
import { navigationCallbackTo } from '@/navigation/navigationCallback';
import { navigationService } from '@/navigation/navigationService';
import { isRecord, readRecords, readText } from '@/services/outsideData';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppSelector } from '@/store/hooks';
import { UserSelectors } from '@/store/user/userSlice';

/**
 * One shared object instead of a new one in the selector: a fresh `{}` on each call would look
 * like a change and draw the page again after each update of the store.
 */
const noTexts: Record<string, unknown> = {};

/** Presents the retail card to whom has not linked one yet. */
const RovantaLandingPageScreen = () => {
  // The picture is as wide as the window and half as high, for example 390 by 195.
  const { width } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const isSignedIn = useAppSelector(UserSelectors.isUserLogged);
  // The configuration comes from outside, so its shape is checked first. If it is missing or the
  // entry is not a record, the page falls back to the empty record and the readers below still
  // work.
  const page = useAppSelector((state) => {
    const texts = ConfigSelectors.translationsConfig(state)?.rovanta_landing_page_screen;
    return isRecord(texts) ? texts : noTexts;
  });
  // An absent text becomes an empty string, which lets the button's label fall back to the app's
  // own words with `||`.
  const text = (name: string) => readText(page[name]) ?? '';
  // The type argument only names the expected shape for the compiler and has no effect at run
  // time. The comma after `Entry` keeps the parser from taking it for a JSX tag.
  const readList = <Entry,>(name: string) => readRecords(page[name] as Entry[]) as Entry[];
  const advantages = readList<Advantage>('advantages_data');
  const moreAdvantages = readList<MoreAdvantage>('more_advantages_data');
  // As with the two lists above, an empty list hides its section together with the titles that
  // belong to it.
  const questions = readList<Faq>('faq_data');

  // The empty params mean that no parking registration is under way, so the form will not try to
  // finish one.
  const linkCard = () => {
    if (isSignedIn) {
      navigateRovantaAssociateCard({});
      return;
    }
    // The callback travels through the login and names the card form as the place to go on to
    // afterwards.
    navigateUserAuthLogin(navigationCallbackTo('rovanta_associate_card'));
  };

  return (
    <View style={styles.screen}>
      <ScreenStatusBar />
      <ScrollView
        bounces={false}
        contentContainerStyle={{ paddingBottom: bottom }}
        showsVerticalScrollIndicator={false}
      >
        <View style={styles.band}>
          <AppImage source={Images.imgRovantaLandingPage} style={{ width, height: width / 2 }} />
          <IconButton
            color={Colors.white1}
            icon={Images.icArrowBack}
            onPress={navigationService.goBack}
            size={20}
            style={styles.back}
          />
        </View>
        <View style={styles.invitation}>
          <AppText accessibilityRole="header" style={textStyles.heading}>
            {text('advantages_title')}
          </AppText>
          <AppText style={styles.description}>{text('advantages_description_1')}</AppText>
          <MainButton
            icon={Images.icAddCard}
            // A document without this page's texts still lets visitors in.
            label={text('button_label') || ownWords.linkCard}
            onPress={linkCard}
          />
        </View>
        {advantages.length > 0 && <AdvantagesList advantagesData={advantages} />}
        {moreAdvantages.length > 0 && (
          <View style={styles.more}>
            <MoreAdvantagesList
              backgroundColor={Colors.pink10}
              bold={false}
              border
              borderColor={Colors.pink20}
              iconColor={Colors.pink50}
              moreAdvantagesData={moreAdvantages}
              title={text('more_advantages_title')}
              zigzag={false}
            />
          </View>
        )}
        {questions.length > 0 && (
          <FaqList contact={false} faqData={questions} subtitle={text('faq_subtitle')} title={text('faq_title')} />
        )}
      </ScrollView>
    </View>
  );
};

export default RovantaLandingPageScreen;

/**
 * The back button lies over the picture, placed lower on iOS (60) than elsewhere (20). The
 * negative margin of `description` takes back part of the gap that `invitation` puts between its
 * children, so the text sits closer to its heading than the button does to the text.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ScreenColors.main },
  band: { backgroundColor: Colors.redRovanta },
  back: { position: 'absolute', top: IS_IOS ? 60 : 20, left: 20 },
  invitation: { gap: gaps.normal, paddingVertical: gaps.wide, paddingHorizontal: 16 },
  description: { ...textStyles.lead, marginTop: -gaps.tight },
  more: { marginTop: gaps.far },
});
