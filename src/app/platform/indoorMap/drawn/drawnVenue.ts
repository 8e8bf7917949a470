/*
 * Turns a venue document, whose entries refer to each other by id, into objects that refer to each
 * other directly, and adds way finding and search. Floors are built first, then the shapes and
 * nodes that need them, then the locations that need both. Loaded venues are kept by their id for
 * later maps.
 */
import { demoCentre } from '@/platform/demoCentre';

import type { MapFloor, MapLocation, MapOptions, MapPolygon, MapSearchResult, MapVenue } from '../mapRecords';
import { createWayFinder, type DrawnNode } from './directions';
import { createPlaceSearch } from './placeSearch';
import type { PlanFloor, PlanLocation, Point, VenueDocument } from './venueDocument';

export interface DrawnPolygon extends MapPolygon {
  points: Point[];
  fill: string;
}

export interface DrawnFloor extends MapFloor, Pick<PlanFloor, 'under' | 'over'> {
  polygons: DrawnPolygon[];
}

export interface DrawnLocation extends MapLocation {
  label?: string;
}

/** The venue as the map's maker would give it, with what the drawing needs besides. */
export interface DrawnVenue extends MapVenue {
  maps: DrawnFloor[];
  size: Point;
  frame: Point[];
  ground: string;
  search: (text: string) => MapSearchResult[];
}

/**
 * Where an id comes twice, the later entry wins.
 */
const keyed = <Entry extends { id: string }>(entries: Entry[]) => new Map(entries.map((entry) => [entry.id, entry]));

/** The entries of these ids, without those that the document lacks. */
const pick = <Entry>(from: Map<string, Entry>, ids: string[] = []) => ids.flatMap((id) => from.get(id) ?? []);

export const readVenue = (document: VenueDocument): DrawnVenue => {
  const { size, frame, ground, categories } = document;
  // The polygon lists start empty and are filled below, so that a floor and its polygons can point
  // to each other.
  const maps: DrawnFloor[] = document.floors.map((floor) => ({ ...floor, polygons: [] }));
  const floors = keyed(maps);
  const polygons = keyed(
    document.shapes.flatMap(({ floor, ...shape }): DrawnPolygon[] => {
      // A shape on an unknown floor is left out, and pick then passes over its id in the
      // locations.
      const map = floors.get(floor);
      return map ? [{ ...shape, map, locations: [] }] : [];
    }),
  );
  // Keeps the document's order, which is the order of drawing; writeNames relies on inner places
  // coming after outer ones.
  polygons.forEach((polygon) => floors.get(polygon.map.id)?.polygons.push(polygon));
  const nodes = keyed(
    document.nodes.flatMap(({ id, floor, at }): DrawnNode[] => {
      const map = floors.get(floor);
      return map ? [{ id, map, at }] : [];
    }),
  );
  const findWay = createWayFinder(document, nodes);
  const categoriesById = keyed(categories);

  // Replaces ids with the objects themselves and enters the location in each of its polygons.
  // Where several share a polygon, the first in the document gives it its name.
  const readLocation = ({ shapes, phone, logo, ...rest }: PlanLocation): DrawnLocation => {
    const location: DrawnLocation = {
      ...rest,
      polygons: pick(polygons, shapes),
      nodes: pick(nodes, rest.nodes),
      categories: pick(categoriesById, rest.categories),
      logo: { original: logo },
      phone: { number: phone },
      directionsTo: (destination, { accessible }) => findWay(location.nodes ?? [], destination.nodes ?? [], accessible),
    };
    location.polygons?.forEach((polygon) => polygon.locations?.push(location));
    return location;
  };
  const locations = document.locations.map(readLocation);

  return { size, frame, ground, maps, categories, locations, search: createPlaceSearch(locations) };
};

/** Venues that are loaded; the next map of the same building stands at once. */
const venues = new Map<string, Promise<DrawnVenue>>();

export const loadVenue = ({ clientId = '', clientSecret = '', venue = '' }: MapOptions): Promise<DrawnVenue> => {
  const known = venues.get(venue);
  if (known) return known;
  const keys = { 'x-client-id': clientId, 'x-client-secret': clientSecret };
  const loading = demoCentre.get<VenueDocument>(`indoor-map/${encodeURIComponent(venue)}`, keys).then(readVenue);
  // The promise is stored before it settles, so maps that open together share one request.
  venues.set(venue, loading);
  // A failed load is forgotten so that the next call tries again; the caller still receives the
  // failure through the returned promise.
  loading.catch(() => venues.delete(venue));
  return loading;
};
