import { type ReactNode, type RefObject, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useFocusedFieldInSight } from '@/components/form/useFocusedFieldInSight';
import { Loading } from '@/components/loading/Loading';
import { AndroidBackHandlerWithNavigationListener } from '@/components/screen/AndroidBackHandlerWithNavigationListener';
import { AndroidSoftInputModeHandler } from '@/components/screen/AndroidSoftInputModeHandler';
import { HeaderBar, type HeaderBarProps } from '@/components/screen/HeaderBar';
import { NavigationAwareIOSKeyboardSpacer } from '@/components/screen/NavigationAwareIOSKeyboardSpacer';
import { NavigationAwareKeyboardEventsListener } from '@/components/screen/NavigationAwareKeyboardEventsListener';
import { NavigationEventsListener } from '@/components/screen/NavigationEventsListener';
import { ScreenStatusBar } from '@/components/screen/ScreenStatusBar';
import { Colors, ScreenColors } from '@/constants/Colors';
import { loadingPlaceholderStyle } from '@/constants/sizes';
import { gaps, SIDE_MARGIN } from '@/constants/spacing';

export interface FormScreenProps {
  /** Of the header bar, with a smaller line under it. */
  title?: string;
  miniTitle?: string;
  /** What else the header bar is to show, such as an icon on the right. */
  header?: HeaderBarProps;
  /** Runs in place of going back one screen. */
  onBackPress?: () => void;
  /** The hardware back button does the same as the header's arrow. */
  takesBackButton?: boolean;
  /** Shows a loading indicator in place of the form. */
  isBusy?: boolean;
  /** Stays in sight below the scrolling form, above the keyboard. */
  footer?: ReactNode;
  /** Another way on, well below the footer; it moves up to it while the keyboard needs the room. */
  footnote?: ReactNode;
  scrollRef?: RefObject<ScrollView | null>;
  /**
   * The scrolling part got another height, mostly because of the keyboard. Runs in place of bringing the field with the
   * focus into sight.
   */
  onResize?: () => void;
  children: ReactNode;
}

/** The frame of a form that takes a whole screen: header, scrolling fields, and the buttons above the keyboard. */
export const FormScreen = ({
  title,
  miniTitle,
  header,
  onBackPress,
  takesBackButton = false,
  isBusy = false,
  footer,
  footnote,
  scrollRef,
  onResize,
  children,
}: FormScreenProps) => {
  const ownScrollRef = useRef<ScrollView>(null);
  const scroller = scrollRef ?? ownScrollRef;
  const { frame, handleLayout, handleScroll } = useFocusedFieldInSight(scroller);

  if (isBusy) {
    return <Loading show animateShowing={false} style={[loadingPlaceholderStyle, styles.busy]} />;
  }
  return (
    <View style={styles.screen}>
      <ScreenStatusBar />
      <AndroidSoftInputModeHandler />
      {takesBackButton && onBackPress && (
        <AndroidBackHandlerWithNavigationListener
          onBackPress={() => {
            onBackPress();
            return true;
          }}
        />
      )}
      <HeaderBar
        title={title}
        miniTitle={miniTitle}
        backgroundColor={Colors.transparent}
        {...header}
        onBackPress={onBackPress && (() => onBackPress())}
      />
      <View ref={frame} onLayout={() => (onResize ?? handleLayout)()} style={styles.frame}>
        <ScrollView
          ref={scroller}
          bounces={false}
          contentContainerStyle={styles.content}
          keyboardShouldPersistTaps="handled"
          onScroll={handleScroll}
          scrollEventThrottle={16}
        >
          {children}
        </ScrollView>
      </View>
      <Footer footnote={footnote}>{footer}</Footer>
      <NavigationAwareIOSKeyboardSpacer />
    </View>
  );
};

/** Clear of the phone's lower edge, and close together above the keyboard. */
const Footer = ({ footnote, children }: Pick<FormScreenProps, 'footnote' | 'children'>) => {
  const { bottom } = useSafeAreaInsets();
  const [isKeyboardShown, setIsKeyboardShown] = useState(false);
  const forgetKeyboard = () => setIsKeyboardShown(false);

  return (
    <View style={[styles.footer, { paddingBottom: (isKeyboardShown ? 0 : bottom) + 10 }]}>
      <NavigationAwareKeyboardEventsListener
        onKeyboardShow={() => setIsKeyboardShown(true)}
        onKeyboardHide={forgetKeyboard}
      />
      {/* A screen that is left with the keyboard up does not hear that it goes. */}
      <NavigationEventsListener onBlur={forgetKeyboard} />
      {children}
      {footnote && <View style={isKeyboardShown ? styles.nearFootnote : styles.footnote}>{footnote}</View>}
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ScreenColors.main },
  busy: { backgroundColor: ScreenColors.main },
  frame: { flex: 1 },
  content: { flexGrow: 1, paddingHorizontal: SIDE_MARGIN, paddingTop: gaps.wide, paddingBottom: gaps.normal },
  footer: { paddingHorizontal: SIDE_MARGIN, paddingTop: 10 },
  footnote: { marginTop: 50, marginBottom: 10 },
  nearFootnote: { marginTop: gaps.normal },
});
