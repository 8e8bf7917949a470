import { type ColorValue, StyleSheet } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { Colors } from '@/constants/Colors';

interface UserAuthButtonProps {
  label: string;
  onPress: () => void;
  /** False while the form lacks something: the button is grey and takes no taps. */
  isEnabled?: boolean;
  disabledColor?: ColorValue;
}

/** The main button of an account form. */
export const UserAuthButton = ({
  label,
  onPress,
  isEnabled = true,
  disabledColor = Colors.gray20,
}: UserAuthButtonProps) => (
  <ActionButton
    color={isEnabled ? Colors.gray100 : disabledColor}
    disabled={!isEnabled}
    label={label}
    labelStyle={{ color: isEnabled ? Colors.white1 : Colors.gray50 }}
    onPress={onPress}
    style={styles.button}
  />
);

const styles = StyleSheet.create({
  button: { height: 44, paddingVertical: 0 },
});
