import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';

/** The red text under a field. */
export const FormErrorHint = ({ style, ...rest }: ComponentProps<typeof AppText>) => (
  <AppText accessibilityLiveRegion="polite" {...rest} style={[styles.hint, style]} />
);

const styles = StyleSheet.create({
  hint: { ...fonts.lato.medium, fontSize: 11, color: Colors.alizarinCrimson },
});
