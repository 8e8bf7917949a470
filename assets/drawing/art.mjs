/*
 * Builds pictures as SVG text and turns them into pixels. The drawing functions return fragments
 * that callers join into one string, where later fragments cover earlier ones; svg wraps the
 * result into a document and draw renders it. Emoji and icons come from glyph, which keeps the
 * loaded collections and a running number for the whole process, so that ids from different
 * pictures do not clash. Larger objects are composed of the small shapes around an origin of their
 * own, often with the foot at zero and negative heights above it, and group then moves, turns and
 * scales them as one.
 */
import { createRequire } from 'node:module';
import path from 'node:path';

import { Resvg } from '@resvg/resvg-js';

/**
 * Modules of this kind have no require of their own. It reads the JSON of a collection at once, so
 * glyph can answer without a promise.
 */
const require = createRequire(import.meta.url);

/**
 * Collections by their short name, filled by glyph when one is first asked for.
 */
const collections = {};

/** Father Christmas stands on coloured grounds, where the set's grey beard looks like a shadow. */
const whiter = { 'santa-claus': { '#d3d3d3': '#ffffff', '#e6e6e6': '#ededf2' } };

/** SVG text of one picture of an icon collection, with its own ids so that several fit into one drawing. */
export const glyph = (collection, name) => {
  // The size of a picture itself goes before that of its collection, and 16 is used when neither
  // gives one.
  const {
    icons,
    aliases = {},
    width = 16,
    height = 16,
  } = (collections[collection] ??= require(`@iconify-json/${collection}/icons.json`));
  // An alias is followed one step, to the picture that it names as its parent.
  const icon = icons[name] ?? icons[aliases[name]?.parent];
  // A missing picture is no error here, because callers try several names in turn; those that need
  // one throw by themselves.
  if (!icon) {
    return undefined;
  }
  // The number is kept on the function and grows with each picture found, also when the same one
  // is drawn twice, since two copies in one drawing would otherwise share their ids.
  glyph.used = (glyph.used ?? 0) + 1;
  // Colours are exchanged for the names listed in whiter; other pictures pass through unchanged.
  const drawn = Object.entries(whiter[name] ?? {}).reduce(
    (text, [before, after]) => text.replaceAll(before, after),
    icon.body,
  );
  const ids = [...icon.body.matchAll(/id="([^"]+)"/g)].map(([, id]) => id);
  // In the third picture the id "a" becomes "a_3" and a reference "#a)" becomes "#a_3)". The
  // closing quote or bracket belongs to the search, so that "a" does not change the beginning of
  // "ab".
  const body = ids.reduce(
    (text, id) => text.replaceAll(`"${id}"`, `"${id}_${glyph.used}"`).replaceAll(`#${id})`, `#${id}_${glyph.used})`),
    drawn,
  );
  return { body, width: icon.width ?? width, height: icon.height ?? height };
};

/**
 * The view box can differ from the size, which lets a caller cut a part out of a drawing or leave
 * room around it.
 */
export const svg = (width, height, content, viewBox = `0 0 ${width} ${height}`) =>
  `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="${width}" height="${height}" viewBox="${viewBox}">${content}</svg>`;

/**
 * The width is given in pixels and the height follows from the proportions: a drawing of 150 by
 * 280 at width 300 becomes 560 high. System fonts stay out so that text looks the same on each
 * computer; words can therefore use just the fonts loaded here.
 */
export const draw = (drawing, width) =>
  new Resvg(drawing, {
    fitTo: { mode: 'width', value: width },
    font: {
      loadSystemFonts: false,
      fontFiles: ['Lato-Bold', 'Lato-Black', 'Oswald-Bold'].map((name) =>
        path.join(import.meta.dirname, '..', 'fonts', `${name}.ttf`),
      ),
    },
  }).render();

