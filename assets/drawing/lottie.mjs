import { Resvg } from '@resvg/resvg-js';

/** The few pieces of the Lottie format that the animations are made of. */

const rgb = (hex) => [1, 3, 5].map((at) => Number((parseInt(hex.slice(at, at + 2), 16) / 255).toFixed(4)));
const list = (value) => (Array.isArray(value) ? value : [value]);

/** A value that stays. */
const still = (value) => ({ a: 0, k: value });

const eases = {
  soft: { o: { x: 0.4, y: 0 }, i: { x: 0.2, y: 1 } },
  even: { o: { x: 0.33, y: 0.33 }, i: { x: 0.67, y: 0.67 } },
  spring: { o: { x: 0.3, y: 0 }, i: { x: 0.3, y: 1.4 } },
};

/** A value over time from [frame, value, ease to the next] entries; "jump" keeps the value until the next frame. */
export const over = (...keys) => ({
  a: 1,
  k: keys.map(([time, value, ease = 'soft']) => {
    const key = { t: time, s: list(value) };
    if (ease === 'jump') {
      return { ...key, h: 1 };
    }
    const { o, i } = eases[ease];
    return { ...key, o: { x: [o.x], y: [o.y] }, i: { x: [i.x], y: [i.y] } };
  }),
});

const property = (value, fallback) => (value?.k !== undefined ? value : still(value ?? fallback));

export const transform = ({ at, from, scale, turn, opacity } = {}) => ({
  p: property(at, [0, 0]),
  a: property(from, [0, 0]),
  s: property(scale, [100, 100]),
  r: property(turn, 0),
  o: property(opacity, 100),
});

export const fill = (hex, opacity = 100) => ({ ty: 'fl', c: still([...rgb(hex), 1]), o: still(opacity), r: 1 });
export const stroke = (hex, width) => ({
  ty: 'st',
  c: still([...rgb(hex), 1]),
  o: still(100),
  w: property(width),
  lc: 2,
  lj: 2,
});
export const trim = (end, start = 0) => ({ ty: 'tm', s: property(start), e: property(end), o: still(0), m: 1 });
export const ellipse = (width, height = width, at = [0, 0]) => ({ ty: 'el', p: still(at), s: still([width, height]) });
export const rectangle = (width, height, radius = 0, at = [0, 0]) => ({
  ty: 'rc',
  p: still(at),
  s: still([width, height]),
  r: still(radius),
});

/** A bent line or closed shape from points [x, y] or [x, y, inX, inY, outX, outY] with handles relative to the point. */
export const path = (points, closed = false) => ({
  ty: 'sh',
  ks: still({
    c: closed,
    v: points.map(([x, y]) => [x, y]),
    i: points.map((point) => [point[2] ?? 0, point[3] ?? 0]),
    o: points.map((point) => [point[4] ?? 0, point[5] ?? 0]),
  }),
});

export const group = (items, placed) => ({ ty: 'gr', it: [...items, { ty: 'tr', ...transform(placed) }] });

const round = (value) => Number(Number(value).toFixed(2));

/** Turns the shapes of an SVG drawing into groups, in the order of the format: the first one lies on top. */
export const fromSvg = (drawing) => {
  const plain = new Resvg(drawing).toString();
  const shapes = [...plain.matchAll(/<path fill="(#\w+)"(?: fill-opacity="([\d.]+)")?[^>]* d="([^"]+)"/g)];
  return shapes
    .map(([, hex, opacity = 1, d]) => {
      const outlines = [];
      for (const [, command, rest] of d.matchAll(/([MLCZ])([^MLCZ]*)/g)) {
        const numbers = rest.trim().split(/\s+/).filter(Boolean).map(round);
        const current = outlines.at(-1);
        if (command === 'M') {
          outlines.push([[...numbers, 0, 0, 0, 0]]);
        } else if (command === 'L') {
          current.push([...numbers, 0, 0, 0, 0]);
        } else if (command === 'C') {
          const [x1, y1, x2, y2, x, y] = numbers;
          const before = current.at(-1);
          before[4] = round(x1 - before[0]);
          before[5] = round(y1 - before[1]);
          current.push([x, y, round(x2 - x), round(y2 - y), 0, 0]);
        }
      }
      return group([...outlines.map((points) => path(points, true)), fill(hex, Number(opacity) * 100)]);
    })
    .reverse();
};

/** A whole document; the first layer lies on top. */
export const animation = (name, { size, frames, rate = 60 }, layers) => ({
  v: '5.7.0',
  fr: rate,
  ip: 0,
  op: frames,
  w: size,
  h: size,
  nm: name,
  ddd: 0,
  assets: [],
  layers: layers.map(({ shapes, ...placed }, index) => ({
    ddd: 0,
    ind: index + 1,
    ty: 4,
    nm: `${name} ${index + 1}`,
    sr: 1,
    ks: transform(placed),
    ao: 0,
    shapes,
    ip: 0,
    op: frames,
    st: 0,
    bm: 0,
  })),
  markers: [],
});
