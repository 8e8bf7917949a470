/*
 * Runs the hook against a task whose answers the tests choose, with the real store and faked time.
 * A state is noted when it differs from the last one, so a test compares the whole history of what
 * a visitor sees. Time moves through `pass`: a call takes 100 ms, and the unasked second try
 * follows a failure by 5000 ms.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import type { APIResponse } from '@/services/apiResponse';
import { appStore } from '@/store/appStore';
import { NetInfoActions } from '@/store/netInfo/netInfoSlice';

import { useSectionLoad } from './useSectionLoad';

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={appStore}>{children}</Provider>;
/** React draws at the end of each step. */
const pass = async (...steps: number[]) => {
  // The timer of the further try is set by an effect after the failed draw, so time has to move in
  // separate steps.
  for (const step of steps) await act(() => jest.advanceTimersByTimeAsync(step));
};

const [waiting, failed, loaded] = [
  { data: undefined, isLoading: true, hasFailed: false },
  { data: undefined, isLoading: false, hasFailed: true },
  { data: ['a'], isLoading: false, hasFailed: false },
];
const refusal = { isSuccessful: false };
const answer = { isSuccessful: true, data: ['a'] };

beforeEach(() => {
  jest.useFakeTimers();
  appStore.dispatch(NetInfoActions.update({ isConnected: true }));
});
afterEach(() => jest.useRealTimers());

/** Loads a section that gets these answers, the last one again and again, and notes all that it shows. */
const load = async (...answers: APIResponse<string[]>[]) => {
  const task = jest.fn(async () => {
    await new Promise((resolve) => setTimeout(resolve, 100));
    return answers.length > 1 ? answers.shift()! : answers[0]!;
  });
  const shown: object[] = [];
  const { result } = await renderHook(
    () => {
      const { reload, ...state } = useSectionLoad(task);
      // Each draw makes a new object, hence the comparison by content.
      if (JSON.stringify(state) !== JSON.stringify(shown.at(-1))) shown.push(state);
      return { reload };
    },
    { wrapper },
  );
  return { task, shown, reload: () => act(async () => result.current.reload()) };
};

it('loads once more by itself what has failed, and shows nothing of it before it is there', async () => {
  const once = await load(refusal, answer);
  const always = await load(refusal);
  const never = await load({ isSuccessful: true, data: [] });
  // The first call ends at 100, the second runs from 5100 to 5200; ten more minutes must bring no
  // third.
  await pass(100, 5000, 100, 600_000);
  expect(once.shown).toEqual([waiting, failed, loaded]);
  expect(always.shown).toEqual([waiting, failed]);
  expect([once, always, never].map(({ task }) => task.mock.calls.length)).toEqual([2, 2, 1]);
});

it('shows that it loads to whom has asked for it', async () => {
  const { shown, reload } = await load(refusal, refusal, answer);
  // In the middle of the further try.
  await pass(100, 5050);
  // The second call is at 50 of its 100 ms, and its refusal must not show in place of the answer
  // to this one.
  await reload();
  await pass(100);
  expect(shown).toEqual([waiting, failed, waiting, loaded]);
});
