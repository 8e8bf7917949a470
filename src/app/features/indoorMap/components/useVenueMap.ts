/*
 * Tracks how far one map view has come with its venue. Data and first floor may be reported in
 * either order; it is ready once both are there. With a delay, the floors are given out first, and
 * the places follow with the timer, which also marks the data as loaded. A reload resets the
 * loading state and makes a new key, so that a view keyed by it is mounted afresh.
 */
import { type RefObject, useEffect, useRef, useState } from 'react';

import type { MapController, MapFloor, MapVenue } from '@/platform/indoorMap/mapRecords';

const newMapKey = () => `mappedin-map-${Math.random()}`;
const noVenue: MapVenue = { maps: [], categories: [], locations: [] };

/**
 * A map view with the venue that it loads: what it reports, and how it starts anew after a failure. The places can be
 * held back for a while after the floors.
 */
export const useVenueMap = (mapView: RefObject<MapController | null>, placesDelay = 0) => {
  const placesTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [mapKey, setMapKey] = useState(newMapKey);
  const [venue, setVenue] = useState(noVenue);
  const [isDataLoaded, setDataLoaded] = useState(false);
  const [isFirstMapLoaded, setFirstMapLoaded] = useState(false);
  const [loadError, setLoadError] = useState<string>();
  const [selectedMap, setSelectedMap] = useState<MapFloor>();

  // Unmounting ends the wait for the places.
  useEffect(() => () => clearTimeout(placesTimer.current), []);

  const showPlaces = (loaded: MapVenue) => {
    setVenue(loaded);
    setDataLoaded(true);
  };

  return {
    mapKey,
    ...venue,
    selectedMap,
    loadError,
    isReady: isDataLoaded && isFirstMapLoaded,
    /** What the map view reports. */
    reports: {
      onDataLoaded: ({ venueData }: { venueData: MapVenue }) => {
        if (!placesDelay) {
          showPlaces(venueData);
          return;
        }
        setVenue({ ...noVenue, maps: venueData.maps });
        placesTimer.current = setTimeout(() => showPlaces(venueData), placesDelay);
      },
      onFirstMapLoaded: () => {
        setSelectedMap(mapView.current?.currentMap);
        setFirstMapLoaded(true);
      },
      onMapChanged: ({ map }: { map: MapFloor }) => setSelectedMap(map),
      onVenueLoadError: ({ error }: { error: { name: string } }) => setLoadError(error.name),
    },
    reloadMap: () => {
      // Otherwise the places of the former load could still turn up during the new one.
      clearTimeout(placesTimer.current);
      setMapKey(newMapKey());
      setVenue(noVenue);
      setDataLoaded(false);
      setFirstMapLoaded(false);
      setLoadError(undefined);
    },
  };
};
