const PAUSE = 2000;
/** No try begins later than this; the last one may take its time. */
const LONGEST = 7000;

const pause = () => new Promise((resolve) => setTimeout(resolve, PAUSE));

/**
 * Asks until the answer is enough, for some seconds, and gives the last one. For questions that money hangs on: a phone
 * that comes back to the app often has no network yet, and a back end that is busy may not know at once.
 */
export const askRepeatedly = async <Answer>(
  ask: () => Promise<Answer>,
  isEnough: (answer: Answer) => boolean,
): Promise<Answer> => {
  const start = performance.now();
  for (;;) {
    const answer = await ask();
    if (isEnough(answer) || performance.now() - start > LONGEST) return answer;
    await pause();
  }
};
