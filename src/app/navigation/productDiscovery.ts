import type { RootState } from '@/store/appStore';
import { ConfigSelectors } from '@/store/config/configSlice';

const DEFAULT_DOMAIN = 'products.example';

/** Page on which a centre's products are found; the build names the domain, every centre is a sub-domain of it. */
export const getProductDiscoveryUrl = (state: RootState, shopping: string): string =>
  ConfigSelectors.generalConfig(state)?.product_discovery_url ??
  `https://${shopping}.${ConfigSelectors.envConfig(state)?.PRODUCT_DISCOVERY_DOMAIN ?? DEFAULT_DOMAIN}/produtos`;
