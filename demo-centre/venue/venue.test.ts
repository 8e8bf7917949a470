/*
 * Checks the document behind the centre's map against the data that the rest of the demo uses. The
 * first two tests share one document made for the present moment: one compares its locations with
 * what can be reserved, the other walks its nodes and ways. The last test makes documents for
 * fixed days instead, because the hours depend on the date.
 */
import { pillars } from '../data/content.mjs';
import { reservables } from '../data/reservables.mjs';
import { venueDocument } from './venue.mjs';

const { locations, nodes, ways } = venueDocument('http://centre.test', new Date());

it('holds every place that can be reserved, with an outline', () => {
  // Pillar B2 on floor -1 is reserved as B21 and drawn as parking-B2-1.
  const codes = new Map(pillars.map(({ pillar, floor }) => [`${pillar}${-floor}`, `parking-${pillar}${floor}`]));
  const places = reservables.flatMap(({ zones }) =>
    zones.flatMap(({ units }) => units.map(({ map }: { map?: string }) => map)),
  );
  const known = new Set(locations.filter(({ shapes }) => shapes.length).map(({ id }) => id));
  expect(places.filter((place) => place && !known.has(codes.get(place) ?? place))).toEqual([]);
});

it('can be walked through without stairs', () => {
  const neighbours = new Map<string, string[]>(nodes.map(({ id }) => [id, []]));
  for (const { from, to, by } of ways.filter((way) => way.by !== 'stairs' && way.by !== 'escalator')) {
    expect(by === undefined || by === 'elevator').toBe(true);
    neighbours.get(from)!.push(to);
    neighbours.get(to)!.push(from);
  }
  const reached = new Set([nodes[0].id]);
  // A Set also visits what is added during the loop, so this one pass reaches whatever is
  // connected.
  for (const node of reached) neighbours.get(node)!.forEach((next) => reached.add(next));
  expect(nodes.map(({ id }) => id).filter((id) => !reached.has(id))).toEqual([]);
});

it("names today's own hours, so that nothing is open at Christmas", () => {
  const listHours = (day: number) => {
    const venue = venueDocument('http://centre.test', new Date(2026, 11, day));
    return venue.locations.flatMap((location) =>
      location.externalId === '101' && 'operationHours' in location ? location.operationHours : [],
    );
  };
  const usual = { opens: '10:00', closes: '23:00' };
  const withoutFriday = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Saturday'];
  // 25 December 2026 is a Friday, hence the missing day.
  expect(listHours(25)).toEqual([{ dayOfWeek: withoutFriday, ...usual }]);
  expect(listHours(24)).toContainEqual({ dayOfWeek: ['Thursday'], opens: '10:00', closes: '18:00' });
});
