export const MapTypes = {
  SET_LOCATION: 'MAP/SET_LOCATION',
  DIRECTIONS_FROM: 'MAP/DIRECTIONS_FROM',
  DIRECTIONS_TO: 'MAP/DIRECTIONS_TO',
} as const;

/** What the indoor map is asked to do: show a location, or directions that start or end at it. */
export enum MapStateActionType {
  SET_LOCATION = 'SET_LOCATION',
  DIRECTIONS_FROM = 'DIRECTIONS_FROM',
  DIRECTIONS_TO = 'DIRECTIONS_TO',
}
