/*
 * Draws a button of fixed height with a centred label, filled with the action colour of the theme
 * in the store. Callers can adapt the box and the label separately.
 */
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { defaultActionButtonHeight } from '@/constants/sizes';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppSelector } from '@/store/hooks';

interface LoyaltyActionButtonProps {
  label: string;
  onPress: () => void;
  /**
   * Comes last in the list of styles, so a caller can replace even the background colour from the
   * theme.
   */
  style?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
}

/** The programme's own button, in the centre's colour. */
export const LoyaltyActionButton = ({ label, onPress, style, labelStyle }: LoyaltyActionButtonProps) => {
  // Read while rendering, because the style sheet below is made once, when the module loads, and
  // could not follow the configuration.
  const backgroundColor = useAppSelector((state) => ConfigSelectors.themeConfig(state).action_color);

  return (
    <PressArea onPress={onPress} style={[styles.button, { backgroundColor }, style]}>
      <AppText numberOfLines={2} style={[styles.label, labelStyle]}>
        {label}
      </AppText>
    </PressArea>
  );
};

/**
 * The height is fixed and the label is cut after two lines, which need 2 × 20 = 40 points of it.
 */
const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    height: defaultActionButtonHeight,
    paddingHorizontal: 16,
    borderRadius: 3,
  },
  label: { ...fonts.lato.bold, fontSize: 16, lineHeight: 20, textAlign: 'center', color: Colors.white1 },
});
