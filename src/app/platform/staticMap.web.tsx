import { DrawnMap } from './DrawnMap';
import type { StaticMapProps } from './staticMap';

export type { StaticMapProps };

/** Every real map would come from a server outside. */
export const StaticMap = (_: StaticMapProps) => <DrawnMap />;
