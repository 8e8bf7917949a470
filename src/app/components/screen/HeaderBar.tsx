import { Component } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import type { ColorValue, ImageSourcePropType, LayoutChangeEvent, StyleProp, ViewStyle } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';

import { PressArea } from '@/components/buttons/PressArea';
import { FINGER_SIZE } from '@/components/buttons/pressReachSize';
import { HeaderBarButton } from '@/components/screen/HeaderBarButton';
import type { AnimatableColor } from '@/components/screen/HeaderBarButton';
import { AppText } from '@/components/text/AppText';
import { Colors, ScreenColors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { fonts } from '@/constants/fonts';
import { IS_IOS } from '@/constants/platform';
import { headerBarHeight } from '@/constants/sizes';
import { navigationService } from '@/navigation/navigationService';

export interface HeaderBarProps {
  title?: string | null;
  /** Smaller line under the title. */
  miniTitle?: string | null;
  titleColor?: ColorValue | null;
  backgroundColor?: AnimatableColor;
  /** Wins over the bar's own style. */
  style?: StyleProp<ViewStyle>;
  onLayout?: (event: LayoutChangeEvent) => void;
  /** False hides the back button. */
  hasIcon?: boolean;
  backIcon?: ImageSourcePropType | null;
  backIconTintColor?: AnimatableColor | null;
  /** Decides whether and how to leave; it may call the function that it is given to go back. */
  onBackPress?: ((navigateBack: () => void) => void) | null;
  rightButtonLabel?: string | null;
  /** Runs on the right text button and on the first right icon. */
  onIconPress?: () => void;
  rightIcon?: ImageSourcePropType | null;
  rightIconTintColor?: ColorValue | null;
  /** Shows only beside `rightIcon`. */
  rightIcon2?: ImageSourcePropType | null;
  rightIconTintColor2?: ColorValue | null;
  onRightIconPress2?: () => void;
  /** Colour of the dot that says that a filter is active, and what else is to differ; without it there is no dot. */
  filterStyle?: StyleProp<ViewStyle>;
}

/** Title bar of nearly every screen. A class, because screens animate its colours as a whole. */
export class HeaderBar extends Component<HeaderBarProps> {
  navigateBack = () => navigationService.goBack();

  onBackPress = () => {
    if (this.props.onBackPress) {
      this.props.onBackPress(this.navigateBack);
    } else {
      this.navigateBack();
    }
  };

  render() {
    const { title, miniTitle, titleColor, backgroundColor, style, onLayout, hasIcon, backIcon, backIconTintColor } =
      this.props;
    const { rightButtonLabel, onIconPress, rightIcon, rightIconTintColor, filterStyle } = this.props;
    const { rightIcon2, rightIconTintColor2, onRightIconPress2 } = this.props;
    const filterMark = <View style={[filterStyle && styles.filterMark, filterStyle]} pointerEvents="none" />;

    return (
      <Animated.View style={[styles.bar, { backgroundColor }, style]} onLayout={onLayout}>
        {hasIcon !== false && (
          <HeaderBarButton
            icon={backIcon || Images.icArrowBack}
            iconColor={backIconTintColor || Colors.gray100}
            onPress={this.onBackPress}
            testID="header-back"
          />
        )}
        <View style={styles.titles}>
          {/* A screen reader would stop at an empty one. */}
          {!!title && (
            <AppText
              accessibilityRole="header"
              ellipsizeMode="tail"
              numberOfLines={1}
              style={[styles.title, { color: titleColor ?? Colors.gray100 }]}
            >
              {title}
            </AppText>
          )}
          {miniTitle != null && (
            <AppText style={styles.miniTitle} numberOfLines={1} ellipsizeMode="tail">
              {miniTitle}
            </AppText>
          )}
        </View>
        <View style={[styles.rightBox, !rightIcon && rightButtonLabel == null && styles.emptyRightBox]}>
          {rightButtonLabel != null && (
            <PressArea onPress={onIconPress}>
              <AppText style={styles.rightButtonLabel} numberOfLines={1} ellipsizeMode="tail">
                {rightButtonLabel}
              </AppText>
            </PressArea>
          )}
          {rightIcon && !rightIcon2 && (
            <>
              <HeaderBarButton
                icon={rightIcon}
                iconColor={rightIconTintColor || Colors.gray100}
                onPress={onIconPress}
                testID="header-icon"
              />
              {filterMark}
            </>
          )}
        </View>
        {rightIcon && rightIcon2 && (
          <View style={styles.iconPair}>
            <HeaderBarButton
              icon={rightIcon}
              iconColor={rightIconTintColor || Colors.white1}
              onPress={onIconPress}
              style={styles.firstIconOfPair}
              testID="header-icon"
            />
            <HeaderBarButton
              icon={rightIcon2}
              iconColor={rightIconTintColor2 || Colors.white1}
              onPress={onRightIconPress2}
              style={styles.secondIconOfPair}
              testID="header-icon-2"
            />
            {filterMark}
          </View>
        )}
      </Animated.View>
    );
  }
}

/** Measured when the app started, so that a header never jumps. On Android the screens begin below the status bar. */
const topInset = IS_IOS ? (initialWindowMetrics?.insets.top ?? 0) : 0;

/** From the middle of the first picture of a pair to that of the second. */
const pairDistance = headerBarHeight * 0.6;

const styles = StyleSheet.create({
  bar: {
    minHeight: headerBarHeight,
    paddingTop: topInset,
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderBottomColor: Colors.gray20,
  },
  titles: {
    flexGrow: 1,
    flexShrink: 1,
    paddingHorizontal: 4,
  },
  title: {
    ...fonts.oswald.bold,
    fontSize: 16,
    textAlign: 'center',
    textTransform: 'uppercase',
  },
  miniTitle: {
    ...fonts.lato.medium,
    fontSize: 12,
    color: Colors.gray70,
    textAlign: 'center',
  },
  rightBox: {
    width: headerBarHeight,
    height: headerBarHeight,
    justifyContent: 'center',
  },
  // It keeps the title in the middle, and gives way first to one that needs the room.
  emptyRightBox: {
    minWidth: 12,
    flexShrink: 1_000_000,
  },
  rightButtonLabel: {
    ...fonts.lato.medium,
    fontSize: 14,
    color: Colors.gray100,
  },
  iconPair: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    flexDirection: 'row',
  },
  // The two pictures stand closer than two squares would; each button ends half-way between them.
  firstIconOfPair: {
    width: FINGER_SIZE,
    paddingLeft: FINGER_SIZE - pairDistance,
  },
  secondIconOfPair: {
    width: (headerBarHeight + pairDistance) / 2,
    paddingRight: (headerBarHeight - pairDistance) / 2,
  },
  filterMark: {
    position: 'absolute',
    top: 18,
    right: 16,
    width: 8,
    height: 8,
    borderRadius: 4,
    // Sets the dot off from the icon that it covers.
    outlineWidth: 2,
    outlineColor: ScreenColors.main,
    outlineStyle: 'solid',
  },
});
