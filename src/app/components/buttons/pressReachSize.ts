/** What a finger hits without aiming. */
export const FINGER_SIZE = 44;

export interface PressReachProps {
  /** Room to the next thing to press beside it, where less than 20 points lie between the two. */
  gapX?: number;
  /** The same above and below it. */
  gapY?: number;
}
