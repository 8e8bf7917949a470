/** Stands in a table for what the app does not have yet, so that a search for this word lists what is missing. */
export const notBuilt = undefined;
