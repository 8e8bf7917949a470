import { useEffect, useState } from 'react';

import { appState } from '@/platform/appState';

/** The time in milliseconds, renewed at each interval and when the app comes back to the foreground. */
export const useNow = (intervalMs = 60000): number => {
  const [now, setNow] = useState(Date.now);

  useEffect(() => {
    const renew = () => setNow(Date.now());
    const timer = setInterval(renew, intervalMs);
    const unsubscribe = appState.subscribe((state) => {
      if (state === 'active') renew();
    });
    return () => {
      clearInterval(timer);
      unsubscribe();
    };
  }, [intervalMs]);

  return now;
};
