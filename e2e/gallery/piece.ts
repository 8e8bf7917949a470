import type { ReactNode } from 'react';

/** One piece of the interface kit in one of its states, as the gallery draws it. */
export interface Piece {
  name: string;
  draw: () => ReactNode;
  /** Draws it on a page of its own, as high as the phone: sheets, dialogs, whole screens. */
  alone?: boolean;
}
