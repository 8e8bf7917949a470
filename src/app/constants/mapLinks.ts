/** What the fragment of a map link starts with; the rest is the id of a place. */
export const MAPPEDIN_SET_LOCATION_HASH = '#/location/';
export const MAPPEDIN_DIRECTIONS_FROM_HASH = '#/directions/from/';
export const MAPPEDIN_DIRECTIONS_TO_HASH = '#/directions/to/';

/** The map without a request. */
export const MAPPEDIN_DEFAULT_WINDOW_LOCATION_HASH = '#/';
