import { useEffect, useEffectEvent, useState } from 'react';

import type { APIResponse } from '@/services/apiResponse';
import type { StoreTask } from '@/store/appStore';
import { useAppDispatch } from '@/store/hooks';
import { LoadingActions } from '@/store/loading/loadingSlice';
import type { LoadingKey } from '@/store/loading/loadingTypes';

interface SectionState<Data> {
  /** Nothing before the answer, and after a failed one. */
  data?: Data;
  isLoading: boolean;
  /** Tells a section that could not be loaded from one that has nothing to show. */
  hasFailed: boolean;
}

interface SectionLoad<Data> extends SectionState<Data> {
  /** Asks again after a failure. */
  reload: () => void;
}

/**
 * Loads what a section shows, once, when the section is created: a pull to refresh creates it anew. The answer for a
 * section that has gone is dropped. Sections share loading keys, so `isLoading` tells of this section's own load.
 */
export const useSectionLoad = <Data>(
  task: StoreTask<Promise<APIResponse<Data>>>,
  key?: LoadingKey,
  /** Tells the loads of one kind apart, where the same section stands in several places. */
  subKey?: string,
): SectionLoad<Data> => {
  const dispatch = useAppDispatch();
  const [attempt, setAttempt] = useState(0);
  const [load, setLoad] = useState<SectionState<Data>>({ isLoading: true, hasFailed: false });

  const run = useEffectEvent(async (): Promise<SectionState<Data>> => {
    try {
      const answer = dispatch(task);
      const { isSuccessful, data } = key
        ? (await dispatch(LoadingActions.load(key, answer, subKey))).value
        : await answer;
      // An empty body says as little as a missing one.
      return { data: isSuccessful ? data || undefined : undefined, isLoading: false, hasFailed: !isSuccessful };
    } catch {
      return { isLoading: false, hasFailed: true };
    }
  });

  useEffect(() => {
    let isCurrent = true;
    void run().then((state) => isCurrent && setLoad(state));
    return () => {
      isCurrent = false;
    };
  }, [attempt]);

  const reload = () => {
    setLoad({ isLoading: true, hasFailed: false });
    setAttempt(attempt + 1);
  };

  return { ...load, reload };
};
