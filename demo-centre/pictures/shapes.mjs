/*
 * Builds pictures as strings of SVG markup, which callers join; what comes later in a string is
 * painted over what comes before, so the order of the parts matters. Icons are read once, on
 * import, from two installed sets: one drawn in its own colours and one that takes the colour
 * given. Small helpers return single shapes, and the larger scenes, such as houses, hall and
 * table, are put together from them. Positions follow SVG, with y growing downwards, so heights
 * are subtracted from a foot line. Nothing is random: the same arguments give the same markup.
 */
import { Resvg } from '@resvg/resvg-js';
import fs from 'node:fs';
import { createRequire } from 'node:module';

/** What the pictures of the centre are made of: colours, icons, texts, houses, water, things on a table. */

const require = createRequire(import.meta.url);
/**
 * Resolving through the module system yields a file's full path wherever the package is installed;
 * a missing package throws while this module loads.
 */
const packageFile = (name) => require.resolve(name);
const iconSet = (name) => JSON.parse(fs.readFileSync(packageFile(`${name}/icons.json`), 'utf8'));
const things = iconSet('@iconify-json/fluent-emoji-flat');
const signs = iconSet('@iconify-json/material-symbols');

/**
 * Only Lato comes in two weights; Oswald and Montserrat are here in 700 alone.
 */
export const fontFiles = [
  packageFile('@expo-google-fonts/oswald/700Bold/Oswald_700Bold.ttf'),
  packageFile('@expo-google-fonts/montserrat/700Bold/Montserrat_700Bold.ttf'),
  packageFile('@expo-google-fonts/lato/400Regular/Lato_400Regular.ttf'),
  packageFile('@expo-google-fonts/lato/700Bold/Lato_700Bold.ttf'),
];

export const colours = {
  ink: '#171717',
  paper: '#FCFCFC',
  cream: '#FFF7E0',
  river: '#0F5C6E',
  water: '#2C8C9E',
  foam: '#CDEEF2',
  sun: '#FFC83D',
  yellow: '#FFE000',
  coral: '#F2694B',
  blush: '#FFD9CF',
  rose: '#C74B6B',
  petal: '#FBDDE4',
  leaf: '#2F7D57',
  mint: '#D5EFDF',
  night: '#26325C',
  dusk: '#DCE1F5',
  sand: '#EAD9BC',
  wood: '#8A5A3C',
};

/**
 * An alias is followed one step, to its parent; any other name is looked up as it is. An unknown
 * name throws, so a misspelt one does not leave a silent gap in a picture.
 */
const findIcon = (set, name) => {
  const alias = set.aliases?.[name];
  const icon = set.icons[alias?.parent ?? name];
  if (!icon) throw new Error(`There is no icon "${name}".`);
  return icon;
};

/**
 * The longer side becomes `size` and the other keeps its proportion. SVG applies the transforms
 * from right to left: scale, turn, then move. The turning point must therefore be in scaled units:
 * a 32 by 32 icon at size 64 has scale 2 and turns about 32 32.
 */
const place = (set, name, x, y, size, { turn = 0, colour } = {}) => {
  const { body, width = set.width ?? 24, height = set.height ?? 24 } = findIcon(set, name);
  const scale = size / Math.max(width, height);
  const middle = `${(width * scale) / 2} ${(height * scale) / 2}`;
  const text = colour ? body.replaceAll('currentColor', colour) : body;
  return `<g transform="translate(${x} ${y}) rotate(${turn} ${middle}) scale(${scale})">${text}</g>`;
};

/** A coloured thing, by the name of its emoji. */
export const thing = (name, x, y, size, turn = 0) => place(things, name, x, y, size, { turn });

/**
 * Measured extents by name, since each measurement has to parse a drawing. Callers get the stored
 * object itself, so changing it would change later answers.
 */
const extents = {};
/** What a thing covers of its box, in parts of it: most leave a margin, and each another one. */
export const extentOf = (name) => {
  if (!extents[name]) {
    const { body } = findIcon(things, name);
    const drawing = `<svg xmlns="http://www.w3.org/2000/svg" width="32" height="32" viewBox="0 0 32 32">${body}</svg>`;
    // The box comes in units of the 32 by 32 drawing: an x of 4 and a width of 24 become 0.125 and
    // 0.75.
    const { x, y, width, height } = new Resvg(drawing).getBBox();
    extents[name] = { left: x / 32, top: y / 32, width: width / 32, height: height / 32 };
  }
  return extents[name];
};

