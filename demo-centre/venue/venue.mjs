/*
 * Turns the plan's metres along and across the hall into one document of outlines, scenery,
 * walking ways, categories and locations. Shapes, ways and categories are worked out once, when
 * the module loads; venueDocument adds what depends on the origin and the time, such as links and
 * opening hours. Drawing and walking both go through pointAt, so the ways bend with the building.
 * The name or number of a place ties its shapes to the door nodes that walk collects, and a
 * location lists the ids of both.
 */
import { describeStore, hoursOf, hoursOn, stores } from '../data/stores.mjs';
import { floors, hall, places } from './plan.mjs';

/** Draws the plan and says who is where on it: the document that the app's indoor map is made of. */

/** The hall follows the river's bend: a point given along and across it, in metres from the map's corner. */
const radius = 300;
const corner = [-124, -145];
const round = (number) => Math.round(number * 10) / 10;
/**
 * The hall's middle, 78 metres along, is the angle 0: pointAt(78, 0) gives [124, 145], and
 * pointAt(0, 0) gives [113.9, 67.9], a little to the left and further up. Results are rounded to a
 * tenth of a metre.
 */
const pointAt = (along, across) => {
  const angle = (along - (hall.from + hall.to) / 2) / radius;
  return [
    round((radius + across) * Math.cos(angle) - radius - corner[0]),
    round((radius + across) * Math.sin(angle) - corner[1]),
  ];
};
const size = [240, 290];

/** A place between two lines along and two across; the long edges bend. */
const outline = ({ from, to, across: [near, far] }) => {
  // About one step for every 7 metres, and at least one, so that a narrow place still has two
  // ends: the lifts get 4 points, the whole hall 22 steps and 46 points.
  const steps = Math.max(1, Math.round((to - from) / 7));
  const edge = (across) =>
    Array.from({ length: steps + 1 }, (_, index) => pointAt(from + ((to - from) * index) / steps, across));
  // The far edge runs backwards, so that the points go round the place instead of crossing it.
  return [...edge(near), ...edge(far).reverse()];
};

/** The corners of the building itself. */
const frame = outline({ ...hall, across: [-44, 46] });

const pathOf = (points) => `M${points.map((point) => point.join(' ')).join('L')}Z`;

const tints = {
  Moda: '#F9DDE6',
  Casa: '#DDEFDC',
  Sabores: '#FFE4C4',
  Supermercado: '#D5EFE6',
  Tecnologia: '#DCE5FA',
  Beleza: '#EFDFF6',
  Lazer: '#FFF0B8',
  Serviços: '#D8EEF3',
  A: '#D9E8FF',
  B: '#DDEFDC',
  C: '#FFF0B8',
};
const plain = '#E4E9EE';
const ground = '#F0F2F1';

/** A strip along the hall in a single curve. */
const strip = (from, to, [near, far]) => {
  // Both edges are arcs around the same centre, hence radius + across. The turn is SVG's sweep
  // flag: 1 on the way south along the near edge, 0 on the way back along the far one.
  const edge = (across, start, end, turn) =>
    `${pointAt(start, across).join(' ')}A${radius + across} ${radius + across} 0 0 ${turn} ${pointAt(end, across).join(' ')}`;
  return `M${edge(near, from, to, 1)}L${edge(far, to, from, 0)}Z`;
};

/** The river leaves the map without an edge: towards its ends it takes on the colour of the ground, step by step. */
const fading = (across, fill) => {
  // Fourteen opaque strips lie on each other, each 4 metres shorter at both ends: the first runs
  // from -32 to 188 with a fourteenth of the colour's change, the last from 20 to 136 in the full
  // colour. The order matters, as a later strip covers the earlier ones. Colours have to be
  // written as # and six digits.
  const steps = 14;
  const channels = (colour) => [1, 3, 5].map((start) => parseInt(colour.slice(start, start + 2), 16));
  const [from, to] = [channels(ground), channels(fill)];
  return Array.from({ length: steps }, (_, index) => {
    const colour = from.map((value, channel) => Math.round(value + ((to[channel] - value) * (index + 1)) / steps));
    return {
      path: strip(-32 + 4 * index, hall.to + 32 - 4 * index, across),
      fill: `#${colour.map((value) => value.toString(16).padStart(2, '0')).join('')}`,
    };
  });
};

