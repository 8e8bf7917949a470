/*
 * Searches the stores held in the state and asks the back end for products, reporting through the
 * show callback. When products are wanted, the stores are reported first and everything together
 * after the answer; otherwise there is a single, final report. The caller is expected to merge the
 * reports and to ignore those of an outdated query.
 */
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
  /** The stores are those of this query, the products may still be those of an earlier one. */
  isWaitingForProducts: boolean;
  /** Nobody knows which products there are for this query. */
  haveProductsFailed: boolean;
}

/**
 * "c" searches stores alone, "ca" asks for products too.
 */
const shortestProductQuery = 2;
const productSearchDelay = 200;

/**
 * Matches anywhere in the name without regard to case, and cuts to the limit after filtering, so
 * later matches still fill the list.
 */
const findStores = (stores: readonly Store[], query: string) =>
  stores.filter(({ name }) => name.toLowerCase().includes(query.toLowerCase())).slice(0, GLOBAL_SEARCH_RESULTS_LIMIT);

const searchProducts =
  (query: string): StoreTask<Promise<ProductSearchResult | undefined>> =>
  async (dispatch) => {
    // The request is created after this wait, not before it.
    await new Promise((resolve) => setTimeout(resolve, productSearchDelay));
    const { value } = await dispatch(
      LoadingActions.load(LoadingTypes.GLOBAL_SEARCH, productsService.fetchProducts(query)),
    );
    // Undefined stands for failure, which the caller can thus tell from a successful answer with
    // an empty list.
    return value.isSuccessful ? value.data : undefined;
  };

/** Shows what it finds: at once the stores that the device holds, then also the products, which are asked for. */
export const searchStoresAndProducts =
  (query: string, show: (found: Partial<GlobalSearchResults>) => void): StoreTask<Promise<void>> =>
  async (dispatch, getState) => {
    trackEvent({
      eventCategory: TrackingEventCategories.GLOBAL_SEARCH,
      eventAction: query,
      eventName: TrackingEventActions.SEARCH,
    });
    const config = ConfigSelectors.globalSearchConfig(getState());
    const stores = config?.lumo_stores ? findStores(DataSelectors.stores(getState()) ?? [], query) : [];
    const asksForProducts = config?.products === true && query.length >= shortestProductQuery;
    // Leaves products out on purpose: an empty list here would wipe the earlier ones while the
    // request runs.
    if (asksForProducts) show({ query, stores, isWaitingForProducts: true });

    const answer = asksForProducts ? await dispatch(searchProducts(query)) : undefined;
    // Sets each field, so nothing of an earlier query survives the merge. haveProductsFailed stays
    // false when no products were asked for, as with a single letter.
    show({
      query,
      stores,
      products: answer?.products?.slice(0, PRODUCTS_RESULTS_LIMIT) ?? [],
      totalProducts: answer?.totalProducts,
      searchUrl: answer?.searchUrl ?? '',
      isWaitingForProducts: false,
      haveProductsFailed: asksForProducts && !answer,
    });
  };
