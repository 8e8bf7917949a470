/*
 * Loads a venue once on mounting, looks the location up in it by id and draws its floor, with the
 * place in the middle of the view. Loading and layout may finish in either order, so the plan
 * waits for both the venue and the view's size. The camera follows from these two on each render.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { MiniMapProps } from '../mapRecords';
import { type DrawnPolygon, type DrawnVenue, loadVenue } from './drawnVenue';
import { FloorDrawing, planScale } from './FloorDrawing';
import { cameraOn, noInsets, toScreen, readViewSize, type ViewSize } from './mapCamera';
import { PlaceNames } from './PlaceNames';
import type { DrawnNode } from './directions';

/** Metres of the neighbourhood that show around the place. */
const surroundings = 26;
/**
 * Caps the pixels for a metre: a lone node in a square view of 520 would otherwise get 520 / (2 *
 * 26) = 10.
 */
const closestScale = 8;

/** A still picture of a place and its neighbours. */
export const DrawnMiniMap = ({
  options,
  location,
  polygonHighlightColor = '#0000FF',
  focusOptions,
  style,
  ...reports
}: MiniMapProps) => {
  const [venue, setVenue] = useState<DrawnVenue>();
  const [viewSize, setViewSize] = useState<ViewSize>();
  // An effect event is no dependency of the effect, so options that change after mounting start no
  // second load.
  const load = useEffectEvent(() => loadVenue(options));
  const reportLoad = useEffectEvent(() => reports.onLoad?.());
  const reportFailure = useEffectEvent(() => reports.onMiniMapLoadError?.());

  useEffect(() => {
    // Cleared on unmounting, so that a late answer neither sets state nor calls a report.
    let isCurrent = true;
    load().then(
      (loaded) => {
        if (!isCurrent) return;
        setVenue(loaded);
        reportLoad();
      },
      () => isCurrent && reportFailure(),
    );
    return () => {
      isCurrent = false;
    };
  }, []);

  const id = typeof location === 'string' ? location : location.id;
  const place = venue?.locations.find((one) => one.id === id);
  const polygon = place?.polygons?.[0] as DrawnPolygon | undefined;
  const node = place?.nodes?.[0] as DrawnNode | undefined;
  // The polygon's floor goes before the node's. A place with neither gets the first floor, and the
  // camera then takes in that floor's polygons without a margin.
  const floor = venue?.maps.find((map) => map.id === (polygon ?? node)?.map.id) ?? venue?.maps[0];
  const points = polygon?.points ?? (node ? [node.at] : undefined);
  const camera =
    viewSize &&
    cameraOn(points ?? floor?.polygons.flatMap((one) => one.points) ?? [[0, 0]], viewSize, {
      turn: 0,
      insets: noInsets,
      margin: points ? Math.max(surroundings, (focusOptions?.minZoom ?? 0) / 2) : 0,
      largestScale: closestScale,
    });
  const colors = polygon ? { [polygon.id]: polygonHighlightColor } : {};

  const planStyle = () => {
    if (!camera || !viewSize) return undefined;
    const [dx, dy] = toScreen(camera, camera.x, camera.y);
    // With x 50, scale 8 and width 300, the shift is 150 - 400 = -250. The point is laid out at 50
    // * 4 = 200, doubled to 400, and lands at 150, the middle.
    return {
      transform: [
        { translateX: viewSize.width / 2 - dx },
        { translateY: viewSize.height / 2 - dy },
        { scale: camera.scale / planScale },
      ],
    };
  };

  return (
    <View
      onLayout={({ nativeEvent: { layout } }) => setViewSize((size) => readViewSize(layout) ?? size)}
      style={[styles.view, style, venue && { backgroundColor: venue.ground }]}
    >
      {venue && floor && camera && (
        // The neighbours' names are there for the eye; read out, they would bury the place itself.
        <View aria-hidden style={[styles.plan, planStyle()]}>
          <FloorDrawing colors={colors} floor={floor} size={venue.size} />
          <PlaceNames colors={colors} floor={floor} view={camera} />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  view: { overflow: 'hidden' },
  plan: { position: 'absolute', transformOrigin: 'top left' },
});
