import type { StoreTask } from '@/store/appStore';
import { LoadingActions } from '@/store/loading/loadingSlice';
import { LoadingTypes } from '@/store/loading/loadingTypes';

/** Runs a task under the loading overlay of the whole app, and gives what it gives. */
export const underLoading =
  <Value>(task: StoreTask<Promise<Value>>): StoreTask<Promise<Value>> =>
  async (dispatch) =>
    (await dispatch(LoadingActions.load(LoadingTypes.APP, dispatch(task)))).value;
