import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useHasFocus } from '@/components/screen/useHasFocus';
import { appState } from '@/platform/appState';

type Countdown = [remaining: number, hours: string, minutes: string, seconds: string];

const twoDigits = (number: number) => String(number).padStart(2, '0');

/**
 * Counts whole seconds down to 0. It rests while the app is in the background or its screen is covered, and takes off
 * the time that passed when it goes on. Another start value starts it anew; another value in `resetList` only sets the
 * seconds back to the start value.
 */
export const useCountdown = (startValue: number, resetList: readonly unknown[]): Countdown => {
  // Also turns what is no number, such as the distance to a date that is missing, into 0.
  const start = startValue > 0 ? Math.floor(startValue) : 0;
  const [remaining, setRemaining] = useState(start);
  const [formerStart, setFormerStart] = useState(start);
  const hasFocus = useHasFocus();
  const hadFocus = useRef(hasFocus);
  const ticker = useRef<ReturnType<typeof setInterval>>(undefined);
  /** Since when the count rests; nothing while it runs. */
  const pausedAt = useRef<number>(undefined);

  if (start !== formerStart) {
    setFormerStart(start);
    setRemaining(start);
  }

  const formerResetList = useRef(resetList);
  useEffect(() => {
    const isReset = resetList.some((value, index) => !Object.is(value, formerResetList.current[index]));
    formerResetList.current = resetList;
    if (isReset) {
      setRemaining(start);
    }
  }, [resetList, start]);

  const lower = (seconds: number) => setRemaining((current) => Math.max(current - seconds, 0));

  const startTicker = useEffectEvent(() => {
    clearInterval(ticker.current);
    ticker.current = setInterval(() => lower(1), 1000);
  });

  // A covered screen may also go into the background: the time passes once.
  const pause = useEffectEvent(() => {
    clearInterval(ticker.current);
    pausedAt.current ??= Date.now();
  });

  const resume = useEffectEvent(() => {
    if (pausedAt.current === undefined || appState.getCurrent() === 'background') return;
    lower(Math.max(Math.floor((Date.now() - pausedAt.current) / 1000), 0));
    pausedAt.current = undefined;
    startTicker();
  });

  useEffect(() => {
    if (pausedAt.current === undefined) startTicker();
    else pausedAt.current = Date.now();
    return () => clearInterval(ticker.current);
  }, [start]);

  useEffect(() => {
    if (appState.getCurrent() === 'background') pause();
    return appState.subscribe((state) => (state === 'active' ? resume() : pause()));
  }, []);

  useEffect(() => {
    if (hasFocus === hadFocus.current) return;
    hadFocus.current = hasFocus;
    if (hasFocus) {
      resume();
    } else {
      pause();
    }
  }, [hasFocus]);

  return [
    remaining,
    twoDigits(Math.floor(remaining / 3600)),
    twoDigits(Math.floor(remaining / 60) % 60),
    twoDigits(remaining % 60),
  ];
};
