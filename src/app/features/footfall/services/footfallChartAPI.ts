/*
 * Defines the three GET calls that fetch the raw chart rows; they take no arguments and share one
 * axios instance and one source of service, base address and key.
 */
import axios from 'axios';

import { callsOf } from '@/services/runCall';
import { getFootfallChartAPI, getFootfallChartAPIKey, getFootfallChartAPIService } from '@/services/serviceRegistry';

import type { FootfallDailyRowDTO, FootfallWeeklyRowDTO, FootfallYearlyRowDTO } from './footfallRecords';

const call = callsOf({
  http: axios.create(),
  getService: getFootfallChartAPIService,
  getBase: getFootfallChartAPI,
  // Reads the key through a function, so it need not be configured yet when this module loads.
  getHeaders: () => ({ 'x-api-key': getFootfallChartAPIKey() }),
});

/**
 * The row type is only asserted, so the mappers still have to check the values; only status 200
 * counts as success.
 */
const fetchRows = <Row>(endpoint: string) => call<[], Row[]>({ endpoint, method: 'GET', success: [200] });

/** How busy the centre usually is. */
export const footfallChartAPI = {
  fetchPeopleFootfallDailyChartData: fetchRows<FootfallDailyRowDTO>('fetch_people_footfall_daily_chart_data'),
  fetchPeopleFootfallWeeklyChartData: fetchRows<FootfallWeeklyRowDTO>('fetch_people_footfall_weekly_chart_data'),
  fetchPeopleFootfallYearlyChartData: fetchRows<FootfallYearlyRowDTO>('fetch_people_footfall_yearly_chart_data'),
};
