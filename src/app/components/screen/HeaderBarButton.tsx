import { Animated, StyleSheet, TouchableOpacity } from 'react-native';
import type { ColorValue, ImageSourcePropType, StyleProp, ViewStyle } from 'react-native';

import { Images } from '@/constants/Images';
import { defaultActionButtonActiveOpacity, headerBarHeight } from '@/constants/sizes';

/** A colour that may follow the scrolling of a screen. */
export type AnimatableColor = ColorValue | Animated.AnimatedInterpolation<string | number>;

interface HeaderBarButtonProps {
  icon: ImageSourcePropType;
  iconColor?: AnimatableColor;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Square icon button, as high as the header bar. */
export const HeaderBarButton = ({ icon, iconColor, onPress, style, testID }: HeaderBarButtonProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    activeOpacity={defaultActionButtonActiveOpacity}
    onPress={onPress}
    style={[styles.button, style]}
    testID={testID}
  >
    <Animated.Image
      source={icon}
      style={[icon === Images.icClose ? styles.cross : styles.icon, { tintColor: iconColor }]}
      resizeMode="contain"
    />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  button: {
    width: headerBarHeight,
    height: headerBarHeight,
    justifyContent: 'center',
    alignItems: 'center',
  },
  icon: { width: 24, height: 24 },
  // The cross fills its picture, where other icons leave a margin.
  cross: { width: 16, height: 16 },
});
