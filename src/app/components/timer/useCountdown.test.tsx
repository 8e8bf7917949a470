/*
 * Checks a countdown hook that returns the seconds left and the hours, minutes and seconds as
 * text. The hook runs inside a navigation context built here, and the app-state listener is
 * caught, so a test can cover the screen or send the app to the background at will. Fake timers
 * supply both the ticks and the clock by which time away is measured.
 */
import { NavigationContext, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { AppState, type AppStateStatus } from 'react-native';

import { useCountdown } from './useCountdown';

/**
 * Shared by the navigation object and `setFocused`; a listener leaves its set through the function
 * that `addListener` returns.
 */
const listeners = { focus: new Set<() => void>(), blur: new Set<() => void>() };
let isFocused = true;

const navigation = {
  isFocused: () => isFocused,
  addListener: (event: 'focus' | 'blur', listener: () => void) => {
    listeners[event].add(listener);
    return () => listeners[event].delete(listener);
  },
} as unknown as NavigationProp<ParamListBase>;

const wrapper = ({ children }: { children: ReactNode }) => (
  <NavigationContext value={navigation}>{children}</NavigationContext>
);

/**
 * The listener registered last, so it can be called only after a hook has been rendered.
 */
let reportAppState: (state: AppStateStatus) => void;

const pass = (seconds: number) => act(async () => jest.advanceTimersByTime(seconds * 1000));
const setAppState = (state: AppStateStatus) => act(async () => reportAppState(state));
const setFocused = (focused: boolean) =>
  act(async () => {
    // Set before the listeners run, so that one that asks `isFocused` gets the new answer.
    isFocused = focused;
    listeners[focused ? 'focus' : 'blur'].forEach((listener) => listener());
  });

const count = (startValue: number, resetList: unknown[] = []) =>
  renderHook(({ start, reset }: { start: number; reset: unknown[] }) => useCountdown(start, reset), {
    initialProps: { start: startValue, reset: resetList },
    wrapper,
  });

beforeEach(() => {
  jest.useFakeTimers();
  isFocused = true;
  // One test starts from 'inactive', and restoring the mocks does not undo a plain assignment.
  AppState.currentState = 'active';
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_event, listener) => {
    reportAppState = listener as typeof reportAppState;
    return { remove: () => undefined } as ReturnType<typeof AppState.addEventListener>;
  });
});

afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

// 3725 is 1 × 3600 + 2 × 60 + 5. Hours are not cut to two digits, so 360000 reads '100', and a
// negative or invalid start reads as 0.
test.each([
  [300, [300, '00', '05', '00']],
  [3725, [3725, '01', '02', '05']],
  [360000, [360000, '100', '00', '00']],
  [-5, [0, '00', '00', '00']],
  [NaN, [0, '00', '00', '00']],
])('%p seconds read %p', async (seconds, shown) => {
  const { result } = await count(seconds);
  expect(result.current).toEqual(shown);
});

test('it counts whole seconds and stops at 0', async () => {
  const { result } = await count(2);
  await pass(0.9);
  expect(result.current[0]).toBe(2);
  await pass(0.1);
  expect(result.current[0]).toBe(1);
  await pass(5);
  expect(result.current[0]).toBe(0);
});

// The fake timers go on during the 90.7 seconds, yet the value has to stand at 300 until the
// return. Then 90 whole seconds come off.
test('the time in the background is taken off on return, in whole seconds', async () => {
  const { result } = await count(300);
  await setAppState('inactive');
  await setAppState('background');
  await pass(90.7);
  expect(result.current[0]).toBe(300);
  await setAppState('active');
  expect(result.current[0]).toBe(210);
  await pass(1);
  expect(result.current[0]).toBe(209);
});

// Here the count never sees the change from 'active', only the one from 'inactive' to
// 'background'.
test('so is it for a count that began while the app was already on its way there', async () => {
  AppState.currentState = 'inactive';
  const { result } = await count(300);
  await setAppState('background');
  // The phone holds the timers of a sleeping app.
  jest.setSystemTime(Date.now() + 90_000);
  await setAppState('active');
  expect(result.current[0]).toBe(210);
});

// The first absence leaves 30 - 20 = 10. The second is longer than what is left, so the count ends
// at 0 and not at -10.
test('so is the time while another screen is shown', async () => {
  const { result } = await count(30);
  await setFocused(false);
  await pass(20);
  expect(result.current[0]).toBe(30);
  await setFocused(true);
  expect(result.current[0]).toBe(10);
  await setFocused(false);
  await pass(20);
  await setFocused(true);
  expect(result.current[0]).toBe(0);
});

// The two absences overlap: 10 + 20 + 5 seconds pass in all, and 300 - 35 = 265. Taking the 20 in
// the background off twice would give 245.
test('a covered screen that also goes into the background loses the time once', async () => {
  const { result } = await count(300);
  await setFocused(false);
  await pass(10);
  await setAppState('background');
  await pass(20);
  await setAppState('active');
  await pass(5);
  await setFocused(true);
  expect(result.current[0]).toBe(265);
  await pass(1);
  expect(result.current[0]).toBe(264);
});

// Only the 5 seconds after the new value count, 60 - 5 = 55; the 30 before it belong to the old
// one.
test('a start value that arrives on a covered screen counts from then on', async () => {
  const { result, rerender } = await count(10);
  await setFocused(false);
  await pass(30);
  await rerender({ start: 60, reset: [] });
  await pass(5);
  await setFocused(true);
  expect(result.current[0]).toBe(55);
});

test('another start value starts it anew, another reset value only sets the seconds back', async () => {
  const booking = {};
  const { result, rerender } = await count(10, [booking]);
  await pass(3.5);
  // A new array with the same entry is no reset: entries are compared, not the list.
  await rerender({ start: 10, reset: [booking] });
  expect(result.current[0]).toBe(7);
  await rerender({ start: 10, reset: [{}] });
  expect(result.current[0]).toBe(10);
  // The running second was half over at the reset and goes on, so this half completes it and 10
  // becomes 9.
  await pass(0.5);
  expect(result.current[0]).toBe(9);

  // Stops halfway through a second again. This time the new start value begins a full second, so
  // 60 still stands after the next half.
  await pass(0.5);
  await rerender({ start: 60, reset: [] });
  expect(result.current[0]).toBe(60);
  await pass(0.5);
  expect(result.current[0]).toBe(60);
  await pass(0.5);
  expect(result.current[0]).toBe(59);
});
