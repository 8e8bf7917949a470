/*
 * Keeps the two ends of a way and the wish for an accessible one, works out the directions from
 * them while rendering, and draws or removes the path in an effect after that. A missing end, a
 * place without nodes and a failed calculation all give undefined, which takes the old path off
 * the map.
 */
import { type RefObject, useEffect, useEffectEvent, useMemo, useState } from 'react';

import type { MapController, MapDirections, MapLocation } from '@/platform/indoorMap/mapRecords';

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

/** The way from one place to another, drawn on the indoor map as soon as both are known. */
export const useMapDirections = (mapView: RefObject<MapController | null>) => {
  const [start, setStart] = useState<MapLocation>();
  const [destination, setDestination] = useState<MapLocation>();
  const [isAccessible, setAccessible] = useState(false);

  const directions = useMemo(
    () => findDirections(start, destination, isAccessible),
    [start, destination, isAccessible],
  );

  const drawDirections = useEffectEvent(() => {
    const map = mapView.current;
    if (!map) return;
    if (!directions) {
      map.removeAllPaths();
      map.Journey.clear();
      // Without either, the colour is that of a place chosen meanwhile.
      if (start || destination) map.clearAllPolygonColors();
      return;
    }
    const floor = start?.nodes?.[0]?.map;
    if (floor) void map.setMap(floor);
    map.Journey.draw(directions);
    void map.Camera.focusOn({ nodes: directions.path });
  });
  // The inputs are listed rather than the result: going from one missing way to another leaves the
  // result undefined, yet the map must still be cleared.
  useEffect(() => drawDirections(), [start, destination, isAccessible]);

  return {
    start,
    destination,
    isAccessible,
    directions,
    setStart,
    setDestination,
    // Both values are those of this render, so the swap needs no third variable.
    toggleDirectionsLocations: () => {
      setStart(destination);
      setDestination(start);
    },
    toggleAccessibleDirections: () => setAccessible(!isAccessible),
    forgetDirections: () => {
      setStart(undefined);
      setDestination(undefined);
      setAccessible(false);
    },
  };
};
