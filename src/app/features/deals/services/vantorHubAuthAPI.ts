import axios from 'axios';

import { encodeQuery } from '@/features/userAuth/services/urlEncoding';
import { callsOf, readBodyAndStatus } from '@/services/runCall';
import { getVantorHubAuthAPI, getVantorHubAuthAPIService } from '@/services/serviceRegistry';
import type { VantorHubAuthTokenDataDTO } from '@/store/vantorHub/VantorHubAuthTokenDataMapper';

const call = callsOf({
  // Not the deals' own instance: that one sends the very token that is asked for here.
  http: axios.create(),
  getService: getVantorHubAuthAPIService,
  getBase: getVantorHubAuthAPI,
  getHeaders: () => ({ 'Content-Type': 'application/x-www-form-urlencoded' }),
  read: readBodyAndStatus,
});

/** Gives the app its token for the deals. */
export const vantorHubAuthAPI = {
  requestToken: call<[clientId?: string, clientSecret?: string], VantorHubAuthTokenDataDTO>({
    endpoint: 'request_token',
    method: 'POST',
    body: (clientId, clientSecret) =>
      encodeQuery({ grant_type: 'client_credentials', client_id: clientId, client_secret: clientSecret }),
    success: [200],
  }),
};
