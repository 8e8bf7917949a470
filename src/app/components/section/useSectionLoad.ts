import { useState } from 'react';

import type { APIResponse } from '@/services/apiResponse';
import { useLatestAnswer } from '@/services/useLatestAnswer';
import type { StoreTask } from '@/store/appStore';
import { useAppDispatch } from '@/store/hooks';
import { LoadingActions } from '@/store/loading/loadingSlice';
import type { LoadingKey } from '@/store/loading/loadingTypes';

import { useMissingData } from './useMissingData';

interface SectionLoad<Data> {
  /** Nothing before the answer, and after a failed one. */
  data?: Data;
  isLoading: boolean;
  /** Tells a section that could not be loaded from one that has nothing to show. */
  hasFailed: boolean;
  /** Asks again after a failure. */
  reload: () => void;
}

/**
 * Loads what a section shows, once, when the section is created: a pull to refresh creates it anew. What failed is loaded
 * again behind the visitor's back: until it is there, the section stays as it is, or the page would jump. The answer for
 * a section that has gone is dropped. Sections share loading keys, so `isLoading` tells of this section's own load.
 */
export const useSectionLoad = <Data>(
  task: StoreTask<Promise<APIResponse<Data>>>,
  key?: LoadingKey,
  /** Tells the loads of one kind apart, where the same section stands in several places. */
  subKey?: string,
): SectionLoad<Data> => {
  const dispatch = useAppDispatch();
  const [isUnseen, setUnseen] = useState(false);
  const { data, isLoading, hasFailed, askAgain } = useLatestAnswer('the section', async () => {
    const answer = dispatch(task);
    return key && !isUnseen ? (await dispatch(LoadingActions.load(key, answer, subKey))).value : answer;
  });

  const load = (unseen: boolean) => {
    setUnseen(unseen);
    askAgain();
  };
  useMissingData(hasFailed, () => async () => load(true));

  return {
    // An empty body says as little as a missing one.
    data: data || undefined,
    isLoading: isLoading && !isUnseen,
    hasFailed: hasFailed || (isLoading && isUnseen),
    reload: () => load(false),
  };
};
