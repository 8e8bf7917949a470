/*
 * Configures three back ends for tests: one for the stores, one for categories and opening hours,
 * one for products. The configuration names the endpoints, and a second dispatch supplies the
 * hosts and keys of the first two; products carry their `base_url` in the configuration itself.
 */
import { appStore } from '@/store/appStore';
import { ConfigActions } from '@/store/config/configSlice';
import type { RemoteConfiguration } from '@/store/config/remoteConfiguration';

/** Lets the back ends of the stores be asked: `wire.on('POST', '/stores', ...)`. */
export const configureStoreBackEnds = (
  rest: RemoteConfiguration = { stores: {} },
  centerIds: (string | number)[] = ['north'],
): void => {
  // A `rest` that is passed replaces the default instead of adding to it, so `stores` has to be
  // named again where it is needed. `_general` comes last and wins over one in `rest`.
  appStore.dispatch(
    ConfigActions.setFirebaseConfig({
      ...rest,
      _general: {
        network: { access_id: '', access_key: '', access_name: 'app' },
        services: {
          vort: {
            centerIds,
            endpoints: { fetch_stores: { url: '/stores' }, fetch_store_details: { url: '/store' } },
          },
          lumo: {
            client_id: 'centre',
            timeout: 5000,
            endpoints: {
              fetch_categories: { url: '/categories' },
              fetch_stores_opening_hours: {
                url: '/hours',
                day_name_map: { Su: 0, Mo: 1, Tu: 2, We: 3, Th: 4, Fr: 5, Sa: 6 },
              },
            },
          },
          products: { base_url: 'http://products.test', endpoints: { fetch_products: { url: '/products' } } },
        },
      },
    }),
  );
  appStore.dispatch(
    ConfigActions.setAwsSecretKeysConfig({
      vort_api: 'http://stores.test',
      vort_api_key: 'stores-key',
      lumo_api: 'http://centre.test',
      lumo_api_key: 'centre-key',
    }),
  );
};
