/*
 * Defines the request behind the product search: a POST that sends the query as JSON.
 */
import axios from 'axios';

import { callsOf } from '@/services/runCall';
import { getProductsAPIService } from '@/services/serviceRegistry';

import type { ProductSearchResult } from './productRecords';

const call = callsOf({
  http: axios.create(),
  getService: () => {
    // A missing service is passed on as it is. Otherwise the timeout is cleared on a copy, which
    // leaves the registry's object unchanged.
    const service = getProductsAPIService();
    // The search takes as long as it takes.
    return service && { ...service, timeout: undefined };
  },
});

export const productsAPI = {
  fetchProducts: call<[query: string], ProductSearchResult>({
    endpoint: 'fetch_products',
    method: 'POST',
    headers: () => ({ 'Content-Type': 'application/json' }),
    body: (query) => ({ query }),
  }),
};
