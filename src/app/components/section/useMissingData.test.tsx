/*
 * Checks when useMissingData asks for data and what it returns meanwhile, switching the network
 * state through the real store. The steps build on each other, so their order matters.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { appStore } from '@/store/appStore';
import { NetInfoActions } from '@/store/netInfo/netInfoSlice';

import { useMissingData } from './useMissingData';

const connect = (isConnected: boolean) =>
  act(async () => void appStore.dispatch(NetInfoActions.update({ isConnected })));
const wrapper = ({ children }: { children: ReactNode }) => <Provider store={appStore}>{children}</Provider>;

it('asks when it shows and when the network returns, as long as the data is missing', async () => {
  let settle = () => {};
  // The promise stays open until settle is called, so the test decides how long the asking lasts.
  const ask = jest.fn(() => () => new Promise<void>((resolve) => (settle = resolve)));
  await connect(false);
  const { result, rerender } = await renderHook(
    ({ isMissing }: { isMissing: boolean }) => useMissingData(isMissing, ask),
    {
      wrapper,
      initialProps: { isMissing: true },
    },
  );
  // Offline nothing is asked, and the result is false although data is missing: it tells of a
  // running request.
  expect([ask.mock.calls.length, result.current]).toEqual([0, false]);

  await connect(true);
  expect([ask.mock.calls.length, result.current]).toEqual([1, true]);
  await act(async () => settle());
  expect(result.current).toBe(false);

  await rerender({ isMissing: false });
  // The network goes and returns with the data at hand, so the count stays at 1.
  await connect(false);
  await connect(true);
  expect(ask).toHaveBeenCalledTimes(1);

  // A second mount, already connected, asks at once.
  await renderHook(() => useMissingData(true, ask), { wrapper });
  expect(ask).toHaveBeenCalledTimes(2);
});
