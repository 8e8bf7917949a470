/*
 * Shows the phone number of the visitor's account, which cannot be edited here, and sends the
 * car's place to it on a press. The pillar comes from the route, the number and its country prefix
 * from the user in the store. The press checks the prefix and the pillar first and only then runs
 * saveCarLocation under the loading state; that task stores the place, sends the SMS and handles
 * the outcome. Below the button stands a consent text whose wording and links come from the remote
 * configuration.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { MainButton } from '@/components/buttons/MainButton';
import { FormInput } from '@/components/form/borderedField';
import { AppImage } from '@/components/image/AppImage';
import { BaseOnboardingStyles } from '@/components/onboarding/BaseOnboardingStyles';
import { AndroidSoftInputModeHandler } from '@/components/screen/AndroidSoftInputModeHandler';
import { HeaderBar } from '@/components/screen/HeaderBar';
import { NavigationAwareIOSKeyboardSpacer } from '@/components/screen/NavigationAwareIOSKeyboardSpacer';
import { ScreenStatusBar } from '@/components/screen/ScreenStatusBar';
import { AppText } from '@/components/text/AppText';
import { LinkText } from '@/components/text/LinkText';
import { Colors } from '@/constants/Colors';
import { Countries } from '@/constants/Countries';
import { Images } from '@/constants/Images';
import { fonts } from '@/constants/fonts';
import { gaps, SIDE_MARGIN } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { navigateWebView } from '@/navigation/navigate';
import { useScreenParams } from '@/navigation/useScreenParams';
import { showErrorDialog, showGenericErrorDialog } from '@/notices/dialogs';
import { underLoading } from '@/notices/underLoading';
import { renderStringWithEmbeddedLinks } from '@/services/texts';
import { useText } from '@/services/useText';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { UserSelectors } from '@/store/user/userSlice';

import { saveCarLocation } from '../store/saveCarLocation';

/** Sends the way to the car to the number of the visitor's account. */
const StoreCarLocationSendSMSScreen = () => {
  const { selectedParkingQRCode } = useScreenParams<'StoreCarLocationSendSMS'>();
  const dispatch = useAppDispatch();
  const text = useText();
  // The picture takes 15 percent of the window's height for both its sides: 120 at a height of
  // 800.
  const { height } = useWindowDimensions();
  // Added to the footer's padding, so that the button and the consent text stay above the system's
  // area at the bottom edge.
  const { bottom } = useSafeAreaInsets();
  const user = useAppSelector(UserSelectors.user);
  const [number] = useState(user?.phoneNumber ?? '');

  const navigateSentSMS = () => {
    const prefix = (user?.countryCode ?? '').trim();
    // The prefix needs a plus and at least one character after it: "+351" passes, while "+", "351"
    // and the empty text of an account without a prefix end in the dialog.
    if (!prefix.startsWith('+') || prefix.length < 2) {
      dispatch(showErrorDialog(null, text('store_car_location_send_sms_screen_phone_input_invalid_error')));
    } else if (!selectedParkingQRCode) {
      // The route type promises a pillar, yet it is tested all the same: saveCarLocation reads its
      // QRCodeId at once and could not work without one.
      dispatch(showGenericErrorDialog());
    } else {
      // Joined without blanks from the trimmed parts, as smsService expects an international
      // number with the plus first.
      const recipient = `${prefix}${(user?.phoneNumber ?? '').trim()}`;
      // The result is not waited for here, because saveCarLocation itself shows the error dialogs
      // and navigates after a success.
      void dispatch(underLoading(saveCarLocation(selectedParkingQRCode, recipient)));
    }
  };

  return (
    <View style={styles.screen}>
      <ScreenStatusBar backgroundColor={Colors.yellow50} />
      <AndroidSoftInputModeHandler />
      <HeaderBar backgroundColor={Colors.yellow50} style={styles.header} title="" />
      <ScrollView bounces={false} contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <AppImage source={Images.imgStoreCarLocationSMS} style={{ width: height * 0.15, height: height * 0.15 }} />
        <AppText style={styles.title}>{text('store_car_location_send_sms_screen_title_label')}</AppText>
        <AppText style={[BaseOnboardingStyles.pageContentDescriptionLabel, styles.description]}>
          {text('store_car_location_send_sms_screen_description_label')}
        </AppText>
        <FormInput
          countryCode={Countries.find(({ phone_prefix: prefix }) => prefix === user?.countryCode)}
          editable={false}
          hint={text('login_screen_mobile_number_input_hint')}
          style={styles.field}
          value={number}
        />
      </ScrollView>
      <View style={[styles.footer, { paddingBottom: bottom + gaps.normal }]}>
        <MainButton label={text('store_car_location_send_sms_screen_send_sms_button')} onPress={navigateSentSMS} />
        <ConsentText />
      </View>
      <NavigationAwareIOSKeyboardSpacer />
    </View>
  );
};

/**
 * Reads the configuration by itself, so a change there need not render the whole form again. The
 * screen above can use it although it is declared later, since the name is looked up only on
 * rendering, when the module has already run.
 */
const ConsentText = () => {
  const dispatch = useAppDispatch();
  // Each step of the configuration may be missing; the text is then built from an empty string and
  // no links, and the screen still renders.
  const { string = '', links = [] } =
    useAppSelector(ConfigSelectors.storeCarLocationConfig)?.send_sms?.consent_item ?? {};

  return (
    <AppText style={styles.consent}>
      {renderStringWithEmbeddedLinks(string, (key, token) => {
        // The token arrives as text: "1" takes the second link, and a token that is no number
        // becomes NaN, which finds none.
        const link = links[Number(token)];
        // A token without a link stays in the sentence as it is, so a gap in the configuration
        // does not break the rendering.
        if (!link) return token;
        // A link without an address still shows its label, but pressing it does nothing. The
        // documents are opened as PDF, whatever the address ends in.
        const open = () => link.url && dispatch(navigateWebView({ url: link.url, typeUri: 'application/pdf' }));
        return (
          <LinkText key={key} onPress={open} style={styles.link}>
            {link.label}
          </LinkText>
        );
      })}
    </AppText>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.yellow50 },
  header: { borderBottomWidth: 0 },
  content: { paddingHorizontal: SIDE_MARGIN, paddingBottom: gaps.normal },
  title: { ...textStyles.title, fontSize: 28, marginTop: gaps.far },
  description: { marginTop: gaps.normal },
  field: { marginTop: gaps.wide, backgroundColor: Colors.white1 },
  footer: { gap: gaps.normal, paddingHorizontal: SIDE_MARGIN },
  consent: { ...textStyles.caption, textAlign: 'center', color: Colors.gray100 },
  link: fonts.lato.bold,
});

export default StoreCarLocationSendSMSScreen;
