import createGraph from 'ngraph.graph';
import { aStar } from 'ngraph.path';

import type { MapDirections, MapFloor, MapInstruction, MapNode } from '../mapRecords';
import type { Point, VenueDocument } from './venueDocument';

export interface DrawnNode extends MapNode {
  at: Point;
}

interface Way {
  length: number;
  by?: string;
}

/** A pushchair or a wheelchair takes none of these. */
const steps = ['stairs', 'escalator'];

/** Turns below the first angle are the bend of a corridor, below the second one they are slight. */
const slightTurn = 25;
const fullTurn = 55;
/** Metres by which a path may be straightened before its turns are told. */
const tolerance = 3;

const distanceBetween = ([x, y]: Point, [otherX, otherY]: Point) => Math.hypot(x - otherX, y - otherY);

const distanceToLine = ([x, y]: Point, from: Point, to: Point) => {
  const length = distanceBetween(from, to);
  if (!length) return distanceBetween([x, y], from);
  return Math.abs((to[0] - from[0]) * (from[1] - y) - (from[0] - x) * (to[1] - from[1])) / length;
};

/** The corners of a path: what is left of it when everything nearly straight is made straight. */
const cornersOf = (points: Point[]): Point[] => {
  if (points.length < 3) return points;
  const [first, last] = [points[0], points[points.length - 1]];
  const distances = points.slice(1, -1).map((point) => distanceToLine(point, first, last));
  const farthest = Math.max(...distances);
  if (farthest <= tolerance) return [first, last];
  const corner = distances.indexOf(farthest) + 1;
  return [...cornersOf(points.slice(0, corner + 1)), ...cornersOf(points.slice(corner)).slice(1)];
};

const turnAt = (from: Point, corner: Point, to: Point): string | undefined => {
  const before = Math.atan2(corner[1] - from[1], corner[0] - from[0]);
  const after = Math.atan2(to[1] - corner[1], to[0] - corner[0]);
  const angle = ((((after - before) * 180) / Math.PI + 540) % 360) - 180;
  if (Math.abs(angle) < slightTurn) return undefined;
  return `${Math.abs(angle) < fullTurn ? 'Slight' : ''}${angle > 0 ? 'Right' : 'Left'}`;
};

interface Stretch {
  floor: MapFloor;
  points: Point[];
  /** What it was reached by from the floor before. */
  by?: string;
}

/** The path floor by floor. A floor on which one only goes on from one escalator to the next is left out. */
const stretchesOf = (path: DrawnNode[], kindBetween: (from: DrawnNode, to: DrawnNode) => string | undefined) => {
  const stretches: Stretch[] = [];
  path.forEach((node, index) => {
    const last = stretches.at(-1);
    if (last?.floor === node.map) {
      last.points.push(node.at);
      return;
    }
    const by = index ? kindBetween(path[index - 1], node) : undefined;
    if (by && last?.by === by && last.points.length === 1) stretches.pop();
    stretches.push({ floor: node.map, points: [node.at], by });
  });
  return stretches;
};

const tellStretch = ({ floor, points, by }: Stretch, index: number, stretches: Stretch[]): MapInstruction[] => {
  const corners = cornersOf(points);
  const isLast = index === stretches.length - 1;
  const next = stretches[index + 1];
  const told: MapInstruction[] = index
    ? [{ distance: 0, action: { type: 'ExitVortex', toMap: floor }, atLocation: { type: by } }]
    : [{ distance: 0, action: { type: 'Departure' } }];

  let walked = 0;
  corners.slice(1).forEach((corner, place) => {
    walked += distanceBetween(corners[place], corner);
    const bearing = place + 2 < corners.length ? turnAt(corners[place], corner, corners[place + 2]) : undefined;
    if (!bearing) return;
    told.push({ distance: walked, action: { type: 'Turn', bearing } });
    walked = 0;
  });

  const end = isLast
    ? { action: { type: 'Arrival' } }
    : {
        action: {
          type: 'TakeVortex',
          direction: next.floor.elevation > floor.elevation ? 'up' : 'down',
          toMap: next.floor,
        },
        atLocation: { type: next.by },
      };
  return [...told, { distance: walked, ...end }];
};

/** Finds the shortest way between any node of the one list and any of the other, and tells it step by step. */
export const createWayFinder = ({ ways }: Pick<VenueDocument, 'ways'>, nodes: Map<string, DrawnNode>) => {
  const graph = createGraph<undefined, Way>();
  nodes.forEach((_node, id) => graph.addNode(id));
  ways.forEach(({ from, to, length, by }) => graph.addLink(from, to, { length, by }));

  const wayBetween = (from: MapNode, to: MapNode) =>
    (graph.getLink(from.id, to.id) ?? graph.getLink(to.id, from.id))?.data;
  const lengthOf = (path: MapNode[]) =>
    path.slice(1).reduce((sum, node, index) => sum + (wayBetween(path[index], node)?.length ?? 0), 0);

  const finderFor = (isStepFree: boolean) =>
    aStar<undefined, Way>(graph, {
      distance: (_from, _to, { data }) => data.length,
      blocked: (_from, _to, { data }) => isStepFree && steps.includes(data.by ?? ''),
    });
  const finders = { free: finderFor(true), any: finderFor(false) };

  return (starts: MapNode[], ends: MapNode[], accessible: boolean): MapDirections | undefined => {
    const finder = accessible ? finders.free : finders.any;
    const [shortest] = starts
      // Where blocked ways leave no path, the finder gives the end alone.
      .flatMap((start) =>
        ends.map((end) => finder.find(start.id, end.id)).filter((found) => found.at(-1)?.id === start.id),
      )
      // The finder gives a path from its end.
      .map((found) => found.reverse().map(({ id }) => nodes.get(String(id))!))
      .sort((one, other) => lengthOf(one) - lengthOf(other));
    return (
      shortest && {
        path: shortest,
        instructions: stretchesOf(shortest, (from, to) => wayBetween(from, to)?.by).flatMap(tellStretch),
      }
    );
  };
};
