/*
 * Runs the countdown on a fake clock that starts at a fixed time, and reads its state after each
 * step. Timers and clock are moved apart in the later tests, as happens when an app sleeps or its
 * clock is changed.
 */
import { act, renderHook } from '@testing-library/react-native';

import { useCodeCountdown } from './useCodeCountdown';

const now = new Date('2026-05-04T10:00:00Z').getTime();
const after = (milliseconds: number) => new Date(now + milliseconds).toISOString();
const pass = (seconds: number) => act(async () => jest.advanceTimersByTime(seconds * 1000));

/**
 * Returns a reader, since `result.current` is replaced on each render.
 */
const count = async (unlockTime?: string) => {
  const { result } = await renderHook(() => useCodeCountdown(unlockTime));
  return () => result.current;
};

beforeEach(() => jest.useFakeTimers({ now }));
afterEach(() => jest.useRealTimers());

// The last two columns are the seconds shown first and the ticks until the end. With 2500 ms these
// are 2 and 3: 1500, then 500, which shows 0 but still waits, then -500.
it.each([
  ['a minute without a time', '', 60, 60],
  ['to the time that it is given, in whole seconds', after(2500), 2, 3],
  ['not at all to a time that has passed', after(-5000), 0, 0],
  ['not at all to what is no time', 'soon', 0, 0],
])('waits %s', async (_case, unlockTime, firstShown, steps) => {
  const read = await count(unlockTime);
  expect(read()).toMatchObject({ secondsLeft: firstShown, isWaiting: steps > 0 });
  for (let step = 1; step < steps; step += 1) await pass(1);
  expect(read().isWaiting).toBe(steps > 0);
  await pass(1);
  expect(read()).toMatchObject({ secondsLeft: 0, isWaiting: false });
});

it('goes on while the app rests, and starts anew', async () => {
  const read = await count('');
  // Moves the clock without firing timers: 45 seconds and the tick's own make 46, and 60 - 46 =
  // 14.
  jest.setSystemTime(now + 45_000);
  await pass(1);
  expect(read().secondsLeft).toBe(14);
  jest.setSystemTime(now + 100_000);
  await pass(1);
  expect(read()).toMatchObject({ secondsLeft: 0, isWaiting: false });

  await act(async () => read().restart());
  expect(read()).toMatchObject({ secondsLeft: 60, isWaiting: true });
  await pass(1);
  expect(read().secondsLeft).toBe(59);
});

it('never waits longer because the clock is set back meanwhile', async () => {
  const read = await count('');
  const steady = performance.now();
  jest.setSystemTime(now - 3_600_000);
  // The clock now reads an hour less, so the larger span is the steady one: 60 - 45 = 15.
  const clock = jest.spyOn(performance, 'now').mockReturnValue(steady + 45_000);
  await pass(1);
  clock.mockRestore();
  expect(read().secondsLeft).toBe(15);
});