/** The palette of the illustrations, in the app's own colours. */
export const colour = {
  ink: '#171717',
  white: '#FFFFFF',
  grey: '#E5E5E5',
  greyDark: '#A3A3A3',
  yellow: '#FFE000',
  yellowLight: '#FFF4A6',
  yellowPale: '#FFFCE5',
  blue: '#0CD7F2',
  bluePale: '#E7FBFE',
  blueLight: '#BDF1F9',
  green: '#22D223',
  greenLight: '#D3FAD3',
  pink: '#FF3955',
  pinkLight: '#FCD6DF',
  pinkPale: '#FEF5F7',
  violet: '#4D4B93',
  violetLight: '#DCDBF3',
  brown: '#773315',
};

/** A colour picture of the emoji set, centred at a point. */
export const emoji = (name, x, y, size, { turn = 0, flip = false, opacity = 1 } = {}) => {
  // Size is the width that the picture gets; its height follows in proportion.
  const picture = glyph('fluent-emoji-flat', name);
  if (!picture) {
    throw new Error(`No emoji ${name}`);
  }
  const scale = size / picture.width;
  // The transforms work from right to left: the centre of the picture moves to the origin, is
  // scaled, turned and then put at its place. So it turns about its own middle, and the negative
  // scale of flip mirrors it there without shifting it.
  return `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${flip ? -scale : scale} ${scale}) translate(${-picture.width / 2} ${-picture.height / 2})" opacity="${opacity}">${picture.body}</g>`;
};

/** A one-colour icon, centred at a point. */
export const icon = (name, x, y, size, fill = colour.ink, turn = 0) => {
  // The rounded form is preferred, and the plain name serves where the set has no such form.
  const picture = glyph('material-symbols', `${name}-rounded`) ?? glyph('material-symbols', name);
  if (!picture) {
    throw new Error(`No icon ${name}`);
  }
  const scale = size / picture.width;
  // The icons of this set paint in the current colour, so the colour attribute of the group is
  // what tints them.
  return `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale}) translate(${-picture.width / 2} ${-picture.height / 2})" color="${fill}">${picture.body}</g>`;
};

/** A soft closed shape around a point; the seed decides its form. */
export const blob = (x, y, radius, fill, seed = 1, stretch = 1) => {
  // Seven points around the centre are joined by as many curves. No chance is involved: the same
  // seed gives the same form in each run.
  const count = 7;
  const points = Array.from({ length: count }, (_, index) => {
    const angle = (index / count) * 2 * Math.PI + seed;
    // The distance varies by up to 9 per cent, so a radius of 100 gives points between 91 and 109
    // away. The stretch below widens the shape sideways and leaves its height alone.
    const reach = radius * (1 + 0.09 * Math.sin(seed * 7.3 + index * 2.4));
    return [x + reach * stretch * Math.cos(angle), y + reach * Math.sin(angle)];
  });
  // Wraps around the ring: -1 gives the last point, 7 the first and 8 the second, as the curves
  // near the seam need neighbours from the other side.
  const at = (index) => points[(index + count) % count];
  const curves = points.map((point, index) => {
    const [before, next, after] = [at(index - 1), at(index + 1), at(index + 2)];
    // Each handle runs parallel to the line between the two neighbours of its point, so curves
    // meet without a corner. The usual divisor for such a curve is 6; the smaller 5.2 makes the
    // handles longer and the shape fuller.
    const first = point.map((value, axis) => value + (next[axis] - before[axis]) / 5.2);
    const second = next.map((value, axis) => value - (after[axis] - point[axis]) / 5.2);
    return `C${[first, second, next]
      .flat()
      .map((value) => value.toFixed(1))
      .join(' ')}`;
  });
  // The last curve ends on the first point, so closing the path adds no straight edge.
  return `<path d="M${points[0].map((value) => value.toFixed(1)).join(' ')}${curves.join('')}Z" fill="${fill}"/>`;
};

export const disc = (x, y, radius, fill, opacity = 1) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}" opacity="${opacity}"/>`;

/**
 * Whatever is in "more" goes into the tag as it stands, for attributes such as a stroke; with the
 * fill "none" that leaves an outline.
 */
export const box = (x, y, width, height, radius, fill, more = '') =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}" ${more}/>`;

/**
 * A flat shadow for things to stand on: its height is 0.11 of its width, so a half width of 100
 * gives 11 above and below the centre.
 */
