import { Colors } from '@/constants/Colors';
import type { MapLocation } from '@/platform/indoorMap/mapRecords';

const car =
  'M18.92 6.01C18.72 5.42 18.16 5 17.5 5h-11c-.66 0-1.21.42-1.42 1.01L3 12v8c0 .55.45 1 1 1h1c.55 0 1-.45 1-1v-1h12v1c0 .55.45 1 1 1h1c.55 0 1-.45 1-1v-8zM6.85 7h10.29l1.08 3.11H5.77zM19 17H5v-5h14zM7.5 13a1.5 1.5 0 1 0 0 3a1.5 1.5 0 0 0 0-3m9 0a1.5 1.5 0 1 0 0 3a1.5 1.5 0 0 0 0-3';
const pin =
  'M12 2C8.13 2 5 5.13 5 9c0 5.25 7 13 7 13s7-7.75 7-13c0-3.87-3.13-7-7-7M7 9c0-2.76 2.24-5 5-5s5 2.24 5 5c0 2.88-2.88 7.19-5 9.88C9.92 16.21 7 11.85 7 9m5-2.5a2.5 2.5 0 1 0 0 5a2.5 2.5 0 0 0 0-5';

/** What the map draws at each point of a place without a shape: a dark disc with a car or a pin. */
export const getMarkerIcon = ({ type }: Pick<MapLocation, 'type'>): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="30" height="30" viewBox="0 0 30 30"><circle cx="15" cy="15" r="14" fill="${Colors.mineShaft3}" stroke="${Colors.white1}" stroke-width="2"/><svg x="5" y="5" width="20" height="20" viewBox="0 0 24 24"><path fill="${Colors.white1}" d="${type === 'parking' ? car : pin}"/></svg></svg>`;
