/*
 * Defines two GET requests to the centre-information back end, for the store categories and for
 * the opening hours. Both go through one shared `call`, with the same axios instance, key header
 * and client id query.
 */
import axios from 'axios';

import { callsOf } from '@/services/runCall';
import { getLUMOAPI, getLUMOAPIKey, getLUMOAPIService } from '@/services/serviceRegistry';

import type { StoreCategoryDTO, StoresOpeningHoursDTO } from './storeRecords';

const call = callsOf({
  http: axios.create(),
  getService: getLUMOAPIService,
  getBase: getLUMOAPI,
  // A function, so the key is read anew whenever the headers are asked for.
  getHeaders: () => ({ 'x-api-key': getLUMOAPIKey() }),
});

const query = () => ({ clientid: getLUMOAPIService()?.client_id });

/** The centre-information back end, as far as it knows the stores. */
export const lumoAPI = {
  fetchCategories: call<[], StoreCategoryDTO[]>({ endpoint: 'fetch_categories', method: 'GET', query }),
  fetchStoresOpeningHours: call<[], StoresOpeningHoursDTO>({
    endpoint: 'fetch_stores_opening_hours',
    method: 'GET',
    query,
  }),
};
