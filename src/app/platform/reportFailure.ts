import { Platform } from 'react-native';

/**
 * Leaves a trace of a failure that the visitor is spared, in the console of who develops the app or looks at its browser
 * build. A `TypeError` is most often a slip of ours, so it comes with its stack; of all others only the kind is told,
 * because their messages can hold answers and tokens.
 */
export const reportFailure = (where: string, error: unknown): void => {
  if (!__DEV__ && Platform.OS !== 'web') return;
  const kind = error instanceof Error ? error.name : typeof error;
  console.warn(`${where} failed: ${(error instanceof TypeError && error.stack) || kind}`);
};

const missing = new Set<string>();

/** For what the centre's documents lack or name wrongly: told once, however often the app comes across it. */
export const reportMissing = (thing: string): void => {
  if (missing.has(thing)) return;
  missing.add(thing);
  reportFailure(`Finding ${thing}`, new ReferenceError());
};
