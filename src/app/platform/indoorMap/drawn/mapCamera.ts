import type { Point } from './venueDocument';

/**
 * What of the plan the map shows: the point in the middle of the view, pixels for a metre, and how far the plan is
 * turned, in radians. These functions run on the thread that moves the map.
 */
export interface Camera {
  x: number;
  y: number;
  scale: number;
  turn: number;
}

export interface Insets {
  top: number;
  right: number;
  bottom: number;
  left: number;
}

export interface ViewSize {
  width: number;
  height: number;
}

/** Behind another screen a browser gives the view no size: it keeps the one that it had. */
export const readViewSize = ({ width, height }: ViewSize): ViewSize | undefined =>
  width > 0 && height > 0 ? { width, height } : undefined;

export const noInsets: Insets = { top: 0, right: 0, bottom: 0, left: 0 };

/** Where a way on the screen leads on the plan. */
export const toPlan = ({ scale, turn }: Pick<Camera, 'scale' | 'turn'>, dx: number, dy: number): Point => {
  'worklet';
  const [cos, sin] = [Math.cos(turn), Math.sin(turn)];
  return [(cos * dx + sin * dy) / scale, (cos * dy - sin * dx) / scale];
};

/** Where a way on the plan leads on the screen. */
export const toScreen = ({ scale, turn }: Pick<Camera, 'scale' | 'turn'>, dx: number, dy: number): Point => {
  'worklet';
  const [cos, sin] = [Math.cos(turn), Math.sin(turn)];
  return [(cos * dx - sin * dy) * scale, (sin * dx + cos * dy) * scale];
};

/** Zooms and turns about a point of the view, given from its middle: what lies there stays there. */
export const moveAround = (
  camera: Camera,
  [dx, dy]: Point,
  { scale, turn }: Pick<Camera, 'scale' | 'turn'>,
): Camera => {
  'worklet';
  const before = toPlan(camera, dx, dy);
  const after = toPlan({ scale, turn }, dx, dy);
  return { x: camera.x + before[0] - after[0], y: camera.y + before[1] - after[1], scale, turn };
};

/** The camera that shows all of these points in the part of the view that nothing covers. */
export const cameraOn = (
  points: Point[],
  { width, height }: ViewSize,
  { turn, insets, margin, largestScale }: { turn: number; insets: Insets; margin: number; largestScale: number },
): Camera => {
  const turned = points.map(([x, y]) => toScreen({ scale: 1, turn }, x, y));
  const range = (axis: 0 | 1) => {
    const values = turned.map((point) => point[axis]);
    return [Math.min(...values), Math.max(...values)];
  };
  const [[left, right], [top, bottom]] = [range(0), range(1)];
  const free = {
    width: Math.max(width - insets.left - insets.right, 1),
    height: Math.max(height - insets.top - insets.bottom, 1),
  };
  const scale = Math.min(
    free.width / (right - left + 2 * margin),
    free.height / (bottom - top + 2 * margin),
    largestScale,
  );
  const offMiddle = toPlan({ scale, turn }, (insets.left - insets.right) / 2, (insets.top - insets.bottom) / 2);
  const middle = toPlan({ scale: 1, turn }, (left + right) / 2, (top + bottom) / 2);
  return { x: middle[0] - offMiddle[0], y: middle[1] - offMiddle[1], scale, turn };
};

/** Whether a point lies within an outline. */
export const isInside = ([x, y]: Point, outline: Point[]): boolean =>
  outline.reduce((inside, [x1, y1], index) => {
    const [x2, y2] = outline[(index + 1) % outline.length];
    return y1 > y !== y2 > y && x < ((x2 - x1) * (y - y1)) / (y2 - y1) + x1 ? !inside : inside;
  }, false);

/** The middle of a shape, weighed by its area. */
export const middleOf = (outline: Point[]): Point => {
  let area = 0;
  let [x, y] = [0, 0];
  outline.forEach(([x1, y1], index) => {
    const [x2, y2] = outline[(index + 1) % outline.length];
    const part = x1 * y2 - x2 * y1;
    area += part;
    x += (x1 + x2) * part;
    y += (y1 + y2) * part;
  });
  return area ? [x / (3 * area), y / (3 * area)] : outline[0];
};
