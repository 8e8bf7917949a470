import { GLOBAL_SEARCH_RESULTS_LIMIT, PRODUCTS_RESULTS_LIMIT } from '@/constants/content';
import { TrackingEventActions, TrackingEventCategories, trackEvent } from '@/navigation/analytics';
import type { StoreTask } from '@/store/appStore';
import { ConfigSelectors } from '@/store/config/configSlice';
import { DataSelectors } from '@/store/data/dataSlice';
import { LoadingActions } from '@/store/loading/loadingSlice';
import { LoadingTypes } from '@/store/loading/loadingTypes';
import type { Store } from '@/store/data/storeRecords';

import type { Product, ProductSearchResult } from '../services/productRecords';
import { productsService } from '../services/productsService';

export interface GlobalSearchResults {
  /** What was looked for. */
  query: string;
  stores: Store[];
  products: Product[];
  totalProducts?: number;
  searchUrl: string;
}

const shortestProductQuery = 2;
const productSearchDelay = 200;

const findStores = (stores: readonly Store[], query: string) =>
  stores.filter(({ name }) => name.toLowerCase().includes(query.toLowerCase())).slice(0, GLOBAL_SEARCH_RESULTS_LIMIT);

const searchProducts =
  (query: string): StoreTask<Promise<ProductSearchResult | undefined>> =>
  async (dispatch) => {
    await new Promise((resolve) => setTimeout(resolve, productSearchDelay));
    const { value } = await dispatch(
      LoadingActions.load(LoadingTypes.GLOBAL_SEARCH, productsService.fetchProducts(query)),
    );
    return value.isSuccessful ? value.data : undefined;
  };

/** Looks through the stores that the device holds and asks for products; gives both together. */
export const searchStoresAndProducts =
  (query: string): StoreTask<Promise<GlobalSearchResults>> =>
  async (dispatch, getState) => {
    trackEvent({
      eventCategory: TrackingEventCategories.GLOBAL_SEARCH,
      eventAction: query,
      eventName: TrackingEventActions.SEARCH,
    });
    const config = ConfigSelectors.globalSearchConfig(getState());
    const stores = config?.lumo_stores ? findStores(DataSelectors.stores(getState()) ?? [], query) : [];
    const answer =
      config?.products && query.length >= shortestProductQuery ? await dispatch(searchProducts(query)) : undefined;

    return {
      query,
      stores,
      products: answer?.products?.slice(0, PRODUCTS_RESULTS_LIMIT) ?? [],
      totalProducts: answer?.totalProducts,
      searchUrl: answer?.searchUrl ?? '',
    };
  };
