/**
 * Who is where on the indoor map. The building is one long hall beside the river. `from` and `to` are metres along it
 * from its north end, `across` metres from its middle line, the river's side positive. Places that are numbers are
 * stores of the directory; 141 to 143 have none on the map.
 */

export const hall = { from: 0, to: 156, across: [-8, 8] };

/** Places side by side along the hall: name, width and how far back they reach. */
const row = (side) => (start, entries) => {
  // Each place begins where the one before it ends, so the order of the entries is their order
  // along the hall, and a changed width moves all that follow in the same call. On the ground
  // floor left(26, …) gives 26 to 42 and 42 to 54, just where the toilets begin.
  let from = start;
  return entries.map(([place, width, depth]) => {
    // The depth is measured outwards from the hall's edge, and the smaller number always comes
    // first: 36 deep on the left is -44 to -8, 38 deep on the right is 8 to 46. venue.mjs tells
    // the kinds of places apart by this order.
    const across = side < 0 ? [hall.across[0] - depth, hall.across[0]] : [hall.across[1], hall.across[1] + depth];
    const spot = { place, from, to: from + width, across };
    from += width;
    return spot;
  });
};
const left = row(-1);
const right = row(1);
/**
 * Stands in the middle of the hall, clear of the walking lanes at -6 and 6. venue.mjs knows an
 * island by its -3.5 when it looks for what blocks the way across, so both have to change
 * together.
 */
const island = (place, from, to) => ({ place, from, to, across: [-3.5, 3.5] });
/** A shop across the whole north end. */
const head = (place, to) => ({ place, from: 0, to, across: [-40, 44] });

// The ways between the floors are above each other.
const lifts = right(64, [['elevadores', 7, 13]]);
const stairs = right(122, [['escadas', 6, 13]]);
/**
 * Takes 54 to 61 on the left of the upper three floors, as the lifts take 64 to 71 and the stairs
 * 122 to 128 on the right; the rows around them have to leave these gaps.
 */
const toilets = left(54, [['casas-de-banho', 7, 22]]);
/**
 * Not part of carPark, so the floors below ground are linked to the others by lifts and stairs
 * only.
 */
const escalators = island('escadas-rolantes', 84, 98);

/**
 * Each zone gives start and width on the left, then on the right: B is 54 to 102 and 75 to 118,
 * between the two entrances to the shops. The elevation ends the names, as in parking-B1-1, and
 * the keys of parking must match. The points 27, 78 and 129 are the middles of the left-hand
 * zones, (4 + 50) / 2 = 27 for A, so they share the lane's nodes with the doors of those zones.
 */
const carPark = (elevation) => ({
  elevation,
  spots: [
    ...lifts,
    ...stairs,
    // Beside what leads up to the shops.
    ...right(71, [['entrada-lojas', 4, 26]]),
    ...right(118, [['entrada-lojas', 4, 26]]),
    ...[
      ['A', [4, 46], [4, 56]],
      ['B', [43 + 11, 48], [75, 43]],
      ['C', [106, 46], [132, 20]],
    ].flatMap(([zone, onLeft, onRight]) =>
      [
        left(onLeft[0], [[`parking-${zone}1${elevation}`, onLeft[1], 34]]),
        right(onRight[0], [[`parking-${zone}2${elevation}`, onRight[1], 34]]),
      ].flat(),
    ),
  ],
  voids: [],
  points: { [`estacionamento${elevation}`]: [27, 78, 129] },
});

/**
 * A number has to be the id of a store and a name a key of places, because venue.mjs reads fields
 * of what it finds there; only undefined may stand for a shape without a location. A name may come
 * more than once, on one floor or on several, and its doors are then gathered under it. The rows
 * on either side run up to 156, the end of the hall: after 61 the widths on the left add up to 95
 * on each of these three floors.
 */
