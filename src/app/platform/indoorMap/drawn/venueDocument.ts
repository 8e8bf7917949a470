/** The plan of a building as the demo centre gives it. Lengths are metres, points lie right and down of the corner. */

export type Point = [x: number, y: number];

export interface Scenery {
  /** As SVG writes it. */
  path: string;
  fill?: string;
  stroke?: string;
  width?: number;
}

export interface PlanFloor {
  id: string;
  name: string;
  shortName: string;
  elevation: number;
  /** Drawn below the shapes. */
  under: Scenery[];
  over: Scenery[];
}

export interface PlanShape {
  id: string;
  floor: string;
  points: Point[];
  fill: string;
}

export interface PlanNode {
  id: string;
  floor: string;
  at: Point;
}

/** A way between two nodes; `by` names what leads to another floor: "elevator", "escalator" or "stairs". */
export interface PlanWay {
  from: string;
  to: string;
  length: number;
  by?: string;
}

export interface PlanLocation {
  id: string;
  externalId: string;
  type: string;
  name: string;
  /** Written on the map in place of the name. */
  label?: string;
  shapes: string[];
  nodes: string[];
  logo?: string;
  categories?: string[];
  description?: string;
  phone?: string;
  social?: { website?: string; facebook?: string; instagram?: string };
  operationHours?: { dayOfWeek: string[]; opens: string; closes: string }[];
}

export interface VenueDocument {
  size: Point;
  /** The outline of the building, without what belongs to it outside. */
  frame: Point[];
  ground: string;
  floors: PlanFloor[];
  shapes: PlanShape[];
  nodes: PlanNode[];
  ways: PlanWay[];
  categories: { id: string; name: string; parents: string[] }[];
  locations: PlanLocation[];
}
