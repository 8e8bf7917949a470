import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { IconButton } from '@/components/buttons/IconButton';
import { MainButton } from '@/components/buttons/MainButton';
import { AppImage } from '@/components/image/AppImage';
import { type Advantage, AdvantagesList } from '@/components/landing/AdvantagesList';
import { FaqList } from '@/components/landing/FaqList';
import { type MoreAdvantage, MoreAdvantagesList } from '@/components/landing/MoreAdvantagesList';
import { ScreenStatusBar } from '@/components/screen/ScreenStatusBar';
import { AppText } from '@/components/text/AppText';
import { Colors, ScreenColors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { gaps, SIDE_MARGIN } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { navigateGiftCard, navigateUserAuthLogin } from '@/navigation/navigate';
import { navigationCallbackTo } from '@/navigation/navigationCallback';
import { navigationService } from '@/navigation/navigationService';
import { openEmailLink } from '@/services/links';
import { readRecords } from '@/services/outsideData';
import { useText } from '@/services/useText';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppSelector } from '@/store/hooks';
import { UserSelectors } from '@/store/user/userSlice';

const texts = 'gift_card_landing_page_screen';

/** Presents the centre's gift cards; who buys them has to be signed in. */
const GiftCardLandingPageScreen = () => {
  const text = useText();
  const { width } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  const isSignedIn = useAppSelector(UserSelectors.isUserLogged);
  const lists = useAppSelector(ConfigSelectors.translationsConfig);
  const readList = <Entry,>(name: string) => readRecords(lists?.[`${texts}_${name}_data`] as Entry[]) as Entry[];
  const advantages = readList<Advantage>('advantages');
  const moreAdvantages = readList<MoreAdvantage>('more_advantages');
  const email = text(`${texts}_faq_description_underline_word`);

  const begin = () => {
    if (isSignedIn) {
      navigateGiftCard();
      return;
    }
    navigateUserAuthLogin(navigationCallbackTo('gift_card'));
  };

  return (
    <View style={styles.screen}>
      <ScreenStatusBar backgroundColor={Colors.amaranth} barStyle="light-content" />
      <ScrollView bounces={false}>
        <View style={[styles.head, { paddingTop: top }]}>
          <AppImage source={Images.imgGitfCard} style={{ width, height: width / 2 }} />
          <IconButton
            color={Colors.white1}
            icon={Images.icArrowBack}
            onPress={navigationService.goBack}
            size={20}
            style={[styles.back, { top: top + SIDE_MARGIN }]}
            testID="header-back"
          />
        </View>
        <View style={styles.texts}>
          <AppText accessibilityRole="header" style={textStyles.heading}>
            {text(`${texts}_advantages_title`)}
          </AppText>
          <AppText style={textStyles.lead}>{text(`${texts}_advantages_description`)}</AppText>
          <MainButton
            icon={Images.icShoppingBasket}
            label={text(`${texts}_scan_button_label`)}
            onPress={begin}
            style={styles.button}
          />
        </View>
        {advantages.length > 0 && <AdvantagesList advantagesData={advantages} />}
        {moreAdvantages.length > 0 && (
          <View style={styles.moreAdvantages}>
            <MoreAdvantagesList
              backgroundColor={Colors.pink10}
              bold
              border={false}
              description={text(`${texts}_more_advantages_title`)}
              iconColor={Colors.amaranth}
              moreAdvantagesData={moreAdvantages}
              title={text(`${texts}_more_advantages_description`)}
              zigzag
            />
          </View>
        )}
        <FaqList
          color={Colors.pink60}
          contact
          description={text(`${texts}_faq_description`).split('{underline}')}
          link={email}
          linkAction={() => void openEmailLink(email)}
          subtitle={text(`${texts}_faq_subtitle`)}
          title={text(`${texts}_faq_title`)}
        />
      </ScrollView>
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ScreenColors.main },
  head: { backgroundColor: Colors.amaranth },
  back: { position: 'absolute', left: SIDE_MARGIN },
  texts: { gap: gaps.tight, paddingHorizontal: 16, paddingTop: gaps.far },
  button: { marginTop: gaps.normal },
  moreAdvantages: { marginTop: gaps.far },
});

export default GiftCardLandingPageScreen;
