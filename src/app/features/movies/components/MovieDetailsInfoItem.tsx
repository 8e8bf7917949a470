/*
 * Draws one titled section of a film's page, with its text below when there is one.
 */
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';

import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { SIDE_MARGIN } from '@/constants/spacing';

interface MovieDetailsInfoItemProps {
  title: string;
  /**
   * Overrides the title's defaults; the details screen uses it to cut the top margin from 60 to 20
   * for the synopsis.
   */
  titleStyle?: StyleProp<TextStyle>;
  /**
   * Missing or empty, it leaves the title alone, which serves as a heading for content placed
   * after it.
   */
  description?: string;
}

export const MovieDetailsInfoItem = ({ title, titleStyle, description }: MovieDetailsInfoItemProps) => (
  <View style={styles.block}>
    <AppText accessibilityRole="header" style={[styles.title, titleStyle]}>
      {title}
    </AppText>
    {!!description && <AppText style={styles.description}>{description}</AppText>}
  </View>
);

const styles = StyleSheet.create({
  block: { marginHorizontal: SIDE_MARGIN },
  title: {
    ...fonts.lato.bold,
    marginTop: 60,
    marginBottom: 6,
    fontSize: 12,
    lineHeight: 16,
    textTransform: 'uppercase',
    color: Colors.gray60,
  },
  description: { ...fonts.lato.light, fontSize: 18, lineHeight: 26, color: Colors.white1 },
});