export const floors = [
  {
    elevation: 0,
    spots: [
      head(126, 26),
      ...left(26, [
        [125, 16, 36],
        [117, 12, 30],
      ]),
      ...toilets,
      ...left(61, [
        [116, 13, 30],
        ['entrada-metro', 7, 30],
        [140, 13, 34],
        [132, 10, 30],
        [131, 11, 30],
        [130, 13, 32],
        [133, 12, 32],
        [115, 16, 38],
      ]),
      ...right(26, [
        [136, 22, 38],
        [137, 16, 38],
      ]),
      ...lifts,
      ...right(71, [
        [105, 13, 32],
        [109, 12, 30],
        [112, 13, 32],
        [113, 13, 32],
      ]),
      ...stairs,
      ...right(128, [
        [111, 15, 36],
        [114, 13, 36],
      ]),
      island('multibanco', 29, 35),
      island('balcao', 42, 50),
      escalators,
      island('praca-central', 108, 124),
      island('multibanco', 140, 146),
      { place: 'entrada-cais', from: 157, to: 161.5, across: [-8, 8] },
      // Before the main entrance.
      { place: 'bicicletas', from: 163, to: 171, across: [-37, -12] },
      ...[1, 2, 3, 4].map((box) => ({
        place: `bicicletas-${box}`,
        from: 164,
        to: 170,
        across: [-42 + 6 * box, -37 + 6 * box],
      })),
      ...[1, 2, 3].map((locker) => ({
        place: `trotinetes-${locker}`,
        from: 164,
        to: 169,
        across: [8 + 5 * locker, 12 + 5 * locker],
      })),
    ],
    voids: [],
    points: { desfibrilhador: [38, 132] },
  },
  {
    elevation: 1,
    spots: [
      head(101, 24),
      ...left(24, [
        [102, 15, 32],
        [106, 15, 32],
      ]),
      ...toilets,
      ...left(61, [
        ['fraldario', 8, 22],
        [110, 13, 30],
        [104, 14, 34],
        [139, 11, 30],
        [135, 14, 34],
        [134, 15, 36],
        ['sala-foz', 7, 20],
        ['sala-cais', 7, 20],
        ['sala-ponte', 6, 20],
      ]),
      ...right(24, [
        [107, 14, 32],
        [108, 12, 32],
        [103, 14, 32],
      ]),
      ...lifts,
      ...right(71, [
        [124, 12, 30],
        [128, 13, 34],
        [129, 11, 30],
        // To let: a shape without a name.
        [undefined, 15, 34],
      ]),
      ...stairs,
      ...right(128, [[127, 28, 38]]),
      escalators,
      island('multibanco', 72, 78),
      island('balcao-moda', 112, 119),
    ],
    voids: [
      [30, 48],
      [134, 148],
    ],
    points: {},
  },
  {
    elevation: 2,
    spots: [
      head(138, 40),
      ...left(40, [[123, 14, 30]]),
      ...toilets,
      ...left(61, [
        [121, 12, 30],
        ['parque-infantil', 27, 34],
        ['sala-farol', 10, 22],
        ['sala-duna', 10, 22],
        ['terraco', 36, 38],
      ]),
      ...right(40, [
        [118, 12, 36],
        [122, 12, 36],
      ]),
      ...lifts,
      ...right(71, [
        [119, 17, 36],
        [120, 17, 36],
        ['sala-clube', 17, 32],
      ]),
      ...stairs,
      ...right(128, [['coworking', 28, 36]]),
      ...[1, 2, 3, 4, 5, 6].map((desk) => {
        // Three desks to a row, 8 metres apart: desks 1 to 3 start at 131, 139 and 147, and desk 4
        // is at 131 again.
        const from = 131 + ((desk - 1) % 3) * 8;
        // The rows lie at 12 to 18 and 35 to 41, both within the coworking room, which reaches
        // from 8 to 44.
        const back = desk > 3 ? 35 : 12;
        return { place: `coworking-${desk}`, from, to: from + 5.5, across: [back, back + 6] };
      }),
      island('praca-da-alimentacao', 44, 60),
      escalators,
    ],
    voids: [[108, 122]],
    points: {},
  },
  carPark(-1),
  carPark(-2),
].map((floor) => ({ ...floor, id: `piso${floor.elevation}`, name: `Piso ${floor.elevation}` }));

