import { useEffect } from 'react';

import { links } from '@/platform/links';
import { handleAppDeepLink } from '@/navigation/deepLinks/handleAppDeepLink';
import { oncePerInterval } from './oncePerInterval';

const shortestInterval = 1000;

/** Follows the link that opened the app and those that reach it later, as soon as there are screens to open. */
export const useIncomingLinks = (isRunning: boolean): void => {
  useEffect(() => {
    if (!isRunning) return undefined;
    let unsubscribe: (() => void) | undefined;
    let hasLeft = false;

    const listen = async () => {
      // The opening link often arrives a second time as an event: one interval holds for both.
      const follow = oncePerInterval(handleAppDeepLink, shortestInterval);
      const url = await links.getInitialLink().catch(() => null);
      if (hasLeft) return;
      if (url) follow({ url });
      unsubscribe = links.subscribe(follow);
    };

    void listen();
    return () => {
      hasLeft = true;
      unsubscribe?.();
    };
  }, [isRunning]);
};
