import { randomBytes } from 'node:crypto';

import { credentials, expectedKey } from '../secrets.mjs';
import { defineService, requireKey } from './service.mjs';

const tokenLife = 60 * 60 * 1000;

/** Gives a bearer token to whoever has the client's credentials. */
const giveToken =
  (key, idField, secretField) =>
  (centre, { body }) => {
    const { id, secret } = credentials[key];
    if (body?.[idField] !== id || body?.[secretField] !== secret) {
      return { status: 400, body: { error: 'Unknown client' } };
    }
    const accessToken = randomBytes(24).toString('base64url');
    centre[key].tokens.add(accessToken);
    return {
      body: { accessToken, expiresIn: centre.now().getTime() + tokenLife, tokenType: 'Bearer', scope: 'visitor' },
    };
  };

const createState = () => ({ tokens: new Set() });

/** Whether a request carries a token that the token service gave and that still counts. */
export const hasToken = (centre, key, { headers }) =>
  centre[key].tokens.has((headers.authorization ?? '').replace(/^Bearer /, ''));

/** Token service of the user accounts. */
export const accountTokens = defineService({
  key: 'vantor_hub_plazanet_auth',
  createState,
  refuse: requireKey('apikey', expectedKey('vantor_hub_plazanet_auth')),
  calls: {
    request_token: {
      method: 'POST',
      path: '/token',
      answer: giveToken('vantor_hub_plazanet_auth', 'clientId', 'clientSecret'),
    },
  },
});

/** Token service of the deals. */
export const dealTokens = defineService({
  key: 'vantor_hub_auth',
  createState,
  calls: {
    request_token: {
      method: 'POST',
      path: '/token',
      answer: giveToken('vantor_hub_auth', 'client_id', 'client_secret'),
    },
  },
});
