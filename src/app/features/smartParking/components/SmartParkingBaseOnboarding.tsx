/*
 * Frames a row of swipeable pages with a main button, a skip button and dashes that mark the
 * current page. The page index is shared state with two writers: the main button sets it and
 * scrolls the pager to match, and the pager reports swipes through `onIndexChange`. Label, dashes
 * and the action of the main button all follow from that index. On the last page the button
 * finishes instead of scrolling.
 */
import { Children, type ReactNode, useRef, useState } from 'react';
import { type ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { OnboardingPager } from '@/components/onboarding/OnboardingPager';
import { HeaderBar } from '@/components/screen/HeaderBar';
import { ScreenStatusBar } from '@/components/screen/ScreenStatusBar';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { Images } from '@/constants/Images';
import { defaultActionButtonHeight } from '@/constants/sizes';
import { SIDE_MARGIN } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { useText } from '@/services/useText';

interface SmartParkingBaseOnboardingProps {
  withNavHeaderBar?: boolean;
  /** The pages, in order. */
  children: ReactNode;
  /**
   * Offered on each page, the last one included, so leaving this way says nothing about how far
   * the visitor got.
   */
  onSkipButtonPress: () => void;
  onFinishButtonPress: () => void;
}

/** Frame of the introduction to smart parking. */
export const SmartParkingBaseOnboarding = ({
  withNavHeaderBar = false,
  children,
  onSkipButtonPress,
  onFinishButtonPress,
}: SmartParkingBaseOnboardingProps) => {
  const text = useText();
  const { width, height } = useWindowDimensions();
  // Added to each bottom offset to keep the controls clear of the system's area. With a height of
  // 800 and an inset of 34, the main button sits at 114, the skip button at 74 and the dashes at
  // 50.
  const { bottom } = useSafeAreaInsets();
  // Filled by the pager through `onScrollViewRef` and null before it mounts, hence the optional
  // call in goOn.
  const pager = useRef<ScrollView>(null);
  const [currentPage, setCurrentPage] = useState(0);

  // Drops null, undefined and booleans, so a page left out by a condition is not counted: three
  // children of which one is false give two pages. A fragment is not opened and counts as a single
  // page.
  const pages = Children.toArray(children);
  // With a single page this holds from the start (0 === 0), so the first press finishes.
  const isLastPage = currentPage === pages.length - 1;

  const goOn = () => {
    if (isLastPage) {
      onFinishButtonPress();
      return;
    }
    // Set here as well as by the pager, so that label and dashes change with the press.
    setCurrentPage(currentPage + 1);
    // Takes a page to be as wide as the window: at a width of 390, leaving page 0 scrolls to 390
    // and leaving page 1 to 780. `currentPage` still has its old value here, as setting state does
    // not change it within this call, so 1 is added again.
    pager.current?.scrollTo({ x: (currentPage + 1) * width, animated: true });
  };

  return (
    <View style={styles.screen}>
      <ScreenStatusBar backgroundColor={Colors.yellow50} />
      {withNavHeaderBar && <HeaderBar backgroundColor={Colors.transparent} style={styles.header} />}
      <OnboardingPager onScrollViewRef={pager} onIndexChange={setCurrentPage}>
        {pages}
      </OnboardingPager>

      <PressArea onPress={goOn} style={[styles.mainButton, { bottom: bottom + height * 0.1 }]}>
        <AppText style={styles.mainLabel}>
          {text(isLastPage ? 'quva_onboarding_screen_start_button' : 'quva_onboarding_screen_next_button')}
        </AppText>
        <AppImage source={Images.icArrowForward} style={styles.arrow} tintColor={Colors.gray0} />
      </PressArea>
      <View style={[styles.skip, { bottom: bottom + height * 0.05 }]} pointerEvents="box-none">
        <PressArea onPress={onSkipButtonPress}>
          <AppText style={styles.skipLabel}>{text('walkthrough_screen_skip_button')}</AppText>
        </PressArea>
      </View>

      {pages.length > 1 && (
        <View style={[styles.dashes, { bottom: bottom + 16 }]} pointerEvents="none">
          {pages.map((_, page) => (
            <View key={page} style={[styles.dash, page === currentPage && styles.currentDash]} />
          ))}
        </View>
      )}
    </View>
  );
};

/**
 * The controls lie over the pager. The skip row spans the full width, and its `box-none` lets
 * touches beside the label reach the pages below.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.yellow50 },
  header: { borderBottomWidth: 0 },
  mainButton: {
    position: 'absolute',
    right: SIDE_MARGIN,
    left: SIDE_MARGIN,
    height: defaultActionButtonHeight,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderRadius: 32,
    backgroundColor: Colors.gray100,
  },
  mainLabel: { ...textStyles.row, ...fonts.lato.semiBold, color: Colors.gray0 },
  arrow: { width: 20, height: 20 },
  skip: { position: 'absolute', right: 0, left: 0, alignItems: 'center' },
  skipLabel: { ...textStyles.row, ...fonts.lato.semiBold },
  dashes: { position: 'absolute', left: SIDE_MARGIN, flexDirection: 'row', gap: 8 },
  dash: { width: 16, height: 3, borderRadius: 2, backgroundColor: Colors.gray100, opacity: 0.4 },
  currentDash: { width: 32, opacity: 1 },
});
