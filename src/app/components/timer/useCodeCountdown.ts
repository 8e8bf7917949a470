import { useEffect, useState } from 'react';

import { dayjs } from '@/services/dates';

const SECOND = 1000;
const DEFAULT_WAIT = 60 * SECOND;

/** Milliseconds until another code can be asked for: a minute when the back end names no time. */
const readWait = (unlockTime?: string | null): number =>
  unlockTime ? dayjs(unlockTime).valueOf() - Date.now() : DEFAULT_WAIT;

/** Counts down to the moment from which a visitor may ask for another code. */
export const useCodeCountdown = (unlockTime?: string | null) => {
  const [wait, setWait] = useState(() => ({ remaining: readWait(unlockTime) }));

  useEffect(() => {
    if (!(wait.remaining > 0)) {
      return undefined;
    }
    const start = Date.now();
    const steadyStart = performance.now();
    const timer = setTimeout(() => {
      // Timers rest while the visitor looks for the code in another app: what counts is the time that has passed. The
      // phone's clock can be set back meanwhile, and the steady one stands still while the phone sleeps.
      const passed = Math.max(Date.now() - start, performance.now() - steadyStart);
      setWait({ remaining: wait.remaining - Math.max(Math.floor(passed / SECOND), 1) * SECOND });
    }, SECOND);
    return () => clearTimeout(timer);
  }, [wait]);

  const isWaiting = wait.remaining > 0;
  return {
    isWaiting,
    secondsLeft: isWaiting ? Math.floor(wait.remaining / SECOND) : 0,
    /** Starts anew, up to this time or for a minute. */
    restart: (nextUnlockTime?: string) => setWait({ remaining: readWait(nextUnlockTime) }),
  };
};
