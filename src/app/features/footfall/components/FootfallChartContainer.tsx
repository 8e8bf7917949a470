import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { Shadows } from '@/constants/Shadows';

import { useFootfallChartWidth } from './FootfallChart';

export const FOOTFALL_CHART_HEIGHT = 222;

/**
 * The white card of a chart: header, chart and footer below each other. Android draws a raised view over its neighbours,
 * so that the card would shine through a veil above it; within a view of its own it cannot.
 */
export const FootfallChartContainer = ({ children }: { children: ReactNode }) => (
  <View collapsable={false}>
    <View style={[styles.card, { width: useFootfallChartWidth() }]}>{children}</View>
  </View>
);

export const FootfallChartFooterLabel = ({ label }: { label: string }) => (
  <AppText numberOfLines={1} style={styles.footer}>
    {label}
  </AppText>
);

const styles = StyleSheet.create({
  card: { height: FOOTFALL_CHART_HEIGHT, borderRadius: 6, backgroundColor: Colors.white1, ...Shadows.dp8 },
  footer: {
    ...fonts.lato.regular,
    position: 'absolute',
    left: 20,
    right: 20,
    bottom: 20,
    fontSize: 13,
    lineHeight: 16,
    textAlign: 'center',
    color: Colors.gray100,
  },
});
