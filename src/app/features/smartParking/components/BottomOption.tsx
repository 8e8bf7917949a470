/*
 * Draws a pressable row with an icon, a label, an optional warning below it and an arrow at the
 * end. The parent supplies the content and handles the press, so the row does not know where it
 * leads.
 */
import { type ImageRequireSource, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { textStyles } from '@/constants/textStyles';

interface BottomOptionProps {
  label: string;
  icon: ImageRequireSource;
  onPress: () => void;
  /** What the visitor still has to do there. */
  warninglabel?: string;
  /**
   * Comes after the row's own style, so the parent's value wins where both set the same property.
   */
  style?: StyleProp<ViewStyle>;
}

/** A row that leads to one of the settings of smart parking. */
export const BottomOption = ({ label, icon, onPress, warninglabel, style }: BottomOptionProps) => (
  <PressArea onPress={onPress} style={[styles.row, style]}>
    <AppImage source={icon} style={styles.icon} tintColor={Colors.gray100} />
    <View style={styles.texts}>
      <AppText style={textStyles.row}>{label}</AppText>
      {!!warninglabel && <AppText style={styles.warning}>{warninglabel}</AppText>}
    </View>
    <AppImage source={Images.icArrowForward} style={styles.arrow} tintColor={Colors.gray100} />
  </PressArea>
);

/**
 * The texts take the free width, which pushes the arrow to the right edge. The height of 64 is a
 * minimum, so a long label or a warning can make the row grow.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 64,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderWidth: 1,
    borderColor: Colors.gray20,
    borderRadius: 12,
  },
  icon: { width: 24, height: 24 },
  texts: { flex: 1, gap: 2 },
  warning: { ...textStyles.caption, color: Colors.pink60 },
  arrow: { width: 18, height: 18 },
});
