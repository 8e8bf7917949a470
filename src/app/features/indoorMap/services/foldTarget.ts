/** Points per millisecond from which a release counts as a fling. */
const fling = 0.5;

interface Release {
  /** 0 for an unfolded sheet, the height of its content for a folded one */
  offset: number;
  contentHeight: number;
  /** Downwards, as the travel of the finger. */
  velocity: number;
  travel: number;
}

/** Where a sheet goes when it is let go: to the nearer end, or where it was flung. */
export const getFoldTarget = ({ offset, contentHeight, velocity, travel }: Release): number => {
  if (offset > contentHeight / 2) return velocity <= -fling && travel < 0 ? 0 : contentHeight;
  return velocity >= fling && travel > 0 ? contentHeight : 0;
};
