import type { StoreTask } from '@/store/appStore';
import { LoadingActions } from '@/store/loading/loadingSlice';
import { type LoadingKey, LoadingTypes } from '@/store/loading/loadingTypes';

let runs = 0;

/**
 * Runs a task under a loading key, without one under the overlay of the whole app, and gives what it gives. Each run has a
 * flag of its own: a task often starts another one, whose end must not lift the overlay from what is still under way.
 */
export const underLoading =
  <Value>(task: StoreTask<Promise<Value>>, key: LoadingKey = LoadingTypes.APP): StoreTask<Promise<Value>> =>
  async (dispatch) => {
    runs += 1;
    const flag = `run ${runs}`;
    return (await dispatch(LoadingActions.load(key, dispatch(task), flag))).value;
  };
