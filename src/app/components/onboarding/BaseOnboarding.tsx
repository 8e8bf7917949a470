/*
 * Shows its children as pages to be swiped and lays dashes, buttons and a skip link over them.
 * `currentPage` ties it together: the pager sets it after a swipe, `nextPage` sets it on a press,
 * and the dashes, labels and the walkthrough's status bar colour follow from it. A walkthrough is
 * moved by swiping and offers its two buttons on the last page; otherwise one main button stands
 * on every page, moves on and finally finishes.
 */
import { Children, useRef, useState } from 'react';
import type { ReactNode } from 'react';
import { Dimensions, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { OnboardingPager } from '@/components/onboarding/OnboardingPager';
import { HeaderBar } from '@/components/screen/HeaderBar';
import { ScreenStatusBar } from '@/components/screen/ScreenStatusBar';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { fonts } from '@/constants/fonts';
import { IS_ANDROID } from '@/constants/platform';
import { defaultActionButtonHeight } from '@/constants/sizes';
import { useText } from '@/services/useText';

interface BaseOnboardingProps {
  /** The pages, in order. */
  children?: ReactNode;
  withNavHeaderBar?: boolean;
  /** The app's first-run introduction: it ends in signing up or in. */
  walkthrough?: boolean;
  /** The last page's button books. */
  bookingService?: boolean;
  /**
   * Runs from the main button on the last page, in the walkthrough as well as outside it.
   */
  onFinishButtonPress?: () => void;
  /**
   * The link is there on every page. On the walkthrough's last page only its label changes, not
   * what it calls.
   */
  onSkipButtonPress?: () => void;
  /**
   * Used by the walkthrough's last page only; without `walkthrough` it never runs.
   */
  onLoginButtonPress?: () => void;
}

/**
 * The first two pages are decided before the last one is looked at, so green needs at least three
 * pages. Four pages give yellow, blue, yellow, green; two give yellow, blue.
 */
const getStatusBarColor = (page: number, lastPage: number) => {
  if (page === 0) return Colors.yellow50;
  if (page === 1) return Colors.blue50;
  return page === lastPage ? Colors.green50 : Colors.yellow50;
};

/** Frame of every paged introduction. */
export const BaseOnboarding = ({
  children,
  withNavHeaderBar = false,
  walkthrough = false,
  bookingService = false,
  onFinishButtonPress,
  onSkipButtonPress,
  onLoginButtonPress,
}: BaseOnboardingProps) => {
  const text = useText();
  // Follows the window, so a scroll after a change of size still goes by the current page width.
  const { width } = useWindowDimensions();
  const insets = useSafeAreaInsets();
  const pager = useRef<ScrollView>(null);
  const [currentPage, setCurrentPage] = useState(0);

  // Drops `null`, `undefined` and booleans, so a page left out by a condition adds neither a dash
  // nor a step. A fragment is not opened and counts as one page.
  const pages = Children.toArray(children);
  // Without pages this is -1: no page then counts as the last, and `nextPage` finishes at once.
  const lastPage = pages.length - 1;
  const isLastPage = currentPage === lastPage;
  const isBooking = bookingService && isLastPage;
  // Android's screens reach under its navigation bar.
  const lift = { marginBottom: IS_ANDROID ? insets.bottom : 0 };

  // Sets the page itself instead of waiting for the pager to report it, so dashes and labels
  // change with the press. At a width of 390, a press on page index 1 sets 2 and scrolls to 780.
  const nextPage = () => {
    if (currentPage < lastPage) {
      setCurrentPage(currentPage + 1);
      pager.current?.scrollTo({ x: (currentPage + 1) * width, animated: true });
    } else {
      onFinishButtonPress?.();
    }
  };

  // The overlays come after the pager and so lie above it. The dashes take no touches, and the
  // strip of the skip link is `box-none`, because it spans the whole width and would otherwise
  // block swipes beside the link.
  return (
    <View style={styles.screen}>
      <ScreenStatusBar backgroundColor={walkthrough ? getStatusBarColor(currentPage, lastPage) : Colors.yellow50} />
      {withNavHeaderBar && <HeaderBar title="" backgroundColor={Colors.transparent} style={styles.header} />}
      <OnboardingPager onScrollViewRef={pager} onIndexChange={setCurrentPage}>
        {pages}
      </OnboardingPager>

      {pages.length > 1 && (
        <View style={[styles.indicator, walkthrough && styles.walkthroughIndicator, lift]} pointerEvents="none">
          {pages.map((_, page) => (
            <View
              key={page}
              style={[styles.dash, walkthrough && styles.walkthroughDash, page === currentPage && styles.currentDash]}
            />
          ))}
        </View>
      )}

      {walkthrough && isLastPage && (
        <>
          <PressArea
            onPress={onFinishButtonPress}
            style={[styles.button, styles.mainButton, styles.walkthroughMainButton, lift]}
          >
            <AppText style={styles.mainButtonLabel}>{text('walkthrough_screen_get_started_button')}</AppText>
          </PressArea>
          <PressArea onPress={onLoginButtonPress} style={[styles.button, styles.loginButton, lift]}>
            <AppText style={styles.linkLabel}>{text('walkthrough_screen_start_now_button')}</AppText>
            <AppText style={[styles.linkLabel, styles.underlined]}>
              {text('quva_auth_login_screen_title_label')}
            </AppText>
          </PressArea>
        </>
      )}

      {!walkthrough && (
        <PressArea onPress={nextPage} style={[styles.button, styles.mainButton, lift]}>
          <AppText style={styles.mainButtonLabel}>
            {text(isBooking ? 'quva_onboarding_screen_book_button' : 'quva_onboarding_screen_next_button')}
          </AppText>
          {!isBooking && <AppImage source={Images.icArrowForward} style={styles.arrow} tintColor={Colors.gray0} />}
        </PressArea>
      )}

      <View style={[styles.skip, { bottom: SKIP_BOTTOM + insets.bottom + 10 }]} pointerEvents="box-none">
        <PressArea onPress={onSkipButtonPress}>
          <AppText style={styles.linkLabel}>
            {text(
              walkthrough && isLastPage ? 'walkthrough_screen_start_without_login' : 'walkthrough_screen_skip_button',
            )}
          </AppText>
        </PressArea>
      </View>
    </View>
  );
};

/**
 * Read once when the module loads, so the vertical places below do not follow a later change of
 * the window, unlike the page width.
 */
const windowHeight = Dimensions.get('window').height;
/**
 * Shared by both walkthrough buttons and the place of the dashes above them, so that these move
 * along when it changes.
 */
const WALKTHROUGH_BUTTON_HEIGHT = 40;
/**
 * The render adds the bottom inset and 10 to it on each platform. On Android a window of 800 and
 * an inset of 48 give 24 + 48 + 10 = 82.
 */
const SKIP_BOTTOM = IS_ANDROID ? windowHeight * 0.03 : 0;

/**
 * Places are shares of the window's height while buttons have fixed heights, hence the `Math.max`
 * for the dashes. In a walkthrough at 800, the login button spans 80 to 120 and the main button
 * 136 to 176; the dashes would stand at 180, but the second term lifts them to 192. From about
 * 1020 on the plain share is the larger one. `walkthroughMainButton` has to follow `button` and
 * `mainButton` in the style list, since it replaces their height and bottom.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.yellow50 },
  header: { borderBottomWidth: 0 },
  indicator: {
    position: 'absolute',
    right: 0,
    // On a small phone it stays above the button, here and in the walkthrough.
    bottom: Math.max(windowHeight * 0.175, windowHeight * 0.09 + defaultActionButtonHeight + 12),
    left: 0,
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 8,
  },
  walkthroughIndicator: {
    bottom: Math.max(windowHeight * 0.225, windowHeight * 0.17 + WALKTHROUGH_BUTTON_HEIGHT + 16),
  },
  dash: { width: 20, height: 2, backgroundColor: Colors.yellow20 },
  walkthroughDash: { backgroundColor: Colors.gray0 },
  currentDash: { width: 40, backgroundColor: Colors.gray100 },
  button: {
    position: 'absolute',
    right: 16,
    left: 16,
    height: defaultActionButtonHeight,
    borderRadius: 32,
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
  },
  mainButton: { bottom: windowHeight * 0.09, gap: 8, backgroundColor: Colors.gray100 },
  walkthroughMainButton: { bottom: windowHeight * 0.17, height: WALKTHROUGH_BUTTON_HEIGHT },
  loginButton: {
    bottom: windowHeight * 0.1,
    height: WALKTHROUGH_BUTTON_HEIGHT,
    gap: 4,
    borderWidth: 1,
    borderColor: Colors.gray100,
  },
  mainButtonLabel: { ...fonts.lato.semiBold, fontSize: 16, color: Colors.gray0 },
  arrow: { width: 20, height: 20 },
  linkLabel: { ...fonts.lato.semiBold, fontSize: 16, color: Colors.gray100 },
  underlined: { textDecorationLine: 'underline' },
  skip: { position: 'absolute', right: 0, left: 0, alignItems: 'center' },
});
