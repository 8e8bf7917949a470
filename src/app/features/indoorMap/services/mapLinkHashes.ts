/*
 * Writes the hashes of map links, each a fixed start followed by the id of a place.
 */
import {
  MAPPEDIN_DEFAULT_WINDOW_LOCATION_HASH,
  MAPPEDIN_DIRECTIONS_FROM_HASH,
  MAPPEDIN_DIRECTIONS_TO_HASH,
  MAPPEDIN_SET_LOCATION_HASH,
} from '@/constants/mapLinks';

/**
 * Only a missing id gives the default hash; 0 is still written out.
 */
const hashWith =
  (start: string) =>
  (locationId?: string | number | null): string =>
    locationId === undefined || locationId === null ? MAPPEDIN_DEFAULT_WINDOW_LOCATION_HASH : `${start}${locationId}`;

export const getSetLocationHash = hashWith(MAPPEDIN_SET_LOCATION_HASH);
export const getDirectionsFromHash = hashWith(MAPPEDIN_DIRECTIONS_FROM_HASH);
export const getDirectionsToHash = hashWith(MAPPEDIN_DIRECTIONS_TO_HASH);
