import { showNoInternetDialog } from '@/notices/dialogs';
import type { StoreTask } from '@/store/appStore';
import { NetInfoSelectors } from '@/store/netInfo/netInfoSlice';

/** Runs an action that needs the network, or tells the visitor that there is none. Does not wait for the action. */
export const checkNetworkConnection =
  (action: () => unknown, onOffline?: () => unknown): StoreTask<void> =>
  (dispatch, getState) => {
    if (NetInfoSelectors.isNetworkConnected(getState())) {
      action();
      return;
    }
    onOffline?.();
    dispatch(showNoInternetDialog());
  };
