/** Runs the first call at once and drops those that follow within the interval. */
export const oncePerInterval = <Arguments extends unknown[]>(
  run: (...args: Arguments) => void,
  interval: number,
): ((...args: Arguments) => void) => {
  let lastRun = -Infinity;
  return (...args) => {
    const now = Date.now();
    // A clock that was set back does not silence it.
    if (now >= lastRun && now - lastRun < interval) return;
    lastRun = now;
    run(...args);
  };
};
