/*
 * Runs the action on the real store, with prepared answers for the three requests, and checks
 * whether it navigates or shows a dialog. Each test registers its answers first, then calls the
 * helper that dispatches the action and waits for loading to end.
 */
import { wire, type WireAnswer } from '~/src/testing/wire';
import { navigationService } from '@/navigation/navigationService';
import { appStore } from '@/store/appStore';
import { ConfigActions } from '@/store/config/configSlice';
import type { RemoteConfiguration } from '@/store/config/remoteConfiguration';
import { DialogActions, DialogSelectors } from '@/store/dialog/dialogSlice';
import { LoadingSelectors } from '@/store/loading/loadingSlice';
import { LoadingTypes } from '@/store/loading/loadingTypes';

import { planYourVisitActions } from './planYourVisitActions';

const { dispatch, getState } = appStore;

const kinds = ['daily', 'weekly', 'yearly'];
/**
 * The names must match those the API module asks for, such as
 * fetch_people_footfall_daily_chart_data.
 */
const endpoints = Object.fromEntries(
  kinds.map((kind) => [`fetch_people_footfall_${kind}_chart_data`, { url: `/${kind}` }]),
);
const points = (places: number[], values: number[]) => places.map((x, index) => ({ x, y: values[index] }));

/**
 * The action returns no promise, so the end is found by polling the loading state. The check right
 * after the dispatch proves that loading has begun; otherwise the loop could end at once.
 */
const open = async () => {
  dispatch(planYourVisitActions.navigatePlanYourVisitDetails());
  expect(LoadingSelectors.isLoading(getState(), LoadingTypes.APP)).toBe(true);
  while (LoadingSelectors.isLoading(getState(), LoadingTypes.APP)) await new Promise((done) => setTimeout(done, 1));
  // Gives the code that follows the load a turn to navigate or show the dialog.
  await Promise.resolve();
};

let navigate: jest.SpyInstance;

beforeEach(() => {
  navigate = jest.spyOn(navigationService, 'navigate').mockReset();
  // The store is shared between tests, so a dialog left open would let the failure cases pass
  // wrongly.
  dispatch(DialogActions.hideDialog());
  dispatch(
    ConfigActions.setFirebaseConfig({
      _general: { services: { footfall_chart: { endpoints } } },
    } as unknown as RemoteConfiguration),
  );
  dispatch(ConfigActions.setAwsSecretKeysConfig({ capacity_api: 'http://footfall.test', capacity_api_key: 'key' }));
});

it('opens the page with the series in the order of hours, week days and months', async () => {
  const hour = (place: number, MON: unknown, TUE?: unknown) => ({
    'DAY-HOUR': place,
    MON_OCCUPANCY: MON,
    TUE_OCCUPANCY: TUE,
  });
  // The hours arrive as 12, 9, 10 and must come out sorted. For Tuesday, "" and the number 7 give
  // no point, which leaves only hour 10.
  wire.on('GET', '/daily', { body: [hour(12, '45%', ''), hour(9, ' 4.5 %%', 7), hour(10, 'busy%', '3%')] });
  // The last row, "70%", moves to place 0; null becomes 0, and the number 40 is read as text here.
  wire.on('GET', '/weekly', {
    body: ['10%', '20%', null, 40, '50%', '60%', '70%'].map((WDAY_OCCUPANCY) => ({ WDAY_OCCUPANCY })),
  });
  wire.on('GET', '/yearly', {
    body: [
      { M: 2, CapacityLY: '402 317', CapacityCY: '' },
      { M: 1, CapacityLY: '402,317', CapacityCY: '1 000 000' },
    ],
  });
  await open();

  const [name, params] = navigate.mock.calls[0];
  expect(name).toBe('PlanYourVisitDetails');
  expect(params.dailyChartData.data).toEqual({
    SUN: [],
    MON: points([9, 10, 12], [4.5, 0, 45]),
    TUE: points([10], [3]),
    WED: [],
    THU: [],
    FRI: [],
    SAT: [],
  });
  expect(params.weeklyChartData.data).toEqual(points([0, 1, 2, 3, 4, 5, 6], [70, 10, 20, 0, 40, 50, 60]));
  expect(params.yearlyChartData.data).toEqual({
    lastYear: points([1, 2], [0, 402317]),
    currentYear: points([1], [1000000]),
  });
  expect(wire.requests('/daily')[0].headers['x-api-key']).toBe('key');
});

it.each<[string, WireAnswer]>([
  ['with another status than 200', { status: 201, body: [] }],
  ['empty', {}],
  ['of another form', { body: { error: 'x' } }],
  ['never', { none: true }],
])('stays where it is when one chart comes %s', async (_name, answer) => {
  // Empty lists count as data, so the daily and yearly charts succeed and the weekly answer alone
  // decides the outcome.
  wire.on('GET', /./, { body: [] });
  wire.on('GET', '/weekly', answer);
  await open();
  expect(navigate).not.toHaveBeenCalled();
  expect(DialogSelectors.isShowingDialog(getState())).toBe(true);
});
