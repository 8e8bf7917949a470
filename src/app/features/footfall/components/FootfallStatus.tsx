/*
 * Draws one footfall level as a dot, an optional icon and a label, for both the banner and the
 * legend dialog. The colour table doubles as the list of known levels: a flag outside it gets the
 * gray wording. Whether the row can be pressed depends only on whether a handler is given.
 */
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { Images } from '@/constants/Images';
import type { FootfallDialogType } from '@/notices/dialogProps';
import { useText } from '@/services/useText';
import type { FootfallFlag } from '@/store/data/dataSlice';

import { StatusDot } from './StatusDot';

interface FootfallStatusProps {
  /** Of the centre or of its car park. */
  type: FootfallDialogType;
  flag: FootfallFlag;
  showIcon?: boolean;
  /**
   * Receives the flag as it was passed in, not the gray that may stand in for it in the label.
   */
  onPress?: (flag: FootfallFlag) => void;
  style?: StyleProp<ViewStyle>;
  /**
   * Applied after the default label style, so it can override the white text.
   */
  labelStyle?: StyleProp<TextStyle>;
}

/**
 * The Record type demands a colour for each flag. A new flag also needs its label texts for people
 * and cars, since the key is built from its name.
 */
export const footfallFlagColors: Record<FootfallFlag, string> = {
  GRAY: Colors.gray,
  GREEN: Colors.lima,
  ORANGE: Colors.texasRose,
  RED: Colors.monza1,
};

const icons = { people: Images.icFootfallPeople, cars: Images.icFootfallCar };

/** How busy it is now: a coloured dot and the words for it. */
export const FootfallStatus = ({ type, flag, showIcon = false, onPress, style, labelStyle }: FootfallStatusProps) => {
  const text = useText();
  // A level that this build does not know counts as none.
  const level = Object.hasOwn(footfallFlagColors, flag) ? flag.toLowerCase() : 'gray';
  // Type 'cars' with ORANGE reads footfall_banner_cars_orange_flag_label; with an unknown flag it
  // reads footfall_banner_cars_gray_flag_label.
  const status = (
    <>
      <View style={styles.signs}>
        <StatusDot dotSize={6} states={footfallFlagColors} activeState={flag} />
        {showIcon && <AppImage source={icons[type]} style={styles.icon} tintColor={Colors.white1} />}
      </View>
      <AppText numberOfLines={2} ellipsizeMode="tail" style={[styles.label, labelStyle]}>
        {text(`footfall_banner_${type}_${level}_flag_label`)}
      </AppText>
    </>
  );

  // Both branches take the same styles, so a row looks alike whether or not it can be pressed.
  return onPress ? (
    <PressArea onPress={() => onPress(flag)} style={[styles.row, style]}>
      {status}
    </PressArea>
  ) : (
    <View style={[styles.row, style]}>{status}</View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  signs: { flexDirection: 'row', alignItems: 'center', gap: 4, height: 11 },
  icon: { width: 9, height: 9 },
  label: {
    ...fonts.lato.bold,
    flexShrink: 1,
    fontSize: 11,
    lineHeight: 14,
    textTransform: 'uppercase',
    color: Colors.white1,
  },
});
