/*
 * Turns wheel events over the element in `view` into `zoomAt` calls, with the pointer measured
 * from the element's corner.
 */
import { type RefObject, useEffect, useEffectEvent } from 'react';
import type { View } from 'react-native';

/** A mouse has a wheel in place of a second finger. */
export const useWheelZoom = (view: RefObject<View | null>, zoomAt: (x: number, y: number, factor: number) => void) => {
  const zoom = useEffectEvent((event: WheelEvent) => {
    event.preventDefault();
    const { left, top } = (event.currentTarget as Element).getBoundingClientRect();
    // Exponential, so that opposite steps cancel: -400 gives about 2.72, 400 about 0.37.
    zoomAt(event.clientX - left, event.clientY - top, Math.exp(-event.deltaY / 400));
  });

  useEffect(() => {
    const element = view.current as unknown as HTMLElement | null;
    const listener = (event: WheelEvent) => zoom(event);
    // In a passive listener `preventDefault` would have no effect.
    element?.addEventListener('wheel', listener, { passive: false });
    return () => element?.removeEventListener('wheel', listener);
  }, [view]);
};
