import { TrackingEventActions, TrackingEventCategories, trackEvent } from '@/navigation/analytics';
import { navigateMapTab } from '@/navigation/navigate';
import type { StoreTask } from '@/store/appStore';
import { MapActions } from '@/store/map/mapSlice';
import { MapStateActionType } from '@/store/map/mapTypes';

const requests = {
  [MapStateActionType.SET_LOCATION]: MapActions.setLocation,
  [MapStateActionType.DIRECTIONS_FROM]: MapActions.directionsFrom,
  [MapStateActionType.DIRECTIONS_TO]: MapActions.directionsTo,
};

/**
 * Opens the indoor map on a place: the map's own id of it, or the id under which other back ends know it. The map
 * carries the request out when it is ready; without a known action it shows what it was asked for last.
 */
export const navigateMap =
  (locationId?: string | number, action?: MapStateActionType): StoreTask<void> =>
  (dispatch) => {
    const request = action && requests[action];
    if (request) dispatch(request(locationId));
    trackEvent({
      eventCategory: TrackingEventCategories.MAP,
      eventAction: TrackingEventActions.VIEW,
      eventName: locationId,
    });
    dispatch(navigateMapTab());
  };
