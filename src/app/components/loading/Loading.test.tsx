/*
 * Follows the overlay through short, long and interrupted waits on fake timers. The times are
 * picked around the two limits of `useWaitingSign`: 250 ms before a sign shows, and 300 ms that it
 * stays at least.
 */
import { act, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { Loading } from './Loading';

/**
 * Advancing inside `act` applies the state changes that the timers cause before the next check
 * runs.
 */
const wait = (milliseconds: number) => act(async () => jest.advanceTimersByTime(milliseconds));
const isMounted = () => screen.toJSON() !== null;
/**
 * The circle is in the tree as long as the overlay is. The query passes over it while the view
 * around it is `aria-hidden`, so this tells whether the sign shows.
 */
const hasCircle = () => screen.queryByRole('progressbar') !== null;
const takesTouches = () => screen.getByTestId('loading').props.pointerEvents === 'auto';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a short wait takes the touches but shows nothing, and what shows stays to be seen', async () => {
  await render(<Loading />);
  expect(isMounted()).toBe(false);

  await screen.rerender(<Loading show />);
  await wait(200);
  expect([takesTouches(), hasCircle()]).toEqual([true, false]);
  await screen.rerender(<Loading show={false} />);
  await wait(1000);
  expect(isMounted()).toBe(false);

  await screen.rerender(<Loading show />);
  await wait(260);
  expect(hasCircle()).toBe(true);
  // The sign came at about 250 ms and the wait ends at 260, so it has to stay until about 550; the
  // check 200 ms later still finds it.
  await screen.rerender(<Loading show={false} />);
  await wait(200);
  expect([takesTouches(), hasCircle()]).toEqual([true, true]);
  // The first wait ends the sign; the fade-out starts only once that change is rendered, so it
  // gets a wait of its own.
  await wait(400);
  await wait(400);
  expect(isMounted()).toBe(false);
});

test('what covers a place that is not ready stands at once, and only its circle waits', async () => {
  const groundOpacity = () => StyleSheet.flatten(screen.getByTestId('loading').props.style).opacity;
  await render(<Loading show animateShowing={false} />);
  expect([groundOpacity(), hasCircle()]).toEqual([1, false]);
  await wait(260);
  expect([groundOpacity(), hasCircle()]).toEqual([1, true]);
});

test('a new showing during the hiding keeps it', async () => {
  await render(<Loading show />);
  await wait(1000);
  await screen.rerender(<Loading show={false} />);
  // The sign has long had its 300 ms, so it ends at once and the fade-out begins. The next showing
  // has to cut that fade short, or its end would unmount the overlay.
  await wait(10);
  await screen.rerender(<Loading show />);
  await wait(1000);
  expect(hasCircle()).toBe(true);
});
