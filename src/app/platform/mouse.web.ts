/**
 * Read once at load; a mouse plugged in later changes nothing.
 */
export const hasMouse = window.matchMedia('(pointer: fine)').matches;
