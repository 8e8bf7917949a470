/*
 * Presents the festival on a scrolling page with a fixed button below it. The headings and lists
 * come from useFestivalTexts, the contact block from the app's ordinary texts, and a part whose
 * list is empty is left out. The button leads a signed-in visitor to the festival's web page
 * through openFestivalPage and sends a guest to the sign-in first, with a callback for the way on
 * afterwards.
 */
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { MainButton } from '@/components/buttons/MainButton';
import { AppImage } from '@/components/image/AppImage';
import { AdvantagesList } from '@/components/landing/AdvantagesList';
import { FaqList } from '@/components/landing/FaqList';
import { MoreAdvantagesList } from '@/components/landing/MoreAdvantagesList';
import { HeaderBar } from '@/components/screen/HeaderBar';
import { ScreenStatusBar } from '@/components/screen/ScreenStatusBar';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { Images } from '@/constants/Images';
import { textStyles } from '@/constants/textStyles';
import { navigateUserAuthLogin } from '@/navigation/navigate';
import { navigationCallbackTo } from '@/navigation/navigationCallback';
import { openEmailLink } from '@/services/links';
import { useText } from '@/services/useText';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { UserSelectors } from '@/store/user/userSlice';

import { useFestivalTexts } from '../services/useFestivalTexts';
import { openFestivalPage } from '../store/openFestivalPage';

/**
 * Called directly and not dispatched, unlike openFestivalPage, which is a store task and would do
 * nothing if it were merely called. The callback's name is what tells the sign-in that the visitor
 * came from here.
 */
const signInForFestival = () => navigateUserAuthLogin(navigationCallbackTo('tarzio'));

/** What the festival offers, and the way to its own page for who is signed in. */
const TarzioLandingPageScreen = () => {
  const text = useText();
  // Its lists can be used without a check for undefined, which is why the parts below test only
  // the length.
  const festival = useFestivalTexts();
  const dispatch = useAppDispatch();
  const insets = useSafeAreaInsets();
  // The picture takes the full window width at two to one, so a window of 390 gives it a height of
  // 195, and it follows when the window changes.
  const { width } = useWindowDimensions();
  // Chooses what the button does. openFestivalPage checks the sign-in again for itself and also
  // needs an e-mail address and a configured page address; without one of them the press has no
  // effect.
  const isUserLogged = useAppSelector(UserSelectors.isUserLogged);

  // Serves as the visible link text and as the address the mail opens with, so the translation
  // must hold the bare address and no other words.
  const contactEmail = text('tarzio_landing_page_screen_faq_description_underline_word');
  // Cuts the sentence where the link belongs: "Write to {underline} today." becomes "Write to "
  // and " today.", with the address drawn between them. A text without the mark stays whole in the
  // first part, and the default keeps the second from being undefined. Anything after a second
  // mark is dropped.
  const [beforeEmail, afterEmail = ''] = text('tarzio_landing_page_screen_faq_description').split('{underline}');

  // The footer stands outside the scroll view, so the button stays in view however long the page
  // is. Its bottom padding adds the device's inset to the usual 16, for example 16 + 34 = 50, to
  // keep the button clear of the system's bar. The contact block is the one list drawn without a
  // condition.
  return (
    <View style={styles.screen}>
      <ScreenStatusBar backgroundColor={Colors.white1} />
      <ScrollView bounces={false} overScrollMode="never" showsVerticalScrollIndicator={false} style={styles.page}>
        <HeaderBar title="" backgroundColor={Colors.transparent} style={styles.header} />
        <AppImage source={Images.imgTarzio} style={{ width, height: width / 2 }} />
        <AppText accessibilityRole="header" style={styles.title}>
          {festival.advantages_title}
        </AppText>
        <AppText style={styles.introduction}>
          {festival.advantages_description_1}
          <AppText style={styles.bold}>{festival.advantages_description_bold}</AppText>
          {festival.advantages_description_2}
        </AppText>
        {festival.advantages_data.length > 0 && (
          <AdvantagesList
            advantagesData={festival.advantages_data}
            color={Colors.blue80}
            title={festival.advantages_data_title}
          />
        )}
        {festival.more_advantages_data.length > 0 && (
          <View style={styles.moreAdvantages}>
            <MoreAdvantagesList
              moreAdvantagesData={festival.more_advantages_data}
              title={festival.more_advantages_title}
              backgroundColor={Colors.blue20}
              borderColor={Colors.blue20}
              iconColor={Colors.blue80}
              border={false}
              zigzag
              bold
            />
          </View>
        )}
        {festival.faq_data.length > 0 && (
          <FaqList faqData={festival.faq_data} title={festival.faq_title} subtitle={festival.faq_subtitle} />
        )}
        <FaqList
          contact
          title={text('tarzio_landing_page_screen_faq_title')}
          subtitle={text('tarzio_landing_page_screen_faq_subtitle')}
          description={[beforeEmail, afterEmail]}
          link={contactEmail}
          linkAction={() => void openEmailLink(contactEmail)}
          color={Colors.blue80}
        />
      </ScrollView>
      <View style={[styles.footer, { paddingBottom: 16 + insets.bottom }]}>
        <MainButton
          label={festival.button_label}
          onPress={() => (isUserLogged ? dispatch(openFestivalPage()) : signInForFestival())}
        />
      </View>
    </View>
  );
};

export default TarzioLandingPageScreen;

/**
 * Only the page stretches, so it gets the height that the footer leaves.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white1 },
  page: { flex: 1 },
  header: { borderBottomWidth: 0 },
  title: { ...textStyles.heading, marginTop: 24, marginHorizontal: 16 },
  introduction: { ...textStyles.lead, marginTop: 12, marginBottom: 32, marginHorizontal: 16 },
  bold: fonts.lato.bold,
  moreAdvantages: { marginTop: 40 },
  footer: {
    paddingTop: 16,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderTopColor: Colors.gray20,
    backgroundColor: Colors.white1,
  },
});
