/** Where a value of a range stands between two places of the drawing; a range of one value stands in the middle. */
export const makeScale =
  ([first, last]: readonly [number, number], [start, end]: readonly [number, number]) =>
  (value: number): number =>
    first === last ? (start + end) / 2 : start + ((value - first) / (last - first)) * (end - start);

const steps = [1, 2, 3, 4, 6, 12];

/**
 * The hours to write below a chart so that they do not touch. The marked hour is always among them, in place of
 * neighbours that are too close.
 */
export const getHourTicks = (
  [first, last]: readonly [number, number],
  width: number,
  markedHour: number | undefined,
  labelWidth = 22,
): number[] => {
  const hourWidth = width / Math.max(last - first, 1);
  const step = steps.find((hours) => hours * hourWidth >= labelWidth * 1.2) ?? 12;
  const ticks = Array.from({ length: Math.floor((last - first) / step) + 1 }, (_, index) => first + index * step);
  if (markedHour === undefined) return ticks;
  return [...ticks.filter((hour) => Math.abs(hour - markedHour) * hourWidth >= labelWidth), markedHour];
};
