import { StyleSheet } from 'react-native';

import { textStyles } from '@/constants/textStyles';

/** Texts of the screens that say that something went well. */
export const storeCarLocationCommonStyles = StyleSheet.create({
  title: { ...textStyles.title, textAlign: 'center' },
  description: { ...textStyles.row, lineHeight: 22, textAlign: 'center' },
});
