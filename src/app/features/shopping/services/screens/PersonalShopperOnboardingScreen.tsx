/*
 * Presents the personal shopper onboarding as a single page and then leads on to the list of
 * personal shopper services. The page comes from a hook that also records, as soon as it mounts,
 * that the onboarding has been shown. Finishing and skipping take the same way, and the params
 * this screen received are passed on unchanged.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppImage } from '@/components/image/AppImage';
import { BaseOnboarding } from '@/components/onboarding/BaseOnboarding';
import { BaseOnboardingPage } from '@/components/onboarding/BaseOnboardingPage';
import { BaseOnboardingStyles } from '@/components/onboarding/BaseOnboardingStyles';
import { AppText } from '@/components/text/AppText';
import { Images } from '@/constants/Images';
import { navigatePersonalShopperServicesList } from '@/navigation/navigate';
import { useScreenParams } from '@/navigation/useScreenParams';
import { useText } from '@/services/useText';
import { QUVAConfigType } from '@/store/config/configTypes';
import { useAppDispatch } from '@/store/hooks';
import { LocalStorage } from '@/store/storage/LocalStorage';
import { attempt } from '@/store/storage/storedValues';

/**
 * Each pair holds the middle part of a text key and its picture. The name also serves as React
 * key, so it has to be unique. With 'coloring' the label key becomes
 * quva_personal_shopper_onboarding_screen_coloring_label, so a new entry needs a text under such a
 * key. The const assertion keeps the names as literal types.
 */
const offers = [
  ['premium', Images.imgPersonalShopperPremiumDetails],
  ['image_query', Images.imgPersonalShopperImageQueryDetails],
  ['coloring', Images.imgPersonalShopperColoringDetails],
] as const;

/**
 * Writes true each time and never switches back, so running it again changes nothing. It returns
 * nothing, as an effect function must when it has no cleanup; returning the promise would not be
 * allowed there.
 */
const toggleShownState = () => {
  void attempt(LocalStorage.storeQUVAOnboardingShownState(QUVAConfigType.PERSONAL_SHOPPER, true));
};

/** The pages; seen once, they count as shown. */
export const useQUVAMeetingPodsOnboardingPages = () => {
  const text = useText();
  // The empty dependency list ties the write to mounting, not to the finish button: a visitor who
  // leaves the page at once has still seen it as far as the stored flag goes. Any component that
  // calls this hook sets the flag too.
  useEffect(toggleShownState, []);

  // An array even for one page, since BaseOnboarding gets the pages as its children; that is why
  // the element needs a key.
  return [
    <BaseOnboardingPage
      BottomComponent={
        <View style={styles.offers}>
          {offers.map(([name, picture]) => (
            <View key={name} style={styles.offer}>
              <AppImage source={picture} style={styles.picture} />
              <AppText style={[BaseOnboardingStyles.pageContentDescriptionLabel, styles.label]}>
                {text(`quva_personal_shopper_onboarding_screen_${name}_label`)}
              </AppText>
            </View>
          ))}
          <AppText style={BaseOnboardingStyles.pageContentDescriptionLabel}>
            {text('quva_personal_shopper_onboarding_screen_description_2_label')}
          </AppText>
        </View>
      }
      description={text('quva_personal_shopper_onboarding_screen_description_label')}
      image={Images.imgPersonalShopper}
      key="quva_personal_shopper_onboarding_page_1"
      title={text('quva_personal_shopper_onboarding_screen_title_label')}
    />,
  ];
};

/** What the personal shoppers do, before their first visit. */
const PersonalShopperOnboardingScreen = () => {
  const { data, servicesData } = useScreenParams<'PersonalShopperOnboarding'>();
  const dispatch = useAppDispatch();
  const pages = useQUVAMeetingPodsOnboardingPages();
  // Serves both buttons, so skipping loses no data on the way to the list.
  const goOn = () => dispatch(navigatePersonalShopperServicesList({ data, servicesData }));

  return (
    <BaseOnboarding onFinishButtonPress={goOn} onSkipButtonPress={goOn} withNavHeaderBar>
      {pages}
    </BaseOnboarding>
  );
};

const styles = StyleSheet.create({
  offers: { gap: 12, marginTop: 16 },
  offer: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: { width: 30, height: 30 },
  label: { flex: 1 },
});

export default PersonalShopperOnboardingScreen;
