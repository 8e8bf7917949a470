import type { DrawnFloor, DrawnLocation, DrawnPolygon } from './drawnVenue';
import { type Camera, isInside, middleOf, toPlan } from './mapCamera';
import type { Point } from './venueDocument';

/** What is written on a place: its name in lines that fit, a sign, or both. */
export interface PlaceName {
  polygon: DrawnPolygon;
  at: Point;
  lines: string[];
  fontSize: number;
  sign?: string;
}

export const signSize = 22;
const lineHeight = 1.2;
const fontSizes = [13, 12, 11, 10];

/** Points for a metre from which the places within a place show their names in the stead of its own. */
const closeScale = 7;

/** A little more than the letters take, so that no line is broken again. */
const widthOf = (text: string, fontSize: number) =>
  [...text].reduce(
    (sum, letter) =>
      sum + (/[iíljtfr.,' ]/.test(letter) ? 0.32 : /[mwMW&@]/.test(letter) ? 0.9 : /\p{Lu}/u.test(letter) ? 0.7 : 0.56),
    0,
  ) * fontSize;

/** The ways to write a name: on one line, on two of nearly one length, on three. */
const waysToWrite = (name: string): string[][] => {
  const words = name.split(' ');
  const breaks = (count: number, from = 1): number[][] =>
    count === 0
      ? [[]]
      : Array.from({ length: Math.max(words.length - from, 0) }, (_, index) => from + index).flatMap((place) =>
          breaks(count - 1, place + 1).map((rest) => [place, ...rest]),
        );
  return [0, 1, 2].flatMap((count) => {
    const ways = breaks(count).map((places) =>
      [0, ...places].map((start, index) => words.slice(start, places[index]).join(' ')),
    );
    const longest = (lines: string[]) => Math.max(...lines.map((line) => widthOf(line, 1)));
    return ways.sort((one, other) => longest(one) - longest(other)).slice(0, 1);
  });
};

/** Decides what can be read on a floor at this size: what does not fit in its place is left out. */
export const writeNames = (floor: DrawnFloor, view: Pick<Camera, 'scale' | 'turn'>): PlaceName[] => {
  const fits = (polygon: DrawnPolygon, [x, y]: Point, width: number, height: number) =>
    [-1, 1].every((right) =>
      [-1, 1].every((down) => {
        const [dx, dy] = toPlan(view, (right * width) / 2, (down * height) / 2);
        return isInside([x + dx, y + dy], polygon.points);
      }),
    );

  // What lies within a place is drawn after it.
  const outerPlaces = new Map(
    floor.polygons.map((polygon, index) => [
      polygon,
      floor.polygons.slice(0, index).find((other) => isInside(middleOf(polygon.points), other.points)),
    ]),
  );
  const hasInnerPlaces = (polygon: DrawnPolygon) => [...outerPlaces.values()].includes(polygon);
  const isShown = (polygon: DrawnPolygon) =>
    view.scale < closeScale ? !outerPlaces.get(polygon) : !hasInnerPlaces(polygon);

  return floor.polygons.filter(isShown).flatMap((polygon): PlaceName[] => {
    const [location] = (polygon.locations ?? []) as DrawnLocation[];
    if (!location) return [];
    const at = middleOf(polygon.points);
    const sign = location.type === 'amenities' ? location.logo?.original : undefined;
    const signHeight = sign ? signSize + 2 : 0;
    for (const fontSize of fontSizes) {
      for (const lines of waysToWrite(location.label ?? location.name ?? '')) {
        const width = Math.max(...lines.map((line) => widthOf(line, fontSize)));
        if (fits(polygon, at, width + 4, signHeight + lines.length * fontSize * lineHeight + 2)) {
          return [{ polygon, at, lines, fontSize, sign }];
        }
      }
    }
    return sign && fits(polygon, at, signSize / 2, signSize / 2) ? [{ polygon, at, lines: [], fontSize: 0, sign }] : [];
  });
};
