let latest = 0;

/** The next number in the order in which overlays are opened. */
export const takeOpening = (): number => {
  latest += 1;
  return latest;
};

const openings = new WeakMap<object, number>();

/**
 * The number of an opening that the store holds, taken when its record is first seen. A selector sees it while it is
 * dispatched, so that of two overlays opened in one go, or loaded late, the one dispatched last counts as the later.
 */
export const openingOf = (record: object): number => {
  const opening = openings.get(record) ?? takeOpening();
  openings.set(record, opening);
  return opening;
};
