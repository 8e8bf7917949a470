import type { ReactNode } from 'react';

/** A phone's screen reader starts by itself at the top of a new screen. */
export const ScreenFocus = ({ children }: { children: ReactNode }) => children;