/** Lawns between paths; the broad line in their own colour rounds their corners. */
const park = [
  [-22, 32],
  [46, 108],
  [122, 178],
].map(([from, to]) => ({ path: strip(from, to, [-88, -62]), fill: '#E1EDDB', stroke: '#E1EDDB', width: 8 }));

/** What lies under the places and cannot be pressed, from below to above. */
const sceneryOf = ({ elevation, spots, voids }) => {
  // What starts beyond the end of the hall, such as the bicycle boxes at 164, gets no walls.
  const inside = spots.filter(({ from }) => from < hall.to);
  const slab = { ...hall, across: [-30, 30] };
  const walls = [slab, ...inside].map((spot) => pathOf(outline(spot))).join('');
  // Lines between the bays, 3 metres apart, in three rows: for a zone from 8 to 42 across they
  // reach from 8 to 13, 20 to 30 and 37 to 42. The middle row is twice as long because cars stand
  // there nose to nose.
  const bays = spots
    .filter(({ place }) => String(place).startsWith('parking-'))
    .flatMap(({ from, to, across: [near, far] }) =>
      [near, (near + far) / 2 - 5, far - 5].flatMap((start, row) =>
        Array.from({ length: Math.floor((to - from) / 3) }, (_, index) =>
          [start, start + (row === 1 ? 10 : 5)].map((across) => pointAt(from + 3 * (index + 1) - 1, across).join(' ')),
        ),
      ),
    );
  // The walls are drawn twice: the second time without a stroke, which covers the lines between
  // neighbours and leaves only the outer contour. Floors below ground have no river and no park.
  return {
    under: [
      ...(elevation < 0 ? [] : [...fading([58, 106], '#FFFFFF'), ...fading([64, 100], '#C6E4EC'), ...park]),
      { path: walls, fill: '#DCE1E5', stroke: '#A9B4BD', width: 2.2 },
      { path: walls, fill: '#DCE1E5' },
      { path: pathOf(outline(hall)), fill: '#FFFFFF' },
      ...voids.map(([from, to]) => ({
        path: pathOf(outline({ from, to, across: [-3.5, 3.5] })),
        fill: '#E9EDEF',
        stroke: '#C3CCD3',
        width: 0.5,
      })),
    ],
    over: bays.length
      ? [{ path: bays.map((ends) => `M${ends.join('L')}`).join(''), stroke: '#FFFFFF', width: 0.5 }]
      : [],
  };
};

const isStore = (place) => typeof place === 'number';
const storeOf = (place) => stores.find(({ id }) => id === place);
const locationId = (place) => (isStore(place) ? `loja-${place}` : place);

/**
 * The id counts the place's position in spots, so a spot put in between renumbers those after it.
 * The place stays on the shape for common to find, and venueDocument takes it off.
 */
const shapes = floors.flatMap(({ id: floor, spots }) =>
  spots.map((spot, index) => {
    const tint = isStore(spot.place) ? storeOf(spot.place).category : places[spot.place]?.zone;
    return {
      id: `${floor}-${index + 1}`,
      floor,
      place: spot.place,
      points: outline(spot),
      fill: spot.place === 'terraco' ? '#DDEBD3' : (tints[tint] ?? plain),
    };
  }),
);

