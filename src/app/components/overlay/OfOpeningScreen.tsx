import { type ReactNode, useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';

import { OverlayAwayContext } from '@/components/overlay/overlayContexts';
import { navigationService } from '@/navigation/navigationService';

interface OfOpeningScreenProps {
  /** Another one means that the overlay was opened anew, maybe on another screen. */
  opening?: number;
  /** The screen is closed, and the overlay has to go with it. */
  onScreenClosed: () => void;
  children: ReactNode;
}

const subscribe = (listener: () => void) => navigationService.ref.addListener('state', listener);

const findOpener = (opening?: number) => ({ opening, screen: navigationService.getCurrentRoute()?.key });

/**
 * Ties overlays that the store opens to the screen that was in view then, as those are that a screen draws itself: out
 * of sight while another screen covers it, and closed with it.
 */
export const OfOpeningScreen = ({ opening, onScreenClosed, children }: OfOpeningScreenProps) => {
  const [opener, setOpener] = useState(() => findOpener(opening));
  if (opener.opening !== opening) {
    setOpener(findOpener(opening));
  }
  const { screen } = opener;
  const getPlace = () => (screen ? navigationService.getPlace(screen) : 'inView');
  const place = useSyncExternalStore(subscribe, getPlace, getPlace);

  const close = useEffectEvent(onScreenClosed);
  useEffect(() => {
    if (place === 'closed') close();
  }, [place]);

  return <OverlayAwayContext value={place !== 'inView'}>{children}</OverlayAwayContext>;
};
