/*
 * Stores the latest network report whole: `update` carries it as the payload and the reducer puts
 * it into the `state` field, in place of the report before.
 */
import type { NetworkReport } from '@/platform/network';
import { NetInfoTypes } from '@/store/netInfo/netInfoTypes';
import { sliceReducer } from '@/store/sliceReducer';

interface NetInfoState {
  /**
   * Unset until the first `update`, so `netInfoState` can return undefined.
   */
  state?: NetworkReport;
}

type Root = { netInfo: NetInfoState };

export const NetInfoActions = {
  update: (report: NetworkReport) => ({ type: NetInfoTypes.UPDATE, payload: report }),
};

export const NetInfoSelectors = {
  state: (state: Root) => state.netInfo,
  netInfoState: (state: Root) => state.netInfo.state,
  /** Offline only when a report says so. */
  isNetworkConnected: (state: Root) => state.netInfo.state?.isConnected ?? true,
};

const initialState: NetInfoState = { state: undefined };

export default sliceReducer<NetInfoState, typeof NetInfoActions>(initialState, {
  [NetInfoTypes.UPDATE]: 'state',
});
