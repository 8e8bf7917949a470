/*
 * Offers signed-in shop staff two jobs, swapping and redeeming a coupon, under a head with their
 * name and store from the loyalty state. Each job opens its camera screen by way of a network
 * check. The sign-out label and Android's back button share one handler, which logs the staff out
 * and then goes to the main screen, so going back never leaves them signed in.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { AndroidBackHandlerWithNavigationListener } from '@/components/screen/AndroidBackHandlerWithNavigationListener';
import { ScreenStatusBar } from '@/components/screen/ScreenStatusBar';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { gaps, SIDE_MARGIN } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import {
  navigateLoyaltyShopkeeperRedeemCamera,
  navigateLoyaltyShopkeeperSwapCamera,
  navigateMain,
} from '@/navigation/navigate';
import { checkNetworkConnection } from '@/notices/checkNetworkConnection';
import { useText } from '@/services/useText';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { LoyaltyActions, LoyaltySelectors } from '@/store/loyalty/loyaltySlice';

import { LoyaltyShopkeeperAreaButton } from '../components/LoyaltyShopkeeperAreaButton';

/** The two jobs of signed-in shop staff. Leaving signs them out. */
const LoyaltyShopkeeperAreaScreen = () => {
  const dispatch = useAppDispatch();
  const text = useText();
  const { top } = useSafeAreaInsets();
  // The same theme colour fills the status bar and the head, so the two look like one surface.
  const color = useAppSelector((state) => ConfigSelectors.themeConfig(state).action_color);
  // Can be missing, and so can its name and store: the head then shows "-" in their place, so a
  // render that comes after the logout does not fail.
  const shopkeeper = useAppSelector(LoyaltySelectors.shopkeeper);

  // The logout is dispatched before the navigation, so the main screen is reached with the staff
  // already signed out.
  const signOut = () => {
    dispatch(LoyaltyActions.logoutShopkeeper());
    navigateMain();
    // In React Native's back handling, true means that the press has been dealt with, so the
    // default step back does not follow on top of navigateMain.
    return true;
  };

  // The head adds the top inset to its padding, so its colour reaches up behind the status bar
  // while its content starts below it. The navigation is handed to checkNetworkConnection as a
  // callback, which leaves it to that check whether and when a camera screen opens.
  return (
    <View style={styles.screen}>
      <ScreenStatusBar backgroundColor={color} barStyle="light-content" />
      <AndroidBackHandlerWithNavigationListener onBackPress={signOut} />
      <View style={[styles.head, { paddingTop: top + gaps.near, backgroundColor: color }]}>
        <AppImage source={Images.imgShopkeeper} style={styles.picture} />
        <PressArea onPress={signOut} style={styles.signOut}>
          <AppText style={styles.signOutLabel}>{text('loyalty_shopkeeper_area_screen_logout_button')}</AppText>
        </PressArea>
        <View style={styles.person}>
          <AppText numberOfLines={2} style={styles.text}>
            {text('loyalty_shopkeeper_area_screen_header_label')}
          </AppText>
          <AppText accessibilityRole="header" numberOfLines={2} style={styles.name}>
            {shopkeeper?.name ?? '-'}
          </AppText>
          <AppText numberOfLines={2} style={styles.text}>
            {shopkeeper?.store ?? '-'}
          </AppText>
        </View>
      </View>
      <ScrollView contentContainerStyle={styles.jobs}>
        <LoyaltyShopkeeperAreaButton
          label={text('loyalty_shopkeeper_area_screen_swap_coupon_button')}
          onPress={() => dispatch(checkNetworkConnection(() => navigateLoyaltyShopkeeperSwapCamera()))}
        />
        <LoyaltyShopkeeperAreaButton
          label={text('loyalty_shopkeeper_area_screen_redeem_coupon_button')}
          onPress={() => dispatch(checkNetworkConnection(() => navigateLoyaltyShopkeeperRedeemCamera()))}
        />
      </ScrollView>
    </View>
  );
};

export default LoyaltyShopkeeperAreaScreen;

/**
 * The picture is 170 wide and positioned absolutely, so it takes no room in the layout; the
 * person's right margin of 160 is what keeps long names from running across it. The flex of 1 with
 * flex-end pushes those texts to the bottom of the head, which is at least 260 high.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.alabaster },
  head: { minHeight: 260, paddingHorizontal: SIDE_MARGIN, paddingBottom: gaps.wide },
  picture: { position: 'absolute', right: 0, bottom: 0, width: 170, height: 170 },
  signOut: { alignSelf: 'flex-end' },
  signOutLabel: { ...textStyles.link, color: Colors.white1 },
  person: { flex: 1, justifyContent: 'flex-end', marginRight: 160 },
  text: { ...textStyles.label, color: Colors.white1 },
  name: { ...textStyles.heading, color: Colors.white1 },
  jobs: { gap: gaps.normal, padding: SIDE_MARGIN, paddingTop: gaps.wide },
});
