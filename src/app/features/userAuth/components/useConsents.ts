import { useState } from 'react';

import type { CheckBoxRecord } from '@/components/form/FormCheckBox';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppSelector } from '@/store/hooks';

/** Something that a visitor agrees to by ticking a box; its text can carry links to documents. */
export type ConsentItem = CheckBoxRecord;

interface SignUpConfig {
  /** Without all of these there is no account. */
  consent_items?: ConsentItem[];
  newsletter_consent_item?: ConsentItem;
}

const noItems: ConsentItem[] = [];

/** What the centre wants new visitors to agree to, and what is ticked so far. */
export const useConsents = () => {
  const config: SignUpConfig | undefined = useAppSelector(ConfigSelectors.vantorHubAuthConfig)?.sign_up;
  const [ticked, setTicked] = useState<Record<string, boolean>>({});
  const items = config?.consent_items ?? noItems;

  return {
    items,
    newsletterItem: config?.newsletter_consent_item,
    ticked,
    toggle: (id: string) => setTicked((current) => ({ ...current, [id]: !current[id] })),
    areAllTicked: items.every(({ id }) => ticked[id]),
  };
};
