import { useEffect, useRef, useState } from 'react';

/** Waits that are shorter than this show nothing: what comes and goes in a blink only disturbs. */
export const UNSEEN_WAIT_MS = 250;

/** What shows stays long enough to be seen. */
export const SHORTEST_SIGN_MS = 300;

/**
 * The app's one rule for waiting. Tells whether a spinner or placeholder is to show: not for the first quarter of a
 * second, and once it shows, for a while even if the answer comes at once.
 */
export const useWaitingSign = (isWaiting: boolean): boolean => {
  const [isShown, setShown] = useState(false);
  const shownAt = useRef(0);

  useEffect(() => {
    if (isWaiting === isShown) return undefined;
    const delay = isWaiting ? UNSEEN_WAIT_MS : shownAt.current + SHORTEST_SIGN_MS - Date.now();
    const timer = setTimeout(
      () => {
        shownAt.current = Date.now();
        setShown(isWaiting);
      },
      Math.max(0, delay),
    );
    return () => clearTimeout(timer);
  }, [isWaiting, isShown]);

  return isShown;
};
