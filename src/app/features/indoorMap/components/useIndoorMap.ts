import { type RefObject, useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';

import { Colors } from '@/constants/Colors';
import { navigateStoreDetails } from '@/features/stores/store/navigateStoreDetails';
import { navigationService } from '@/navigation/navigationService';
import {
  type MapController,
  type MapDirections,
  type MapFloor,
  type MapLocation,
  type MapMarker,
  type MapPolygon,
  MARKER_ANCHOR,
} from '@/platform/indoorMap/mapRecords';
import { keyboard } from '@/platform/keyboard';
import { latestOnly } from '@/services/latestOnly';
import { isSameId } from '@/services/texts';
import { DataSelectors } from '@/store/data/dataSlice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { MapSelectors } from '@/store/map/mapSlice';
import { MapStateActionType } from '@/store/map/mapTypes';

import { findRequestedPlace } from '../services/findRequestedPlace';
import { getMarkerIcon } from '../services/markerIcon';
import { useVenueMap } from './useVenueMap';

type Sheet = 'floors' | 'amenities' | 'tenants' | 'directions';
/** What the one search bar is looking for. */
type Search = 'place' | 'start' | 'destination';

const closedSheets: Record<Sheet, boolean> = { floors: false, amenities: false, tenants: false, directions: false };

/** What lies over the map while a place or a way is shown: the pills above, a card or the directions below. */
const coveredEdges = { top: 64, right: 0, bottom: 270, left: 0 };

const findDirections = (
  start: MapLocation | undefined,
  destination: MapLocation | undefined,
  accessible: boolean,
): MapDirections | undefined => {
  try {
    return start?.nodes?.length && destination?.nodes?.length
      ? start.directionsTo(destination, { accessible })
      : undefined;
  } catch {
    // There is no way between the two.
    return undefined;
  }
};

/** What the indoor map shows, and everything that its sheets, cards and searches do to it. */
export const useIndoorMap = (mapView: RefObject<MapController | null>) => {
  const dispatch = useAppDispatch();
  const venueMap = useVenueMap(mapView);
  const { isReady, maps, categories, locations } = venueMap;
  const [selectedLocation, setSelectedLocation] = useState<MapLocation>();
  const markers = useRef<MapMarker[]>([]);
  const [sheets, setSheets] = useState(closedSheets);
  const [search, setSearch] = useState<Search>();
  const [searchInput, setSearchInput] = useState('');
  const [searchResults, setSearchResults] = useState<MapLocation[]>([]);
  const [start, setStart] = useState<MapLocation>();
  const [destination, setDestination] = useState<MapLocation>();
  const [isAccessible, setAccessible] = useState(false);
  const [startSelection] = useState(latestOnly);
  const [startSearch] = useState(latestOnly);
  const stores = useAppSelector(DataSelectors.stores);
  const request = useAppSelector(MapSelectors.state);

  const directions = useMemo(
    () => findDirections(start, destination, isAccessible),
    [start, destination, isAccessible],
  );

  const setSheet = (sheet: Sheet, isOpen: boolean) => setSheets((all) => ({ ...all, [sheet]: isOpen }));
  const hideSelectionSheets = () => setSheets((all) => ({ ...all, amenities: false, tenants: false }));

  const removeMarkers = () => {
    markers.current.forEach((marker) => mapView.current?.removeMarker(marker));
    markers.current = [];
  };

  const placeMarkers = (location: MapLocation) => {
    markers.current = (location.nodes ?? []).flatMap(
      (node) => mapView.current?.createMarker(node, getMarkerIcon(location), { anchor: MARKER_ANCHOR.CENTER }) ?? [],
    );
  };

  const clearSelection = () => {
    startSelection();
    setSelectedLocation(undefined);
    mapView.current?.clearAllPolygonColors();
    removeMarkers();
  };

  const highlight = (polygon: MapPolygon) => {
    mapView.current?.setPolygonColor(polygon, Colors.mineShaft3);
    void mapView.current?.Camera.focusOn({ polygons: [polygon] });
  };

  const selectMapLocation = async (location: MapLocation) => {
    const isLatest = startSelection();
    const polygon = location.polygons?.[0];
    const floor = polygon?.map ?? (location.type === 'parking' ? location.nodes?.[0]?.map : undefined);
    removeMarkers();
    if (polygon) mapView.current?.clearAllPolygonColors();
    setSelectedLocation(location);
    if (floor) await mapView.current?.setMap(floor);
    // Another place may have been chosen while the floor was drawn.
    if (!isLatest()) return;
    if (polygon) highlight(polygon);
    else placeMarkers(location);
    hideSelectionSheets();
  };

  const selectPolygonAndLocation = (polygon?: MapPolygon) => {
    if (!polygon) return;
    startSelection();
    setSelectedLocation(polygon.locations?.[0]);
    mapView.current?.clearAllPolygonColors();
    highlight(polygon);
  };

  const closeSearch = () => keyboard.dismiss();
  const hideAnySearchView = () => {
    startSearch();
    setSearch(undefined);
    setSearchInput('');
    setSearchResults([]);
    mapView.current?.clearAllPolygonColors();
  };

  const findPlaces = async (text: string) => {
    const isLatest = startSearch();
    if (text === '') return;
    try {
      const found = (await mapView.current?.OfflineSearch.search(text)) ?? [];
      if (!isLatest()) return;
      setSearchResults(
        found
          .filter(({ type, score }) => type === 'MappedinLocation' && score > 1)
          .map(({ object }) => object as MapLocation),
      );
    } catch {
      // The places found before stay.
    }
  };

  const selectSearchedLocation = (location: MapLocation) => {
    void selectMapLocation(location);
    hideAnySearchView();
    closeSearch();
  };
  const setStartLocation = (location: MapLocation) => {
    setStart(location);
    hideAnySearchView();
    closeSearch();
  };
  const setDestinationLocation = (location: MapLocation) => {
    setDestination(location);
    hideAnySearchView();
    closeSearch();
  };

  const closeDirections = () => {
    setSheet('directions', false);
    setStart(undefined);
    setDestination(undefined);
    setAccessible(false);
    clearSelection();
  };

  const drawDirections = useEffectEvent(() => {
    const map = mapView.current;
    if (!map) return;
    if (!directions) {
      map.removeAllPaths();
      map.Journey.clear();
      map.clearAllPolygonColors();
      return;
    }
    const floor = start?.nodes?.[0]?.map;
    if (floor) void map.setMap(floor);
    map.Journey.draw(directions);
    void map.Camera.focusOn({ nodes: directions.path });
  });
  useEffect(() => drawDirections(), [start, destination, isAccessible]);

  const executeMapRequest = useEffectEvent(() => {
    const { locationId, locationAction } = request;
    const place = findRequestedPlace(locations, locationId, locationAction);
    if (!place) return;
    hideSelectionSheets();
    hideAnySearchView();
    if (locationAction === MapStateActionType.SET_LOCATION) {
      void selectMapLocation(place);
      return;
    }
    setSheet('directions', true);
    if (locationAction === MapStateActionType.DIRECTIONS_FROM) setStartLocation(place);
    else setDestinationLocation(place);
  });
  useEffect(() => {
    if (!isReady) return undefined;
    // A request is like a press: it comes after what is being drawn, and the last one counts.
    const timer = setTimeout(() => executeMapRequest());
    return () => clearTimeout(timer);
  }, [isReady, request.updateKey]);

  return {
    mapKey: venueMap.mapKey,
    reports: {
      ...venueMap.reports,
      onFirstMapLoaded: () => {
        venueMap.reports.onFirstMapLoaded();
        mapView.current?.Camera.setSafeAreaInsets(coveredEdges);
        // What was typed before there was a map to search.
        void findPlaces(searchInput);
      },
    },
    reloadMap: venueMap.reloadMap,
    loadError: venueMap.loadError,
    selectedMap: venueMap.selectedMap,
    isReady,
    maps,
    categories,
    amenities: locations.filter(({ type }) => type === 'amenities'),
    tenants: locations.filter(({ type }) => type === 'tenant'),
    selectedLocation,
    sheets,
    search,
    searchInput,
    searchResults,
    start,
    destination,
    isAccessible,
    directions,

    openSheet: (sheet: Sheet) => setSheet(sheet, true),
    closeSheet: (sheet: Sheet) => setSheet(sheet, false),
    changeMap: (floor: MapFloor) => {
      void mapView.current?.setMap(floor);
      setSheet('floors', false);
    },
    selectMapLocation: (location: MapLocation) => void selectMapLocation(location),
    selectPolygonAndLocation,
    clearSelection,
    navigateTenantDetails: ({ externalId }: MapLocation) => {
      const store = stores?.find(({ id }) => isSameId(id, externalId));
      if (store) dispatch(navigateStoreDetails(store));
    },
    onCardDirectionsPress: () => {
      setDestination(selectedLocation);
      setSheet('directions', true);
      clearSelection();
    },

    showSearchView: () => setSearch((open) => open ?? 'place'),
    openSearch: setSearch,
    /** The field lets go of the focus too, or the next press on it would open nothing. */
    leaveSearch: () => {
      hideAnySearchView();
      closeSearch();
    },
    changeSearchInput: (text: string) => {
      setSearchInput(text);
      void findPlaces(text);
    },
    selectSearchedLocation,
    setStartLocation,
    setDestinationLocation,

    closeDirections,
    toggleDirectionsLocations: () => {
      setStart(destination);
      setDestination(start);
    },
    toggleAccessibleDirections: () => setAccessible(!isAccessible),

    goBack: () => {
      hideSelectionSheets();
      hideAnySearchView();
      clearSelection();
      navigationService.goBack();
    },
  };
};
