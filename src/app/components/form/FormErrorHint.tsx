import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { textStyles } from '@/constants/textStyles';

/** The red text under a field. */
export const FormErrorHint = ({ style, ...rest }: ComponentProps<typeof AppText>) => (
  <AppText accessibilityLiveRegion="polite" {...rest} style={[styles.hint, style]} />
);

const styles = StyleSheet.create({
  hint: { ...textStyles.badge, color: Colors.alizarinCrimson },
});
