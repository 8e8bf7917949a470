const PAUSE = 1500;

/** Passes a read on when none was passed on in the last 1500 ms, and drops it otherwise. */
export const limitCodeReads = (action: (text: string) => void) => {
  let lastPassedAt = -Infinity;

  return (text: string) => {
    const now = performance.now();
    if (now - lastPassedAt >= PAUSE) {
      lastPassedAt = now;
      action(text);
    }
  };
};
