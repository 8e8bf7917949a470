import { useEffect, useEffectEvent, useState } from 'react';

import type { StoreTask } from '@/store/appStore';
import { useAppDispatch } from '@/store/hooks';

import { findVisitor } from '../store/findVisitor';

/**
 * Loads one of the visitor's lists when nothing has loaded it before a screen shows it; tells when that has ended, well or
 * not.
 */
export const useFirstLoad = (isMissing: boolean, fetchTask: () => StoreTask<Promise<unknown>>) => {
  const dispatch = useAppDispatch();
  const [isLoading, setIsLoading] = useState(isMissing);

  const load = useEffectEvent(async () => {
    await dispatch(findVisitor());
    await dispatch(fetchTask());
  });

  useEffect(() => {
    if (isLoading) void load().then(() => setIsLoading(false));
  }, [isLoading]);

  return { isLoading: isLoading && isMissing, reload: () => setIsLoading(true) };
};
