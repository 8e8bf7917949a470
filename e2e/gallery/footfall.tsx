/*
 * Shows the footfall charts, the status dots and the placeholders of empty sections. The locale
 * and the address of the capacity service are set while the module loads, since the charts fetch
 * their data through the app's own service as soon as they are mounted. Small wrappers fetch that
 * data, hold the chosen day and draw nothing until the answer is there. The piece without values
 * skips the fetching and gets its data directly.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { AppNotices } from '@/startup/AppNotices';
import { OverlayHost } from '@/components/overlay/OverlayHost';
import { Colors } from '@/constants/Colors';
import { MainContentTabEmptySectionView } from '@/features/content/components/MainContentTabEmptySectionView';
import { ExclusiveContentEmptySectionView } from '@/features/exclusiveContent/components/ExclusiveContentEmptySectionView';
import { ExclusiveContentSectionHeader } from '@/features/exclusiveContent/components/ExclusiveContentSectionHeader';
import { FootfallDailyChart } from '@/features/footfall/components/FootfallDailyChart';
import { FootfallWeeklyChart } from '@/features/footfall/components/FootfallWeeklyChart';
import { FootfallYearlyChart } from '@/features/footfall/components/FootfallYearlyChart';
import { StatusDot } from '@/features/footfall/components/StatusDot';
import { footfallChartService } from '@/features/footfall/services/footfallChartService';
import { FootfallDailyChartDataDayOfWeek } from '@/features/footfall/services/footfallRecords';
import type { APIResponse } from '@/services/apiResponse';
import { setDateLocale } from '@/services/dates';
import { appStore } from '@/store/appStore';
import { ConfigActions } from '@/store/config/configSlice';
import type { Piece } from './piece';

// Set for the whole module before anything is drawn, so that the charts don't start out in another
// language.
setDateLocale('pt');

// Has to run before the first chart is mounted, as the request needs the address. It is built from
// the page's own origin, so the gallery works on whatever host and port it is served from.
appStore.dispatch(
  ConfigActions.setAwsSecretKeysConfig({
    capacity_api: `${window.location.origin}/services/footfall_chart`,
    capacity_api_key: 'demo-capacity-key',
  }),
);

/**
 * Fetches once after mounting and gives undefined until the answer is in, or if it carries no
 * data. `fetchData` must keep its identity between renders: an inline arrow function would be new
 * each time, so each answer would cause a render and that render another request.
 */
const useAnswer = <Data,>(fetchData: () => Promise<APIResponse<Data>>) => {
  const [data, setData] = useState<Data>();
  useEffect(() => {
    void fetchData().then((result) => setData(result.data));
  }, [fetchData]);
  return data;
};

const Daily = ({ canPickDay, actualCount }: { canPickDay?: boolean; actualCount?: number }) => {
  // The method is passed by itself, which keeps it the same on each render but also means that it
  // is called without its service as `this`.
  const chartData = useAnswer(footfallChartService.fetchPeopleFootfallDailyChartData);
  // Nothing is chosen at first; the chart reports a choice and gets it back through
  // `selectedDayOfWeek`.
  const [day, setDay] = useState<FootfallDailyChartDataDayOfWeek>();
  return (
    chartData && (
      <FootfallDailyChart
        actualCount={actualCount}
        chartData={chartData}
        onDayOfWeekSelected={setDay}
        selectedDayOfWeek={day}
        type={canPickDay ? 'selectable_day' : 'today'}
      />
    )
  );
};

/**
 * Serves two pieces: `thisWeek` leaves the actual count out, `week` passes 38.
 */
const Weekly = ({ actualCount }: { actualCount?: number }) => {
  const chartData = useAnswer(footfallChartService.fetchPeopleFootfallWeeklyChartData);
  return chartData && <FootfallWeeklyChart actualCount={actualCount} chartData={chartData} />;
};

const Yearly = () => {
  const chartData = useAnswer(footfallChartService.fetchPeopleFootfallYearlyChartData);
  return chartData && <FootfallYearlyChart chartData={chartData} />;
};

/**
 * An entry for each day with an empty list, so that looking up a day finds no values rather than
 * no list. `Object.fromEntries` knows its keys only as strings, hence the cast by way of
 * `unknown`.
 */
const noValues = Object.fromEntries(
  Object.values(FootfallDailyChartDataDayOfWeek).map((day) => [day, []]),
) as unknown as Record<FootfallDailyChartDataDayOfWeek, []>;

/**
 * The keys are the names that `activeState` refers to below; a state missing here would have no
 * colour.
 */
const dots = { OPEN: Colors.lima, CLOSED: Colors.cardinal };

const pieces: Piece[] = [
  { name: 'today', draw: () => <Daily /> },
  { name: 'thisWeek', draw: () => <Weekly /> },
  { name: 'pickedDay', draw: () => <Daily actualCount={38} canPickDay /> },
  { name: 'week', draw: () => <Weekly actualCount={38} /> },
  { name: 'year', draw: () => <Yearly /> },
  {
    name: 'noValues',
    draw: () => <FootfallDailyChart chartData={{ data: noValues }} type="today" />,
  },
  {
    name: 'status',
    draw: () => (
      <View style={{ flexDirection: 'row', gap: 8 }}>
        <StatusDot activeState="OPEN" dotSize={9} states={dots} />
        <StatusDot activeState="CLOSED" dotSize={9} states={dots} />
      </View>
    ),
  },
  {
    name: 'emptySections',
    // Each placeholder gets the same height as the box around it, 260 and 150, so one that
    // outgrows its box shows in the picture.
    draw: () => (
      <View style={{ backgroundColor: Colors.shark }}>
        <ExclusiveContentSectionHeader onSeeAllPress={() => undefined} seeAllLabel="Ver tudo" titleLabel="Eventos" />
        <View style={{ height: 260 }}>
          <ExclusiveContentEmptySectionView height={260} />
        </View>
        <View style={{ height: 150 }}>
          <MainContentTabEmptySectionView height={150} />
        </View>
      </View>
    ),
  },
  {
    name: 'picker',
    alone: true,
    // The same chart as in `pickedDay`, but without an actual count and inside an overlay host
    // with the app's notices, for what is drawn over the screen.
    draw: () => (
      <OverlayHost>
        <View style={{ padding: 20 }}>
          <Daily canPickDay />
        </View>
        <AppNotices />
      </OverlayHost>
    ),
  },
];

export default pieces;
