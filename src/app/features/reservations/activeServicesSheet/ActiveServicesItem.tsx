/*
 * Draws one row of a fixed height: a gradient with an icon and a label, and room on the right for
 * a component of the caller. The press area fills the row beneath the content, and the content
 * lets touches through to it, so a press on the icon or the label still counts. The right side
 * lies above the press area and can take presses of its own. The label names the press area for
 * screen readers, while the visible text is kept from them, so it isn't read twice.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ComponentType } from 'react';
import {
  type ImageRequireSource,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { gaps } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';

/**
 * Exported so that a layout around the rows can reckon with their height; the row's own style uses
 * the same value.
 */
export const ACTIVE_SERVICES_ITEM_HEIGHT = 76;

interface ActiveServicesItemProps {
  style?: StyleProp<ViewStyle>;
  /**
   * Takes only a bundled image, as `require` gives it, and no address.
   */
  icon: ImageRequireSource;
  iconTintColor: string;
  label: string;
  labelStyle?: StyleProp<TextStyle>;
  /**
   * Exactly two colours, running from the bottom left corner to the top right one.
   */
  backgroundColors: readonly [string, string];
  /**
   * Drawn without props, so it has to get its data by itself. When it's left out, an empty space
   * 16 wide keeps the label off the edge.
   */
  RightComponent?: ComponentType;
  onPress: () => void;
}

/** A service that the visitor uses; the whole row leads there. */
export const ActiveServicesItem = ({
  style,
  icon,
  iconTintColor,
  label,
  labelStyle,
  backgroundColors,
  RightComponent,
  onPress,
}: ActiveServicesItemProps) => (
  <LinearGradient colors={backgroundColors} end={{ x: 1, y: 0 }} start={{ x: 0, y: 1 }} style={[styles.row, style]}>
    {/* Below the row's content, so that what stands on the right can be a button of its own. */}
    <PressArea accessibilityLabel={label} onPress={onPress} style={StyleSheet.absoluteFill} />
    <View pointerEvents="none" style={styles.content}>
      <AppImage source={icon} style={styles.icon} tintColor={iconTintColor} />
      <AppText accessible={false} numberOfLines={2} style={[styles.label, labelStyle]}>
        {label}
      </AppText>
    </View>
    {RightComponent ? <RightComponent /> : <View style={styles.noRight} />}
  </LinearGradient>
);

/**
 * `flex: 1` on the content and on the label gives the text the width that the icon and the right
 * side leave, within which it wraps to two lines at most.
 */
const styles = StyleSheet.create({
  row: { height: ACTIVE_SERVICES_ITEM_HEIGHT, flexDirection: 'row', alignItems: 'center' },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: gaps.normal, paddingLeft: gaps.normal },
  icon: { width: 32, height: 32 },
  label: { ...textStyles.name, flex: 1, textTransform: 'uppercase' },
  noRight: { width: 16 },
});
