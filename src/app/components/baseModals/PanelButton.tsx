import { type ImageRequireSource, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { AppImage } from '@/components/image/AppImage';
import { Colors } from '@/constants/Colors';
import { defaultActionButtonHeight } from '@/constants/sizes';

interface PanelButtonProps {
  label: string;
  /** Stands before the label. */
  icon?: ImageRequireSource;
  /** False while there is nothing to go on with: the button is grey and takes no taps. */
  isEnabled?: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The main button at the foot of a panel. */
export const PanelButton = ({ label, icon, isEnabled = true, onPress, style }: PanelButtonProps) => (
  <ActionButton
    style={[styles.button, style]}
    disabled={!isEnabled}
    color={isEnabled ? Colors.gray100 : Colors.gray20}
    labelStyle={{ color: isEnabled ? Colors.gray0 : Colors.gray50 }}
    leftComponent={icon && <AppImage source={icon} style={styles.icon} tintColor={Colors.gray0} />}
    label={label}
    onPress={onPress}
  />
);

const styles = StyleSheet.create({
  button: {
    height: defaultActionButtonHeight,
    marginTop: 24,
  },
  icon: {
    width: 24,
    height: 24,
    marginRight: 10,
  },
});
