/*
 * Draws the notice on the real store with faked time and checks how long it stays, what ends it
 * and what a screen reader is told. Waits lie just before and after the moment when a notice
 * should go: one that hides by itself is there at 3900 ms and gone at 4100.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';

import { Phone } from '~/src/testing/Phone';
import { showSnackbar } from '@/notices/snackbar';
import { appStore } from '@/store/appStore';
import { AlertType } from '@/store/dealsAndRewards/dealsAndRewardsTypes';
import { SnackbarActions, SnackbarSelectors } from '@/store/snackbar/snackbarSlice';

import { Snackbar } from './Snackbar';

const draw = (props: ComponentProps<typeof Snackbar> = {}) =>
  render(
    <Phone>
      <Snackbar {...props} />
    </Phone>,
  );

const wait = (milliseconds: number) => act(async () => jest.advanceTimersByTimeAsync(milliseconds));
const show = (message: string, automaticHide = true, title?: string) =>
  act(async () => {
    void appStore.dispatch(showSnackbar(message, AlertType.ERROR, automaticHide, null, true, title));
  });

// The store outlives a test, so a notice or title left there would show in the next.
beforeEach(() => {
  jest.useFakeTimers();
  appStore.dispatch(SnackbarActions.setIsVisible(false));
  appStore.dispatch(SnackbarActions.setTitle(undefined));
});
afterEach(() => jest.useRealTimers());

test('each notice stays for its own full time, and its title ends with it', async () => {
  await draw();
  await show('First', true, 'Title');
  await wait(3000);
  await show('Second');
  // First's own time would end about 1000 ms into this wait; Second must not go with it.
  await wait(3900);
  expect(screen.getByText('Second')).toBeTruthy();
  expect(screen.getByText('Title')).toBeTruthy();
  await wait(200);
  expect(screen.queryByText('Second')).toBeNull();
  expect(SnackbarSelectors.title(appStore.getState())).toBe('');
});

test('a notice that does not hide by itself ends after a whole cycle', async () => {
  await draw();
  await show('Stays', false);
  await wait(3900);
  expect(screen.getByText('Stays')).toBeTruthy();
  // By 4700 ms the component's own run of slide, stay and slide has ended it through `endNotice`.
  await wait(800);
  expect(screen.queryByText('Stays')).toBeNull();
});

test('a closed notice does not take the next one along', async () => {
  await draw();
  await show('First');
  await wait(1000);
  await fireEvent.press(screen.getByTestId('snackbar-close'));
  expect(screen.queryByText('First')).toBeNull();
  await show('Second');
  // This ends 4500 ms after First appeared, so past First's time but within Second's.
  await wait(3500);
  expect(screen.getByText('Second')).toBeTruthy();
});

test("a screen's own notice closes at once and leaves the app's alone", async () => {
  await draw({ customMessage: 'Removed', customType: AlertType.SUCCESS });
  await wait(2000);
  await show('App notice');
  expect(screen.getByText('Removed')).toBeTruthy();
  // The screen's notice has finished its run by then, which must not end the app's one.
  await wait(3000);
  expect(SnackbarSelectors.isVisible(appStore.getState())).toBe(true);
  // The app's notice must be over as well, since the component stays drawn while either shows.
  await wait(1500);
  await fireEvent.press(screen.getByTestId('snackbar-close'));
  expect(screen.queryByText('Removed')).toBeNull();
});

test('a screen reader says a notice once, with its title', async () => {
  // Cleared so that only this test's calls are counted.
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockClear();
  await draw();
  await show('Try again', true, 'Not saved');
  await wait(2000);
  if (Platform.OS === 'ios') {
    expect(announce.mock.calls).toEqual([['Not saved, Try again', { queue: true }]]);
  } else {
    expect(announce).not.toHaveBeenCalled();
    expect(screen.getByText('Try again').parent).toHaveProp('accessibilityLiveRegion', 'polite');
  }
});
