/*
 * Draws one pressable row with a tinted icon, a label and an arrow that hints at more behind it.
 * It keeps no state, and the press goes straight to the caller's handler.
 */
import type { ImageSourcePropType } from 'react-native';
import { StyleSheet } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { textStyles } from '@/constants/textStyles';

interface DetailsRowProps {
  /**
   * Always tinted, with gray100 if the caller names no colour, so it should be a picture that
   * works in a single colour.
   */
  icon: ImageSourcePropType;
  label?: string;
  /** Of the icon. */
  tint?: string;
  onPress: () => void;
}

/** A line of a service's details that leads somewhere. */
export const DetailsRow = ({ icon, label, tint = Colors.gray100, onPress }: DetailsRowProps) => (
  <PressArea onPress={onPress} style={styles.row}>
    <AppImage source={icon} style={styles.icon} tintColor={tint} />
    <AppText style={styles.label}>{label}</AppText>
    <AppImage source={Images.icArrowNext} style={styles.arrow} tintColor={Colors.gray100} />
  </PressArea>
);

/**
 * The label's flex takes the free width, which keeps the arrow at the far end however short the
 * label is.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 20,
    paddingVertical: 16,
    borderBottomWidth: 1,
    borderBottomColor: Colors.gray20,
  },
  icon: { width: 24, height: 24 },
  label: { ...textStyles.row, flex: 1 },
  arrow: { width: 10, height: 16 },
});
