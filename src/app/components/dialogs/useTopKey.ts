import { useState } from 'react';

/**
 * Key of an overlay that has to come to the top when it is opened anew: it changes when `own` is replaced after
 * `other` has changed, and only then, so that what is open keeps its state otherwise.
 */
export const useTopKey = (own: unknown, other: unknown): number => {
  const [last, setLast] = useState({ own, other, key: 0 });
  if (last.own === own) {
    return last.key;
  }
  const key = last.other === other ? last.key : last.key + 1;
  setLast({ own, other, key });
  return key;
};
