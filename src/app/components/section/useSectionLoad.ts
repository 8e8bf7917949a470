import { useEffect, useEffectEvent, useState } from 'react';

import type { APIResponse } from '@/services/apiResponse';
import type { StoreTask } from '@/store/appStore';
import { useAppDispatch } from '@/store/hooks';
import { LoadingActions } from '@/store/loading/loadingSlice';
import type { LoadingKey } from '@/store/loading/loadingTypes';

interface SectionLoad<Data> {
  /** Nothing before the answer, and after a failed one. */
  data?: Data;
  isLoading: boolean;
}

/**
 * Loads what a section shows, once, when the section is created: a pull to refresh creates it anew. The answer for a
 * section that has gone is dropped. Sections share loading keys, so `isLoading` tells of this section's own load.
 */
export const useSectionLoad = <Data>(
  task: StoreTask<Promise<APIResponse<Data>>>,
  key?: LoadingKey,
): SectionLoad<Data> => {
  const dispatch = useAppDispatch();
  const [load, setLoad] = useState<SectionLoad<Data>>({ isLoading: true });

  const run = useEffectEvent(async () => {
    try {
      const answer = dispatch(task);
      const { isSuccessful, data } = key ? (await dispatch(LoadingActions.load(key, answer))).value : await answer;
      // An empty body says as little as a missing one.
      return isSuccessful ? data || undefined : undefined;
    } catch {
      return undefined;
    }
  });

  useEffect(() => {
    let isCurrent = true;
    void run().then((data) => isCurrent && setLoad({ data, isLoading: false }));
    return () => {
      isCurrent = false;
    };
  }, []);

  return load;
};
