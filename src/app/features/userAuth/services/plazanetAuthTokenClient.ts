import axios from 'axios';

import { callsOf, readBodyAndStatus } from '@/services/runCall';
import {
  getVantorHubPlazanetAuthAPI,
  getVantorHubPlazanetAuthAPIKey,
  getVantorHubPlazanetAuthAPIService,
} from '@/services/serviceRegistry';
import type { VantorHubAuthTokenDataDTO } from '@/store/vantorHub/VantorHubAuthTokenDataMapper';

import { encodeQuery } from './urlEncoding';

const call = callsOf({
  // Not the user accounts' own instance: that one sends the very token that is asked for here.
  http: axios.create(),
  getService: getVantorHubPlazanetAuthAPIService,
  getBase: getVantorHubPlazanetAuthAPI,
  getHeaders: ({ authorization_header: authorization }) => ({
    apikey: getVantorHubPlazanetAuthAPIKey(),
    Authorization: authorization || undefined,
    'Content-Type': 'application/x-www-form-urlencoded',
  }),
  read: readBodyAndStatus,
});

/** Gives the app its token for the user accounts. */
export const plazanetAuthTokenClient = {
  requestToken: call<[clientId?: string, clientSecret?: string], VantorHubAuthTokenDataDTO>({
    endpoint: 'request_token',
    method: 'POST',
    body: (clientId, clientSecret) => encodeQuery({ clientId, clientSecret }),
    success: [200, 201],
  }),
};
