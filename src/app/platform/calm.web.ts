const reducedMotion = window.matchMedia('(prefers-reduced-motion: reduce)');

/** A browser does not tell whether the page is read out. */
export const calm = {
  isWanted: (): boolean => reducedMotion.matches,
  subscribe: (listener: () => void): (() => void) => {
    reducedMotion.addEventListener('change', listener);
    return () => reducedMotion.removeEventListener('change', listener);
  },
};
