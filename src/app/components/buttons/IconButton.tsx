import type { ColorValue, ImageRequireSource, StyleProp, ViewStyle } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import type { PressReachProps } from '@/components/buttons/pressReachSize';
import { AppImage } from '@/components/image/AppImage';
import { getIconName } from '@/constants/iconNames';

interface IconButtonProps extends PressReachProps {
  icon: ImageRequireSource;
  size: number;
  color?: ColorValue;
  onPress: () => void;
  /** What a screen reader says; the common icons have a name of their own. */
  accessibilityLabel?: string;
  /** What phones say after the name. */
  accessibilityHint?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A small icon within a text or a field. It takes no more room than it shows, but can be pressed well beyond it. */
export const IconButton = ({ icon, size, color, accessibilityLabel = getIconName(icon), ...rest }: IconButtonProps) => (
  <PressArea accessibilityLabel={accessibilityLabel} {...rest}>
    <AppImage source={icon} style={{ width: size, height: size }} tintColor={color} />
  </PressArea>
);
