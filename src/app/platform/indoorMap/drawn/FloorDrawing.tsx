import { memo } from 'react';
import { StyleSheet } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { Colors } from '@/constants/Colors';

import type { DrawnFloor } from './drawnVenue';
import type { Point, Scenery } from './venueDocument';

/** Points for a metre in which the plan is laid out: phones draw it once in this size and only move it then. */
export const planScale = 4;

export const pathThrough = (points: Point[]) => `M${points.map((point) => point.join(' ')).join('L')}`;

const Layer = memo(({ scenery }: { scenery: Scenery[] }) =>
  scenery.map(({ path, fill, stroke, width }, index) => (
    <Path key={index} d={path} fill={fill ?? 'none'} stroke={stroke} strokeWidth={width} strokeLinejoin="round" />
  )),
);

const Shape = memo(({ points, fill }: { points: Point[]; fill: string }) => (
  <Path d={`${pathThrough(points)}Z`} fill={fill} stroke={Colors.white1} strokeWidth={0.7} strokeLinejoin="round" />
));

interface FloorDrawingProps {
  floor: DrawnFloor;
  size: Point;
  /** Colours that places have in place of their own, by the ids of their shapes. */
  colors: Record<string, string>;
}

/** One floor from above. */
export const FloorDrawing = memo(({ floor, size: [width, height], colors }: FloorDrawingProps) => (
  <Svg height={height * planScale} style={styles.drawing} viewBox={`0 0 ${width} ${height}`} width={width * planScale}>
    <Layer scenery={floor.under} />
    {floor.polygons.map(({ id, points, fill }) => (
      <Shape key={id} fill={colors[id] ?? fill} points={points} />
    ))}
    <Layer scenery={floor.over} />
  </Svg>
));

const styles = StyleSheet.create({
  drawing: { position: 'absolute' },
});
