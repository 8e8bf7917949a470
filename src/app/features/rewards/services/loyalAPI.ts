/*
 * Declares two GET calls to the accumulators' back end on top of one shared caller, which supplies
 * the service, the base and the headers.
 */
import axios from 'axios';

import { encodeUrlText } from '@/features/userAuth/services/urlEncoding';
import { visitorCallsOf } from '@/features/userAuth/services/visitorCalls';
import { getAppId, getLoyalAPI, getLoyalAPIKey, getLoyalAPIService, getUserToken } from '@/services/serviceRegistry';

import type { AccumulatorTypeDTO, UserAccumulatorDTO } from './loyalRecords';

const call = visitorCallsOf({
  http: axios.create(),
  getService: getLoyalAPIService,
  getBase: getLoyalAPI,
  // A function and not a fixed object, so the key, app id and user token can be read when headers
  // are asked for, not once when the module loads.
  getHeaders: () => ({ 'x-api-key': getLoyalAPIKey(), 'app-id': getAppId(), tokenUser: getUserToken() }),
});

/** The back end that counts what visitors spend. */
export const loyalAPI = {
  fetchUserAccumulator: call<[email: string], UserAccumulatorDTO[]>({
    endpoint: 'fetch_user_accumulator',
    method: 'GET',
    // After encoding, the replacement turns only %40 back: a%40b becomes a@b, and other escapes
    // stay.
    path: (email) => ({
      shopping_center_id: getLoyalAPIService()?.shopping_center_id,
      // Within a query a plus would be read as a blank.
      user_email: encodeUrlText(email).replace(/%40/g, '@'),
    }),
  }),
  fetchAccumulatorType: call<[identifier: string], AccumulatorTypeDTO>({
    endpoint: 'fetch_accumulator_type',
    method: 'GET',
    path: (identifier) => ({ identifier }),
  }),
};