/** The ways to walk: two lanes along the hall, a door for each place, and what leads from floor to floor. */
const walk = () => {
  const nodes = new Map();
  const ways = [];
  // The id is made of floor and position, so asking twice for the same spot gives the same node.
  // This is how separate ways come to meet.
  const addNode = (floor, along, across) => {
    const id = `${floor}:${along}:${across}`;
    if (!nodes.has(id)) nodes.set(id, { id, floor, at: pointAt(along, across), along });
    return id;
  };
  // Without by, the length is the straight line between the two points on the map; with by, it is
  // the length handed in, since a change of floor has none on the map.
  const link = (from, to, by) => {
    const [one, other] = [nodes.get(from), nodes.get(to)];
    const length = by ? undefined : Math.hypot(one.at[0] - other.at[0], one.at[1] - other.at[1]);
    ways.push({ from, to, length: round(length ?? by.length), by: by?.kind });
  };
  const doors = new Map();
  const addDoor = (place, node) => doors.set(place, [...(doors.get(place) ?? []), node]);

  for (const { id: floor, spots, voids, points } of floors) {
    // Every along that join meets is kept per lane, once each, and the lanes are strung together
    // afterwards. The hall's end is there from the start, for the way out on the ground floor.
    const lanes = { '-6': new Set([hall.to]), 6: new Set([hall.to]) };
    const join = (along, across) => {
      lanes[across].add(along);
      return addNode(floor, along, across);
    };
    for (const { place, from, to, across } of spots) {
      const middle = (from + to) / 2;
      const isOutside = from > hall.to;
      const isHead = across[0] < 0 && across[1] > hall.across[1];
      const isIsland = across[0] > hall.across[0] && across[1] < hall.across[1];
      if (isOutside) {
        const inner = (across[0] + across[1]) / 2;
        const door = addNode(floor, from, inner);
        const corner = addNode(floor, hall.to + 4, inner);
        link(door, corner);
        // A place on the middle line, such as entrada-cais, already has its corner at 0 and needs
        // no further link.
        if (inner) link(corner, addNode(floor, hall.to + 4, 0));
        addDoor(place, door);
      } else if (isHead) {
        const door = addNode(floor, to - 3, 0);
        for (const lane of [-6, 6]) link(door, join(to + 2, lane));
        addDoor(place, door);
      } else if (isIsland) {
        // The door is at the island's far end, and its lane nodes lie 1 metre beyond: for balcao
        // 50 and 51. That is just outside the stretch where crossing is barred, so one can cross
        // there.
        const door = addNode(floor, to, 0);
        for (const lane of [-6, 6]) link(door, join(to + 1, lane));
        addDoor(place, door);
      } else {
        const lane = across[0] < 0 ? -6 : 6;
        // A place behind another one is reached through it.
        const edge = lane < 0 ? across[1] : across[0];
        // The door lies 3 metres inside: the lifts, 64 to 71 along and from 8 across, get theirs
        // at 67.5 and 11. Desks 1 and 4 share the lane node at 133.75.
        const door = addNode(floor, middle, edge + Math.sign(lane) * 3);
        link(door, join(middle, lane));
        addDoor(place, door);
      }
    }
    for (const [place, alongs] of Object.entries(points)) {
      for (const along of alongs) addDoor(place, join(along, -6));
    }
    // Has to come after all spots and points, as each of them may add to a lane. The numeric sort
    // is needed because plain sorting compares text and would put 108 before 28; each along is
    // then linked to the one before it.
    for (const [lane, alongs] of Object.entries(lanes)) {
      const sorted = [...alongs].sort((one, other) => one - other);
      sorted
        .slice(1)
        .forEach((along, index) =>
          link(addNode(floor, sorted[index], Number(lane)), addNode(floor, along, Number(lane))),
        );
    }
    // From one lane to the other wherever nothing stands between them.
    const islands = [...spots.filter(({ across }) => across[0] === -3.5).map(({ from, to }) => [from, to]), ...voids];
    // Each node of one lane is linked to the nearest of the other, if that is less than 8 metres
    // further along or back.
    for (const along of lanes['-6']) {
      if (islands.some(([from, to]) => along > from - 1 && along < to + 1)) continue;
      const opposite = [...lanes[6]].sort((one, other) => Math.abs(one - along) - Math.abs(other - along))[0];
      if (Math.abs(opposite - along) < 8) link(addNode(floor, along, -6), addNode(floor, opposite, 6));
    }
    if (floor === 'piso0') {
      for (const lane of [-6, 6]) link(addNode(floor, hall.to, lane), addNode(floor, hall.to + 4, 0));
    }
  }

  const between = { elevadores: ['elevator', 34], 'escadas-rolantes': ['escalator', 18], escadas: ['stairs', 24] };
  for (const [place, [kind, length]] of Object.entries(between)) {
    const levels = doors.get(place).map((id) => nodes.get(id));
    const elevationOf = ({ floor }) => floors.find(({ id }) => id === floor).elevation;
    // The floors are listed as 0, 1, 2, -1, -2; unsorted, the stairs would lead from 2 straight to
    // -1. Each of these places may stand only once on a floor, because every door counts as a
    // level of its own.
    levels.sort((one, other) => elevationOf(one) - elevationOf(other));
    // A lift goes through without a stop.
    levels.forEach((lower, index) =>
      levels.slice(index + 1, kind === 'elevator' ? undefined : index + 2).forEach((upper, distance) => {
        // From the lowest floor the lift takes 34 to the next, then 40, 46 and 52; stairs and
        // escalators link neighbouring floors only, so theirs stay at 24 and 18.
        link(lower.id, upper.id, { kind, length: length + 6 * distance });
      }),
    );
  }
  return { nodes: [...nodes.values()], ways, doors };
};

const { nodes, ways, doors } = walk();

