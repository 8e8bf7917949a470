import type { ReactNode } from 'react';

/** The browser needs no root for gestures, and without one their code loads with the first screen that has any. */
export const GestureRoot = ({ children }: { children: ReactNode }) => children;
