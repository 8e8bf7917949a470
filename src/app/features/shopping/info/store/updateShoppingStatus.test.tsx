/*
 * Checks how the open status follows from the centre's hours and the clock. A table sets a time,
 * weekly entries and special periods, runs the update on the real store and compares the outcome
 * as one short text. The last test lets the timer hook do the update, and makes sure that it stops
 * when its component goes away.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { appStore } from '@/store/appStore';
import type { ShoppingInfo, ShoppingInfoSpecialHours, ShoppingInfoWeeklyHours } from '@/store/shopping/shoppingRecords';
import { ShoppingActions, ShoppingSelectors } from '@/store/shopping/shoppingSlice';

import { useUpdateShoppingStatusTimer } from '../useUpdateShoppingStatusTimer';
import { updateShoppingStatus } from './updateShoppingStatus';

const { dispatch, getState } = appStore;

/** "10:00-23:00", or "closed" for a day without hours. */
const hours = (text: string) => {
  // For "closed" the empty list leaves both hours undefined.
  const [startHour, endHour] = text === 'closed' ? [] : text.split('-');
  return { startHour, endHour, isClosedAllDay: text === 'closed' };
};
const week = (days: string, text: string): ShoppingInfoWeeklyHours => ({ weekDays: days.split(' '), ...hours(text) });
const special = (startDay: string, endDay: string, text: string): ShoppingInfoSpecialHours => ({
  startDay: `${startDay}T00:00:00`,
  endDay: `${endDay}T00:00:00`,
  ...hours(text),
});

/**
 * Does what a load does with a record: store it first, then work out the status from it.
 */
const show = (
  centerWeeklyHoursList: ShoppingInfoWeeklyHours[],
  centerSpecialHoursList: ShoppingInfoSpecialHours[] = [],
) => {
  // The cast leaves out the other fields, as the status is worked out from these two lists alone.
  const info = { centerWeeklyHoursList, centerSpecialHoursList } as ShoppingInfo;
  dispatch(ShoppingActions.setInfo(info));
  dispatch(updateShoppingStatus());
};

/**
 * Status and hours in one text, such as "open 10:00-23:00", so that a row of the table can state
 * both.
 */
const told = () => {
  const openingHours = ShoppingSelectors.openingHours(getState());
  return `${ShoppingSelectors.isOpen(getState()) ? 'open' : 'closed'} ${openingHours?.startHour}-${openingHours?.endHour}`;
};

// The store lives on between the cases, so each starts from known values that no update would
// produce. "closed before-before" then means that only the status was set, and "open
// before-before" that nothing was touched.
beforeEach(() => {
  jest.useFakeTimers();
  dispatch(ShoppingActions.setOpeningHours({ startHour: 'before', endHour: 'before' }));
  dispatch(ShoppingActions.setStatus(true));
});

const everyDay = week('Sun Mon Tue Wed Thu Fri Sat', '10:00-23:00');
/**
 * The end lies before the start and so moves to the next day. On Friday the 25th at 23:30 the
 * hours run until Saturday 02:00: open. On Saturday at 01:00 Saturday's own entry counts, which
 * starts at 10:00: closed.
 */
const late = week('Fri Sat', '10:00-02:00');

// 23 December 2026 is a Wednesday.
it.each<[string, string, ShoppingInfoWeeklyHours[], ShoppingInfoSpecialHours[], string]>([
  ['from the first minute', '2026-12-23T10:00:00', [everyDay], [], 'open 10:00-23:00'],
  ['not before it', '2026-12-23T09:59:59.999', [everyDay], [], 'closed 10:00-23:00'],
  ['to the last minute', '2026-12-23T23:00:00', [everyDay], [], 'open 10:00-23:00'],
  ['not after it', '2026-12-23T23:00:00.001', [everyDay], [], 'closed 10:00-23:00'],
  ['until midnight', '2026-12-23T23:59:00', [week('Wed', '10:00-00:00')], [], 'open 10:00-00:00'],
  ['past midnight, on the evening before', '2026-12-25T23:30:00', [late], [], 'open 10:00-02:00'],
  ['past midnight, by the new day’s hours', '2026-12-26T01:00:00', [late], [], 'closed 10:00-02:00'],
  ['the last of two entries', '2026-12-23T12:00:00', [everyDay, week('Wed', '14:00-20:00')], [], 'closed 14:00-20:00'],
  ['a closed week day keeps the hours', '2026-12-23T12:00:00', [week('Wed', 'closed')], [], 'closed before-before'],
  ['a day without entry keeps everything', '2026-12-23T12:00:00', [late], [], 'open before-before'],
  ['hours that cannot be read', '2026-12-23T12:00:00', [week('Wed', 'dawn-dusk')], [], 'closed dawn-dusk'],
  [
    'the first special period, on its last day',
    '2026-12-24T17:00:00',
    [everyDay],
    [special('2026-12-20', '2026-12-24', '09:00-18:00'), special('2026-12-24', '2026-12-24', 'closed')],
    'open 09:00-18:00',
  ],
  [
    'a special closed day',
    '2026-12-25T12:00:00',
    [everyDay],
    [special('2026-12-25', '2026-12-25', 'closed')],
    'closed before-before',
  ],
  [
    'no period that is over',
    '2026-12-26T00:00:00',
    [everyDay],
    [special('2026-12-25', '2026-12-25', '00:00-23:59')],
    'closed 10:00-23:00',
  ],
  [
    'no period without a readable day',
    '2026-12-23T12:00:00',
    [everyDay],
    [special('soon', '2026-12-25', 'closed')],
    'open 10:00-23:00',
  ],
])('tells whether the centre is open: %s', (_name, now, weekly, specials, expected) => {
  // The times carry no offset and are read as local time, like the days of the periods, so the
  // cases do not depend on the time zone. Setting the clock needs the fake timers from beforeEach.
  jest.setSystemTime(new Date(now));
  // Each matching entry is applied in turn. With 10:00-23:00 and then 14:00-20:00 at noon, the
  // first sets open and the second overwrites it with closed.
  show(weekly, specials);
  expect(told()).toBe(expected);
});

// Starts half a minute before closing time, so that one minute on the clock leads to 23:00:30,
// just past the end.
it('closes by the clock while the screens are there', async () => {
  jest.setSystemTime(new Date('2026-12-23T22:59:30'));
  show([everyDay]);
  // Gives the hook the same store that told reads.
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={appStore}>{children}</Provider>;
  const { unmount } = await renderHook(useUpdateShoppingStatusTimer, { wrapper });
  expect(told()).toBe('open 10:00-23:00');
  // Inside act, so that React has handled the updates of the timer before the check.
  await act(() => jest.advanceTimersByTimeAsync(60000));
  expect(told()).toBe('closed 10:00-23:00');
  await unmount();
  // Set to open by hand at a time when the centre is closed: a timer still running would turn it
  // back within the next minute.
  dispatch(ShoppingActions.setStatus(true));
  await act(() => jest.advanceTimersByTimeAsync(60000));
  expect(ShoppingSelectors.isOpen(getState())).toBe(true);
});
