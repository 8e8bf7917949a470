/*
 * Draws one pressable line of the menu, with an icon, a label and, if wanted, something at its
 * end. The whole row reacts to a press.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import type { ImageKey } from '@/constants/Images';
import { textStyles } from '@/constants/textStyles';

interface MenuRowProps {
  /**
   * A key of Images and not a picture, so a name that is not there fails when types are checked.
   */
  icon: ImageKey;
  label: string;
  onPress: () => void;
  /**
   * Colours the icon and the label alike, but not the children, which bring their own look.
   */
  color?: string;
  /** At the end of the row */
  children?: ReactNode;
}

export const MenuRow = ({ icon, label, onPress, color = Colors.gray100, children }: MenuRowProps) => (
  <PressArea onPress={onPress} style={styles.row}>
    <AppImage source={Images[icon]} tintColor={color} style={styles.icon} />
    <AppText style={[styles.label, { color }]}>{label}</AppText>
    {children}
  </PressArea>
);

/**
 * A minimum height instead of a fixed one lets the row grow with a label of several lines. The
 * label takes all free width, which pushes the children to the end.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    minHeight: 60,
    paddingVertical: 12,
    paddingHorizontal: 16,
  },
  icon: { width: 24, height: 24 },
  label: { ...textStyles.row, flex: 1 },
});
