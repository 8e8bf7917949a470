/*
 * Describes the hub's calls as data for `callsOf`, which turns each description into a function.
 * They share one axios client, whose interceptor adds the app's token just before a request
 * leaves. `setAppStore` has to run first: until then requests go out with an empty authorization.
 */
import axios from 'axios';

import { encodeQuery } from '@/features/userAuth/services/urlEncoding';
import { callsOf, readBodyAndStatus } from '@/services/runCall';
import { getVantorHubAPIService, getVantorHubAuthClientId } from '@/services/serviceRegistry';
import type { appStore } from '@/store/appStore';
import { VantorHubSelectors } from '@/store/vantorHub/vantorHubSlice';

import type { VantorHubDealDTO } from './dealRecords';

type Store = Pick<typeof appStore, 'getState'>;

/**
 * Handed in at run time; the import above is of the type alone, so this module does not load the
 * store's.
 */
let store: Store | undefined;

/**
 * `encodeQuery` repeats the key for each value of a list, as in `categories=A&categories=B`.
 */
const client = axios.create({ paramsSerializer: { serialize: encodeQuery } });
client.interceptors.request.use((request) => {
  // Read anew per request, so a retry after a renewal picks up the new token.
  const tokenData = store && VantorHubSelectors.authTokenData(store.getState());
  request.headers.set('Authorization', tokenData ? `Bearer ${tokenData.accessToken}` : '');
  return request;
});

const call = callsOf({ http: client, getService: getVantorHubAPIService, read: readBodyAndStatus });

/** What the hub is asked for; an absent field does not narrow the list. */
interface DealsQuery {
  status?: number;
  type?: number;
  categories?: readonly string[];
  /** Part of a title, in Base64. */
  base64Search?: string;
  stores?: readonly string[];
  exclusiveChannel?: string | number;
}

interface ConsentRegistration {
  email: string;
  countryCode?: string;
  phoneNumber?: string;
  source?: string;
}

const found = [200];
/**
 * Calls that create something may also answer 201, which the reading calls treat as a failure.
 */
const created = [200, 201];

/** The deals of the platform. `dealsService` renews the app's token where one of these calls is refused for it. */
export const vantorHubDealsAPI = {
  client,
  /** The client reads the platform's token from the store at each request. */
  setAppStore: (appStoreToRead: Store): void => {
    store = appStoreToRead;
  },

  fetchDeals: call<[query: DealsQuery], VantorHubDealDTO[]>({
    endpoint: 'fetch_deals',
    method: 'GET',
    // The keys on the left are the hub's, and `exclusiveChanel` is sent with that spelling.
    query: ({ status, type, categories, base64Search, stores, exclusiveChannel }) => ({
      promotionStatus: status,
      promotionType: type,
      categories,
      titleText: base64Search,
      brandNames: stores,
      exclusiveChanel: exclusiveChannel,
    }),
    success: found,
  }),
  fetchDealDetails: call<[id: string | number], VantorHubDealDTO>({
    endpoint: 'fetch_deal_details',
    method: 'GET',
    path: (id) => ({ id }),
    success: found,
  }),
  applyCoupon: call<[promotionId: string | number, tokenUser: string]>({
    endpoint: 'apply_coupon',
    method: 'POST',
    body: (promotionId, tokenUser) => ({ promotionId, tokenUser }),
    success: created,
  }),
  simpleRegister: call<[registration: ConsentRegistration]>({
    endpoint: 'simple_register',
    method: 'POST',
    // The default country code replaces only an undefined one; an empty text is sent as it is. The
    // client id is looked up at each call.
    body: ({ email, countryCode = '+351', phoneNumber, source }) => ({
      email,
      countryCode,
      phoneNumber,
      businessUnitIdExternal: getVantorHubAuthClientId(),
      active: true,
      source,
    }),
    success: created,
  }),
};
