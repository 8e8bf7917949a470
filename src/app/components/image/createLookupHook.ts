import { useEffect, useState } from 'react';

/**
 * Makes a hook that gives what is found for a text; nothing until then, and when nothing can be found. What was found
 * before shows at once, so that a part of the screen that is created anew does not jump; it is looked up all the same.
 */
export const createLookupHook = <Found>(lookUp: (text: string) => Promise<Found>) => {
  const known = new Map<string, Found>();

  const useLookup = (text?: string): Found | undefined => {
    const [found, setFound] = useState(() => ({ text, value: known.get(text ?? '') }));

    useEffect(() => {
      if (!text) return undefined;
      let isCurrent = true;
      const show = (value: Found) => {
        known.set(text, value);
        if (isCurrent) setFound((shown) => (shown.text === text && shown.value === value ? shown : { text, value }));
      };
      lookUp(text).then(show, () => undefined);
      return () => {
        isCurrent = false;
      };
    }, [text]);

    return found.text === text ? found.value : undefined;
  };
  return useLookup;
};
