import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { appStore } from '@/store/appStore';

import { useSectionLoad } from './useSectionLoad';

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={appStore}>{children}</Provider>;

it('tells a failed load from an empty one, and loads again', async () => {
  const answers = [{ isSuccessful: false }, { isSuccessful: true, data: ['a'] }];
  const task = () => Promise.resolve(answers.shift()!);
  const { result } = await renderHook(() => useSectionLoad(task), { wrapper });
  expect(result.current).toMatchObject({ data: undefined, isLoading: false, hasFailed: true });
  await act(async () => result.current.reload());
  expect(result.current).toMatchObject({ data: ['a'], isLoading: false, hasFailed: false });
});
