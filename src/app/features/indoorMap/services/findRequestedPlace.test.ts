/*
 * Checks which place a requested id finds, and that the number 42 matches the external id '42' for
 * SET_LOCATION but not for DIRECTIONS_TO.
 */
import type { MapLocation } from '@/platform/indoorMap/mapRecords';
import { MapStateActionType } from '@/store/map/mapTypes';

import { findRequestedPlace } from './findRequestedPlace';

const { SET_LOCATION, DIRECTIONS_TO } = MapStateActionType;
/**
 * 'a' is the id of one place and the external id of the other, so the order of the two searches
 * shows.
 */
const places = [
  { id: 'a', externalId: '42' },
  { id: 'b', externalId: 'a' },
] as MapLocation[];

it.each([
  // The map's own id comes first.
  ['a', SET_LOCATION, 'a'],
  [42, SET_LOCATION, 'a'],
  ['42', DIRECTIONS_TO, 'a'],
  [42, DIRECTIONS_TO, undefined],
  ['', SET_LOCATION, undefined],
])('%p with %s finds %s', (requested, action, expected) => {
  expect(findRequestedPlace(places, requested, action)?.id).toBe(expected);
});
