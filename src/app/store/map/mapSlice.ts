import { MapStateActionType, MapTypes } from '@/store/map/mapTypes';
import { sliceReducer } from '@/store/sliceReducer';

type LocationId = string | number;

/** The last request to the indoor map. */
interface MapState {
  updateKey: number;
  /** The map's own id of the place, or the one under which other back ends know it; none names no place. */
  locationId?: LocationId;
  locationAction?: MapStateActionType;
}

type Root = { map: MapState };

/** A fresh key makes a request that repeats the last one count as new. */
const request = (locationId?: LocationId) => ({ updateKey: Math.random(), locationId });

export const MapActions = {
  setLocation: (locationId?: LocationId) => ({ type: MapTypes.SET_LOCATION, payload: request(locationId) }),
  directionsFrom: (locationId?: LocationId) => ({ type: MapTypes.DIRECTIONS_FROM, payload: request(locationId) }),
  directionsTo: (locationId?: LocationId) => ({ type: MapTypes.DIRECTIONS_TO, payload: request(locationId) }),
};

export const MapSelectors = {
  state: (state: Root) => state.map,
  updateKey: (state: Root) => state.map.updateKey,
  locationId: (state: Root) => state.map.locationId,
  locationAction: (state: Root) => state.map.locationAction,
};

const initialState: MapState = { updateKey: 0, locationId: undefined, locationAction: undefined };

const take =
  (locationAction: MapStateActionType) =>
  (_state: MapState, { payload: { updateKey, locationId } }: { payload: ReturnType<typeof request> }): MapState => ({
    updateKey,
    locationId,
    locationAction,
  });

export default sliceReducer<MapState, typeof MapActions>(initialState, {
  [MapTypes.SET_LOCATION]: take(MapStateActionType.SET_LOCATION),
  [MapTypes.DIRECTIONS_FROM]: take(MapStateActionType.DIRECTIONS_FROM),
  [MapTypes.DIRECTIONS_TO]: take(MapStateActionType.DIRECTIONS_TO),
});
