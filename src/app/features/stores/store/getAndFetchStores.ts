/*
 * Fills the store list: the copy on the device is shown first, then one request for each centre
 * runs in parallel, and the answers become a single list that is shown and kept. The lists are
 * joined in the order of the centre ids, not of their arrival, marked for booking by the filters
 * of the configuration and freed of double ids.
 */
import type { APIResponse } from '@/services/apiResponse';
import { getVORTAPIService } from '@/services/serviceRegistry';
import type { StoreTask } from '@/store/appStore';
import { ConfigSelectors } from '@/store/config/configSlice';
import { DataActions } from '@/store/data/dataSlice';
import { LoadingActions } from '@/store/loading/loadingSlice';
import { LoadingTypes } from '@/store/loading/loadingTypes';
import type { Store } from '@/store/data/storeRecords';
import { LocalStorage } from '@/store/storage/LocalStorage';

import type { DirectoryStore } from '../services/storeRecords';
import { storeService } from '../services/storeService';
import { showThenRefresh } from './showThenRefresh';

/**
 * Takes `services` out of the record and leaves a plain yes or no. Titles must match exactly: the
 * filter "Table" marks a store with "Terrace" and "Table", but not one with "table".
 */
const markBooking =
  (bookableServices: readonly string[]) =>
  ({ services, ...store }: DirectoryStore): Store => ({
    ...store,
    withBooking: services.some((title) => bookableServices.includes(title)),
  });

/** The stores of all centres, one centre after the other; a centre that does not answer is left out. */
const fetchStores = (): StoreTask<Promise<APIResponse<Store[]>>> => async (dispatch, getState) => {
  const results = await Promise.all(
    (getVORTAPIService()?.centerIds ?? []).map((propertyId) =>
      dispatch(LoadingActions.load(LoadingTypes.FETCH_STORES, storeService.fetchVORTStores(propertyId))),
    ),
  );
  // An empty list still counts as an answer: two empty centres give `[[], []]`, whose length of 2
  // passes the check below, while failures alone give `[]`.
  const lists = results.flatMap(({ value: { isSuccessful, data } }) => (isSuccessful && data ? [data] : []));
  // Read after the answers have come, so a configuration that changed meanwhile counts.
  const storesConfig = ConfigSelectors.storesConfig(getState());
  // A centre without this section shows no stores.
  if (!lists.length || !storesConfig) return { isSuccessful: false };

  const bookableServices: string[] = storesConfig.with_services?.booking_service_filters ?? [];
  // For a repeated id the map below keeps the place of the first row and the data of the last;
  // `String` makes 1 and "1" the same id.
  const stores = lists.flat().map(markBooking(bookableServices));
  // Two rows under one id would leave one of them blank.
  return { isSuccessful: true, data: [...new Map(stores.map((store) => [String(store.id), store])).values()] };
};

export const getAndFetchStores = showThenRefresh<Store>({
  read: LocalStorage.getStores,
  write: LocalStorage.storeStores,
  show: DataActions.setStores,
  fetch: fetchStores,
});
