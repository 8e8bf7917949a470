/*
 * Joins each chart request to the mapper for its rows, so that callers receive chart data and
 * never see the back end's row format. The result is still a response, and the caller has to check
 * whether it succeeded.
 */
import { mapData } from '@/services/mapData';

import { footfallChartAPI } from './footfallChartAPI';
import {
  mapFetchPeopleFootfallDailyChartDataResponse,
  mapFetchPeopleFootfallWeeklyChartDataResponse,
  mapFetchPeopleFootfallYearlyChartDataResponse,
} from './footfallChartMappers';

export const footfallChartService = {
  fetchPeopleFootfallDailyChartData: () =>
    mapData(footfallChartAPI.fetchPeopleFootfallDailyChartData(), mapFetchPeopleFootfallDailyChartDataResponse),
  fetchPeopleFootfallWeeklyChartData: () =>
    mapData(footfallChartAPI.fetchPeopleFootfallWeeklyChartData(), mapFetchPeopleFootfallWeeklyChartDataResponse),
  fetchPeopleFootfallYearlyChartData: () =>
    mapData(footfallChartAPI.fetchPeopleFootfallYearlyChartData(), mapFetchPeopleFootfallYearlyChartDataResponse),
};