export const ground = (x, y, halfWidth, opacity = 0.12) =>
  `<ellipse cx="${x}" cy="${y}" rx="${halfWidth}" ry="${halfWidth * 0.11}" fill="${colour.ink}" opacity="${opacity}"/>`;

/**
 * Takes path data, not points. The round ends reach half the width beyond the path, and they turn
 * very short dashes into dots, as on the tear line of ticket.
 */
export const line = (d, stroke, width, more = '') =>
  `<path d="${d}" fill="none" stroke="${stroke}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${more}/>`;

/**
 * The content is scaled and turned about its own origin before it is moved, so x and y say where
 * that origin ends up, whatever the scale.
 */
export const group = (content, x = 0, y = 0, turn = 0, scale = 1) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale})">${content}</g>`;

/** Small four-pointed stars and dots that hold a scene together: [x, y, size, colour]. */
export const sparkles = (...list) =>
  list
    .map(([x, y, size, fill]) =>
      size < 9
        ? disc(x, y, size, fill)
        : `<path transform="translate(${x} ${y}) scale(${size / 10})" fill="${fill}" d="M0-10C1-3 3-1 10 0 3 1 1 3 0 10-1 3-3 1-10 0-3-1-1-3 0-10Z"/>`,
    )
    .join('');

/**
 * The font is a family of one word followed by its weight: "Lato Black" becomes Lato at 900, and
 * an ending other than Black means 700. The height y is that of the baseline, not of the middle.
 * Text goes in as markup, so an ampersand or a less-than sign must arrive escaped.
 */
export const words = (text, x, y, size, fill, { font = 'Lato Black', anchor = 'middle', spacing = 0 } = {}) =>
  `<text x="${x}" y="${y}" font-family="${font.split(' ')[0]}" font-weight="${font.endsWith('Black') ? 900 : 700}" font-size="${size}" text-anchor="${anchor}" letter-spacing="${spacing}" fill="${fill}">${text}</text>`;

/** A phone around its origin, 150 by 280, with what its screen shows. */
export const phone = (x, y, { screen = colour.white, turn = 0, scale = 1, content = '' } = {}) =>
  group(
    box(-75, -140, 150, 280, 24, colour.ink) +
      box(-66, -131, 132, 262, 17, screen) +
      box(-20, -124, 40, 8, 4, colour.ink) +
      content,
    x,
    y,
    turn,
    scale,
  );

/** A code to scan, around its origin. */
export const code = (x, y, size, fill = colour.ink) => {
  // The code is a grid of 11 by 11 cells with a large square in three of its corners.
  const cell = size / 11;
  // A square of 4 cells with a hole of 2.2 and a core of 1.2: the frame is 0.9 thick (0.9 + 2.2 +
  // 0.9) and the core starts at 1.4 (1.4 + 1.2 + 1.4). The even-odd rule is what leaves the hole
  // open.
  const corner = (column, row) =>
    `<path fill-rule="evenodd" fill="${fill}" d="M${column * cell} ${row * cell}h${4 * cell}v${4 * cell}h${-4 * cell}Zm${cell * 0.9} ${cell * 0.9}v${2.2 * cell}h${2.2 * cell}v${-2.2 * cell}Z"/>${box((column + 1.4) * cell, (row + 1.4) * cell, 1.2 * cell, 1.2 * cell, 0, fill)}`;
  // A fixed pattern that carries no content. The places of the three large squares, 4 by 4 cells
  // each, have to stay empty, or cells would fill their holes.
  const rows = [
    '.....#.....',
    '.....##....',
    '....#......',
    '.....#.....',
    '.#..##..#.#',
    '#.##..#.##.',
    '..#..#.##.#',
    '.....##..#.',
    '......#.##.',
    '.....#.##.#',
    '.....##.#..',
  ];
  // Cells are 2 per cent larger than the grid, so that neighbours overlap and no fine gaps show
  // between them.
  const cells = rows.flatMap((row, y2) =>
    [...row].map((mark, x2) => (mark === '#' ? box(x2 * cell, y2 * cell, cell * 1.02, cell * 1.02, 0, fill) : '')),
  );
  // The parts are laid out from the upper left corner; moving them by half the size puts the
  // centre at the given place.
  return group(corner(0, 0) + corner(7, 0) + corner(0, 7) + cells.join(''), x - size / 2, y - size / 2);
};

