/**
 * Builds the SVG outline of a toothed band and keeps it by width and height, so drawing the same
 * size again reuses the string.
 */
const TOOTH_WIDTH = 15;

const paths = new Map<string, string>();

const rounded = (x: number) => Math.round(x * 100) / 100;

const buildPath = (width: number, height: number) => {
  // Width 50 gives 3 teeth and a `half` of 8.33; width 10 would give 0 teeth and a division by
  // zero.
  const teeth = Math.max(Math.floor(width / TOOTH_WIDTH), 1);
  const half = width / teeth / 2;
  const points = [`M0 ${height}`, 'L0 0', `L${width} 0`, `L${width} ${height}`];
  for (let tooth = 1; tooth <= teeth; tooth += 1) {
    points.push(`L${rounded(width - (2 * tooth - 1) * half)} 0`);
    if (tooth < teeth) {
      points.push(`L${rounded(width - 2 * tooth * half)} ${height}`);
    }
  }
  return `${points.join('')}L0 ${height}Z`;
};

/** Outline of a row of teeth that point down, with half a tooth at each end. */
export const zigZagPath = (width: number, height: number): string => {
  const key = [width, height, TOOTH_WIDTH, 0].join('/');
  const path = paths.get(key) ?? buildPath(width, height);
  paths.set(key, path);
  return path;
};
