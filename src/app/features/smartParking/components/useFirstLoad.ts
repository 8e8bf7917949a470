import { useEffect, useEffectEvent, useState } from 'react';

import type { StoreTask } from '@/store/appStore';
import { useAppDispatch } from '@/store/hooks';

/** Loads what a screen shows when nothing has loaded it before; tells when that has ended, well or not. */
export const useFirstLoad = (isMissing: boolean, fetchTask: () => StoreTask<Promise<unknown>>) => {
  const dispatch = useAppDispatch();
  const [isLoading, setIsLoading] = useState(isMissing);

  const load = useEffectEvent(() => dispatch(fetchTask()));

  useEffect(() => {
    if (isLoading) void load().then(() => setIsLoading(false));
  }, [isLoading]);

  return { isLoading: isLoading && isMissing, reload: () => setIsLoading(true) };
};
