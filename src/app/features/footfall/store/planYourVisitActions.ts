/*
 * Opens the page of charts once the network check lets the load run. The three requests run
 * together under the app's loading state, and their results lead either to navigation with
 * complete data or to one error dialog.
 */
import { navigationHelpers } from '@/navigation/navigationHelpers';
import { checkNetworkConnection } from '@/notices/checkNetworkConnection';
import { showGenericErrorDialog } from '@/notices/dialogs';
import type { APIResponse } from '@/services/apiResponse';
import type { StoreTask } from '@/store/appStore';
import { LoadingActions } from '@/store/loading/loadingSlice';
import { LoadingTypes } from '@/store/loading/loadingTypes';

import { footfallChartService } from '../services/footfallChartService';

/**
 * Treats a failed response and a successful one without data alike, as undefined.
 */
const getData = <Data>({ isSuccessful, data }: APIResponse<Data>): Data | undefined =>
  isSuccessful && data ? data : undefined;

const loadAndOpen = (): StoreTask<Promise<void>> => async (dispatch) => {
  // Promise.all keeps the order of its array whichever request ends first, and the destructuring
  // relies on that order.
  const {
    value: [daily, weekly, yearly],
  } = await dispatch(
    LoadingActions.load(
      LoadingTypes.APP,
      Promise.all([
        footfallChartService.fetchPeopleFootfallDailyChartData(),
        footfallChartService.fetchPeopleFootfallWeeklyChartData(),
        footfallChartService.fetchPeopleFootfallYearlyChartData(),
      ]),
    ),
  );
  const [dailyChartData, weeklyChartData, yearlyChartData] = [getData(daily), getData(weekly), getData(yearly)];
  if (dailyChartData && weeklyChartData && yearlyChartData) {
    navigationHelpers.navigatePlanYourVisitDetails({ dailyChartData, weeklyChartData, yearlyChartData });
  } else {
    dispatch(showGenericErrorDialog());
  }
};

export const planYourVisitActions = {
  /** Opens the page with all three charts, or none of them. */
  navigatePlanYourVisitDetails: (): StoreTask<void> => (dispatch) => {
    // The load is passed as a callback, so the network check decides whether it starts.
    dispatch(checkNetworkConnection(() => dispatch(loadAndOpen())));
  },
};
