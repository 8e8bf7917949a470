/*
 * Loads the day's footfall and draws it as a chart under a title that leads to the details. The
 * result of the load goes two ways: data with points goes to the chart, and the rest of the state
 * to SectionState, which also gets the retry. Both share a box of fixed height, so the section
 * keeps its size in each state.
 */
import { StyleSheet, View } from 'react-native';

import { MainContentTabSectionTitle } from '@/components/section/MainContentTabSectionTitle';
import { useSectionLoad } from '@/components/section/useSectionLoad';
import { Colors } from '@/constants/Colors';
import { SectionState } from '@/features/content/components/SectionState';
import { FOOTFALL_CHART_HEIGHT } from '@/features/footfall/components/FootfallChartContainer';
import { FootfallDailyChart } from '@/features/footfall/components/FootfallDailyChart';
import { footfallChartService } from '@/features/footfall/services/footfallChartService';
import type { FootfallDailyChartData } from '@/features/footfall/services/footfallRecords';
import { planYourVisitActions } from '@/features/footfall/store/planYourVisitActions';
import { useText } from '@/services/useText';
import { useAppDispatch } from '@/store/hooks';
import { LoadingTypes } from '@/store/loading/loadingTypes';

/**
 * The 50 is the vertical padding of 25 above and below in the content style, which leaves the
 * chart exactly its own height. Change the two together.
 */
const contentHeight = FOOTFALL_CHART_HEIGHT + 50;

/**
 * Empty means that no series has a point. { a: [], b: [] } is empty and { a: [], b: [p] } is not;
 * missing data counts as empty too, because every holds for a list of nothing.
 */
const isEmpty = ({ data }: FootfallDailyChartData) => Object.values(data ?? {}).every((points) => points.length === 0);

/** How busy the centre usually is today, hour by hour. */
export const PlanYourVisitSection = () => {
  const dispatch = useAppDispatch();
  const text = useText();
  // Reload is taken out because SectionState knows it as onRetry; what is left over is spread into
  // it unchanged.
  const { data, reload, ...state } = useSectionLoad(
    footfallChartService.fetchPeopleFootfallDailyChartData,
    LoadingTypes.FETCH_PLAN_YOUR_VISIT_SECTION,
  );

  // The chart and the empty state use the same test with opposite outcomes, so they never claim
  // the box together. Before the first answer data is missing, which counts as empty.
  return (
    <View>
      <MainContentTabSectionTitle
        titleLabel={text('plan_your_visit_section_title_label')}
        titleColor={Colors.gray100}
        seeAllLabel={text('plan_your_visit_section_see_all_button')}
        seeAllColor={Colors.gray80}
        onSeeAllPress={() => dispatch(planYourVisitActions.navigatePlanYourVisitDetails())}
        style={styles.title}
      />
      <View style={styles.content}>
        {data && !isEmpty(data) && <FootfallDailyChart type="today" chartData={data} />}
        <SectionState {...state} isEmpty={!data || isEmpty(data)} height={contentHeight} onRetry={reload} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  title: { marginTop: 16 },
  content: { height: contentHeight, paddingVertical: 25, alignItems: 'center' },
});
