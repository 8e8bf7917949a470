/*
 * Draws a pill with a title and, for the types it knows, an icon in front. A press hands the
 * item's `type` to the parent, which decides where it leads.
 */
import { StyleSheet } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { fonts } from '@/constants/fonts';
import { textStyles } from '@/constants/textStyles';

export interface HeaderBarTextButtonItem {
  /** "shop" and "map" have an icon. */
  type: string;
  title: string;
}

interface HeaderBarTextButtonProps {
  item: HeaderBarTextButtonItem;
  /**
   * Gets the `type` of the pressed item, so one handler can serve several pills.
   */
  onPress: (type: string) => void;
  /**
   * Comes after the pill's own style and so overrides it.
   */
  style?: StyleProp<ViewStyle>;
}

/**
 * A type that is not listed gives a pill with its title alone.
 */
const icons = new Map([
  ['shop', Images.icStore],
  ['map', Images.icMap],
]);

/** Dark pill that leads to another part of the app. */
export const HeaderBarTextButton = ({ item, onPress, style }: HeaderBarTextButtonProps) => (
  <PressArea onPress={() => onPress(item.type)} style={[styles.pill, style]}>
    {icons.has(item.type) && <AppImage source={icons.get(item.type)} tintColor={Colors.gray0} style={styles.icon} />}
    <AppText numberOfLines={1} ellipsizeMode="tail" style={styles.label}>
      {item.title}
    </AppText>
  </PressArea>
);

/**
 * The label can shrink, so a long title ends in an ellipsis while the icon keeps its 20 by 20.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingVertical: 10,
    paddingHorizontal: 10,
    borderRadius: 100,
    backgroundColor: Colors.gray100,
  },
  icon: { width: 20, height: 20 },
  label: { ...textStyles.label, ...fonts.lato.semiBold, flexShrink: 1, color: Colors.gray0 },
});
