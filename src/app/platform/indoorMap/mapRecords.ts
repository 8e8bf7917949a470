import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** The indoor map as the app uses it: the names are those of the maker's kit, of which this is a small part. */

export interface MapOptions {
  clientId?: string;
  clientSecret?: string;
  venue?: string;
  language?: string;
  perspective?: string;
}

export interface MapFloor {
  id: string;
  name: string;
  shortName?: string;
  /** Higher is further up. */
  elevation: number;
}

export interface MapPolygon {
  id: string;
  map: MapFloor;
  locations?: MapLocation[];
}

/** A point that paths lead through. */
export interface MapNode {
  id: string;
  map: MapFloor;
}

export interface MapCategory {
  id: string;
  name?: string;
  /** Ids; none for a category of the top level. */
  parents?: string[];
}

export interface MapLocation {
  id: string;
  /** For a store its id in the stores directory. */
  externalId?: string | number;
  name?: string;
  /** "tenant" for a store, "amenities" for a service, "parking" for a car park, or another one */
  type?: string;
  polygons?: MapPolygon[];
  nodes?: MapNode[];
  logo?: { original?: string };
  categories?: MapCategory[];
  description?: string;
  phone?: { number?: string };
  social?: { website?: string; facebook?: string; instagram?: string };
  /** Weekdays in English, hours as HH:mm. */
  operationHours?: { dayOfWeek?: string | string[]; opens?: string; closes?: string }[];
  directionsTo: (destination: MapLocation, options: { accessible: boolean }) => MapDirections | undefined;
}

export interface MapInstruction {
  /** Metres since the instruction before */
  distance?: number;
  action?: { type: string; bearing?: string; direction?: string; toMap?: { id: string } };
  /** What leads to the other floor. */
  atLocation?: { type?: string };
}

export interface MapDirections {
  path: MapNode[];
  instructions: MapInstruction[];
}

export interface MapVenue {
  maps: MapFloor[];
  categories: MapCategory[];
  locations: MapLocation[];
}

export interface MapSearchResult {
  /** "MappedinLocation" for a place */
  type: string;
  score: number;
  object: unknown;
}

export type MapMarker = string;

/** The maker's own numbers. */
export const MARKER_ANCHOR = { CENTER: 0 } as const;

export interface MapController {
  currentMap?: MapFloor;
  /** Settles when the floor is drawn. */
  setMap: (map: MapFloor) => Promise<unknown>;
  setPolygonColor: (polygon: MapPolygon, color: string) => unknown;
  clearAllPolygonColors: () => unknown;
  /** `markup` is an SVG drawing. */
  createMarker: (
    node: MapNode,
    markup: string,
    options: { anchor: (typeof MARKER_ANCHOR)['CENTER'] },
  ) => MapMarker | undefined;
  removeMarker: (marker: MapMarker) => unknown;
  removeAllPaths: () => unknown;
  Camera: {
    focusOn: (targets: { polygons?: MapPolygon[]; nodes?: MapNode[] }) => Promise<unknown>;
    /** What covers the map's edges: the camera keeps clear of it. */
    setSafeAreaInsets: (insets: { top: number; right: number; bottom: number; left: number }) => void;
  };
  Journey: { draw: (directions: MapDirections) => unknown; clear: () => unknown };
  OfflineSearch: { search: (text: string) => Promise<MapSearchResult[]> };
}

export interface MapViewProps {
  ref?: Ref<MapController>;
  options: MapOptions;
  style?: StyleProp<ViewStyle>;
  onDataLoaded?: (event: { venueData: MapVenue }) => void;
  onFirstMapLoaded?: () => void;
  onMapChanged?: (event: { map: MapFloor }) => void;
  onVenueLoadError?: (event: { error: { name: string } }) => void;
  onPolygonClicked?: (event: { polygon: MapPolygon }) => void;
  onNothingClicked?: () => void;
}

export interface MiniMapProps {
  options: MapOptions;
  /** The place or its id on the map. */
  location: MapLocation | string;
  polygonHighlightColor?: string;
  /** `minZoom`: metres that the camera keeps from the ground at least */
  focusOptions?: { minZoom?: number; tilt?: number };
  style?: StyleProp<ViewStyle>;
  onLoad?: () => void;
  onMiniMapLoadError?: () => void;
}
