/*
 * Supplies the props that mask a password field and the switch that reveals its text. Pressing the
 * switch flips one state, from which the masking, the icon and the spoken checked state all
 * follow. The button's container style is exported for other fields' buttons.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet, type ImageRequireSource } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { ownWords } from '@/constants/ownWords';

interface PasswordEye {
  secureTextEntry?: boolean;
  RightComponent?: ReactNode;
}

/**
 * `masked` is drawn while the text is hidden, `shown` while it can be read.
 */
interface EyeIcons {
  masked: ImageRequireSource;
  shown: ImageRequireSource;
}

const maskIcons: EyeIcons = { masked: Images.icPasswordMaskEnabled, shown: Images.icPasswordMaskDisabled };

/** The eye of a password field; nothing for other fields. A password starts masked. */
export const usePasswordEye = (isPasswordField: boolean | undefined, icons = maskIcons): PasswordEye => {
  const [isShown, setIsShown] = useState(false);

  // Stands after `useState` because hooks have to run in the same order on every render, even if
  // `isPasswordField` changes.
  if (!isPasswordField) return {};
  return {
    secureTextEntry: !isShown,
    RightComponent: (
      <PressArea
        accessibilityLabel={ownWords.showPassword}
        accessibilityRole="switch"
        aria-checked={isShown}
        onPress={() => setIsShown(!isShown)}
        style={styles.showPasswordButtonContainer}
        testID="password-eye"
      >
        <AppImage source={isShown ? icons.shown : icons.masked} style={styles.icon} tintColor={Colors.gray100} />
      </PressArea>
    ),
  };
};

/**
 * Has to stay above the export that destructures it, which runs as the module loads.
 */
const styles = StyleSheet.create({
  showPasswordButtonContainer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingLeft: 16,
  },
  icon: { width: 22, height: 22 },
});

/** Also that of other buttons at the end of a field. */
export const { showPasswordButtonContainer } = styles;
