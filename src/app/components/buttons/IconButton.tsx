import {
  type ColorValue,
  type ImageRequireSource,
  type StyleProp,
  TouchableOpacity,
  type ViewStyle,
} from 'react-native';

import { AppImage } from '@/components/image/AppImage';
import { getIconName } from '@/constants/iconNames';
import { defaultActionButtonActiveOpacity } from '@/constants/sizes';

/** What a finger hits without aiming. */
const REACH = 44;

interface IconButtonProps {
  icon: ImageRequireSource;
  size: number;
  color?: ColorValue;
  onPress: () => void;
  /** What a screen reader says; the common icons have a name of their own. */
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A small icon within a text or a field. It takes no more room than it shows, but can be pressed well beyond it. */
export const IconButton = ({
  icon,
  size,
  color,
  onPress,
  accessibilityLabel = getIconName(icon),
  style,
  testID,
}: IconButtonProps) => (
  <TouchableOpacity
    accessibilityLabel={accessibilityLabel}
    accessibilityRole="button"
    activeOpacity={defaultActionButtonActiveOpacity}
    hitSlop={(REACH - size) / 2}
    onPress={() => onPress()}
    style={style}
    testID={testID}
  >
    <AppImage source={icon} style={{ width: size, height: size }} tintColor={color} />
  </TouchableOpacity>
);
