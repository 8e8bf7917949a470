let latest = 0;

/**
 * The next number in the order in which dialogs, panels and sheets are opened: of two, the one opened last lies on top.
 * Those that the store holds take theirs with the action that opens them, so one that is loaded late keeps its place.
 */
export const takeOpening = (): number => {
  latest += 1;
  return latest;
};
