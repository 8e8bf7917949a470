/*
 * Draws a row of three buttons at the foot of the map and passes each press straight to the
 * caller's handler. It keeps no state, so what a press leads to is decided wholly outside.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { useText } from '@/services/useText';

import { SdkV4MapBottomBarButton } from './SdkV4MapBottomBarButton';
import { useFootInset } from './useFootInset';

interface SdkV4MapBottomBarProps {
  style?: StyleProp<ViewStyle>;
  /**
   * Belongs to the first button, whose label is the services text; the three handlers are wired in
   * the order in which they stand here.
   */
  onAmenitiesPress?: () => void;
  onCategoriesPress?: () => void;
  onDirectionsPress?: () => void;
}

/** The bar at the foot of the map that opens its sheets. */
export const SdkV4MapBottomBar = ({
  style,
  onAmenitiesPress,
  onCategoriesPress,
  onDirectionsPress,
}: SdkV4MapBottomBarProps) => {
  const text = useText();
  // Added to a fixed 10 of bottom padding, so an inset of 34 gives 44. The caller's `style` comes
  // later in the list and can override that sum.
  const footInset = useFootInset();

  return (
    <View style={[styles.bar, { paddingBottom: footInset + 10 }, style]}>
      <SdkV4MapBottomBarButton
        icon={Images.icMapServices}
        label={text('map_screen_services_label')}
        onPress={onAmenitiesPress}
      />
      <SdkV4MapBottomBarButton
        icon={Images.icMapCategories}
        label={text('map_screen_categories_label')}
        onPress={onCategoriesPress}
      />
      <SdkV4MapBottomBarButton
        icon={Images.icMapDirections}
        label={text('map_screen_directions_label')}
        onPress={onDirectionsPress}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', paddingTop: 16, backgroundColor: Colors.gray100 },
});
