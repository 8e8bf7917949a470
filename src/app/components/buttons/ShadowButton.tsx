import { StyleSheet, type ColorValue } from 'react-native';

import { BaseButton, type ButtonProps } from '@/components/buttons/BaseButton';
import { Colors, hexToRgbA } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';

export const SHADOW_BUTTON_LABEL_STYLE = {
  ...fonts.lato.semiBold,
  fontSize: 14,
  lineHeight: 20,
  color: Colors.gray90,
} as const;

interface ShadowButtonProps extends ButtonProps {
  /** Colour of the hard edge below the button. */
  shadowColor?: ColorValue;
}

export const ShadowButton = ({ shadowColor, style, labelStyle, ...rest }: ShadowButtonProps) => (
  <BaseButton
    {...rest}
    activeOpacity={0.5}
    labelStyle={[SHADOW_BUTTON_LABEL_STYLE, labelStyle]}
    style={[styles.button, hardEdge(shadowColor ?? hexToRgbA(Colors.black, 0.1)), style, styles.border]}
  />
);

/** In one record: the browser makes a shadow of each that names a part of one. */
const hardEdge = (shadowColor: ColorValue) => ({
  shadowColor,
  shadowOffset: { width: 0, height: 3 },
  shadowOpacity: 0.6,
  shadowRadius: 0,
  elevation: 8,
});

const styles = StyleSheet.create({
  button: { borderRadius: 8, borderWidth: 0.5 },
  border: { borderColor: Colors.gray20 },
});
