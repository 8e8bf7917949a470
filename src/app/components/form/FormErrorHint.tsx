/*
 * Shows an error text and hands the same string to the announcement hook, which is why the
 * children must be one plain string.
 */
import { StyleSheet, type TextProps } from 'react-native';

import { AppText } from '@/components/text/AppText';
import { useAnnouncement } from '@/components/text/useAnnouncement';
import { Colors } from '@/constants/Colors';
import { textStyles } from '@/constants/textStyles';

interface FormErrorHintProps extends TextProps {
  children: string;
}

/** The red text under a field. */
export const FormErrorHint = ({ style, ...rest }: FormErrorHintProps) => {
  useAnnouncement(rest.children);
  // Props of the caller may replace the live region, while their style is laid over the base
  // style.
  return <AppText accessibilityLiveRegion="polite" {...rest} style={[styles.hint, style]} />;
};

const styles = StyleSheet.create({
  hint: { ...textStyles.badge, color: Colors.alizarinCrimson },
});
