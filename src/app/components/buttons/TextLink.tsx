import { type ColorValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { textStyles } from '@/constants/textStyles';

interface TextLinkProps {
  /** Plain text before the link. */
  lead?: string;
  label: string;
  /** Where several links have the same label: which one this is. */
  accessibilityLabel?: string;
  onPress: () => void;
  /** False: grey, not underlined, and no link for now. */
  isEnabled?: boolean;
  disabledColor?: ColorValue;
  isBold?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** An underlined text that can be pressed, such as the way from the sign-in to the sign-up. */
export const TextLink = ({
  lead,
  label,
  accessibilityLabel,
  onPress,
  isEnabled = true,
  disabledColor = Colors.gray70,
  isBold = false,
  style,
}: TextLinkProps) => (
  <View style={[styles.line, style]}>
    {!!lead && <AppText style={styles.text}>{lead}</AppText>}
    <PressArea accessibilityLabel={accessibilityLabel} disabled={!isEnabled} onPress={onPress}>
      <AppText style={[styles.text, isBold && styles.bold, isEnabled ? styles.link : { color: disabledColor }]}>
        {label}
      </AppText>
    </PressArea>
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6 },
  text: { ...textStyles.label, ...fonts.lato.regular, color: Colors.gray100 },
  bold: { ...fonts.lato.bold },
  link: { textDecorationLine: 'underline' },
});
