import { automatedLocks } from './automatedLocks.mjs';
import { contentSite } from './contentSite.mjs';
import { footfall } from './footfall.mjs';
import { giftCards } from './giftCards.mjs';
import { indoorMap } from './indoorMap.mjs';
import { couponProgramme } from './kupora.mjs';
import { accumulators } from './loyal.mjs';
import { analyticsHits, notifications } from './notifications.mjs';
import { productSearch } from './products.mjs';
import { receipts } from './receipts.mjs';
import { reservableServices } from './quva/quva.mjs';
import { smsGateway } from './smsGateway.mjs';
import { centreInformation, storesDirectory } from './stores.mjs';
import { accountTokens, dealTokens } from './tokens.mjs';
import { userAccounts } from './userAccounts.mjs';
import { deals } from './vantorHub.mjs';

/** Every back end of the centre. */
export const services = [
  accountTokens,
  accumulators,
  analyticsHits,
  automatedLocks,
  centreInformation,
  couponProgramme,
  contentSite,
  deals,
  dealTokens,
  footfall,
  giftCards,
  indoorMap,
  notifications,
  productSearch,
  receipts,
  reservableServices,
  smsGateway,
  storesDirectory,
  userAccounts,
];
