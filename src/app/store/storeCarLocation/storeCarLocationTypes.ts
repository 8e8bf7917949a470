/**
 * `as const` keeps the literal types by which actions are told apart.
 */
export const StoreCarLocationTypes = {
  SET: 'STORE_CAR_LOCATION/SET',
  CLEAR: 'STORE_CAR_LOCATION/CLEAR',
} as const;
