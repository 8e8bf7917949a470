import { createContext } from 'react';

import type { OverlayRegistry } from '@/components/overlay/overlayRegistry';

export const OverlayRegistryContext = createContext<OverlayRegistry | undefined>(undefined);

/** Key of the overlay that a component is drawn in; none on a screen. */
export const OverlayKeyContext = createContext<string | undefined>(undefined);

/** Place of an overlay among the openings, for those that the store opens; others take theirs when they are drawn. */
export const OverlayOpeningContext = createContext<number | undefined>(undefined);

/** Whether another screen covers the one that an overlay belongs to, for those that are drawn outside of their screen. */
export const OverlayAwayContext = createContext(false);
