import { useEffect, useEffectEvent, useRef } from 'react';

import { useHasFocus } from '@/components/screen/useHasFocus';
import { useCountdown } from '@/components/timer/useCountdown';

/** Carries out how the wait ended. True when the visitor stays here, under a question for example: the wait goes on. */
export type PaymentOutcome = () => unknown;

interface PaymentWait {
  /** How long the visitor has to approve the payment. */
  seconds: number;
  /** Asks the back end how the payment stands; answers nothing as long as it is open or cannot be told. */
  check: () => Promise<PaymentOutcome | undefined>;
  onTimeOut: PaymentOutcome;
}

const CHECK_INTERVAL = 5000;

/**
 * Waits for a payment that is approved in another app: counts down, asks how the payment stands every five seconds while
 * the screen has the focus, and ends with exactly one outcome. The way to the bank's app and back counts as time that
 * passes. Back on the screen after an outcome, the visitor waits again.
 */
export const usePaymentWait = ({ seconds, check, onTimeOut }: PaymentWait) => {
  const hasFocus = useHasFocus();
  const [remaining, , minutesText, secondsText] = useCountdown(seconds, []);
  const isOver = useRef(false);

  const runCheck = useEffectEvent(check);

  const end = useEffectEvent((outcome: PaymentOutcome) => {
    if (isOver.current) return;
    isOver.current = true;
    isOver.current = outcome() !== true;
  });

  const giveUp = useEffectEvent(() => end(onTimeOut));

  useEffect(() => {
    if (!hasFocus) return undefined;
    isOver.current = false;
    let newest = 0;
    const timer = setInterval(async () => {
      if (isOver.current) return;
      newest += 1;
      const own = newest;
      const outcome = await runCheck();
      if (outcome && own === newest) end(outcome);
    }, CHECK_INTERVAL);
    return () => {
      clearInterval(timer);
      newest += 1;
    };
  }, [hasFocus]);

  useEffect(() => {
    if (hasFocus && remaining === 0) giveUp();
  }, [hasFocus, remaining]);

  return { remaining, minutes: minutesText, seconds: secondsText };
};
