import { useCallback, useContext } from 'react';

import { OverlayKeyContext, OverlayRegistryContext } from '@/components/overlay/overlayContexts';
import type { BackPressHandler } from '@/components/overlay/overlayRegistry';
import { backButton } from '@/platform/backButton';

/** Subscribes to the hardware back button in the order of what lies above: within an overlay, that overlay is asked. */
export const useBackPressSubscription = () => {
  const registry = useContext(OverlayRegistryContext);
  const overlayKey = useContext(OverlayKeyContext);

  return useCallback(
    (handler: BackPressHandler) =>
      registry && overlayKey ? registry.addBackHandler(overlayKey, handler) : backButton.subscribe(handler),
    [registry, overlayKey],
  );
};
