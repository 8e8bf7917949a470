import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';

import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';

interface QUVAHeaderLabelProps {
  children?: string;
  style?: StyleProp<TextStyle>;
}

/** Large heading of the older booking screens; white, unless its ground asks for another colour. */
export const QUVAHeaderLabel = ({ children, style }: QUVAHeaderLabelProps) => (
  <AppText accessibilityRole="header" style={[styles.label, style]}>
    {children}
  </AppText>
);

const styles = StyleSheet.create({
  label: {
    ...fonts.lato.semiBold,
    marginHorizontal: 20,
    marginTop: 16,
    marginBottom: 32,
    fontSize: 34,
    lineHeight: 35,
    color: Colors.white1,
  },
});
