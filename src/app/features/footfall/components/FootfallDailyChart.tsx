/*
 * Draws the card with one day's usual visitor percentages as pale bars per hour, and the present
 * percentage as a narrow bar beside them. The type decides whether the header is a dated label or
 * a button that opens a list of days. The picked day is not kept here: it goes out through the
 * callback and comes back as a prop, which then selects the points. Those points set the hour
 * range, and from it follow the ticks and whether the present hour can be shown.
 */
import { StyleSheet, View } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { MainContentTabEmptySectionView } from '@/features/content/components/MainContentTabEmptySectionView';
import { showSelectOptionDialog } from '@/notices/dialogs';
import { dayjs, ISO8601_COMPLETE_DATE_LOCAL_2_FORMAT } from '@/services/dates';
import { fillPlaceholders } from '@/services/texts';
import { useNow } from '@/services/useNow';
import { useText } from '@/services/useText';
import { getWeekDayTitle } from '@/services/weekDays';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { getHourTicks } from '../services/chartScale';
import { indexOfFootfallChartDataDayOfWeek, toFootfallChartDataDayOfWeek } from '../services/footfallChartDays';
import { type FootfallDailyChartData, FootfallDailyChartDataDayOfWeek } from '../services/footfallRecords';
import { FootfallChart, useFootfallChartPlotWidth } from './FootfallChart';
import { FootfallChartContainer, FootfallChartFooterLabel } from './FootfallChartContainer';
import {
  FootfallChartHeader,
  FootfallChartHeaderLabel,
  FootfallChartHeaderLegend,
  PALE_SERIES_OPACITY,
} from './FootfallChartHeader';

interface FootfallDailyChartProps {
  /**
   * With 'today' there is no picker and selectedDayOfWeek is ignored.
   */
  type: 'today' | 'selectable_day';
  /**
   * Holds a list of points for each day, x being the hour and y the percentage. The list may be
   * empty.
   */
  chartData: FootfallDailyChartData;
  /** How busy the centre is now, in percent. */
  actualCount?: number;
  /** Today when left out. The caller keeps the day that the visitor picks. */
  selectedDayOfWeek?: FootfallDailyChartDataDayOfWeek;
  onDayOfWeekSelected?: (day: FootfallDailyChartDataDayOfWeek) => void;
}

/**
 * A day without an index falls back to the name for index 0, Sunday.
 */
const nameOf = (day: FootfallDailyChartDataDayOfWeek) => getWeekDayTitle(indexOfFootfallChartDataDayOfWeek(day) ?? 0);

/** How busy a day usually is, hour by hour. */
export const FootfallDailyChart = ({
  type,
  chartData,
  actualCount,
  selectedDayOfWeek,
  onDayOfWeekSelected,
}: FootfallDailyChartProps) => {
  const text = useText();
  const dispatch = useAppDispatch();
  const { action_color: color } = useAppSelector(ConfigSelectors.themeConfig);
  const plotWidth = useFootfallChartPlotWidth();
  // Weekday, hour and the date in the header all come from this one moment, so they cannot
  // disagree around midnight.
  const now = dayjs(useNow());

  const today = toFootfallChartDataDayOfWeek(now);
  const day = type === 'today' ? today : (selectedDayOfWeek ?? today);
  const points = chartData.data[day];
  // Takes the first and last point as the bounds, so the points must be sorted by hour. Points
  // from 10 to 21 give [10, 21]; an empty day gives [0, 0], which is harmless because no chart is
  // drawn then.
  const hours = [points[0]?.x ?? 0, points[points.length - 1]?.x ?? 0] as const;
  // Both ends count, and minutes do not: with hours 10 to 21, 21:59 is still in range and 9:59 is
  // not.
  const isInRange = hours[0] <= now.hour() && now.hour() <= hours[1];
  // The present hour is highlighted only on the chart of today; on another day its tick looks like
  // the rest.
  const markedHour = day === today && isInRange ? now.hour() : undefined;

  // The selected option is looked up in the same array that is handed over, so it is the very
  // object found among the options.
  const pickDay = () => {
    const options = Object.values(FootfallDailyChartDataDayOfWeek).map((id) => ({ id, name: nameOf(id) }));
    dispatch(
      showSelectOptionDialog({
        title: text('footfall_daily_chart_dialog_title_label'),
        options,
        selectedOption: options.find(({ id }) => id === day),
        onOptionPress: ({ id }) => onDayOfWeekSelected?.(id),
      }),
    );
  };

  // The two bars of an hour stand side by side: the narrow one runs from 8 to 4 left of the hour's
  // place, the pale one, centred by default, from 4.5 left to 4.5 right. A present value of 0
  // still counts as known, since only undefined empties that series.
  return (
    <FootfallChartContainer>
      <FootfallChartHeader>
        {type === 'today' ? (
          <FootfallChartHeaderLabel
            label={fillPlaceholders(text('footfall_daily_chart_today_label'), {
              date: now.format(ISO8601_COMPLETE_DATE_LOCAL_2_FORMAT),
            })}
          />
        ) : (
          <PressArea onPress={pickDay} style={styles.picker}>
            <FootfallChartHeaderLabel label={nameOf(day)} />
            <AppImage source={Images.icArrowDown} style={styles.arrow} />
          </PressArea>
        )}
        <FootfallChartHeaderLegend
          firstDotLabel={text('footfall_daily_chart_first_legend_label')}
          secondDotLabel={text('footfall_daily_chart_second_legend_label')}
        />
      </FootfallChartHeader>
      {points.length > 0 ? (
        <FootfallChart
          accessibilityLabel={points.map(({ x, y }) => `${x}h: ${y}%`).join(', ')}
          bars={[
            {
              points: actualCount !== undefined && isInRange ? [{ x: now.hour(), y: actualCount }] : [],
              width: 4,
              offset: -8,
              color,
            },
            { points, width: 9, color, opacity: PALE_SERIES_OPACITY },
          ]}
          guideLines={[100, 50]}
          ticks={getHourTicks(hours, plotWidth, markedHour).map((x) => ({
            x,
            label: String(x),
            color: x === markedHour ? color : undefined,
          }))}
          xRange={hours}
          yRange={[0, 100]}
        />
      ) : (
        <View style={styles.empty}>
          <MainContentTabEmptySectionView
            descriptionLabelStyle={styles.emptyLabel}
            height={0}
            titleLabelStyle={styles.emptyLabel}
          />
        </View>
      )}
      <FootfallChartFooterLabel label={text('footfall_daily_chart_footer_label')} />
    </FootfallChartContainer>
  );
};

/**
 * The empty state takes the same 150 in height as the chart drawing it replaces.
 */
const styles = StyleSheet.create({
  picker: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
  arrow: { width: 10, height: 6, marginLeft: 10 },
  empty: { height: 150 },
  emptyLabel: { color: Colors.gray100 },
});
