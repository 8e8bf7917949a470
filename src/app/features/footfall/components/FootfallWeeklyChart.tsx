/*
 * Draws the card with the usual percentage of each weekday as pale bars, and the present
 * percentage as a narrow bar beside today's. Weekdays are numbers from 0 for Sunday to 6 for
 * Saturday throughout, in the data, on the axis and from the clock, so they can be compared
 * directly.
 */
import { dayjs } from '@/services/dates';
import { useNow } from '@/services/useNow';
import { useText } from '@/services/useText';
import { getWeekDayTitle } from '@/services/weekDays';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppSelector } from '@/store/hooks';

import type { FootfallWeeklyChartData } from '../services/footfallRecords';
import { FootfallChart } from './FootfallChart';
import { FootfallChartContainer, FootfallChartFooterLabel } from './FootfallChartContainer';
import {
  FootfallChartHeader,
  FootfallChartHeaderLabel,
  FootfallChartHeaderLegend,
  PALE_SERIES_OPACITY,
} from './FootfallChartHeader';

interface FootfallWeeklyChartProps {
  chartData: FootfallWeeklyChartData;
  /** How busy the centre is now, in percent. */
  actualCount?: number;
}

/**
 * The ticks come from this list rather than from the data, so all seven days are labelled even if
 * one has no value.
 */
const weekDays = [0, 1, 2, 3, 4, 5, 6];

/** How busy each day of the week usually is. */
export const FootfallWeeklyChart = ({ chartData: { data: points }, actualCount }: FootfallWeeklyChartProps) => {
  const text = useText();
  const { action_color: color } = useAppSelector(ConfigSelectors.themeConfig);
  const today = dayjs(useNow()).day();

  // On a Wednesday with 40 percent the present series is the single point x 3, y 40, drawn left of
  // the pale bar; without a count it is empty. Ticks show only a first letter, which may repeat,
  // but the chart keys them by x.
  return (
    <FootfallChartContainer>
      <FootfallChartHeader>
        <FootfallChartHeaderLabel label={text('footfall_weekly_chart_header_label')} />
        <FootfallChartHeaderLegend
          firstDotLabel={text('footfall_weekly_chart_first_legend_label')}
          secondDotLabel={text('footfall_weekly_chart_second_legend_label')}
        />
      </FootfallChartHeader>
      <FootfallChart
        accessibilityLabel={points.map(({ x, y }) => `${getWeekDayTitle(x)}: ${y}%`).join(', ')}
        bars={[
          { points: actualCount === undefined ? [] : [{ x: today, y: actualCount }], width: 4, offset: -8, color },
          { points, width: 9, color, opacity: PALE_SERIES_OPACITY },
        ]}
        guideLines={[100, 50]}
        ticks={weekDays.map((x) => ({
          x,
          label: getWeekDayTitle(x).charAt(0),
          color: x === today ? color : undefined,
        }))}
        xRange={[0, 6]}
        yRange={[0, 100]}
      />
      <FootfallChartFooterLabel label={text('footfall_weekly_chart_footer_label')} />
    </FootfallChartContainer>
  );
};
