/*
 * Draws a rounded button with an optional icon and a label, in a filled or an outlined look. The
 * type decides both the fill and the one colour that icon and label share.
 */
import { type ImageSourcePropType, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors, ScreenColors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';

interface SdkV4MapBaseCardButtonProps {
  style?: StyleProp<ViewStyle>;
  /** "normal" is filled, any other one outlined. */
  type?: 'normal' | 'action';
  label?: string;
  onPress?: () => void;
  icon?: ImageSourcePropType;
}

export const SdkV4MapBaseCardButton = ({ style, type, label, onPress, icon }: SdkV4MapBaseCardButtonProps) => {
  // A button without a type is outlined too.
  const isFilled = type === 'normal';
  const color = isFilled ? Colors.gray0 : Colors.gray80;

  // When filled, the second style replaces the border and background colours of the first; a false
  // entry is ignored. The caller's style wins over both. The cast concerns the types alone and
  // leaves the source unchanged.
  return (
    <PressArea onPress={onPress} style={[styles.button, isFilled && styles.filled, style]}>
      {icon && <AppImage source={icon as number} style={styles.icon} tintColor={color} />}
      <AppText numberOfLines={1} ellipsizeMode="tail" style={[styles.label, { color }]}>
        {label}
      </AppText>
    </PressArea>
  );
};

/**
 * The radius of 30 exceeds half the minimum height of 36, so the ends are fully round. A long
 * label shrinks and is cut rather than pushing the icon out.
 */
const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    minHeight: 36,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 30,
    borderColor: Colors.gray80,
    backgroundColor: ScreenColors.main,
  },
  filled: { borderColor: Colors.gray100, backgroundColor: Colors.gray100 },
  icon: { width: 16, height: 16 },
  label: { ...fonts.lato.semiBold, fontSize: 14, lineHeight: 18, flexShrink: 1 },
});
