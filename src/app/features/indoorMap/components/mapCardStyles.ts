import { StyleSheet } from 'react-native';

import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { headerBarHeight } from '@/constants/sizes';
import { gaps, SIDE_MARGIN } from '@/constants/spacing';

/** What the cards of the map have in common. */
export const mapCardStyles = StyleSheet.create({
  card: { minHeight: 168 },
  row: {
    flexDirection: 'row',
    gap: gaps.near,
    paddingTop: SIDE_MARGIN,
    paddingLeft: SIDE_MARGIN,
    paddingRight: headerBarHeight,
  },
  texts: { flex: 1 },
  name: { ...fonts.oswald.medium, fontSize: 20, lineHeight: 28, color: Colors.gray100, textTransform: 'uppercase' },
  info: { ...fonts.lato.regular, fontSize: 13, lineHeight: 18, color: Colors.gray70, flexShrink: 1 },
  rule: { height: 1, marginTop: gaps.normal, backgroundColor: Colors.gray20 },
});
