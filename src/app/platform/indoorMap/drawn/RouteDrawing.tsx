/*
 * Draws one floor's share of a route in three layers: the line, then a dot at the ends of each
 * part, then labels naming the floors where the way goes on. The line is laid out in the plan's
 * metres, while dots and labels go through OnPlan to keep their size on the screen. Each part must
 * hold at least one node, since its first and last are read unchecked.
 */
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';

import type { MapFloor } from '../mapRecords';
import type { DrawnNode } from './directions';
import { pathThrough, planScale } from './FloorDrawing';
import type { Camera } from './mapCamera';
import { OnPlan } from './OnPlan';
import type { FloorRoute } from './route';
import type { Point } from './venueDocument';

interface RouteDrawingProps {
  route: FloorRoute;
  floor: MapFloor;
  /** Where the whole way ends. */
  destination?: DrawnNode;
  size: Point;
  /**
   * The scale undoes the zoom for the strokes: at 6 pixels for a metre, 9 / 6 = 1.5 metres of line
   * are seen as 9 pixels.
   */
  view: Pick<Camera, 'scale' | 'turn'>;
}

/** The way on this floor, its ends, and signs to the floors on which it goes on. */
export const RouteDrawing = memo(
  ({ route: { parts, exits }, floor, destination, size: [width, height], view }: RouteDrawingProps) => {
    // Each part begins with its own M, so one path holds them all and no line joins the end of one
    // to the start of the next.
    const lines = parts.map((part) => pathThrough(part.map(({ at }) => at))).join('');
    const line = { d: lines, fill: 'none', strokeLinejoin: 'round', strokeLinecap: 'round' } as const;
    // The set keeps a node once when a part is that node alone or two parts meet in it, which also
    // keeps the keys below unique. Nodes are compared by reference, as is the destination.
    const ends = new Set(parts.flatMap((part) => [part[0], part[part.length - 1]]));

    return (
      <>
        <Svg
          height={height * planScale}
          style={styles.drawing}
          viewBox={`0 0 ${width} ${height}`}
          width={width * planScale}
        >
          <Path {...line} stroke={Colors.white1} strokeWidth={9 / view.scale} />
          <Path {...line} stroke={Colors.blue80} strokeWidth={5 / view.scale} />
        </Svg>
        {[...ends].map((node) => (
          <OnPlan key={node.id} at={node.at} view={view}>
            <View style={[styles.end, node === destination && styles.destination]} />
          </OnPlan>
        ))}
        {exits.map(({ node, to }) => (
          <OnPlan key={`${node.id}-${to.id}`} at={node.at} view={view}>
            <View style={styles.exit}>
              <Text allowFontScaling={false} numberOfLines={1} style={styles.exitLabel}>
                {`${to.elevation > floor.elevation ? '↑' : '↓'} ${to.name}`}
              </Text>
            </View>
          </OnPlan>
        ))}
      </>
    );
  },
);

const styles = StyleSheet.create({
  drawing: { position: 'absolute' },
  end: {
    width: 16,
    height: 16,
    borderRadius: 8,
    borderWidth: 4,
    borderColor: Colors.blue80,
    backgroundColor: Colors.white1,
  },
  destination: { width: 20, height: 20, borderRadius: 10, backgroundColor: Colors.blue80, borderColor: Colors.white1 },
  exit: {
    height: 32,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderWidth: 2,
    borderRadius: 16,
    borderColor: Colors.white1,
    backgroundColor: Colors.blue80,
  },
  exitLabel: { ...fonts.lato.bold, fontSize: 13, lineHeight: 18, color: Colors.white1 },
});
