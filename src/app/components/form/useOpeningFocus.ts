import { useEffect } from 'react';

/** The screen has to stand before the keyboard comes up. */
const OPENING_TIME = 600;

/** Puts the cursor into a field once its screen stands. `focus` has to stay the same function. */
export const useOpeningFocus = (focus: () => void, isWanted = true) => {
  useEffect(() => {
    if (!isWanted) return undefined;
    const timer = setTimeout(focus, OPENING_TIME);
    return () => clearTimeout(timer);
  }, [focus, isWanted]);
};
