/**
 * The action type under which a network report reaches the reducer.
 */
export const NetInfoTypes = {
  UPDATE: 'NET_INFO/UPDATE',
} as const;
