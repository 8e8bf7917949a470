import type { MapLocation } from '@/platform/indoorMap/mapRecords';
import { MapStateActionType } from '@/store/map/mapTypes';

/** The place that a request names by the map's own id, or by the one that other back ends have for it. */
export const findRequestedPlace = (
  locations: MapLocation[],
  requestedId: string | number | null | undefined,
  action?: MapStateActionType,
): MapLocation | undefined => {
  if (requestedId === undefined || requestedId === null) return undefined;
  const isRequested = ({ externalId }: MapLocation) =>
    action === MapStateActionType.SET_LOCATION
      ? externalId !== undefined && String(externalId) === String(requestedId)
      : externalId === requestedId;
  return locations.find(({ id }) => id === requestedId) ?? locations.find(isRequested);
};
