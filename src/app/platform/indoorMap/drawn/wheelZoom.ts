import type { RefObject } from 'react';
import type { View } from 'react-native';

/** Phones have no wheel. */
export const useWheelZoom = (_view: RefObject<View | null>, _zoomAt: (x: number, y: number, factor: number) => void) =>
  undefined;
