/*
 * Renders the daily chart against the real app store with a fixed clock, once as today's chart and
 * once with the day picker. The option dialog is not part of the rendered tree, so the second test
 * reads its props from the store and calls the callback itself.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { appStore } from '@/store/appStore';
import { ConfigActions } from '@/store/config/configSlice';
import { DialogSelectors } from '@/store/dialog/dialogSlice';

import { FootfallDailyChartDataDayOfWeek as Day } from '../services/footfallRecords';
import { FootfallDailyChart } from './FootfallDailyChart';

/**
 * The first day, Sunday, has no points; each other day has one, made from its index. Wednesday has
 * index 3 and so gets 30% at 12h.
 */
const data = Object.fromEntries(
  Object.values(Day).map((day, index) => [day, index ? [{ x: 9 + index, y: 10 * index }] : []]),
);
/**
 * Object.fromEntries loses the day names from the type, hence the cast.
 */
const chartData = { data } as React.ComponentProps<typeof FootfallDailyChart>['chartData'];

const draw = (props: Partial<React.ComponentProps<typeof FootfallDailyChart>>) =>
  render(
    <Provider store={appStore}>
      <FootfallDailyChart chartData={chartData} type="today" {...props} />
    </Provider>,
  );

beforeEach(() => {
  // A Wednesday at noon, in local time as the string names no zone.
  jest.useFakeTimers({ now: new Date('2026-12-23T12:00:00') });
  appStore.dispatch(
    ConfigActions.setFirebaseConfig({
      translations: {
        footfall_daily_chart_today_label: 'Today, {date}',
        empty_tab_content_view_title_label: 'Nothing',
      },
    }),
  );
});

it('shows today’s hours, whichever day was picked', async () => {
  // Friday's point would read "14h: 50%", so the label below proves that the picked day is
  // ignored.
  await draw({ selectedDayOfWeek: Day.FRI });
  expect(screen.getByText('Today, 23 Dec 2026')).toBeTruthy();
  expect(screen.getByLabelText('12h: 30%')).toBeTruthy();
  expect(screen.queryByRole('button')).toBeNull();
});

it('hands on the day that the visitor picks, and shows the one it is given', async () => {
  const onDayOfWeekSelected = jest.fn();
  await draw({ type: 'selectable_day', selectedDayOfWeek: Day.SUN, onDayOfWeekSelected });
  expect(screen.getByText('Nothing')).toBeTruthy();

  await fireEvent.press(screen.getByRole('button', { name: 'Sunday' }));
  const { options, selectedOption, onOptionPress } = DialogSelectors.dialogProps(appStore.getState()) as Record<
    string,
    any
  >;
  expect(options.map(({ name }: { name: string }) => name.slice(0, 3)).join(' ')).toBe('Sun Mon Tue Wed Thu Fri Sat');
  expect(selectedOption.id).toBe('SUN');
  // Index 5 is Friday, as the list starts with Sunday.
  onOptionPress(options[5], 5);
  expect(onDayOfWeekSelected).toHaveBeenCalledWith('FRI');
  expect(DialogSelectors.isShowingDialog(appStore.getState())).toBe(false);
});
