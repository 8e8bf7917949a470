/*
 * Adds the PlanYourVisitDetails route to the shared RouteParams interface through declaration
 * merging; opening it takes all three data sets.
 */
import type {
  FootfallDailyChartData,
  FootfallWeeklyChartData,
  FootfallYearlyChartData,
} from '@/features/footfall/services/footfallRecords';

declare module '@/navigation/routeParams' {
  interface RouteParams {
    PlanYourVisitDetails: {
      dailyChartData: FootfallDailyChartData;
      weeklyChartData: FootfallWeeklyChartData;
      yearlyChartData: FootfallYearlyChartData;
    };
  }
}
