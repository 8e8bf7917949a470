import { memo, useRef, useState } from 'react';
import { Animated, Dimensions, Platform, StyleSheet, View } from 'react-native';
import type { ColorValue, GestureResponderEvent, StyleProp, ViewStyle } from 'react-native';

import { pressKeys } from '@/components/buttons/pressKeys';
import { PressReach } from '@/components/buttons/PressReach';
import { AppImage } from '@/components/image/AppImage';
import { AppAnimatedText } from '@/components/text/AppAnimatedText';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { fonts } from '@/constants/fonts';
import { IS_IOS } from '@/constants/platform';

export const BUTTON_WIDTH = Dimensions.get('window').width - 40;
export const SWIPEABLE_DIMENSIONS = 42;
const BAR_HEIGHT = 50;
const BAR_PADDING = 4;
/** Way of the knob from the left end to the right. */
export const H_SWIPE_RANGE = BUTTON_WIDTH - 2 * BAR_PADDING - SWIPEABLE_DIMENSIONS;
const COMPLETION_THRESHOLD = BUTTON_WIDTH / 2 - SWIPEABLE_DIMENSIONS / 2;
const RETURN_DURATION = 500;

interface SwipeProps {
  /** Runs once for each completed swipe. */
  handleSwipe: () => void;
  label?: string;
  style?: StyleProp<ViewStyle>;
  /** Background and border at the right end. */
  color?: string | null;
  /** Background at the left end. */
  backgrounColor?: string | null;
  startTextColor?: string | null;
  textColor?: string | null;
  /** Knob. */
  swipeableColor?: ColorValue | null;
  /** Arrow on the knob. */
  iconColor?: string | null;
}

const activateAction = [{ name: 'activate' }];

/** Who cannot see or drag the knob confirms with a double tap, or in a browser with a key or a click without a place. */
const confirmProps = (confirm: () => void) => {
  if (Platform.OS !== 'web') {
    return {
      // On iPhones it would be a further choice beside the double tap.
      accessibilityActions: IS_IOS ? undefined : activateAction,
      onAccessibilityAction: confirm,
      onAccessibilityTap: confirm,
    };
  }
  // The click that ends a drag has a place.
  return { ...pressKeys(confirm), onClick: ({ detail }: MouseEvent) => detail === 0 && confirm() };
};

/**
 * Bar with a knob that is dragged to the right to confirm. After a completed swipe it is finished: the next drag only
 * makes it ready again. A host whose action was refused gives it a new key, so that the next swipe counts at once.
 */
export const Swipe = memo(
  ({
    handleSwipe,
    label,
    style,
    color,
    backgrounColor,
    startTextColor,
    textColor,
    swipeableColor,
    iconColor,
  }: SwipeProps) => {
    const [offset] = useState(() => new Animated.Value(0));
    const isCompleted = useRef(false);
    const drag = useRef({ startX: 0, offset: 0, isFollowed: false });

    const startDrag = ({ nativeEvent }: GestureResponderEvent) => {
      drag.current = { startX: nativeEvent.pageX, offset: 0, isFollowed: !isCompleted.current };
      // Keeps a scrolling screen still meanwhile.
      return true;
    };

    const followDrag = ({ nativeEvent }: GestureResponderEvent) => {
      const wanted = nativeEvent.pageX - drag.current.startX;
      if (drag.current.isFollowed && wanted >= 0 && wanted <= H_SWIPE_RANGE) {
        drag.current.offset = wanted;
        offset.setValue(wanted);
      }
    };

    const returnKnob = () =>
      Animated.timing(offset, { toValue: 0, duration: RETURN_DURATION, useNativeDriver: false }).start();

    const endDrag = () => {
      const hasCompleted = drag.current.offset >= COMPLETION_THRESHOLD;
      isCompleted.current = hasCompleted;
      returnKnob();
      if (hasCompleted) {
        handleSwipe();
      }
    };

    const between = (start: string, end: string) =>
      offset.interpolate({ inputRange: [0, H_SWIPE_RANGE], outputRange: [start, end], extrapolate: 'clamp' });
    const endColor = color ?? Colors.yellow50;

    return (
      <Animated.View
        style={[
          styles.bar,
          {
            backgroundColor: between(backgrounColor ?? Colors.gray0, endColor),
            borderColor: between(Colors.gray100, endColor),
          },
          style,
        ]}
      >
        <AppAnimatedText
          accessible={false}
          style={[styles.label, { color: between(startTextColor ?? Colors.gray100, textColor ?? Colors.gray100) }]}
          numberOfLines={1}
        >
          {label}
        </AppAnimatedText>
        <Animated.View
          style={[
            styles.knob,
            { backgroundColor: swipeableColor ?? Colors.gray100, transform: [{ translateX: offset }] },
          ]}
          accessible
          accessibilityLabel={label}
          accessibilityRole="button"
          onStartShouldSetResponder={() => true}
          onResponderTerminationRequest={() => false}
          onResponderGrant={startDrag}
          onResponderMove={followDrag}
          onResponderRelease={endDrag}
          onResponderTerminate={returnKnob}
          testID="swipe-knob"
          {...confirmProps(handleSwipe)}
        >
          <PressReach />
          <View pointerEvents="none">
            <AppImage source={Images.icArrowForward} style={styles.icon} tintColor={iconColor ?? Colors.gray0} />
          </View>
        </Animated.View>
      </Animated.View>
    );
  },
);

const styles = StyleSheet.create({
  bar: {
    width: BUTTON_WIDTH,
    height: BAR_HEIGHT,
    borderRadius: BAR_HEIGHT / 2,
    borderWidth: 1,
    justifyContent: 'center',
    alignItems: 'center',
  },
  label: {
    ...fonts.lato.semiBold,
    fontSize: 14,
    textAlign: 'center',
    paddingHorizontal: SWIPEABLE_DIMENSIONS + 2 * BAR_PADDING,
  },
  knob: {
    position: 'absolute',
    left: BAR_PADDING,
    top: (BAR_HEIGHT - 2 - SWIPEABLE_DIMENSIONS) / 2,
    width: SWIPEABLE_DIMENSIONS,
    height: SWIPEABLE_DIMENSIONS,
    borderRadius: SWIPEABLE_DIMENSIONS / 2,
    justifyContent: 'center',
    alignItems: 'center',
  },
  icon: { width: 24, height: 24 },
});