/**
 * The order is that of getDay, where Sunday is 0; operationHoursOf finds today by its position
 * here.
 */
const weekdays = {
  Dom: 'Sunday',
  Seg: 'Monday',
  Ter: 'Tuesday',
  Qua: 'Wednesday',
  Qui: 'Thursday',
  Sex: 'Friday',
  Sab: 'Saturday',
};

/**
 * Ids follow the order in which the stores first name a category, c1 and then c1-1 for its first
 * subcategory, so another order of stores gives other ids.
 */
const categories = [...new Map(stores.flatMap((store) => store.categories)).keys()].flatMap((name, index) => {
  const id = `c${index + 1}`;
  const members = new Set(
    stores.flatMap((store) => store.categories.flatMap(([category, names]) => (category === name ? names : []))),
  );
  return [
    { id, name, parents: [] },
    ...[...members].map((member, place) => ({ id: `${id}-${place + 1}`, name: member, parents: [id] })),
  ];
});

/** A store stands under its categories and under their subcategories. */
const categoriesOf = (store) =>
  store.categories.flatMap(([name, members]) => {
    // A subcategory may bear the name of a category, so only entries without parents count here;
    // below, the parent's id tells apart equal names under different categories.
    const category = categories.find((one) => one.name === name && !one.parents.length);
    return [
      category.id,
      ...members.map((member) => categories.find((one) => one.name === member && one.parents[0] === category.id).id),
    ];
  });

/**
 * The shape without a name has a door too, kept under undefined; it is drawn but is no location.
 */
const placed = [...new Set(doors.keys())].filter((place) => place !== undefined);

/**
 * The shapes can be an empty list: desfibrilhador is only a point on the lane and has nodes alone.
 */
const common = (place) => ({
  id: locationId(place),
  shapes: shapes.filter((shape) => shape.place === place).map(({ id }) => id),
  nodes: doors.get(place),
});

/** The hours of the week, where those of today take the place of their weekday's. */
const operationHoursOf = (store, now) => {
  const today = Object.keys(weekdays)[now.getDay()];
  const special = hoursOn(store, now);
  // Today is taken out of its usual row and comes back as a row of its own if hoursOn gives one.
  // On a Monday "Seg,Ter" keeps only Tuesday. Rows left without days, or that open and close at
  // the same time, drop out, so a closed day has no row.
  const rows = hoursOf(store).map(([days, ...hours]) => [days.split(',').filter((day) => day !== today), ...hours]);
  return [...rows, ...(special ? [[[today], special.opens, special.closes]] : [])]
    .filter(([days, opens, closes]) => days.length && opens !== closes)
    .map(([days, opens, closes]) => ({ dayOfWeek: days.map((day) => weekdays[day]), opens, closes }));
};

const storeLocation = (origin, now, store) => ({
  ...common(store.id),
  externalId: String(store.id),
  type: 'tenant',
  name: store.name,
  logo: `${origin}/outside/storage/files/public/stores/${store.id}.png`,
  categories: categoriesOf(store),
  description: describeStore(store),
  phone: `+351 220 000 ${store.id}`,
  social: {
    website: `${origin}/site/lojas/${store.id}`,
    ...(store.category === 'Moda' && { instagram: `${origin}/site/lojas/${store.id}` }),
    ...(store.category === 'Sabores' && { facebook: `${origin}/site/lojas/${store.id}` }),
  },
  operationHours: operationHoursOf(store, now),
});

/**
 * The type hangs on isService alone: multibanco is among the amenities, while a meeting room, a
 * desk and a car park pillar all go as parking.
 */
const otherLocation = (origin, place) => ({
  ...common(place),
  externalId: place,
  type: places[place].isService ? 'amenities' : 'parking',
  name: places[place].name,
  label: places[place].label,
  logo: `${origin}/outside/storage/files/public/map/${places[place].sign}.svg`,
});

export const venueDocument = (origin, now) => ({
  size,
  frame,
  ground,
  floors: floors.map((floor) => ({
    id: floor.id,
    name: floor.name,
    shortName: String(floor.elevation),
    elevation: floor.elevation,
    ...sceneryOf(floor),
  })),
  shapes: shapes.map(({ place: _place, ...shape }) => shape),
  nodes: nodes.map(({ id, floor, at }) => ({ id, floor, at })),
  ways,
  categories,
  locations: placed.map((place) =>
    isStore(place) ? storeLocation(origin, now, storeOf(place)) : otherLocation(origin, place),
  ),
});
