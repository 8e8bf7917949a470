/*
 * Thanks the visitor after taking part and leaves for the main screen, whether by the button or by
 * the Android back press. Colours come from the theme config and texts from the translations; the
 * screen reads no params and keeps no state of its own.
 */
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ActionButton } from '@/components/buttons/ActionButton';
import { AppImage } from '@/components/image/AppImage';
import { AndroidBackHandlerWithNavigationListener } from '@/components/screen/AndroidBackHandlerWithNavigationListener';
import { ScreenStatusBar } from '@/components/screen/ScreenStatusBar';
import { AppText } from '@/components/text/AppText';
import { BundledImages } from '@/constants/BundledImages';
import { Colors } from '@/constants/Colors';
import { defaultActionButtonHeight } from '@/constants/sizes';
import { gaps, SIDE_MARGIN } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { navigateMain } from '@/navigation/navigate';
import { useText } from '@/services/useText';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppSelector } from '@/store/hooks';

/**
 * One exit for both ways out, so they cannot drift apart. The returned true follows React Native's
 * back handler convention for a press that is already handled, which keeps the default step back
 * from running as well.
 */
const leave = () => {
  navigateMain();
  return true;
};

/** Thanks for taking part. */
const ScanReceiptsSubmittedScreen = () => {
  const text = useText();
  // The background picture is a square as wide as the window, so a window 390 wide gives 390 by
  // 390.
  const { width } = useWindowDimensions();
  // Added to both the height and the bottom padding of the button: its colour reaches the screen's
  // lower edge while the label stays above the system area.
  const { bottom } = useSafeAreaInsets();
  // Used for the screen and the status bar alike, so the two read as one surface. Titles,
  // description and status bar icons are always light, so the configured colour has to be dark
  // enough for them.
  const backgroundColor = useAppSelector((state) => ConfigSelectors.themeConfig(state).scan_receipts_background_color);
  const buttonColor = useAppSelector(
    (state) => ConfigSelectors.themeConfig(state).scan_receipts_submitted_screen_button_color,
  );

  // The background picture comes first in the scroll view, so picture and texts are drawn over it,
  // and it scrolls along with them.
  return (
    <View style={[styles.screen, { backgroundColor }]}>
      <ScreenStatusBar backgroundColor={backgroundColor} barStyle="light-content" />
      <AndroidBackHandlerWithNavigationListener onBackPress={leave} />
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        <AppImage
          fit="cover"
          source={{ uri: BundledImages.scanReceiptsSubmittedBackground }}
          style={[styles.background, { width, height: width }]}
        />
        <AppImage source={{ uri: BundledImages.scanReceiptsSubmittedImage }} style={styles.picture} />
        <AppText accessibilityRole="header" style={styles.title}>
          {text('scan_receipts_submitted_screen_title_label')}
        </AppText>
        <AppText style={styles.description}>{text('scan_receipts_submitted_screen_description_label')}</AppText>
      </ScrollView>
      <ActionButton
        color={buttonColor}
        label={text('scan_receipts_submitted_screen_button')}
        onPress={leave}
        style={[styles.button, { height: defaultActionButtonHeight + bottom, paddingBottom: bottom }]}
      />
    </View>
  );
};

/**
 * `flexGrow: 1` lets short content fill the height and be centred, yet longer content can still
 * grow and scroll. The background is absolute, so it does not push the centred content down.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: SIDE_MARGIN },
  background: { position: 'absolute', top: 0 },
  picture: { width: 157, height: 135 },
  title: { ...textStyles.heading, marginTop: gaps.far, textAlign: 'center', color: Colors.white1 },
  description: { ...textStyles.lead, marginTop: gaps.near, textAlign: 'center', color: Colors.white1 },
  button: { borderRadius: 0, paddingVertical: 0 },
});

export default ScanReceiptsSubmittedScreen;
