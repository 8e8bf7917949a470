/*
 * Adds the deals service and its token service to the configuration in the store, keeping the
 * services, network and keys already found there. Helpers that set up other back ends therefore
 * belong before it.
 */
import { appStore } from '@/store/appStore';
import { ConfigActions, ConfigSelectors } from '@/store/config/configSlice';

const paths: Record<string, string> = { fetch_deal_details: '/fetch_deal_details/{id}' };
const endpoints = new Proxy({}, { get: (_, name: string) => ({ url: paths[name] ?? `/${name}` }) });

/** Adds the deals to a configuration that is there: `wire.on('GET', '/fetch_deals', ...)`, the token at `/request_deal_token`. */
export const configureHubDeals = (): void => {
  // Read once, before the first dispatch; the keys further down are taken from this same snapshot.
  const state = appStore.getState();
  const configuration = ConfigSelectors.firebaseConfig(state);
  const general = configuration?._general;
  appStore.dispatch(
    ConfigActions.setFirebaseConfig({
      ...configuration,
      _general: {
        ...general,
        network: general?.network ?? { access_id: '', access_key: '', access_name: 'app' },
        services: {
          ...general?.services,
          vantor_hub: { base_url: 'http://deals.test', endpoints, timeout: 5000 },
          vantor_hub_auth: { endpoints: { request_token: { url: '/request_deal_token' } }, timeout: 5000 },
        },
      },
    }),
  );
  // The client secret contains a plus sign and an ampersand, which change their meaning in
  // form-encoded text unless they are escaped.
  appStore.dispatch(
    ConfigActions.setAwsSecretKeysConfig({
      ...ConfigSelectors.awsSecretKeys(state),
      vantorhubauth_api: 'http://deal-tokens.test',
      vantorhubauth_client_id: 'the-app',
      vantorhubauth_client_secret: 'a+b&c',
    }),
  );
};