/** A place mark whose point stands at the given place. */
export const pin = (x, y, size, fill = colour.pink, content = disc(0, -64, 15, colour.white)) =>
  group(
    `<path fill="${fill}" d="M0 0C-30-34-44-46-44-66a44 44 0 0 1 88 0C44-46 30-34 0 0Z"/>${content}`,
    x,
    y,
    0,
    size / 110,
  );

/** A round badge with an icon. */
export const badge = (name, x, y, radius, fill, ink = colour.white) =>
  disc(x, y, radius + 6, colour.white) + disc(x, y, radius, fill) + icon(name, x, y, radius * 1.3, ink);

/** A parking sign on its pole; the foot stands at the given place. */
export const parkingSign = (x, y, height = 220) =>
  group(
    box(-5, -height, 10, height, 5, colour.greyDark) +
      box(-42, -height - 30, 84, 84, 16, '#0A7AFF') +
      box(-36, -height - 24, 72, 72, 11, 'none', 'stroke="#fff" stroke-width="3"') +
      words('P', 0, -height + 32, 58, colour.white),
    x,
    y,
  );

/** A gate bar on its post; the foot stands at the given place. */
export const gate = (x, y, { open = false, length = 250, scale = 1 } = {}) =>
  group(
    group(
      box(-10, -10, length, 20, 10, colour.white, `stroke="${colour.ink}" stroke-width="4"`) +
        Array.from(
          { length: Math.floor((length - 40) / 56) },
          (_, index) => `<path fill="${colour.pink}" d="M${30 + index * 56}-8h26l-12 16h-26Z"/>`,
        ).join(''),
      0,
      -104,
      open ? -62 : 0,
    ) +
      box(-24, -130, 48, 130, 12, colour.ink) +
      disc(0, -104, 12, open ? colour.green : colour.pink) +
      box(-34, -10, 68, 12, 6, colour.greyDark),
    x,
    y,
    0,
    scale,
  );

/** A stroller facing left; the wheels stand at the given place. */
export const stroller = (x, y, scale = 1, hood = colour.pink, body = colour.ink) =>
  group(
    line('M108-206 L150-232 h22', colour.ink, 11) +
      line('M-62-76 L46-22 M52-84 L-46-22', colour.greyDark, 9) +
      `<path fill="${body}" d="M-112-150H112c0 50-30 84-78 84H-26c-50 0-86-34-86-84Z"/>` +
      `<path fill="${hood}" d="M-8-160V-270c-62 0-104 46-104 110Z"/>` +
      `<path fill="${colour.white}" opacity=".25" d="M-8-160V-270c-26 12-42 58-42 110Z"/>` +
      line('M112-152L108-206', colour.ink, 11) +
      [-58, 58]
        .map((at) => disc(at, -24, 27, colour.ink) + disc(at, -24, 15, colour.grey) + disc(at, -24, 5, colour.ink))
        .join(''),
    x,
    y,
    0,
    scale,
  );

/** The same of few parts that do not touch, for places that draw it in one colour. */
export const plainStroller = (x, y, scale = 1) =>
  group(
    `<path fill="${colour.ink}" d="M-104-128H92c0 46-30 74-72 74H-32c-42 0-72-28-72-74Z"/>` +
      `<path fill="${colour.pink}" d="M-2-140V-240a102 102 0 0 0-102 100Z"/>` +
      line('M106-140L124-186h26', colour.ink, 14) +
      [-52, 40]
        .map(
          (at) =>
            `<path fill="${colour.ink}" fill-rule="evenodd" d="M${at - 21}-21a21 21 0 1 1 42 0 21 21 0 1 1-42 0Zm13 0a8 8 0 1 0 16 0 8 8 0 1 0-16 0Z"/>`,
        )
        .join(''),
    x,
    y,
    0,
    scale,
  );

