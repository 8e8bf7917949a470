import type { StoreTask } from '@/store/appStore';
import { NetInfoSelectors } from '@/store/netInfo/netInfoSlice';

import { showNoInternetDialog } from './dialogs';

/** Runs an action that needs the network, or tells the visitor that there is none. Does not wait for the action. */
export const checkNetworkConnection =
  (action: () => unknown, onOffline?: () => unknown): StoreTask =>
  (dispatch, getState) => {
    if (NetInfoSelectors.isNetworkConnected(getState())) {
      action();
      return;
    }
    onOffline?.();
    dispatch(showNoInternetDialog());
  };
