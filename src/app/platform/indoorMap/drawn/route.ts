import type { MapFloor } from '../mapRecords';
import type { DrawnNode } from './directions';

/** What of a path lies on one floor. */
export interface FloorRoute {
  /** A path may leave a floor and come back. */
  parts: DrawnNode[][];
  /** Where it leaves, and the floor on which it goes on. */
  exits: { node: DrawnNode; to: MapFloor }[];
}

export const routeOn = (floor: MapFloor, path: DrawnNode[]): FloorRoute => {
  const parts: DrawnNode[][] = [];
  const exits: FloorRoute['exits'] = [];
  path.forEach((node, index) => {
    if (node.map.id !== floor.id) return;
    if (path[index - 1]?.map.id === floor.id) parts[parts.length - 1].push(node);
    else parts.push([node]);
    if (!path[index + 1] || path[index + 1].map.id === floor.id) return;
    // An escalator may lead past floors on which nobody walks.
    const next = path.slice(index + 1).find((one, place, rest) => (rest[place + 1] ?? one).map.id === one.map.id);
    if (next) exits.push({ node, to: next.map });
  });
  return { parts, exits };
};
