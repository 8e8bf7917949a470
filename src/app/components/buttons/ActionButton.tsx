import { StyleSheet } from 'react-native';

import { BaseButton, type ButtonProps } from '@/components/buttons/BaseButton';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { defaultActionButtonActiveOpacity } from '@/constants/sizes';

export const ACTION_BUTTON_LABEL_STYLE = {
  ...fonts.lato.semiBold,
  fontSize: 16,
  lineHeight: 20,
  color: Colors.gray0,
} as const;

/** The app's main button. It has no height of its own: callers that need one set it through `style`. */
export const ActionButton = ({ style, labelStyle, ...rest }: ButtonProps) => (
  <BaseButton
    {...rest}
    activeOpacity={defaultActionButtonActiveOpacity}
    labelStyle={[ACTION_BUTTON_LABEL_STYLE, labelStyle]}
    style={[styles.button, style]}
  />
);

const styles = StyleSheet.create({
  button: { borderRadius: 30 },
});
