/*
 * Draws a sheet that folds down to its header and takes the focus while it is open. The outer
 * function component collects the foot inset, the screen's focus and the headings through hooks,
 * and passes them to a class component that owns the folding. There a single animated offset holds
 * the position: the measured content sets its range, and drags and taps on the header move it. A
 * listener copies the offset to a plain field, from which the handlers compute the next move.
 */
import { Component, type ReactNode, type RefObject, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { Animated, PanResponder, Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { DialogBox } from '@/components/overlay/DialogBox';
import { createHeadings, HeadingsContext } from '@/components/overlay/headings';
import { AndroidBackHandlerWithoutNavigationListener } from '@/components/screen/AndroidBackHandlerWithoutNavigationListener';
import { HeaderBarButton } from '@/components/screen/HeaderBarButton';
import { useHasFocus } from '@/components/screen/useHasFocus';
import { AppText } from '@/components/text/AppText';
import { Colors, ScreenColors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { Images } from '@/constants/Images';
import { headerBarHeight } from '@/constants/sizes';
import { focus } from '@/platform/focus';
import { unreachable } from '@/platform/unreachable';

import { getFoldTarget } from '../services/foldTarget';
import { SDK_V4_MAP_BASE_SHEET_BACKGROUND_COLOR } from './mapRowStyles';
import { useFootInset } from './useFootInset';

/**
 * In milliseconds, the same for a short way as for a long one.
 */
const foldDuration = 150;

interface SdkV4MapBaseSheetProps {
  style?: StyleProp<ViewStyle>;
  /** "box-none" lets the touches beside the sheet through to the map. */
  pointerEvents?: ViewStyle['pointerEvents'];
  headerLabel?: string;
  /** Second line of the header. */
  destination?: string;
  /** Runs on the arrow of the header. */
  onClosePress?: () => void;
  /** Runs on the hardware back button; without it the sheet leaves that to others. */
  onBackPress?: () => void;
  /** Something else lies over the sheet. */
  isCovered?: boolean;
  children?: ReactNode;
}

interface FoldableSheetProps extends SdkV4MapBaseSheetProps {
  /** The screen that holds the sheet has the focus. */
  isFocused: boolean;
  footInset: number;
  /**
   * Made by the outer component, which moves the focus to this view.
   */
  sheet: RefObject<View | null>;
}

interface FoldableSheetState {
  /**
   * Stays 0 until the content has been laid out for the first time.
   */
  contentHeight: number;
}

/** A sheet that folds down until only its header shows, by a tap on the header or by dragging it. */
class FoldableSheet extends Component<FoldableSheetProps, FoldableSheetState> {
  /** How far the sheet is moved down: 0 is unfolded, the height of its content folded. */
  offset = new Animated.Value(0);
  /**
   * The current position as a plain number, base offset included. The listener set up in the
   * constructor keeps it up to date, also during an animation.
   */
  lastOffset = 0;
  panResponder;

  constructor(props: FoldableSheetProps) {
    super(props);
    this.state = { contentHeight: 0 };
    this.offset.addListener(({ value }) => {
      this.lastOffset = value;
    });
    this.panResponder = PanResponder.create({
      // A mostly sideways movement stays a tap.
      onMoveShouldSetPanResponder: (_event, { dx, dy }) => Math.abs(dy) > Math.abs(dx),
      // Catches the sheet where it stands, even in the middle of an animation. The position
      // becomes the base and the value starts again at 0, so a move can set its distance directly:
      // caught at 120 and dragged 30 up, the sheet stands at 120 - 30 = 90.
      onPanResponderGrant: () => {
        const start = this.lastOffset;
        this.offset.stopAnimation();
        this.offset.setOffset(start);
        this.offset.setValue(0);
      },
      onPanResponderMove: (_event, { dy }) => this.offset.setValue(dy),
      onPanResponderRelease: (_event, { dy, vy }) => this.release(dy, vy),
      // The gesture was taken over by something else, so the sheet still settles at one end, but
      // without counting any speed.
      onPanResponderTerminate: (_event, { dy }) => this.release(dy, 0),
    });
  }

  componentWillUnmount() {
    this.offset.removeAllListeners();
  }

  /**
   * Ends a drag. The base is first merged into the value, so that the animation can aim at a plain
   * position. A drag can run past either end, although the drawn sheet stops there; with content
   * 300 high, a position of 340 becomes 300. Without this limit the animation would spend its
   * first part on a way that nobody sees.
   */
  release = (travel: number, velocity: number) => {
    const { contentHeight } = this.state;
    this.offset.flattenOffset();
    const released = Math.min(Math.max(this.lastOffset, 0), contentHeight);
    this.offset.setValue(released);
    this.moveTo(getFoldTarget({ offset: released, contentHeight, velocity, travel }));
  };

  /**
   * Goes to the end that is farther away. With content 300 high, a sheet at 200 unfolds to 0, and
   * one at 150 or less folds to 300.
   */
  toggle = () => {
    const { contentHeight } = this.state;
    this.moveTo(this.lastOffset > contentHeight / 2 ? 0 : contentHeight);
  };

  /**
   * The web has no native animation driver, so JavaScript moves the sheet there.
   */
  moveTo = (offset: number) =>
    Animated.timing(this.offset, {
      toValue: offset,
      duration: foldDuration,
      useNativeDriver: Platform.OS !== 'web',
    }).start();

  /**
   * False leaves the press to other handlers, which happens without the screen's focus or without
   * a callback.
   */
  handleBackPress = () => {
    const { isFocused, onBackPress } = this.props;
    if (!isFocused || !onBackPress) return false;
    onBackPress();
    return true;
  };

  render() {
    const { style, pointerEvents, headerLabel, destination, onClosePress, footInset, isCovered, sheet, children } =
      this.props;
    const { contentHeight } = this.state;
    // Before the first layout there is no range to map, so the sheet stands unfolded. Afterwards
    // the numbers pass unchanged, and the clamp holds the drawn sheet between its ends while a
    // drag goes beyond them.
    const translateY = contentHeight
      ? this.offset.interpolate({
          inputRange: [0, contentHeight],
          outputRange: [0, contentHeight],
          extrapolate: 'clamp',
        })
      : 0;

    // The drag handlers lie on the header alone, so a list in the content keeps its own scrolling.
    // The measured height includes the foot inset, which therefore moves out of sight with the
    // content.
    return (
      <AndroidBackHandlerWithoutNavigationListener onBackPress={this.handleBackPress}>
        <DialogBox
          accessibilityViewIsModal={false}
          aria-modal={false}
          pointerEvents={pointerEvents}
          ref={sheet}
          style={[styles.area, style]}
          {...unreachable(isCovered === true)}
        >
          <Animated.View style={{ transform: [{ translateY }] }}>
            <View style={styles.header} {...this.panResponder.panHandlers}>
              <HeaderBarButton icon={Images.icArrowBack} iconColor={Colors.gray100} onPress={onClosePress} />
              <PressArea activeOpacity={1} onPress={this.toggle} style={styles.labels}>
                <AppText accessibilityRole="header" numberOfLines={1} ellipsizeMode="tail" style={styles.label}>
                  {headerLabel}
                </AppText>
                {destination ? (
                  <AppText numberOfLines={1} ellipsizeMode="tail" style={styles.destination}>
                    {destination}
                  </AppText>
                ) : null}
              </PressArea>
            </View>
            <View
              onLayout={({ nativeEvent: { layout } }) => this.setState({ contentHeight: layout.height })}
              style={[styles.content, { paddingBottom: footInset }]}
            >
              {children}
            </View>
          </Animated.View>
        </DialogBox>
      </AndroidBackHandlerWithoutNavigationListener>
    );
  }
}

/** The frame of every sheet over the indoor map. */
export const SdkV4MapBaseSheet = (props: SdkV4MapBaseSheetProps) => {
  const footInset = useFootInset();
  const isFocused = useHasFocus();
  const sheet = useRef<View>(null);
  // Created once and kept, since a new record would run the focus effect below again.
  const [headings] = useState(createHeadings);

  // Layout effects run before the passive ones, so the old focus is left before the sheet takes
  // it.
  useLayoutEffect(() => focus.leave(), []);
  // Children run their effects before their parent, so a heading inside the sheet can be known by
  // now. The cleanup gives the focus back when the sheet goes away.
  useEffect(() => {
    focus.enter(sheet.current, headings.getTitle()?.text?.current);
    return () => focus.comeBack();
  }, [headings]);

  return (
    <HeadingsContext value={headings}>
      <FoldableSheet {...props} footInset={footInset} isFocused={isFocused} sheet={sheet} />
    </HeadingsContext>
  );
};

/**
 * The sheet stands at the foot of its area, and the hidden overflow cuts off what is folded below
 * the edge.
 */
const styles = StyleSheet.create({
  area: {
    flex: 1,
    justifyContent: 'flex-end',
    overflow: 'hidden',
    backgroundColor: SDK_V4_MAP_BASE_SHEET_BACKGROUND_COLOR,
  },
  header: {
    flexDirection: 'row',
    minHeight: headerBarHeight,
    borderTopLeftRadius: 14,
    borderTopRightRadius: 14,
    backgroundColor: ScreenColors.main,
  },
  labels: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    // The label stands in the middle of the sheet, not beside the arrow.
    paddingRight: headerBarHeight,
  },
  label: {
    ...fonts.oswald.bold,
    fontSize: 16,
    lineHeight: 24,
    color: Colors.gray100,
    textTransform: 'uppercase',
  },
  destination: { ...fonts.lato.regular, fontSize: 11, lineHeight: 14, color: Colors.gray70 },
  content: { backgroundColor: Colors.white1 },
});
