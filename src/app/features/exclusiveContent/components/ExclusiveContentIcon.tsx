/*
 * Draws the crown in a white circle, or by itself in white, and gives screen readers a label for
 * it since there is no visible text.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import type { ImageStyle } from 'expo-image';

import { AppImage } from '@/components/image/AppImage';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { ownWords } from '@/constants/ownWords';

interface ExclusiveContentIconProps {
  /**
   * Applied after the circle, so a new size needs a matching radius. With noBackground the
   * circle's size and centring are gone too, and the frame fits the crown unless this sets them.
   */
  style?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<ImageStyle>;
  /** The crown alone, without the circle: white, for a dark ground. */
  noBackground?: boolean;
}

/** The crown that marks what is kept for signed-in visitors. */
export const ExclusiveContentIcon = ({ style, iconStyle, noBackground = false }: ExclusiveContentIconProps) => (
  <View accessibilityLabel={ownWords.exclusive} role="img" style={[!noBackground && styles.circle, style]}>
    <AppImage
      source={Images.icCrown}
      style={[styles.crown, iconStyle]}
      tintColor={noBackground ? Colors.white1 : undefined}
    />
  </View>
);

const styles = StyleSheet.create({
  circle: {
    width: 22,
    height: 22,
    borderRadius: 11,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white1,
  },
  crown: { width: 13, height: 10 },
});
