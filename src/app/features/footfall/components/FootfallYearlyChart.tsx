/*
 * Draws the card that sets this year's monthly visitors against last year's as two lines in the
 * theme colour, last year's being pale. Both share one vertical scale, so their heights can be
 * compared. The text for screen readers lists this year's values only.
 */
import { dayjs } from '@/services/dates';
import { useNow } from '@/services/useNow';
import { useText } from '@/services/useText';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppSelector } from '@/store/hooks';

import type { FootfallYearlyChartData } from '../services/footfallRecords';
import { FootfallChart } from './FootfallChart';
import { FootfallChartContainer, FootfallChartFooterLabel } from './FootfallChartContainer';
import {
  FootfallChartHeader,
  FootfallChartHeaderLabel,
  FootfallChartHeaderLegend,
  PALE_SERIES_OPACITY,
} from './FootfallChartHeader';

/**
 * Months count from 1 here, as x does in the data.
 */
const months = Array.from({ length: 12 }, (_, index) => index + 1);

/**
 * dayjs counts months from 0, so 1 becomes month 0 and reads "Jan". The first of the month is a
 * day that each month has.
 */
const nameOf = (month: number) =>
  dayjs()
    .date(1)
    .month(month - 1)
    .format('MMM');

/** The visitors of each month, last year against this year. */
export const FootfallYearlyChart = ({ chartData }: { chartData: FootfallYearlyChartData }) => {
  const text = useText();
  const { action_color: color } = useAppSelector(ConfigSelectors.themeConfig);
  const year = dayjs(useNow()).year();
  const { lastYear, currentYear } = chartData.data;
  // The highest value of both years tops the scale: peaks of 800 and 950 give 950. The 1 keeps the
  // range from being [0, 0] when there are no visitors, or minus infinity when both lists are
  // empty.
  const most = Math.max(1, ...[...lastYear, ...currentYear].map(({ y }) => y));

  return (
    <FootfallChartContainer>
      <FootfallChartHeader>
        <FootfallChartHeaderLabel label={`${year - 1} vs ${year}`} />
        <FootfallChartHeaderLegend firstDotLabel={String(year - 1)} secondDotLabel={String(year)} />
      </FootfallChartHeader>
      <FootfallChart
        accessibilityLabel={currentYear.map(({ x, y }) => `${nameOf(x)}: ${y}`).join(', ')}
        lines={[
          { points: lastYear, color, opacity: PALE_SERIES_OPACITY },
          { points: currentYear, color },
        ]}
        ticks={months.map((x) => ({ x, label: nameOf(x) }))}
        xRange={[1, 12]}
        yRange={[0, most]}
      />
      <FootfallChartFooterLabel label={text('footfall_yearly_chart_footer_label')} />
    </FootfallChartContainer>
  );
};
