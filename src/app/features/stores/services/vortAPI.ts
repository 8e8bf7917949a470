import axios from 'axios';

import { callsOf } from '@/services/runCall';
import { getVORTAPI, getVORTAPIKey, getVORTAPIService } from '@/services/serviceRegistry';

import type { StoreDTO } from './storeRecords';

const call = callsOf({
  http: axios.create(),
  getService: () => {
    const service = getVORTAPIService();
    // A whole directory may take longer than other answers; one that never comes would hold up every later try.
    return service && { ...service, timeout: 60_000 };
  },
  getBase: getVORTAPI,
  getHeaders: () => ({ apikey: getVORTAPIKey() }),
});

/** The stores directory. */
export const vortAPI = {
  fetchAllStores: call<[propertyId: string | number], StoreDTO[]>({
    endpoint: 'fetch_stores',
    method: 'POST',
    body: (propertyId) => ({ propertyId, propertyName: '', countryIso: '', brandCode: '' }),
  }),
  /** The store is the first of the list. */
  fetchStore: call<[storeId: string | number], StoreDTO[]>({
    endpoint: 'fetch_store_details',
    method: 'POST',
    body: (storeId) => ({ storeId, storeName: '' }),
  }),
};
