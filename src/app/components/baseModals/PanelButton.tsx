import { type ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

import { MainButton } from '@/components/buttons/MainButton';
import { gaps } from '@/constants/spacing';

/** The main button at the foot of a panel. */
export const PanelButton = ({ style, ...rest }: ComponentProps<typeof MainButton>) => (
  <MainButton {...rest} style={[styles.button, style]} />
);

const styles = StyleSheet.create({
  button: { marginTop: gaps.wide },
});