/** A small quiet room for one person, its glass door to the right; the floor stands at the given place. */
export const pod = (x, y, scale = 1, { person = 'technologist', isOpen = false } = {}) =>
  group(
    box(-132, -300, 264, 26, 10, colour.ink) +
      box(-120, -276, 240, 262, 0, colour.violet) +
      box(-104, -268, 150, 250, 4, colour.yellowLight) +
      [-80, -55, -30, -5, 20].map((at) => box(at, -268, 3, 250, 0, colour.yellow, 'opacity=".55"')).join('') +
      box(-40, -274, 22, 34, 0, colour.ink) +
      `<path fill="${colour.yellow}" d="M-60-222a31 22 0 0 1 62 0Z"/>` +
      emoji(person, -29, -122, 134) +
      box(-104, -64, 150, 14, 0, '#B07443') +
      box(-104, -50, 150, 32, 0, '#C98B5A') +
      (isOpen
        ? `<path fill="${colour.blueLight}" stroke="${colour.ink}" stroke-width="7" stroke-linejoin="round" d="M50-266l76 22v246l-76-20Z"/>` +
          box(108, -136, 8, 34, 4, colour.ink)
        : box(50, -266, 62, 246, 4, colour.blueLight, `stroke="${colour.ink}" stroke-width="7"`) +
          `<path fill="#fff" opacity=".6" d="M92-262h14L70-120H56Z"/>` +
          box(60, -146, 8, 34, 4, colour.ink)) +
      box(-132, -18, 264, 18, 6, colour.ink),
    x,
    y,
    0,
    scale,
  );

/** A desk with a computer; its legs stand at the given place. */
export const desk = (x, y, scale = 1) =>
  group(
    box(-150, -108, 300, 18, 8, '#C98B5A') +
      box(-134, -92, 14, 92, 4, '#8A5A36') +
      box(120, -92, 14, 92, 4, '#8A5A36') +
      emoji('laptop', -10, -158, 130) +
      emoji('hot-beverage', 100, -134, 58) +
      emoji('potted-plant', -112, -150, 84),
    x,
    y,
    0,
    scale,
  );

/** A payment or member card around its origin, 300 by 188. */
export const card = (x, y, { fill = colour.ink, turn = 0, scale = 1, content = '' } = {}) =>
  group(box(-150, -94, 300, 188, 20, fill) + content, x, y, turn, scale);

/** A till receipt around its origin, 150 by 230. */
export const receipt = (x, y, { turn = 0, scale = 1, accent = colour.pink } = {}) =>
  group(
    `<path fill="${colour.white}" stroke="${colour.grey}" stroke-width="3" d="M-75-115H75V106l-15 12-15-12-15 12-15-12-15 12-15-12-15 12-15-12-15 12-15-12Z"/>` +
      box(-50, -92, 100, 14, 7, accent) +
      [-58, -34, -10, 14]
        .map((at, index) => box(-50, at, 58 - index * 6, 9, 4, colour.greyDark) + box(26, at, 24, 9, 4, colour.grey))
        .join('') +
      box(-50, 46, 100, 4, 2, colour.ink) +
      box(-50, 62, 40, 14, 5, colour.ink) +
      box(14, 62, 36, 14, 5, accent),
    x,
    y,
    turn,
    scale,
  );

/** A voucher around its origin, 260 by 120. */
export const ticket = (x, y, { fill = colour.pink, turn = 0, scale = 1, sign = '%' } = {}) =>
  group(
    `<path fill="${fill}" d="M-112-60H112a18 18 0 0 1 18 18v24a18 18 0 0 0 0 36v24a18 18 0 0 1-18 18H-112a18 18 0 0 1-18-18V18a18 18 0 0 0 0-36v-24a18 18 0 0 1 18-18Z"/>` +
      line('M44-44V44', colour.white, 5, 'stroke-dasharray="1 13"') +
      words(sign, -42, 26, 72, colour.white) +
      icon('star', 88, 0, 46, colour.white),
    x,
    y,
    turn,
    scale,
  );
