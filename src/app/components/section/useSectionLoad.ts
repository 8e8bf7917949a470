import type { APIResponse } from '@/services/apiResponse';
import { useLatestAnswer } from '@/services/useLatestAnswer';
import type { StoreTask } from '@/store/appStore';
import { useAppDispatch } from '@/store/hooks';
import { LoadingActions } from '@/store/loading/loadingSlice';
import type { LoadingKey } from '@/store/loading/loadingTypes';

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
  const { data, isLoading, hasFailed, askAgain } = useLatestAnswer('the section', async () => {
    const answer = dispatch(task);
    return key ? (await dispatch(LoadingActions.load(key, answer, subKey))).value : answer;
  });

  // An empty body says as little as a missing one.
  return { data: data || undefined, isLoading, hasFailed, reload: askAgain };
};
