import { Animated, StyleSheet } from 'react-native';
import type { ColorValue, ImageSourcePropType, StyleProp, ViewStyle } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { getIconName } from '@/constants/iconNames';
import { Images } from '@/constants/Images';
import { headerBarHeight } from '@/constants/sizes';

/** A colour that may follow the scrolling of a screen. */
export type AnimatableColor = ColorValue | Animated.AnimatedInterpolation<string | number>;

interface HeaderBarButtonProps {
  icon: ImageSourcePropType;
  iconColor?: AnimatableColor;
  /** Side of the square that the icon fits in. */
  iconSize?: number;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  /** What a screen reader says; the common icons have a name of their own. */
  accessibilityLabel?: string;
  testID?: string;
}

/** Square icon button, as high as the header bar. */
export const HeaderBarButton = ({
  icon,
  iconColor,
  // The cross fills its picture, where other icons leave a margin.
  iconSize = icon === Images.icClose ? 16 : 24,
  onPress,
  style,
  accessibilityLabel = getIconName(icon),
  testID,
}: HeaderBarButtonProps) => (
  <PressArea accessibilityLabel={accessibilityLabel} onPress={onPress} style={[styles.button, style]} testID={testID}>
    <Animated.Image
      source={icon}
      style={{ width: iconSize, height: iconSize, tintColor: iconColor }}
      resizeMode="contain"
    />
  </PressArea>
);

const styles = StyleSheet.create({
  button: {
    width: headerBarHeight,
    height: headerBarHeight,
    justifyContent: 'center',
    alignItems: 'center',
  },
});
