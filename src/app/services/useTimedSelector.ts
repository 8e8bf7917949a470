import { useNow } from '@/services/useNow';
import type { RootState } from '@/store/appStore';
import { useShallowEqualAppSelector } from '@/store/hooks';

/**
 * Selects what depends on the time too: at each change of the store with the time of that change, and once a minute
 * while the store rests.
 */
export const useTimedSelector = <Selected>(selector: (state: RootState, now: number) => Selected): Selected => {
  const now = useNow();
  return useShallowEqualAppSelector((state) => selector(state, Math.max(now, Date.now())));
};