/** The shadow of a thing on what it lies on. */
export const silhouette = (name, x, y, size, turn = 0) =>
  `<g opacity=".14">${thing(name, x, y, size, turn).replaceAll(/fill="(?!none)[^"]+"/g, 'fill="#000"')}</g>`;

/** A sign of one colour. */
export const sign = (name, x, y, size, colour) => place(signs, name, x, y, size, { colour });

export const rect = (x, y, width, height, fill, radius = 0) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}"/>`;
export const circle = (x, y, radius, fill) => `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}"/>`;
/**
 * Here y is the middle of the ellipse, which is eight times as wide as it is high.
 */
export const shadow = (x, y, width) =>
  `<ellipse cx="${x}" cy="${y}" rx="${width / 2}" ry="${width / 16}" fill="#000" opacity=".16"/>`;

const escape = (text) => text.replaceAll('&', '&amp;');

/** Lines of text, the first baseline at y. */
export const words = (
  lines,
  x,
  y,
  size,
  fill,
  { family = 'Oswald', weight = 700, anchor = 'start', leading = 1.2, spacing = 0 } = {},
) =>
  [lines]
    .flat()
    .map(
      (line, index) =>
        `<text x="${x}" y="${y + index * size * leading}" font-family="${family}" font-weight="${weight}" font-size="${size}" fill="${fill}" text-anchor="${anchor}" letter-spacing="${spacing}">${escape(line)}</text>`,
    )
    .join('');

/** Bands of waves from y down to the foot. */
export const waves = (width, height, y, fills) =>
  fills
    .map((fill, index) => {
      // Bands start at even steps, and each runs down to the foot, so a later one covers the lower
      // part of those before. With y 300, height 600 and three fills they start at 300, 400 and
      // 500.
      const top = y + (index * (height - y)) / fills.length;
      const length = width / 6;
      const rise = width / 60;
      // Every second band is shifted by half a wave, so that crests do not stand above each other.
      const start = index % 2 ? -length / 2 : 0;
      // A quadratic curve reaches half as high as its control point, hence the doubled rise. Eight
      // waves of a sixth of the width, begun at least one wave to the left, cover the picture even
      // in shifted bands.
      const crests = Array.from({ length: 8 }, () => `q ${length / 2} ${-rise * 2} ${length} 0`).join(' ');
      return `<path d="M ${start - length} ${top} ${crests} V ${height} H ${start - length} Z" fill="${fill}"/>`;
    })
    .join('');

const house = (x, foot, width, height, wall, roof) => {
  const pane = width / 5;
  // A floor takes 2.2 panes of height. A wall 100 wide and 250 high has panes of 20 and five
  // floors: 230 / 44, rounded down. A low wall still gets one.
  const floors = Math.max(1, Math.floor((height - pane) / (pane * 2.2)));
  const windows = Array.from({ length: floors * 2 }, (_, index) => {
    // Even indexes stand on the left and odd ones on the right, both 0.9 of a pane from the edge
    // of the wall; each pair fills one floor, from the top down.
    const left = x + (index % 2 ? width - pane * 1.9 : pane * 0.9);
    const top = foot - height + pane * 0.9 + Math.floor(index / 2) * pane * 2.2;
    return rect(left, top, pane, pane * 1.4, index % 5 === 3 ? '#FFE9A8' : '#FFFFFF', pane / 2);
  });
  // The roof comes on top of `height`: it rises another 0.42 of the width and juts out by 0.06 on
  // either side.
  return (
    `<path d="M ${x - width * 0.06} ${foot - height} L ${x + width / 2} ${foot - height - width * 0.42} L ${x + width * 1.06} ${foot - height} Z" fill="${roof}"/>` +
    rect(x, foot - height, width, height, wall) +
    windows.join('')
  );
};

/** A row of narrow houses, as they stand along the quay. */
export const houses = (from, to, foot, height) => {
  const walls = ['#F7B267', '#F2836B', '#F6E0B5', '#8CC7C1', '#F4A6A0', '#FFD56B', '#A9C8E8'];
  const roofs = ['#B5523B', '#A34631', '#C0603F'];
  const heights = [0.82, 1, 0.7, 0.92, 0.76, 0.98, 0.66, 0.88];
  // With walls of at most 0.86 of `height`, a roof on this width adds about 0.14, so the tallest
  // house ends close to `height`.
  const width = height * 0.34;
  const parts = [];
  // Only whole houses are placed, with one unit of tolerance, so the row may stop short of `to`:
  // from 0 to 200 at height 100, five houses end near 173. The lists of 7, 8 and 3 entries repeat
  // together only after 168 houses.
  for (let x = from, index = 0; x + width <= to + 1; x += width * 1.02, index += 1) {
    parts.push(
      house(
        x,
        foot,
        width,
        height * heights[index % heights.length] * 0.86,
        walls[index % walls.length],
        roofs[index % roofs.length],
      ),
    );
  }
  return parts.join('');
};

