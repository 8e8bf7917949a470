/*
 * Composes SVG markup for whole pictures from named things and a set of colours. The scenes take
 * the same arguments, width, height, look and things, so a caller can swap one for another; poster
 * and shopFront need more. Measures are shares of the width and height, which lets a scene fit
 * different formats. What comes later in the returned string lies on top. Things are placed by
 * their visible extent through stand, lay and row. The one shared state is the counter behind the
 * ids of the cuts.
 */
import { circle, colours as c, extentOf, rect, silhouette, stars, thing, waves, words } from './shapes.mjs';

/**
 * Scenes to put things into, each in any of the looks: a picture is a scene, a look and one to four things.
 * A thing is named as in the emoji set; the first one is the picture's subject.
 */

export const looks = {
  blue: { ground: '#9AD4DE', disc: c.foam, table: c.river, accent: c.sun },
  orange: { ground: '#F9A98F', disc: c.blush, table: '#A8452E', accent: '#FFF7E0' },
  green: { ground: '#8FCBA8', disc: c.mint, table: c.leaf, accent: c.sun },
  pink: { ground: '#EFA3B5', disc: c.petal, table: '#8C3049', accent: '#FFE3A3' },
  yellow: { ground: c.sun, disc: c.cream, table: '#B5762A', accent: c.coral },
  violet: { ground: '#B7B4E6', disc: '#E9E8FA', table: '#4D4B93', accent: '#FFD56B' },
  sand: { ground: c.sand, disc: '#FBF4E6', table: c.wood, accent: c.coral },
  sea: { ground: '#5FB3AE', disc: '#D3F0EC', table: '#1F5E63', accent: '#FFD9CF' },
  dark: { ground: c.night, disc: '#3E4F8A', table: '#182040', accent: c.sun },
};

/** Ids within a drawing must differ, or two pictures on one page would share their cuts. */
let cuts = 0;
/**
 * The shape is markup for inside the clipPath, not path data. The counter runs on through the
 * whole process, so the ids depend on how many cuts came before.
 */
const inside = (shape, body) => {
  cuts += 1;
  return `<clipPath id="cut${cuts}">${shape}</clipPath><g clip-path="url(#cut${cuts})">${body}</g>`;
};

/**
 * The last argument is put in as it is and has to be whole attributes, such as opacity=".45".
 */
const path = (d, fill, more = '') => `<path d="${d}" fill="${fill}" ${more}/>`;
const spot = (x, y, size, fill = '#000', opacity = 0.16) =>
  `<ellipse cx="${x}" cy="${y}" rx="${size * 0.42}" ry="${size * 0.055}" fill="${fill}" opacity="${opacity}"/>`;

/** A thing that stands at the given place, with its shadow. Low and wide things are drawn larger. */
const stand = (name, x, foot, space) => {
  // The extent is in shares of the thing's square, margins left out. The size makes the longer
  // visible side fill the space, but never passes 1.2 times the space, so small drawings are not
  // blown up. With space 100, foot 300, top 0.25, width 1 and height 0.5, the size is 100 and y is
  // 300 + 2 - 75 = 227; the thing ends at 302, slightly over its shadow.
  const { left, top, width, height } = extentOf(name);
  const size = Math.min(space / Math.max(width, height), space * 1.2);
  return (
    spot(x, foot, size * width) +
    thing(name, x - size * (left + width / 2), foot + space * 0.02 - size * (top + height), size)
  );
};
/** A thing that lies around the given place. */
const lay = (name, x, y, space, turn = 0) => {
  const { left, top, width, height } = extentOf(name);
  const size = Math.min(space / Math.max(width, height), space * 1.2);
  // Puts the middle of the visible part, not of the square, on the given place. The silhouette
  // goes first with the same turn, a little to the right and below, and so shows as a shadow.
  const [from, down] = [x - size * (left + width / 2), y - size * (top + height / 2)];
  return silhouette(name, from + size * 0.035, down + size * 0.05, size, turn) + thing(name, from, down, size, turn);
};

