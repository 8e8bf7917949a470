import { type ColorValue, type ImageRequireSource, StyleSheet } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import type { ButtonProps } from '@/components/buttons/BaseButton';
import { AppImage } from '@/components/image/AppImage';
import { Colors } from '@/constants/Colors';
import { defaultActionButtonHeight } from '@/constants/sizes';

interface MainButtonProps extends Pick<ButtonProps, 'label' | 'onPress' | 'style' | 'testID'> {
  /** "filled" is what the screen is for, "outlined" another way on of nearly the same weight, "plain" the way out. */
  look?: keyof typeof looks;
  /** The lower one is that of the account forms, and for places with little room. */
  isLow?: boolean;
  /** False while something is missing: the button is grey and takes no taps. */
  isEnabled?: boolean;
  /** Its ground then. */
  disabledColor?: ColorValue;
  /** Of label and icon then. */
  disabledContentColor?: string;
  /** Before the label, in its colour. */
  icon?: ImageRequireSource;
  /** Behind the label. */
  iconAtEnd?: ImageRequireSource;
  /** In place of the look's own, as for services with colours of theirs. */
  groundColor?: ColorValue;
  /** Of label, icon and frame, where the look's own doesn't fit. */
  contentColor?: string;
}

const looks = {
  filled: { ground: Colors.gray100, content: Colors.gray0, isFramed: false },
  outlined: { ground: Colors.gray0, content: Colors.gray100, isFramed: true },
  plain: { ground: Colors.transparent, content: Colors.gray100, isFramed: false },
} as const;

/** The main button of screens, panels and dialogs, as wide as its place. */
export const MainButton = ({
  look = 'filled',
  isLow = false,
  isEnabled = true,
  disabledColor = Colors.gray20,
  disabledContentColor = Colors.gray50,
  icon,
  iconAtEnd,
  groundColor,
  contentColor,
  style,
  ...rest
}: MainButtonProps) => {
  const { ground, content, isFramed } = looks[look];
  const color = isEnabled ? (contentColor ?? content) : disabledContentColor;

  return (
    <ActionButton
      {...rest}
      color={isEnabled || look === 'plain' ? (groundColor ?? ground) : disabledColor}
      disabled={!isEnabled}
      labelStyle={{ color }}
      leftComponent={icon && <AppImage source={icon} style={[styles.icon, styles.iconBefore]} tintColor={color} />}
      rightComponent={
        iconAtEnd && <AppImage source={iconAtEnd} style={[styles.icon, styles.iconBehind]} tintColor={color} />
      }
      style={[
        styles.button,
        isLow && styles.low,
        isFramed && isEnabled && { borderWidth: 1, borderColor: color },
        style,
      ]}
    />
  );
};

const styles = StyleSheet.create({
  button: { height: defaultActionButtonHeight, paddingVertical: 0 },
  low: { height: 44 },
  icon: { width: 24, height: 24 },
  iconBefore: { marginRight: 8 },
  iconBehind: { marginLeft: 8 },
});
