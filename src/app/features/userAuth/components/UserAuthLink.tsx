import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';

import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { defaultActionButtonActiveOpacity } from '@/constants/sizes';

interface UserAuthLinkProps {
  /** Plain text before the link. */
  lead?: string;
  label: string;
  onPress: () => void;
  /** False: grey, not underlined, and no link for now. */
  isEnabled?: boolean;
  isBold?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** An underlined text that can be pressed, such as the way from the sign-in to the sign-up. */
export const UserAuthLink = ({ lead, label, onPress, isEnabled = true, isBold = false, style }: UserAuthLinkProps) => (
  <View style={[styles.line, style]}>
    {!!lead && <AppText style={styles.text}>{lead}</AppText>}
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={defaultActionButtonActiveOpacity}
      aria-disabled={!isEnabled}
      disabled={!isEnabled}
      onPress={() => onPress()}
      style={styles.target}
    >
      <AppText style={[styles.text, isBold && styles.bold, isEnabled ? styles.link : styles.waiting]}>{label}</AppText>
    </TouchableOpacity>
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6 },
  // High enough for a finger, without moving the text.
  target: { minHeight: 44, justifyContent: 'center', marginVertical: -12 },
  text: { ...fonts.lato.regular, fontSize: 14, lineHeight: 20, color: Colors.gray100 },
  bold: { ...fonts.lato.bold },
  link: { textDecorationLine: 'underline' },
  waiting: { color: Colors.gray70 },
});