/** Side by side on one line, the subject largest and in the middle. */
const row = (things, centre, foot, size, { spread = 0.86, smaller = 0.72 } = {}) => {
  const [first, ...others] = things;
  // Two things would hang to the left, as the second stands at -1, so the pair moves right. With
  // size 100 and spread 0.86 around 500 they stand at 536.12 and 450.12.
  const middle = centre + (things.length === 2 ? size * spread * 0.42 : 0);
  // Four side places allow five things in all; a sixth would get no number for its place. The
  // outer two shrink by a further 0.8. Reversing paints them before the inner ones, and the
  // subject comes last, on top.
  const places = [-1, 1, -1.85, 1.85];
  return (
    others
      .map((name, index) =>
        stand(name, middle + places[index] * size * spread, foot, size * smaller * (index > 1 ? 0.8 : 1)),
      )
      .reverse()
      .join('') + stand(first, middle, foot, size)
  );
};

/**
 * Gives path data only, for use as a fill or as a cut. The round top has a radius of half the
 * width and counts towards the height, so the height must be at least that half. For width 40,
 * height 60 and foot 100 the sides end at 60 and the top at 40.
 */
const arch = (x, foot, width, height) =>
  `M ${x} ${foot} V ${foot - height + width / 2} A ${width / 2} ${width / 2} 0 0 1 ${x + width} ${foot - height + width / 2} V ${foot} Z`;

/**
 * The control point of the string lies 0.12 of the width down, so its middle sags by 0.06, and the
 * sine hangs the flags at about the same depth. At width 1100 a flag is 62.5 wide and 71.875 long
 * in its slot of 100.
 */
const bunting = (width, y, fills) => {
  const count = 11;
  const at = (share) => y + Math.sin(share * Math.PI) * width * 0.06;
  const flags = Array.from({ length: count }, (_, index) => {
    const share = (index + 0.5) / count;
    const side = width / count / 3.2;
    return path(
      `M ${share * width - side} ${at(share)} h ${side * 2} l ${-side} ${side * 2.3} Z`,
      fills[index % fills.length],
    );
  });
  return (
    `<path d="M 0 ${y} Q ${width / 2} ${y + width * 0.12} ${width} ${y}" fill="none" stroke="#FFFFFF" stroke-width="${width / 240}"/>` +
    flags.join('')
  );
};

const paper = (width, height, fills, seed = 0) =>
  Array.from({ length: 26 }, (_, index) => {
    // The remainders after 1 scatter the pieces without chance, so the same input gives the same
    // picture. For index 1 and seed 0, 0.37 + 0.7548777 leaves 0.1248777 of the width. The seed
    // shifts only the x.
    const x = ((0.37 + seed * 0.13 + index * 0.7548777) % 1) * width;
    const y = ((0.21 + index * 0.5698403) % 1) * height;
    const size = width / 60;
    return index % 3
      ? `<rect x="${x}" y="${y}" width="${size * 1.5}" height="${size * 0.7}" rx="${size * 0.3}" fill="${fills[index % fills.length]}" transform="rotate(${(index * 47) % 180} ${x} ${y})"/>`
      : circle(x, y, size * 0.42, fills[index % fills.length]);
  }).join('');

