import type { StoreTask } from '@/store/appStore';
import { LoadingActions } from '@/store/loading/loadingSlice';
import { type LoadingKey, LoadingTypes } from '@/store/loading/loadingTypes';

/** Runs a task under a loading key, without one under the overlay of the whole app, and gives what it gives. */
export const underLoading =
  <Value>(task: StoreTask<Promise<Value>>, key: LoadingKey = LoadingTypes.APP): StoreTask<Promise<Value>> =>
  async (dispatch) =>
    (await dispatch(LoadingActions.load(key, dispatch(task)))).value;
