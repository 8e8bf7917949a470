/*
 * Holds the field spacing and the instruction text style for forms that change credentials.
 */
import { StyleSheet } from 'react-native';

import { gaps } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';

export const credentialStyles = StyleSheet.create({
  field: { marginTop: gaps.wide },
  instructions: { ...textStyles.caption, marginTop: gaps.normal },
});