export const scenes = {
  /** On a table before a large disc. */
  table: (width, height, { ground, disc, table }, things) => {
    // Capping by the height keeps things from outgrowing a wide picture: 960 by 578 gives 867, and
    // a thing alone gets 0.48 of that, about 416.
    const unit = Math.min(width, height * 1.5);
    return (
      rect(0, 0, width, height, ground) +
      circle(width / 2, height * 0.5, unit * 0.31, disc) +
      rect(0, height * 0.77, width, height * 0.23, table) +
      row(things, width / 2, height * 0.83, unit * (things.length > 1 ? 0.34 : 0.48), { spread: 1, smaller: 0.8 })
    );
  },

  /** Before a window with a view of the river. */
  window: (width, height, { ground, disc, table, accent }, things) => {
    const unit = Math.min(width, height * 1.5);
    const [span, sill] = [unit * 0.56, height * 0.78];
    const left = (width - span) / 2;
    // The height must not fall below half the span, or the arch would break. At 960 by 578 it is
    // 393.04 for a span of 485.52.
    const tall = Math.min(height * 0.68, span * 1.15);
    const line = sill - tall * 0.34;
    // The larger white arch shows as a frame around the cut view. The waves are drawn from x 0 and
    // so need the shift to the window's left edge. The sill covers the lower end of the frame.
    return (
      rect(0, 0, width, height, ground) +
      path(arch(left - unit * 0.022, sill, span + unit * 0.044, tall + unit * 0.022), '#FFFFFF') +
      inside(
        `<path d="${arch(left, sill, span, tall)}"/>`,
        rect(left, sill - tall, span, tall, disc) +
          circle(left + span * 0.74, line - tall * 0.2, tall * 0.12, accent) +
          path(
            `M ${left} ${line} q ${span * 0.25} ${-tall * 0.2} ${span * 0.5} ${-tall * 0.06} t ${span * 0.5} ${-tall * 0.05} V ${line} Z`,
            ground,
          ) +
          `<g transform="translate(${left} 0)">${waves(span, sill, line, [c.water, c.river])}</g>`,
      ) +
      rect(0, sill, width, height - sill, table) +
      rect(0, sill, width, height * 0.025, '#FFFFFF') +
      row(things, width / 2, sill + height * 0.085, unit * 0.3, { spread: 0.98, smaller: 0.8 })
    );
  },

  /** Seen from above, laid out on two colours. */
  flat: (width, height, { ground, disc, accent }, things) => {
    const unit = Math.min(width, height * 1.35);
    // Each place holds x, y, the size and the turn. The cut to the number of things keeps lay from
    // getting an undefined name; things after the fourth are left out.
    const places = [
      [0.5, 0.5, 0.44, -8],
      [0.19, 0.34, 0.27, -18],
      [0.82, 0.66, 0.27, 16],
      [0.79, 0.22, 0.2, 24],
    ].slice(0, things.length);
    const laid = places.map(([x, y, part, turn], index) => {
      return lay(things[index], width * x, height * y, part * unit * (things.length === 1 ? 1.25 : 1), turn);
    });
    return (
      rect(0, 0, width, height, disc) +
      path(`M 0 0 H ${width * 0.62} L ${width * 0.34} ${height} H 0 Z`, ground) +
      circle(width * 0.1, height * 0.86, unit * 0.07, accent) +
      circle(width * 0.93, height * 0.1, unit * 0.045, accent) +
      laid.join('')
    );
  },

  /** On blocks of different height, as in a shop window. */
  podium: (width, height, { ground, disc, table, accent }, things) => {
    const unit = Math.min(width, height * 1.35);
    const foot = height * 0.86;
    // A block reaches down to the edge of the picture, so its height is set by its top alone.
    const block = (x, top, span, fill) =>
      rect(x - span / 2, top, span, height - top, fill) +
      `<ellipse cx="${x}" cy="${top}" rx="${span / 2}" ry="${span * 0.13}" fill="#FFFFFF" opacity=".35"/>`;
    // Each place holds x, the top of the block, the size of the thing and the width of the block.
    // At height 500 the tops lie at 370, 430 and 410, the subject highest.
    const places = [
      [0.5, foot - height * 0.12, 0.4, 0.44],
      [0.2, foot, 0.26, 0.3],
      [0.8, foot - height * 0.04, 0.26, 0.3],
    ];
    return (
      rect(0, 0, width, height, ground) +
      path(arch(width * 0.5 - unit * 0.3, height, unit * 0.6, height * 0.92), disc) +
      circle(width * 0.86, height * 0.2, unit * 0.075, accent) +
      things
        .slice(0, 3)
        .map((name, index) => {
          // The index travels along with the markup for the sort below, which paints the subject's
          // block last, over its neighbours.
          const [x, top, size, span] = places[index];
          return [
            index,
            block(width * x, top, unit * span, table) + stand(name, width * x, top + unit * 0.012, unit * size),
          ];
        })
        .sort(([first], [second]) => second - first)
        .map(([, body]) => body)
        .join('')
    );
  },

  /** Rays around the subject. */
  rays: (width, height, { ground, disc, accent }, things) => {
    // Width plus height is longer than the way from the centre to a corner, so the rays run past
    // each edge.
    const [x, y, reach] = [width / 2, height / 2, width + height];
    const count = 14;
    // A ray fills half of its step: about 12.9 of 25.7 degrees, with a gap as wide.
    const beams = Array.from({ length: count }, (_, index) => {
      const [from, to] = [index, index + 0.5].map((step) => (step / count) * 2 * Math.PI);
      return path(
        `M ${x} ${y} L ${x + Math.cos(from) * reach} ${y + Math.sin(from) * reach} L ${x + Math.cos(to) * reach} ${y + Math.sin(to) * reach} Z`,
        disc,
        'opacity=".45"',
      );
    });
    const unit = Math.min(width, height);
    const [first, ...others] = things;
    const places = [
      [-0.48, 0.18],
      [0.48, 0.16],
      [0.42, -0.26],
    ];
    return (
      rect(0, 0, width, height, ground) +
      beams.join('') +
      circle(x, y, unit * 0.38, disc) +
      paper(width, height, [accent, '#FFFFFF'], things.length) +
      others
        .map((name, index) => {
          const size = unit * (width > height ? 0.32 : 0.26);
          // Dividing by 0.48 makes the outermost place land on the smaller of two limits: 0.62 of
          // the unit, or the edge less 0.53 of the thing. At 960 by 578 these are 358.36 and about
          // 381.97, so the things stand 358.36 from the centre. With three places, four things are
          // the most.
          const across = Math.min(width / 2 - size * 0.53, unit * 0.62) / 0.48;
          return lay(name, x + places[index][0] * across, y + places[index][1] * unit, size, index % 2 ? 10 : -10);
        })
        .join('') +
      lay(first, x, y, unit * 0.54)
    );
  },

  /** Out on the lawn, under small flags. */
  garden: (width, height, { ground, disc, table, accent }, things) => {
    const unit = Math.min(width, height * 1.5);
    const line = height * 0.66;
    // The green look already has #8FCBA8 as its hills, so its lawn takes a darker green to stand
    // out. The look is known by its table, since a scene gets colours and no name.
    const grass = table === looks.green.table ? '#5FA97F' : '#8FCBA8';
    return (
      rect(0, 0, width, height, disc) +
      circle(width * 0.16, height * 0.3, unit * 0.06, accent) +
      path(
        `M 0 ${line} Q ${width * 0.25} ${line - height * 0.22} ${width * 0.55} ${line - height * 0.04} T ${width} ${line - height * 0.1} V ${height} H 0 Z`,
        ground,
      ) +
      thing('deciduous-tree', width * 0.03, line - unit * 0.22, unit * 0.26) +
      thing('deciduous-tree', width * 0.8, line - unit * 0.25, unit * 0.22) +
      path(
        `M 0 ${line + height * 0.05} Q ${width * 0.5} ${line - height * 0.07} ${width} ${line + height * 0.05} V ${height} H 0 Z`,
        grass,
      ) +
      bunting(width, height * 0.06, [accent, '#FFFFFF', table]) +
      row(things, width / 2, height * 0.9, unit * 0.34, { spread: 0.92, smaller: 0.78 })
    );
  },

  /** On a stage at night. */
  stage: (width, height, { table }, things) => {
    // Light has its own warm colour here; of the look, just the table is used.
    const accent = '#FFE3A3';
    const unit = Math.min(width, height * 1.5);
    const beam = (from, to) =>
      path(
        `M ${width * from} ${-height * 0.04} L ${width * to - unit * 0.17} ${height * 0.84} H ${width * to + unit * 0.17} Z`,
        accent,
        'opacity=".2"',
      );
    const lights = Array.from({ length: 9 }, (_, index) =>
      circle(
        width * ((index + 0.5) / 9),
        height * (0.1 + 0.05 * Math.sin(((index + 0.5) / 9) * Math.PI)),
        unit * 0.011,
        index % 2 ? accent : '#FFFFFF',
      ),
    );
    // The dark look's table would hardly show against the night, so its floor turns lighter. The
    // replace adds an opacity to the strip and relies on the markup of rect ending in a closed
    // tag.
    return (
      rect(0, 0, width, height, c.night) +
      stars(width, height * 0.5, 30) +
      beam(0.12, 0.36) +
      beam(0.88, 0.64) +
      beam(0.5, 0.5) +
      lights.join('') +
      rect(0, height * 0.8, width, height * 0.2, table === looks.dark.table ? '#3E4F8A' : table) +
      rect(0, height * 0.8, width, height * 0.025, '#FFFFFF', 0).replace('/>', ' opacity=".35"/>') +
      row(things, width / 2, height * 0.88, unit * 0.34, { spread: 0.95, smaller: 0.78 })
    );
  },

  /** On two shelves of a shop. */
  shelf: (width, height, { ground, disc, table, accent }, things) => {
    const unit = Math.min(width, height * 1.5);
    const board = (y, from, to) =>
      rect(width * from, y, width * (to - from), height * 0.035, table) +
      rect(width * from, y + height * 0.035, width * (to - from), height * 0.02, '#000').replace(
        '/>',
        ' opacity=".08"/>',
      );
    // Each place holds x, the foot and the size. The feet 0.45 and 0.84 must match the two boards
    // drawn below.
    const places = [
      [0.36, 0.84, 0.4],
      [0.74, 0.45, 0.25],
      [0.72, 0.84, 0.28],
    ].slice(0, things.length);
    return (
      rect(0, 0, width, height, ground) +
      circle(width * 0.36, height * 0.56, unit * 0.27, disc) +
      rect(width * 0.355, 0, width * 0.008, height * 0.13, table) +
      path(
        `M ${width * 0.36 - unit * 0.075} ${height * 0.2} a ${unit * 0.075} ${unit * 0.075} 0 0 1 ${unit * 0.15} 0 Z`,
        accent,
      ) +
      board(height * 0.45, 0.58, 0.94) +
      board(height * 0.84, 0.06, 0.94) +
      places.map(([x, y, size], index) => stand(things[index], width * x, height * y + 2, unit * size)).join('')
    );
  },

  /** Somebody's portrait, or one thing, in a window of colour. */
  portrait: (width, height, { ground, disc, table, accent }, [who, ...what]) => {
    const unit = Math.min(width, height);
    // Placed by its whole square, not its visible extent, the thing runs slightly over the lower
    // edge: in 600 by 600 the square of 468 ends at 607.02. One further thing at most is shown.
    const size = unit * 0.78;
    return (
      rect(0, 0, width, height, ground) +
      circle(width * 0.5, height * 0.52, unit * 0.4, disc) +
      circle(width * 0.86, height * 0.14, unit * 0.06, accent) +
      circle(width * 0.1, height * 0.3, unit * 0.035, table) +
      thing(who, (width - size) / 2, height - size * 0.985, size) +
      what
        .slice(0, 1)
        .map((name) => lay(name, width * 0.82, height * 0.8, unit * 0.24, 8))
        .join('')
    );
  },
};

