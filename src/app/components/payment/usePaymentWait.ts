import { useEffect, useEffectEvent, useRef } from 'react';

import { useHasFocus } from '@/components/screen/useHasFocus';
import { useCountdown } from '@/components/timer/useCountdown';
import { askRepeatedly } from '@/services/askRepeatedly';

import { usePaymentUnderWay } from './usePaymentUnderWay';

/** Carries out how the wait ended. True when the visitor stays here, under a question for example: the wait goes on. */
export type PaymentOutcome = () => unknown;

/** How a payment stands: it has come to an end, or it is still open; "unknown" when the back end could not be asked. */
export type PaymentStanding = PaymentOutcome | 'open' | 'unknown';

interface PaymentWait {
  /** How long the visitor has to approve the payment. */
  seconds: number;
  /** Asks the back end how the payment stands. */
  check: () => Promise<PaymentStanding>;
  /** The time is up and the payment still open. */
  onTimeOut: PaymentOutcome;
  /** The time is up and nobody can tell: the payment may have come through, so it must not be offered once more. */
  onUnknown: PaymentOutcome;
}

const CHECK_INTERVAL = 5000;

/**
 * Waits for a payment that is approved in another app: counts down, asks how the payment stands every five seconds while
 * the screen has the focus, and ends with exactly one outcome. The way to the bank's app and back counts as time that
 * passes, so the visitor may come back after the time is up with everything paid: what the back end then tells decides.
 * Back on the screen after an outcome, the visitor waits again.
 */
export const usePaymentWait = ({ seconds, check, onTimeOut, onUnknown }: PaymentWait) => {
  const hasFocus = useHasFocus();
  usePaymentUnderWay();
  const [remaining, , minutesText, secondsText] = useCountdown(seconds, []);
  const isOver = useRef(false);

  const runCheck = useEffectEvent(check);

  const end = useEffectEvent((outcome: PaymentOutcome) => {
    if (isOver.current) return;
    isOver.current = true;
    isOver.current = outcome() !== true;
  });

  const endInTime = useEffectEvent((standing: PaymentStanding) => {
    if (standing === 'open') end(onTimeOut);
    else end(standing === 'unknown' ? onUnknown : standing);
  });

  useEffect(() => {
    if (!hasFocus) return undefined;
    isOver.current = false;
    let newest = 0;
    const timer = setInterval(async () => {
      if (isOver.current) return;
      newest += 1;
      const own = newest;
      const standing = await runCheck();
      if (typeof standing === 'function' && own === newest) end(standing);
    }, CHECK_INTERVAL);
    return () => {
      clearInterval(timer);
      newest += 1;
    };
  }, [hasFocus]);

  const isTimeUp = remaining === 0;
  useEffect(() => {
    if (!hasFocus || !isTimeUp) return undefined;
    let isWaiting = true;
    const lookOnceMore = async () => {
      const standing = await askRepeatedly(
        () => runCheck(),
        (answer) => answer !== 'unknown' || !isWaiting,
      );
      if (isWaiting) endInTime(standing);
    };
    void lookOnceMore();
    return () => {
      isWaiting = false;
    };
  }, [hasFocus, isTimeUp]);

  return { remaining, minutes: minutesText, seconds: secondsText };
};
