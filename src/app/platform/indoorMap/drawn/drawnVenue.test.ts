/*
 * Checks reading, way finding and search together on one small venue that is read once and shared
 * by the tests. Routes are flattened to short strings, so that a whole list of instructions can be
 * compared at a glance.
 */
import type { MapLocation } from '../mapRecords';
import { readVenue } from './drawnVenue';
import type { VenueDocument } from './venueDocument';

/*
 * Two floors above each other: a long corridor with a door at either end, stairs near its start and a lift at its end.
 *
 *   shop ─ a ─ stairs ────────────── b ─ lift
 */
const floor = (id: string, elevation: number) => ({
  id,
  name: id,
  shortName: id,
  elevation,
  under: [],
  over: [],
});
/**
 * The plan's y grows downwards, so the shop at y 10 lies south of the corridor at y 0.
 */
const corridor = (on: string) => [
  { id: `${on}-shop`, floor: on, at: [0, 10] as [number, number] },
  { id: `${on}-a`, floor: on, at: [0, 0] as [number, number] },
  { id: `${on}-stairs`, floor: on, at: [10, 0] as [number, number] },
  { id: `${on}-lift`, floor: on, at: [60, 0] as [number, number] },
];
const ways = (on: string) => [
  { from: `${on}-shop`, to: `${on}-a`, length: 10 },
  { from: `${on}-a`, to: `${on}-stairs`, length: 10 },
  { from: `${on}-stairs`, to: `${on}-lift`, length: 50 },
];
const place = (id: string, name: string, nodes: string[]) => ({
  id,
  externalId: id,
  type: 'tenant',
  name,
  shapes: [],
  nodes,
});

/**
 * The lift joins only the two lower floors; the roof is reached by stairs alone, which the test
 * without a way relies on.
 */
const document: VenueDocument = {
  size: [100, 100],
  frame: [],
  ground: '#fff',
  floors: [floor('low', 0), floor('high', 1), floor('roof', 2)],
  shapes: [],
  nodes: [...corridor('low'), ...corridor('high'), ...corridor('roof')],
  ways: [
    ...ways('low'),
    ...ways('high'),
    ...ways('roof'),
    { from: 'low-stairs', to: 'high-stairs', length: 20, by: 'stairs' },
    { from: 'high-stairs', to: 'roof-stairs', length: 20, by: 'stairs' },
    { from: 'low-lift', to: 'high-lift', length: 30, by: 'elevator' },
  ],
  categories: [],
  locations: [
    place('bakery', 'Padaria da Vila', ['low-shop']),
    place('tea', 'Chá das Cinco', ['high-shop']),
    place('terrace', 'Terraço', ['roof-shop', 'roof-a']),
    place('kiosk', 'Pétala Perfumaria', ['low-lift']),
    place('island', 'Casa do Limoeiro', []),
  ],
};

const venue = readVenue(document);
const find = (id: string) => venue.locations.find((location) => location.id === id)!;

/**
 * Parts that an instruction lacks are dropped, so a turn reads "Turn Right 10" and not a row of
 * gaps.
 */
const tell = (from: string, to: string, accessible = false) =>
  find(from)
    .directionsTo(find(to), { accessible })
    ?.instructions.map(({ action, atLocation, distance }) =>
      [action?.type, action?.bearing, atLocation?.type, action?.direction, action?.toMap?.id, Math.round(distance!)]
        .filter((part) => part !== undefined)
        .join(' '),
    );

it('leads up the stairs, and with a pushchair to the lift', () => {
  // Distances count from the last instruction told. The corner at a lies 7.1 metres off the
  // straight line from shop to stairs, beyond the tolerance of 3, so it is told as a turn.
  expect(tell('bakery', 'tea')).toEqual([
    'Departure 0',
    // South of the corridor, the way north bends to the east.
    'Turn Right 10',
    'TakeVortex stairs up high 10',
    'ExitVortex stairs high 0',
    'Turn Left 10',
    'Arrival 10',
  ]);
  // The stairs lie on the straight line from a to the lift, so the walk is told as one of 10 + 50
  // = 60.
  expect(tell('bakery', 'tea', true)).toContain('TakeVortex elevator up high 60');
});

// The middle floor is passed at a single point, stairs to stairs, so its stretch is dropped. The
// terrace has two nodes, and roof-a is nearer than roof-shop by 10.
it('tells stairs over several floors as one, and takes the nearest point of a place', () => {
  const steps = tell('bakery', 'terrace')!;
  expect(steps.filter((step) => step.startsWith('TakeVortex'))).toEqual(['TakeVortex stairs up roof 10']);
  expect(steps.at(-1)).toBe('Arrival 10');
});

// A place without nodes has no way to it, while a way from a place to itself is a path of one
// node.
it('knows when there is no way', () => {
  expect(tell('bakery', 'terrace', true)).toBeUndefined();
  expect(tell('bakery', 'island')).toBeUndefined();
  expect(tell('bakery', 'bakery')).toEqual(['Departure 0', 'Arrival 0']);
});

// Covers beginnings of words, accents, case and one wrong letter. The last row shows that all
// words must be found in the same place. Names are sorted, so the order by score is not checked.
it.each([
  ['p', ['Padaria da Vila', 'Pétala Perfumaria']],
  ['petala', ['Pétala Perfumaria']],
  ['CHÁ', ['Chá das Cinco']],
  ['padria vila', ['Padaria da Vila']],
  ['limoeira', ['Casa do Limoeiro']],
  ['vila cinco', []],
])('finds for "%s"', (text, names) => {
  const found = venue.search(text);
  expect(found.map(({ object }) => (object as MapLocation).name).sort()).toEqual(names);
  expect(found.every(({ score, type }) => score > 1 && type === 'MappedinLocation')).toBe(true);
});
