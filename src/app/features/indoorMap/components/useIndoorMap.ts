/*
 * Joins the venue, search and directions hooks with the selected place, its markers and the open
 * sheets into one object for the screen. Presses and requests from the store end in the same few
 * functions, which change React state and call the map controller side by side. Choosing a place
 * may have to wait for its floor, so every choice or clearing first makes the one before it
 * outdated. A request from the store waits until the venue is ready, then opens either a place or
 * the directions.
 */
import { type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react';

import { Colors } from '@/constants/Colors';
import { navigateStoreDetails } from '@/features/stores/store/navigateStoreDetails';
import { navigationService } from '@/navigation/navigationService';
import {
  type MapController,
  type MapFloor,
  type MapLocation,
  type MapMarker,
  type MapPolygon,
  MARKER_ANCHOR,
} from '@/platform/indoorMap/mapRecords';
import { latestOnly } from '@/services/latestOnly';
import { isSameId } from '@/services/texts';
import { DataSelectors } from '@/store/data/dataSlice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { MapSelectors } from '@/store/map/mapSlice';
import { MapStateActionType } from '@/store/map/mapTypes';

import { findRequestedPlace } from '../services/findRequestedPlace';
import { getMarkerIcon } from '../services/markerIcon';
import { useMapDirections } from './useMapDirections';
import { useMapSearch } from './useMapSearch';
import { useVenueMap } from './useVenueMap';

type Sheet = 'floors' | 'amenities' | 'tenants' | 'directions';

const closedSheets: Record<Sheet, boolean> = { floors: false, amenities: false, tenants: false, directions: false };

/** What lies over the map while a place or a way is shown: the pills above, a card or the directions below. */
const coveredEdges = { top: 64, right: 0, bottom: 270, left: 0 };

/** For so long after a request, a press on the map is the second tap of the one that asked, on another screen. */
const SECOND_TAP_TIME = 500;

/** What the indoor map shows, and everything that its sheets, cards and searches do to it. */
export const useIndoorMap = (mapView: RefObject<MapController | null>) => {
  const dispatch = useAppDispatch();
  const venueMap = useVenueMap(mapView);
  const { isReady, maps, categories, locations } = venueMap;
  const [selectedLocation, setSelectedLocation] = useState<MapLocation>();
  // The markers now on the map, kept only to take them off again; nothing drawn by React depends
  // on them, hence a ref.
  const markers = useRef<MapMarker[]>([]);
  const [sheets, setSheets] = useState(closedSheets);
  // React calls the function once, so all choices share one counter of turns. Each start gives
  // back a check that fails as soon as another start follows.
  const [startSelection] = useState(latestOnly);
  const stores = useAppSelector(DataSelectors.stores);
  const request = useAppSelector(MapSelectors.state);
  const requestedAt = useRef(-Infinity);

  // The functions taken out here stay inside the hook; what remains is passed on to the screen as
  // it is.
  const { searchAnew, hideAnySearchView, ...search } = useMapSearch(mapView);
  const { setStart, setDestination, forgetDirections, ...directions } = useMapDirections(mapView);

  // Built on the latest state, so that several calls within one press add up instead of undoing
  // each other.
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

  // Starting a turn without using its check stops a choice that still waits for its floor from
  // lighting up afterwards.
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

  // The card appears at once, the mark on the map after the floor. A place with a polygon goes to
  // that polygon's floor and is coloured; parking without one goes to the floor of its first node
  // and gets markers; any other gets markers without a change of floor.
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

  // A press 300 ms after a request is dropped, one after 700 ms counts. Before the first request
  // the difference is infinite, so nothing is held back.
  const isSecondTap = () => performance.now() - requestedAt.current < SECOND_TAP_TIME;

  // A pressed polygon is already in view, so no floor is awaited. One without a place is still
  // coloured, but shows no card.
  const selectPolygonAndLocation = (polygon?: MapPolygon) => {
    if (!polygon || isSecondTap()) return;
    startSelection();
    setSelectedLocation(polygon.locations?.[0]);
    mapView.current?.clearAllPolygonColors();
    highlight(polygon);
  };

  // Leaving the search clears all colours. With a floor to wait for, the highlight comes after
  // that and so survives.
  const selectSearchedLocation = (location: MapLocation) => {
    void selectMapLocation(location);
    search.leaveSearch();
  };
  const setStartLocation = (location: MapLocation) => {
    setStart(location);
    search.leaveSearch();
  };
  const setDestinationLocation = (location: MapLocation) => {
    setDestination(location);
    search.leaveSearch();
  };

  const closeDirections = () => {
    setSheet('directions', false);
    forgetDirections();
    clearSelection();
  };

  const executeMapRequest = useEffectEvent(() => {
    const { locationId, locationAction } = request;
    if (locationAction) requestedAt.current = performance.now();
    const place = findRequestedPlace(locations, locationId, locationAction);
    if (!place) {
      // The card of another place would pass for the one that was asked for.
      if (locationAction) clearSelection();
      return;
    }
    hideSelectionSheets();
    hideAnySearchView();
    // Closing the directions also clears the selection and outdates pending turns, so it has to
    // come before the new choice, not after it.
    if (locationAction === MapStateActionType.SET_LOCATION) {
      closeDirections();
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
        searchAnew();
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
    ...search,
    ...directions,

    openSheet: (sheet: Sheet) => setSheet(sheet, true),
    closeSheet: (sheet: Sheet) => setSheet(sheet, false),
    // The floor shown as selected is not set here; it follows when the map view reports the
    // change.
    changeMap: (floor: MapFloor) => {
      void mapView.current?.setMap(floor);
      setSheet('floors', false);
    },
    selectMapLocation: (location: MapLocation) => void selectMapLocation(location),
    selectPolygonAndLocation,
    clearSelection,
    onNothingClicked: () => {
      if (!isSecondTap()) clearSelection();
    },
    navigateTenantDetails: ({ externalId }: MapLocation) => {
      const store = stores?.find(({ id }) => isSameId(id, externalId));
      if (store) dispatch(navigateStoreDetails(store));
    },
    // The destination is read from this render, so clearing the selection afterwards does not lose
    // it.
    onCardDirectionsPress: () => {
      setDestination(selectedLocation);
      setSheet('directions', true);
      clearSelection();
    },

    selectSearchedLocation,
    setStartLocation,
    setDestinationLocation,

    closeDirections,

    goBack: () => {
      hideSelectionSheets();
      hideAnySearchView();
      clearSelection();
      navigationService.goBack();
    },
  };
};
