import { useEffect, useEffectEvent, useState } from 'react';

import { reportFailure } from '@/platform/reportFailure';

import type { APIResponse } from './apiResponse';

interface Answered<Data> {
  question?: string;
  /** Nothing after a failure. */
  data?: Data;
  /** The last data that could be had, of whichever question. */
  lastData?: Data;
  hasFailed: boolean;
}

/**
 * Asks whenever the question is another one, and gives the answer to the one that counts now: a late answer to an older
 * one is dropped, as is one for a component that has gone. Without a question nothing is asked. The question stands for
 * all that `ask` makes use of; `onAnswer` gets what came, in the same drawing.
 */
export const useLatestAnswer = <Data>(
  question: string | undefined,
  ask: () => Promise<APIResponse<Data>>,
  onAnswer?: (data?: Data) => void,
) => {
  const [attempt, setAttempt] = useState(0);
  const [answered, setAnswered] = useState<Answered<Data>>({ hasFailed: false });
  const current = question === undefined ? undefined : `${question} ${attempt}`;

  const load = useEffectEvent(async (isCurrent: () => boolean) => {
    if (current === undefined) return;
    let answer: APIResponse<Data> = { isSuccessful: false };
    try {
      answer = await ask();
    } catch (error) {
      reportFailure('Loading a part of a screen', error);
    }
    if (!isCurrent()) return;
    const data = answer.isSuccessful ? answer.data : undefined;
    setAnswered(({ lastData }) => ({
      question: current,
      data,
      lastData: data ?? lastData,
      hasFailed: !answer.isSuccessful,
    }));
    onAnswer?.(data);
  });

  useEffect(() => {
    let isCurrent = true;
    void load(() => isCurrent);
    return () => {
      isCurrent = false;
    };
  }, [current]);

  const isAnswered = current !== undefined && answered.question === current;
  return {
    data: isAnswered ? answered.data : undefined,
    /** What was known before, until there is something newer. */
    lastData: answered.lastData,
    isLoading: current !== undefined && !isAnswered,
    hasFailed: isAnswered && answered.hasFailed,
    askAgain: () => setAttempt(attempt + 1),
  };
};
