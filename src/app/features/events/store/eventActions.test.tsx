/*
 * Runs the calendar action against the real app store, with the two Expo calendar modules and the
 * tracking call replaced by mocks. A test queues the answer the calendar will give, dispatches the
 * action, then reads what the calendar was handed, what was tracked and whether the store shows a
 * dialog. Expectations depend on the platform the suite runs under, because iOS and Android get
 * different entries for the same event. The store and the mocks are shared between the tests, so
 * they are put back before each one.
 */
import { Platform } from 'react-native';

import { wire } from '~/src/testing/wire';
import { appStore } from '@/store/appStore';
import { DialogActions, DialogSelectors } from '@/store/dialog/dialogSlice';

import type { Event } from '../services/eventRecords';
import { eventActions } from './eventActions';

/**
 * Jest lifts the mock factories above these constants and lets them refer to outside variables
 * only when the names begin with "mock".
 */
const mockCreate = jest.fn();
const mockRequestPermissions = jest.fn();
// The wrapper looks the mock up when it is called. Handing over the mock itself would read the
// constant while the factory runs, possibly before it has a value.
jest.mock('expo-calendar', () => ({
  requestCalendarPermissions: (...given: unknown[]) => mockRequestPermissions(...given),
}));
jest.mock('expo-calendar/legacy', () => ({
  createEventInCalendarAsync: (entry: unknown) => mockCreate(entry),
}));
// The rest of the module stays real, so the category and action checked below are the values the
// app would send.
jest.mock('@/navigation/analytics', () => ({
  ...jest.requireActual('@/navigation/analytics'),
  trackEvent: (event: unknown) => mockTrack(event),
}));
const mockTrack = jest.fn();

const { dispatch, getState } = appStore;
/**
 * Months count from zero, so 6 is July. The instant depends on the time zone: at UTC+1, day 5
 * becomes 2026-07-04T23:00:00.000Z, which is why Android's entry can't simply reuse it.
 */
const localMidnight = (day: number) => new Date(2026, 6, day).toISOString();
const event = {
  id: '4',
  title: 'Jazz',
  startDate: localMidnight(5),
  endDate: localMidnight(6),
  shareLink: 'https://a.pt/4',
} as Event;

beforeEach(() => {
  wire.reset();
  // A reset also drops answers that were queued with the "Once" calls and not used, so they can't
  // leak into the next test.
  mockCreate.mockReset();
  mockTrack.mockReset();
  mockRequestPermissions.mockReset().mockResolvedValue({ granted: true });
  dispatch(DialogActions.hideDialog());
});

it('offers an event as whole days, in the way of each system', async () => {
  mockCreate.mockResolvedValueOnce({ action: Platform.OS === 'ios' ? 'saved' : 'done' });
  await dispatch(eventActions.addEventArticleToCalendar(event));
  expect(mockCreate.mock.calls[0][0]).toEqual(
    Platform.OS === 'ios'
      ? { title: 'Jazz', allDay: true, startDate: event.startDate, endDate: event.endDate, url: event.shareLink }
      : {
          title: 'Jazz',
          allDay: true,
          startDate: new Date('2026-07-05T00:00:00Z'),
          // The last day belongs to the event.
          endDate: new Date('2026-07-07T00:00:00Z'),
          timeZone: 'UTC',
          notes: event.shareLink,
        },
  );
  expect(mockTrack).toHaveBeenCalledWith({ eventCategory: 'events', eventAction: 'add_to_calendar', eventName: '4' });
});

it('says nothing when the visitor changes their mind or there is no calendar', async () => {
  // The first call is answered with a cancellation and the second with a failure. The action
  // catches the failure itself; otherwise the second await would fail the test.
  mockCreate.mockResolvedValueOnce({ action: 'canceled' }).mockRejectedValueOnce(new Error('No app'));
  await dispatch(eventActions.addEventArticleToCalendar(event));
  await dispatch(eventActions.addEventArticleToCalendar(event));
  expect(mockTrack).not.toHaveBeenCalled();
  expect(DialogSelectors.isShowingDialog(getState())).toBe(false);
});

it('says what is missing when the calendar is closed to the app', async () => {
  // Android's dialog belongs to the calendar and needs no permission; neither does that of newer iPhones.
  if (Platform.OS !== 'ios') return;
  mockRequestPermissions.mockResolvedValueOnce({ granted: false });
  await dispatch(eventActions.addEventArticleToCalendar(event));
  expect(mockCreate).not.toHaveBeenCalled();
  expect(DialogSelectors.isShowingDialog(getState())).toBe(true);
});
