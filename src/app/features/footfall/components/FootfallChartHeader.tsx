/*
 * Holds the top row that the footfall charts share: a title on the left and a legend of two dots
 * on the right. The legend takes its colour from the theme and tells its two series apart by
 * opacity alone. The charts use the same opacity constant for their pale series, so dot and
 * drawing match.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppSelector } from '@/store/hooks';

/** The colour of usual or past values is the centre's own, this pale. */
export const PALE_SERIES_OPACITY = 0.3;

export const FootfallChartHeader = ({ children }: { children: ReactNode }) => (
  <View style={styles.row}>{children}</View>
);

export const FootfallChartHeaderLabel = ({ label }: { label: string }) => (
  <AppText ellipsizeMode="tail" numberOfLines={1} style={styles.label}>
    {label}
  </AppText>
);

interface FootfallChartHeaderLegendProps {
  /** Of the pale values. */
  firstDotLabel: string;
  /**
   * Of the values drawn at full strength.
   */
  secondDotLabel: string;
}

export const FootfallChartHeaderLegend = ({ firstDotLabel, secondDotLabel }: FootfallChartHeaderLegendProps) => {
  // Renamed so that it can go straight into the style objects below.
  const { action_color: backgroundColor } = useAppSelector(ConfigSelectors.themeConfig);
  return (
    <View style={styles.legend}>
      <View style={[styles.dot, styles.paleDot, { backgroundColor }]} />
      <AppText numberOfLines={1} style={styles.legendLabel}>
        {firstDotLabel}
      </AppText>
      <View style={[styles.dot, { backgroundColor }]} />
      <AppText numberOfLines={1} style={styles.legendLabel}>
        {secondDotLabel}
      </AppText>
    </View>
  );
};

/**
 * Only the title may shrink: a long one is cut with an ellipsis while the legend keeps its width.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: 20,
    marginHorizontal: 20,
  },
  label: { ...fonts.lato.bold, flexShrink: 1, fontSize: 13, lineHeight: 16, color: Colors.gray100 },
  legend: { flexDirection: 'row', alignItems: 'center' },
  dot: { width: 5, height: 5, borderRadius: 2.5, marginLeft: 10, marginRight: 5 },
  paleDot: { opacity: PALE_SERIES_OPACITY },
  legendLabel: { ...fonts.lato.regular, fontSize: 11, lineHeight: 16, color: Colors.gray100 },
});
