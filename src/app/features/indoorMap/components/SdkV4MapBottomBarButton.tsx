/*
 * Draws one button of the bar, a white icon above a one-line label, with the whole area open to
 * the press.
 */
import { type ImageRequireSource, StyleSheet } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';

interface SdkV4MapBottomBarButtonProps {
  icon: ImageRequireSource;
  /**
   * May be missing: the text element is then still rendered, but empty.
   */
  label?: string;
  onPress?: () => void;
}

export const SdkV4MapBottomBarButton = ({ icon, label, onPress }: SdkV4MapBottomBarButtonProps) => (
  <PressArea onPress={onPress} style={styles.button}>
    <AppImage source={icon} style={styles.icon} tintColor={Colors.white1} />
    <AppText numberOfLines={1} ellipsizeMode="tail" style={styles.label}>
      {label}
    </AppText>
  </PressArea>
);

/**
 * `flex: 1` gives buttons in the same row equal widths whatever their labels, so a long label is
 * cut with an ellipsis and does not push its neighbours.
 */
const styles = StyleSheet.create({
  button: { flex: 1, alignItems: 'center' },
  icon: { width: 20, height: 15 },
  label: {
    ...fonts.lato.regular,
    marginTop: 4,
    fontSize: 13,
    lineHeight: 16,
    letterSpacing: 0.17,
    color: Colors.white1,
    textAlign: 'center',
  },
});
