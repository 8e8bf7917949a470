import { useState } from 'react';

import type { ConsentItem } from '@/store/config/remoteConfiguration';

const noItems: readonly ConsentItem[] = [];

/** What a form wants its visitor to agree to, and what is ticked so far; some may have agreed before. */
export const useConsents = (items: readonly ConsentItem[] = noItems, tickedBefore: readonly string[] = []) => {
  const [ticked, setTicked] = useState<Record<string, boolean | undefined>>(() =>
    Object.fromEntries(tickedBefore.map((id) => [id, true])),
  );

  return {
    items,
    ticked,
    toggle: (id: string) => setTicked((current) => ({ ...current, [id]: !current[id] })),
    /** An item that doesn't say whether it has to be ticked has to be. */
    areAllTicked: items.every(({ id, required = true }) => !required || ticked[id]),
  };
};
