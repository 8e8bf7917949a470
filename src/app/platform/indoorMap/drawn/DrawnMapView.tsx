/*
 * Loads a venue's plan, waits until the size of the view is known too, and then draws one floor
 * with its names, route and markers. The inner component keeps floor, colours, markers and
 * directions as state, and its caller changes them through the controller behind `ref`. Taps come
 * back from the camera as points on the plan and end in a floor change or in a call to the owner.
 * A floor change is a promise that an effect settles once the new floor is drawn.
 */
import { useEffect, useEffectEvent, useImperativeHandle, useMemo, useRef, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { SvgXml } from 'react-native-svg';

import type { MapController, MapDirections, MapFloor, MapNode, MapPolygon, MapViewProps } from '../mapRecords';
import type { DrawnNode } from './directions';
import { type DrawnFloor, type DrawnPolygon, type DrawnVenue, loadVenue } from './drawnVenue';
import { FloorDrawing } from './FloorDrawing';
import { cameraOn, type Insets, isInside, noInsets, readViewSize, type ViewSize } from './mapCamera';
import { OnPlan } from './OnPlan';
import { PlaceNames } from './PlaceNames';
import { routeOn } from './route';
import { RouteDrawing } from './RouteDrawing';
import { largestScale, useMapCamera } from './useMapCamera';
import type { Point } from './venueDocument';
import { useWheelZoom } from './wheelZoom';

/** Points around a sign that a finger may miss it by. */
const fingerReach = 28;

/** Metres that stay free around what the camera flies to, and how close it goes at most. */
const surroundings = 12;
const closestScale = 9;

/** What mostly lies over the edges of the map when it opens. */
const firstInsets: Insets = { top: 64, right: 0, bottom: 66, left: 0 };

/** The indoor map in the app's own drawing, made of the plan that the demo centre gives. */
export const DrawnMapView = ({ options, style, ...props }: MapViewProps) => {
  const [venue, setVenue] = useState<DrawnVenue>();
  const [viewSize, setViewSize] = useState<ViewSize>();
  // Reads the options at the time of the call; options that change later do not load the venue
  // again.
  const load = useEffectEvent(() => loadVenue(options));
  const report = useEffectEvent((result: DrawnVenue | undefined) => {
    if (result) props.onDataLoaded?.({ venueData: result });
    else props.onVenueLoadError?.({ error: { name: 'LOAD_VENUE_FAILED' } });
  });

  useEffect(() => {
    let isCurrent = true;
    // The failure handler is the second argument, not a `catch`, so an error thrown while a loaded
    // venue is reported does not count as a failed load.
    load().then(
      (loaded) => {
        if (!isCurrent) return;
        setVenue(loaded);
        report(loaded);
      },
      () => isCurrent && report(undefined),
    );
    return () => {
      isCurrent = false;
    };
  }, []);

  // The plan needs both venue and size, since it works out its first camera only once. A layout
  // that yields no size keeps the one before.
  return (
    <View
      onLayout={({ nativeEvent: { layout } }) => setViewSize((size) => readViewSize(layout) ?? size)}
      style={[styles.view, style, venue && { backgroundColor: venue.ground }]}
    >
      {venue && viewSize && <VenuePlan {...props} venue={venue} viewSize={viewSize} />}
    </View>
  );
};

interface VenuePlanProps extends Omit<MapViewProps, 'options' | 'style'> {
  venue: DrawnVenue;
  viewSize: ViewSize;
}

interface DrawnMarker {
  id: string;
  node: DrawnNode;
  markup: string;
}

const VenuePlan = ({
  ref,
  venue,
  viewSize,
  onFirstMapLoaded,
  onMapChanged,
  onNothingClicked,
  onPolygonClicked,
}: VenuePlanProps) => {
  // The first floor in the list is the one that opens, so a venue needs at least one.
  const [floor, setFloor] = useState<DrawnFloor>(venue.maps[0]);
  const [colors, setColors] = useState<Record<string, string>>({});
  const [markers, setMarkers] = useState<DrawnMarker[]>([]);
  const [directions, setDirections] = useState<MapDirections>();
  const [start] = useState(() =>
    cameraOn(venue.frame, viewSize, { turn: 0, insets: firstInsets, margin: 3, largestScale }),
  );
  // Kept outside the state: new insets redraw nothing and count from the next flight on.
  const insets = useRef<Insets>(noInsets);
  const markerCount = useRef(0);
  const area = useRef<View>(null);
  /** The floor that was asked for last, which may not be drawn yet. */
  const wantedFloor = useRef(floor);
  /** Who waits for a floor to be drawn. */
  const floorWaits = useRef<(() => void)[]>([]);

  const path = directions?.path as DrawnNode[] | undefined;
  const route = useMemo(() => routeOn(floor, path ?? []), [floor, path]);

  // Uses `view` and functions that are declared further down, so it must not be called before this
  // render has got past them.
  const pressAt = (at: Point) => {
    // A distance on the plan times the scale is one on the screen: at scale 4, a sign 6 units away
    // is 24 points off and is hit, while one 7 units away is 28 points off and is not.
    const exit = route.exits.find(
      ({ node }) => Math.hypot(node.at[0] - at[0], node.at[1] - at[1]) * view.scale < fingerReach,
    );
    if (exit) {
      // The order matters: `showFloor` notes the wanted floor at once, so `focusOn` already picks
      // the part of the path that lies there.
      void showFloor(exit.to);
      void focusOn({ nodes: path });
      return;
    }
    // Where polygons overlap, the last one in the list gets the press.
    const polygon = floor.polygons.findLast(({ points }) => isInside(at, points));
    if (polygon) onPolygonClicked?.({ polygon });
    else onNothingClicked?.();
  };
  const { view, planStyle, namesStyle, gesture, zoomAt, currentTurn, flyTo } = useMapCamera({
    start,
    viewSize,
    bounds: venue.frame,
    onTap: pressAt,
  });
  useWheelZoom(area, zoomAt);

  const reportFirstFloor = useEffectEvent(() => onFirstMapLoaded?.());
  useEffect(() => reportFirstFloor(), []);

  const reportFloor = useEffectEvent(() => onMapChanged?.({ map: floor }));
  const reportedFloor = useRef(floor);
  useEffect(() => {
    // Equal on the first run, so the opening floor is told through `onFirstMapLoaded` alone.
    if (reportedFloor.current !== floor) {
      reportedFloor.current = floor;
      reportFloor();
    }
    floorWaits.current.splice(0).forEach((settle) => settle());
  }, [floor]);

  const showFloor = ({ id }: MapFloor) =>
    new Promise<void>((resolve) => {
      const wanted = venue.maps.find((map) => map.id === id);
      // An unknown floor changes nothing. Setting the same floor again would bring no new drawing,
      // and with it no effect to settle the promise.
      if (!wanted || wanted === wantedFloor.current) {
        resolve();
        return;
      }
      wantedFloor.current = wanted;
      floorWaits.current.push(resolve);
      setFloor(wanted);
    });

  // Nodes on other floors are left out, polygons are not: of a path with 10 nodes, 4 of them on
  // the wanted floor, the camera frames those 4. With no points left it stays where it is.
  const focusOn = async ({ polygons = [], nodes = [] }: { polygons?: MapPolygon[]; nodes?: MapNode[] }) => {
    const points = [
      ...(polygons as DrawnPolygon[]).flatMap((polygon) => polygon.points),
      ...(nodes as DrawnNode[]).filter(({ map }) => map.id === wantedFloor.current.id).map(({ at }) => at),
    ];
    if (points.length) {
      await flyTo(
        cameraOn(points, viewSize, {
          turn: currentTurn(),
          insets: insets.current,
          margin: surroundings,
          largestScale: closestScale,
        }),
      );
    }
  };

  // Without a dependency list the controller is made anew at each render, so `currentMap` follows
  // the drawn floor; a controller that was kept from earlier still names the old one.
  useImperativeHandle(ref, (): MapController => ({
    currentMap: floor,
    setMap: showFloor,
    // Builds on the latest state, so several colours set in a row add up.
    setPolygonColor: ({ id }, color) => setColors((all) => ({ ...all, [id]: color })),
    clearAllPolygonColors: () => setColors({}),
    createMarker: (node, markup) => {
      // The count never goes down, so the id of a removed marker is not given out again.
      markerCount.current += 1;
      const id = `marker-${markerCount.current}`;
      setMarkers((all) => [...all, { id, node: node as DrawnNode, markup }]);
      return id;
    },
    removeMarker: (marker) => setMarkers((all) => all.filter(({ id }) => id !== marker)),
    removeAllPaths: () => setDirections(undefined),
    Camera: {
      focusOn,
      setSafeAreaInsets: (covered) => {
        insets.current = covered;
      },
    },
    Journey: { draw: setDirections, clear: () => setDirections(undefined) },
    OfflineSearch: { search: async (text) => venue.search(text) },
  }));

  // Markers on other floors stay in the state and are only left undrawn, so they show again with
  // their floor.
  return (
    <GestureDetector gesture={gesture}>
      <View ref={area} collapsable={false} style={styles.area} testID="indoor-map">
        <Animated.View style={[styles.plan, planStyle]}>
          <FloorDrawing colors={colors} floor={floor} size={venue.size} />
          <Animated.View style={[styles.names, namesStyle]}>
            <PlaceNames colors={colors} floor={floor} view={view} />
          </Animated.View>
          {path && (
            <RouteDrawing
              destination={path[path.length - 1]}
              floor={floor}
              route={route}
              size={venue.size}
              view={view}
            />
          )}
          {markers
            .filter(({ node }) => node.map.id === floor.id)
            .map(({ id, node, markup }) => (
              <OnPlan key={id} at={node.at} view={view}>
                <View>
                  <SvgXml xml={markup} />
                </View>
              </OnPlan>
            ))}
        </Animated.View>
      </View>
    </GestureDetector>
  );
};

const styles = StyleSheet.create({
  view: { overflow: 'hidden' },
  area: { flex: 1, overflow: 'hidden' },
  // The browser then moves the finished picture and draws none of its shapes again.
  plan: { position: 'absolute', transformOrigin: 'top left', willChange: 'transform' } as ViewStyle,
  names: { position: 'absolute' },
});