/** A film's poster: the subject before a large disc, the title below. */
export const poster = (width, height, { ground, disc, table, accent }, things, title) => {
  // The things stand at 0.75 of the height, just below the top of the waves. The white title lies
  // over the waves in the table's colour, so a look needs a dark table here.
  const line = height * 0.72;
  return (
    rect(0, 0, width, height, ground) +
    circle(width / 2, height * 0.42, width * 0.44, disc) +
    circle(width * 0.8, height * 0.13, width * 0.07, accent) +
    waves(width, height, line, [table]) +
    row(things, width / 2, line + height * 0.03, width * 0.62) +
    words(title, width / 2, height * 0.87, width * 0.108, '#FFFFFF', { anchor: 'middle' })
  );
};

/** The front of a shop: its name, an awning in its colours, what it sells in the window. */
export const shopFront = (width, height, [ground, ink], things, name) => {
  const [left, span] = [width * 0.1, width * 0.8];
  const [top, foot] = [height * 0.27, height * 0.9];
  const count = 12;
  const strip = span / count;
  // Each strip ends in a half circle as wide as itself: at width 960 a strip is 64 and its radius
  // 32. The even count gives one end the ink and the other white.
  const awning = Array.from({ length: count }, (_, index) =>
    path(
      `M ${left + index * strip} ${top} h ${strip} v ${height * 0.11} a ${strip / 2} ${strip / 2} 0 0 1 ${-strip} 0 Z`,
      index % 2 ? '#FFFFFF' : ink,
    ),
  );
  // The letters shrink for long names. At 960 by 578 the cap is 75.14 and the other limit 1344 /
  // length, so names from 18 characters on get smaller; 24 give 56.
  const size = Math.min(height * 0.13, (span * 1.75) / name.length);
  const doorWidth = width * 0.15;
  // Margins of 0.035 of the width lie beside the window, between window and door, and after the
  // door. At width 960 the door starts at 686.4 and the window runs from 129.6 to 652.8.
  const door = left + span - doorWidth - width * 0.035;
  const glass = door - left - width * 0.07;
  // The awning comes after window and door because it hangs over their upper edge at 0.33 of the
  // height. The pots stand outside the front, which spans 0.1 to 0.9 of the width.
  return (
    rect(0, 0, width, height, '#F3EEE4') +
    rect(0, foot, width, height - foot, '#D9CFBD') +
    rect(left, height * 0.06, span, foot - height * 0.06, ground, width * 0.012) +
    words(name.toUpperCase(), width / 2, height * 0.165 + size * 0.36, size, ink, {
      anchor: 'middle',
      spacing: size * 0.04,
    }) +
    rect(left + width * 0.035, height * 0.33, glass, height * 0.45, '#E7FBFE') +
    path(
      `M ${left + width * 0.1} ${height * 0.33} h ${width * 0.06} l ${-height * 0.2} ${height * 0.45} h ${-width * 0.02} Z`,
      '#FFFFFF',
      'opacity=".6"',
    ) +
    rect(left + width * 0.035, height * 0.74, glass, height * 0.04, ink) +
    row(things, left + width * 0.035 + glass / 2, height * 0.745, height * 0.26, { spread: 1, smaller: 0.85 }) +
    rect(door, height * 0.33, doorWidth, foot - height * 0.33, ink) +
    rect(door + width * 0.018, height * 0.42, doorWidth - width * 0.036, foot - height * 0.47, '#CDEEF2') +
    rect(door + width * 0.022, height * 0.63, width * 0.008, height * 0.09, ink) +
    awning.join('') +
    [0.045, 0.955]
      .map(
        (x) =>
          rect(width * x - width * 0.03, foot - height * 0.08, width * 0.06, height * 0.1, '#B5523B', width * 0.006) +
          lay('potted-plant', width * x, foot - height * 0.15, height * 0.22),
      )
      .join('')
  );
};
