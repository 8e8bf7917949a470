/*
 * Draws a rounded button with a single line of text, in a light look for the "primary" theme and a
 * translucent one otherwise. Words too long for the line end in an ellipsis.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppText } from '@/components/text/AppText';
import { Colors, hexToRgbA } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { defaultActionButtonHeight } from '@/constants/sizes';

interface StoreCarLocationActionButtonProps {
  label: string;
  /** "primary" is white with dark words, anything else a shade on a dark ground. */
  theme?: string;
  onPress: () => void;
  /**
   * Applied last, so it wins over the button's own height, padding and colours.
   */
  style?: StyleProp<ViewStyle>;
}

export const StoreCarLocationActionButton = ({ label, theme, onPress, style }: StoreCarLocationActionButtonProps) => {
  // Compared exactly: a missing or misspelt theme falls back to the translucent look without an
  // error.
  const isPrimary = theme === 'primary';
  return (
    <PressArea onPress={onPress} style={[styles.button, isPrimary && styles.primary, style]}>
      <AppText ellipsizeMode="tail" numberOfLines={1} style={[styles.label, isPrimary && styles.primaryLabel]}>
        {label}
      </AppText>
    </PressArea>
  );
};

/**
 * The primary entries hold just the colours that differ and must come after the base styles to
 * take effect.
 */
const styles = StyleSheet.create({
  button: {
    height: defaultActionButtonHeight,
    paddingHorizontal: 32,
    borderRadius: 30,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: hexToRgbA('#F5F5F7', 0.1),
  },
  primary: { backgroundColor: Colors.white1 },
  label: { ...fonts.lato.bold, fontSize: 17, lineHeight: 21, textAlign: 'center', color: Colors.white1 },
  primaryLabel: { color: Colors.black },
});
