/*
 * Shows the visit-planning page: a switch between footfall charts, the opening hours and a
 * carousel of banners. The chart data arrives with the route, while the store's config decides
 * which charts are offered and which banners are loaded. The screen holds two pieces of state, the
 * chosen chart and the chosen weekday, and passes them down with their setters. The header and the
 * footfall banner stand outside the ScrollView, so they stay in place while the rest moves.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { HeaderBar } from '@/components/screen/HeaderBar';
import { ScreenStatusBar } from '@/components/screen/ScreenStatusBar';
import { AppText } from '@/components/text/AppText';
import { Colors, ScreenColors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { Shadows } from '@/constants/Shadows';
import { BannerCarousel, useWordPressBanners } from '@/features/content/components/BannerCarousel';
import { FootfallBanner } from '@/features/footfall/components/FootfallBanner';
import { FOOTFALL_CHART_HEIGHT } from '@/features/footfall/components/FootfallChartContainer';
import { FootfallDailyChart } from '@/features/footfall/components/FootfallDailyChart';
import { FootfallWeeklyChart } from '@/features/footfall/components/FootfallWeeklyChart';
import { FootfallYearlyChart } from '@/features/footfall/components/FootfallYearlyChart';
import { toFootfallChartDataDayOfWeek } from '@/features/footfall/services/footfallChartDays';
import { ShoppingSchedulesList } from '@/features/shopping/info/components/ShoppingSchedulesList';
import { useScreenParams } from '@/navigation/useScreenParams';
import { openLink } from '@/services/links';
import { useText } from '@/services/useText';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppSelector } from '@/store/hooks';

import {
  type ChartType,
  PLAN_YOUR_VISIT_CHART_TYPE_BUTTON_BORDER_RADIUS,
  PLAN_YOUR_VISIT_CHART_TYPE_BUTTON_HEIGHT,
  PlanYourVisitDetailsChartTypeButton,
} from '../components/PlanYourVisitDetailsChartTypeButton';

/**
 * Fixes the order of the tabs, and with it which chart is shown first.
 */
const chartTypes: readonly ChartType[] = ['daily', 'weekly', 'yearly'];

/** When the centre is quiet, when it is open, and what is new there. */
const PlanYourVisitDetailsScreen = () => {
  const text = useText();
  const insets = useSafeAreaInsets();
  // The banners are squares as wide as the window; the hook renders the screen again when the
  // window changes size, for example on rotation.
  const { width } = useWindowDimensions();
  const { dailyChartData, weeklyChartData, yearlyChartData } = useScreenParams<'PlanYourVisitDetails'>();
  // The config may be missing. The empty object then leaves `charts` undefined, so no chart is
  // offered and the whole chart block stays hidden.
  const { charts, banners_ids: bannerIds } = useAppSelector(ConfigSelectors.planYourVisitConfig) ?? {};
  const banners = useWordPressBanners(bannerIds);

  // Filtering the fixed list, not the config's keys, keeps the order stable. With daily off and
  // weekly and yearly on, this gives ['weekly', 'yearly'] and the screen starts on weekly.
  const offeredTypes = chartTypes.filter((type) => charts?.[type]);
  // Undefined when no chart is offered, which hides the title, description, switch and chart
  // together. The initial value counts on the first render only; after that the type changes
  // through a press on the switch.
  const [chartType, setChartType] = useState<ChartType | undefined>(offeredTypes[0]);
  // The function form reads the clock once, when the screen mounts, and not on each render. The
  // day is kept here because the daily chart is unmounted while another one is shown; a visitor
  // who comes back to it finds the same day selected.
  const [dayOfWeek, setDayOfWeek] = useState(() => toFootfallChartDataDayOfWeek(Date.now()));

  // The bottom inset is padding inside the scrolled content, so the last item can be scrolled
  // clear of the system bar while the content still runs beneath it. A banner without a link
  // ignores the press.
  return (
    <View style={styles.screen}>
      <ScreenStatusBar backgroundColor={Colors.mineShaft1} barStyle="light-content" />
      <HeaderBar
        title={text('plan_your_visit_screen_header_bar')}
        titleColor={Colors.white1}
        backgroundColor={Colors.mineShaft1}
        backIconTintColor={Colors.white1}
        style={styles.header}
      />
      <FootfallBanner hideNavigateButton />
      <ScrollView contentContainerStyle={{ paddingBottom: insets.bottom }}>
        {chartType && (
          <>
            <AppText accessibilityRole="header" style={styles.title}>
              {text('plan_your_visit_screen_plan_your_visit_title_label')}
            </AppText>
            <AppText style={styles.description}>
              {text('plan_your_visit_screen_plan_your_visit_description_label')}
            </AppText>
            <View style={styles.charts}>
              <View accessibilityRole="tablist" style={styles.switch}>
                {offeredTypes.map((type) => (
                  <PlanYourVisitDetailsChartTypeButton
                    key={type}
                    type={type}
                    isPressed={type === chartType}
                    onPress={setChartType}
                  />
                ))}
              </View>
              {chartType === 'daily' && (
                <FootfallDailyChart
                  type="selectable_day"
                  chartData={dailyChartData}
                  selectedDayOfWeek={dayOfWeek}
                  onDayOfWeekSelected={setDayOfWeek}
                />
              )}
              {chartType === 'weekly' && <FootfallWeeklyChart chartData={weeklyChartData} />}
              {chartType === 'yearly' && <FootfallYearlyChart chartData={yearlyChartData} />}
            </View>
          </>
        )}
        <ShoppingSchedulesList showIcon style={styles.schedules} />
        {banners.length > 0 && (
          <BannerCarousel
            banners={banners}
            width={width}
            height={width}
            onPress={({ link }) => link && void openLink(link)}
          />
        )}
      </ScrollView>
    </View>
  );
};

export default PlanYourVisitDetailsScreen;

/**
 * The height of `charts` is the chart plus the 53 of the switch plus 15 for the gap between them,
 * so the 15 there and in `gap` must change together. Fixing the height keeps the schedules below
 * from jumping when another chart is chosen.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ScreenColors.main },
  header: { borderBottomWidth: 0 },
  title: { ...fonts.oswald.regular, marginTop: 20, marginHorizontal: 20, fontSize: 25, color: Colors.gray100 },
  description: {
    ...fonts.lato.regular,
    marginTop: 12,
    marginHorizontal: 20,
    fontSize: 13,
    lineHeight: 18,
    color: Colors.gray80,
  },
  charts: {
    height: FOOTFALL_CHART_HEIGHT + PLAN_YOUR_VISIT_CHART_TYPE_BUTTON_HEIGHT + 15,
    marginTop: 20,
    marginHorizontal: 20,
    gap: 15,
  },
  switch: {
    flexDirection: 'row',
    borderRadius: PLAN_YOUR_VISIT_CHART_TYPE_BUTTON_BORDER_RADIUS,
    backgroundColor: Colors.white2,
    ...Shadows.dp2,
  },
  schedules: { marginTop: 30 },
});