/**
 * Counts from 1, as the lists in floors do; a count changed here has to change there too, or a
 * spot is left without its entry.
 */
const numbered = (count, start, describe) =>
  Object.fromEntries(Array.from({ length: count }, (_, index) => [`${start}${index + 1}`, describe(index + 1)]));

/**
 * The keys repeat the names that carPark builds, for instance parking-A1-2 for pillar A1 on floor
 * -2. The pillar's first letter is its zone, which picks the colour of the shape.
 */
const parking = Object.fromEntries(
  [-1, -2].flatMap((floor) => [
    [`estacionamento${floor}`, { name: `Estacionamento, piso ${floor}`, sign: 'parking' }],
    ...['A1', 'A2', 'B1', 'B2', 'C1', 'C2'].map((pillar) => [
      `parking-${pillar}${floor}`,
      { name: `Pilar ${pillar}, piso ${floor}`, label: pillar, sign: 'parking', zone: pillar[0] },
    ]),
  ]),
);

/**
 * Everything that is no store. What can be reserved by the hour or parked on is no service of the house: the app's list
 * of services leaves it out, a booking or a search finds it.
 */
export const places = {
  balcao: { name: 'Balcão de informações', label: 'Informações', sign: 'info', isService: true },
  'balcao-moda': { name: 'Balcão de consultoria de moda', label: 'Consultoria', sign: 'styling', isService: true },
  'casas-de-banho': { name: 'Casas de banho', sign: 'toilets', isService: true },
  fraldario: { name: 'Amamentação e fraldário', label: 'Fraldário', sign: 'baby', isService: true },
  'parque-infantil': { name: 'Parque infantil', sign: 'playground', isService: true },
  'sala-clube': { name: 'Sala do clube', sign: 'club', isService: true },
  terraco: { name: 'Terraço', sign: 'terrace', isService: true },
  'praca-central': { name: 'Praça central', sign: 'event', isService: true },
  'praca-da-alimentacao': { name: 'Praça da alimentação', sign: 'food', isService: true },
  elevadores: { name: 'Elevadores', sign: 'lift', isService: true },
  escadas: { name: 'Escadas', sign: 'stairs', isService: true },
  'escadas-rolantes': { name: 'Escadas rolantes', sign: 'escalator', isService: true },
  multibanco: { name: 'Multibanco', sign: 'cash', isService: true },
  desfibrilhador: { name: 'Desfibrilhador', sign: 'defibrillator', isService: true },
  'entrada-cais': { name: 'Entrada do Cais', label: 'Entrada', sign: 'entrance', isService: true },
  'entrada-metro': { name: 'Entrada do Metro', label: 'Metro', sign: 'metro', isService: true },
  'entrada-lojas': {
    name: 'Entrada do estacionamento para as lojas',
    label: 'Lojas',
    sign: 'entrance',
    isService: true,
  },
  bicicletas: { name: 'Parque de bicicletas', sign: 'bicycle', isService: true },
  coworking: { name: 'Coworking', sign: 'desk', isService: true },
  ...Object.fromEntries(
    ['Foz', 'Cais', 'Ponte', 'Farol', 'Duna'].map((name) => [
      `sala-${name.toLowerCase()}`,
      { name: `Sala de reunião ${name}`, label: name, sign: 'meeting' },
    ]),
  ),
  ...numbered(6, 'coworking-', (desk) => ({ name: `Coworking, mesa ${desk}`, label: String(desk), sign: 'desk' })),
  ...numbered(4, 'bicicletas-', (box) => ({ name: `Bicicletas, box ${box}`, label: String(box), sign: 'bicycle' })),
  ...numbered(3, 'trotinetes-', (locker) => ({
    name: `Trotinetes, cacifo ${locker}`,
    label: String(locker),
    sign: 'scooter',
  })),
  ...parking,
};
