/*
 * Tells the visitor that the SMS with the way to the car has been sent, and offers one way out, to
 * the main screen. The colours come from the theme in the remote configuration rather than from
 * the app's constants. The button and Android's back press share the same exit, so neither leads
 * back to the sending.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AppImage } from '@/components/image/AppImage';
import { AndroidBackHandlerWithNavigationListener } from '@/components/screen/AndroidBackHandlerWithNavigationListener';
import { ScreenStatusBar } from '@/components/screen/ScreenStatusBar';
import { AppText } from '@/components/text/AppText';
import { Images } from '@/constants/Images';
import { headerBarHeight } from '@/constants/sizes';
import { gaps, SIDE_MARGIN } from '@/constants/spacing';
import { navigateMain } from '@/navigation/navigate';
import { useText } from '@/services/useText';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppSelector } from '@/store/hooks';

import { StoreCarLocationActionButton } from '../components/StoreCarLocationActionButton';
import { storeCarLocationCommonStyles } from '../components/storeCarLocationCommonStyles';

/**
 * The button ignores the returned value; only the back handler makes use of it.
 */
const exitFlow = () => {
  navigateMain();
  // True marks the back press as dealt with, so that no default step back follows the navigation.
  return true;
};

/** The way to the car is in the visitor's messages. */
const StoreCarLocationSentSMSScreen = () => {
  const text = useText();
  // There is no header bar here, so the screen makes up for its height and the top inset itself: a
  // bar of 56 and an inset of 44 would give a padding of 100.
  const { top } = useSafeAreaInsets();
  const theme = useAppSelector(ConfigSelectors.themeConfig);
  // Shared by both texts, and the picture is tinted with the same value, so that all three stand
  // out alike against the gradient.
  const color = { color: theme.secondary_color };

  // The gradient runs from the top left corner to the bottom right one. The status bar takes its
  // first colour, so that the two join without a visible edge.
  return (
    <LinearGradient
      colors={[theme.gradient_top_color, theme.gradient_bottom_color]}
      end={{ x: 1, y: 1 }}
      start={{ x: 0, y: 0 }}
      style={[styles.screen, { paddingTop: headerBarHeight + top }]}
    >
      <ScreenStatusBar backgroundColor={theme.gradient_top_color} barStyle="light-content" />
      <AndroidBackHandlerWithNavigationListener onBackPress={exitFlow} />
      <AppImage source={Images.imgStoreCarLocationSentSMS} style={styles.picture} tintColor={theme.secondary_color} />
      <View style={styles.texts}>
        <AppText style={[storeCarLocationCommonStyles.title, color]}>
          {text('store_car_location_sent_sms_screen_title_label')}
        </AppText>
        <AppText style={[storeCarLocationCommonStyles.description, color]}>
          {text('store_car_location_sent_sms_screen_description_label')}
        </AppText>
      </View>
      <StoreCarLocationActionButton
        label={text('store_car_location_sent_sms_screen_ok_button')}
        onPress={exitFlow}
        theme="primary"
      />
    </LinearGradient>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'space-evenly', paddingHorizontal: SIDE_MARGIN },
  picture: { width: 78, height: 79 },
  texts: { gap: gaps.near },
});

export default StoreCarLocationSentSMSScreen;
