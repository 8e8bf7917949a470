import { StyleSheet } from 'react-native';

import { Colors } from '@/constants/Colors';
import { gaps } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';

/** The frame around fields that belong together. */
export const formBox = StyleSheet.create({
  box: { padding: gaps.normal, borderWidth: 1, borderColor: Colors.gray20, borderRadius: 12, gap: gaps.near },
  error: { ...textStyles.caption, color: Colors.pink60 },
});
