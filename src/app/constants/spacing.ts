/** Between a screen's edge and what stands on it. */
export const SIDE_MARGIN = 20;

/** Between one thing and the next, from parts of one thing to parts of a page. */
export const gaps = { tight: 8, near: 12, normal: 16, wide: 24, far: 32 } as const;
