/** What the stores directory says of a store. Capitals count: "closed" is another value than "Closed". */
export const StoreOpeningStatus = {
  OPEN: 'Opened',
  TEMP_CLOSED: 'temp_closed',
  CLOSED: 'Closed',
} as const;

/** Why a store cannot be visited now, as its badge tells it. */
export const StoreOpeningStatusMotive = {
  OPEN_SOON: 'open_soon',
  TEMP_CLOSED: 'temp_closed',
  CLOSED: 'closed',
} as const;
