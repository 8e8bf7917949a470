import { contentSite } from './contentSite.mjs';
import { footfall } from './footfall.mjs';
import { notBuiltServices } from './notBuilt.mjs';
import { analyticsHits, notifications } from './notifications.mjs';
import { productSearch } from './products.mjs';
import { reservableServices } from './quva/quva.mjs';
import { centreInformation, storesDirectory } from './stores.mjs';
import { accountTokens, dealTokens } from './tokens.mjs';
import { userAccounts } from './userAccounts.mjs';

/** Every back end of the centre. */
export const services = [
  accountTokens,
  analyticsHits,
  centreInformation,
  contentSite,
  dealTokens,
  footfall,
  notifications,
  productSearch,
  reservableServices,
  storesDirectory,
  userAccounts,
  ...notBuiltServices,
];