/** The centre itself: a long white hall with arches of glass and a terrace on its roof. */
export const hall = (x, foot, width) => {
  const height = width * 0.36;
  const count = 5;
  const bay = width / count;
  const arches = Array.from({ length: count }, (_, index) => {
    // Margins of 0.14 on both sides of a 0.72 span centre each arch in its bay.
    const left = x + index * bay + bay * 0.14;
    const span = bay * 0.72;
    const top = foot - height * 0.62;
    return `<path d="M ${left} ${foot} V ${top} A ${span / 2} ${span / 2} 0 0 1 ${left + span} ${top} V ${foot} Z" fill="${index === 2 ? '#FFE9A8' : '#8FD0DA'}"/>`;
  });
  const trees = [0.12, 0.3, 0.7, 0.88].map((part) =>
    circle(x + width * part, foot - height - width * 0.025, width * 0.032, colours.leaf),
  );
  // Trees come first so that the roof slab hides their lower edge; the wall then covers the lower
  // half of the slab, except where it juts out.
  return (
    trees.join('') +
    rect(x - width * 0.02, foot - height, width * 1.04, height * 0.12, '#FFFFFF', height * 0.04) +
    rect(x, foot - height * 0.94, width, height * 0.94, '#F3F6F6') +
    arches.join('')
  );
};

/**
 * The deck lies at y: the hull hangs 0.22 of the size below it and the sails reach 0.86 above.
 */
export const boat = (x, y, size, sail = colours.coral) =>
  `<path d="M ${x} ${y} L ${x + size} ${y} L ${x + size * 0.8} ${y + size * 0.22} H ${x + size * 0.18} Z" fill="#FFFFFF"/>` +
  `<path d="M ${x + size * 0.47} ${y - size * 0.06} V ${y - size * 0.86} L ${x + size * 0.08} ${y - size * 0.06} Z" fill="${sail}"/>` +
  `<path d="M ${x + size * 0.54} ${y - size * 0.06} V ${y - size * 0.7} L ${x + size * 0.9} ${y - size * 0.06} Z" fill="#FFFFFF" opacity=".9"/>`;

/**
 * Remainders scatter the stars in a fixed pattern: star 2 lies at about 0.1 of the width and 0.48
 * of the height. Every third one is larger.
 */
export const stars = (width, height, count, fill = '#FFFFFF') =>
  Array.from({ length: count }, (_, index) =>
    circle(
      (index * 0.618 * width * 1.7) % width,
      (index * index * 0.37 * height) % height,
      width / (index % 3 ? 420 : 260),
      fill,
    ),
  ).join('');

/** Things side by side on a table, before a large disc. Each: [name, size, turn?, lift?], sizes as parts of the height. */
export const stillLife = (width, height, { ground, disc, table, items, from = 0, to = 1, line = 0.8 }) => {
  const left = width * from;
  const room = width * (to - from);
  const total = items.reduce((sum, [, size]) => sum + size * height, 0);
  // Equal gaps stand between the things and at both ends: two things of 200 in a room of 1000 get
  // gaps of 200 and start at 200 and 600. If they need more than the room, the gap turns negative
  // and they overlap.
  const gap = (room - total) / (items.length + 1);
  let x = left + gap;
  const standing = items.map(([name, size, turn = 0, lift = 0]) => {
    const side = size * height;
    // A lifted thing has no shadow, as it does not touch the table. The others sink 0.03 of their
    // size below the line, which makes up for some margin in the icon's box.
    const part =
      (lift ? '' : shadow(x + side / 2, height * line + side * 0.02, side * 0.9)) +
      thing(name, x, height * (line - lift) - side * 0.97, side, turn);
    x += side + gap;
    return part;
  });
  // The table's edge lies a little above the line, so things stand on its surface and not on its
  // rim.
  return (
    rect(0, 0, width, height, ground) +
    circle(left + room / 2, height * 0.52, Math.min(height * 0.46, room * 0.48), disc) +
    rect(0, height * (line - 0.04), width, height, table) +
    standing.join('')
  );
};
