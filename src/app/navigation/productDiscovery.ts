import type { RootState } from '@/store/appStore';
import { ConfigSelectors } from '@/store/config/configSlice';

/**
 * Page on which a centre's products are found: the configuration names it, or the build names a domain of which every
 * centre is a sub-domain. None for an app that has neither.
 */
export const getProductDiscoveryUrl = (state: RootState, shopping = ''): string | undefined => {
  const url = ConfigSelectors.generalConfig(state)?.product_discovery_url;
  const domain = ConfigSelectors.envConfig(state)?.PRODUCT_DISCOVERY_DOMAIN;
  return url ?? (domain && `https://${shopping}.${domain}/produtos`);
};

/** What leads to the products shows only where there is such a page. */
export const isProductDiscoveryOffered = (state: RootState): boolean => Boolean(getProductDiscoveryUrl(state));
