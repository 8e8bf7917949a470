import { playedCentre } from './playedCentre.mjs';

/** Name of the remote configuration parameter that holds the centre's document. */
export const parameterName = playedCentre.key;

/** What opens the secrets document. The configuration carries the key with three more characters in front. */
export const secretsAccess = { id: 'demo-visitor-app', key: 'demo-secrets-key', name: 'centro-da-ribeira' };

const apiKey = (name) => `demo-${name}-key`;

/** Names in the secrets document of the back ends whose address and key stand there. */
const names = {
  quva: 'quva',
  automated_locks: 'locks',
  zel: 'zel',
  loyal: 'loyal',
  sms_pro: 'sms',
  lumo: 'lumo',
  vort: 'vort',
  footfall_chart: 'capacity',
  gift_card: 'giftcardstore',
  one_signal: 'onesignal',
  vantor_hub_plazanet: 'vantorhub',
  vantor_hub_plazanet_auth: 'promotional',
};

/** The key that a back end expects. */
export const expectedKey = (service) => apiKey(names[service]);

export const credentials = {
  vantor_hub_plazanet_auth: { id: 'demo-accounts-client', secret: 'demo-accounts-secret' },
  vantor_hub_auth: { id: 'demo-deals-client', secret: 'demo-deals-secret' },
};

/** Stands for the visitor where nobody is signed in. */
export const sharedToken = 'demo-shared-visitor-token';

export const secretsDocument = (origin) => ({
  ...Object.fromEntries(
    Object.entries(names).flatMap(([service, name]) => [
      [`${name}_api`, `${origin}/services/${service}`],
      [`${name}_api_key`, apiKey(name)],
    ]),
  ),
  giftcardstore_api_key_direct_order: apiKey('giftcardstore-direct-order'),
  promotional_client_id: credentials.vantor_hub_plazanet_auth.id,
  promotional_client_secret: credentials.vantor_hub_plazanet_auth.secret,
  vantorhubauth_api: `${origin}/services/vantor_hub_auth`,
  vantorhubauth_client_id: credentials.vantor_hub_auth.id,
  vantorhubauth_client_secret: credentials.vantor_hub_auth.secret,
  token: sharedToken,
});
