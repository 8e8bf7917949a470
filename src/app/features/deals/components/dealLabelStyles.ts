import { StyleSheet } from 'react-native';

import { fonts } from '@/constants/fonts';

/** What the labels of a deal share. */
export const dealLabelStyles = StyleSheet.create({
  caption: { ...fonts.lato.bold, fontSize: 10, lineHeight: 12, textTransform: 'uppercase' },
  value: { ...fonts.lato.bold, fontSize: 13, lineHeight: 18, textTransform: 'uppercase' },
  alignedRight: { textAlign: 'right' },
});
