/*
 * Reads the stores and the state of their loading from the app's store, and starts a fetch when
 * there are none.
 */
import { useMissingData } from '@/components/section/useMissingData';
import { checkNetworkConnection } from '@/notices/checkNetworkConnection';
import { DataSelectors } from '@/store/data/dataSlice';
import type { Store } from '@/store/data/storeRecords';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { LoadingSelectors } from '@/store/loading/loadingSlice';
import { LoadingTypes } from '@/store/loading/loadingTypes';

import { getAndFetchStores } from '../store/getAndFetchStores';

/**
 * One shared array, so that the result keeps its identity between renders while there are no
 * stores.
 */
const noStores: Store[] = [];

/** The stores that the device holds. A device that never had any asks for them again. */
export const useStores = (withBooking = false) => {
  const dispatch = useAppDispatch();
  const stores = useAppSelector(withBooking ? DataSelectors.storesWithBooking : DataSelectors.stores) ?? noStores;
  // Looks at all stores even when only those with booking are wanted: a centre with nothing to
  // book has an empty list, not a missing one.
  const isMissing = useAppSelector((state) => !DataSelectors.stores(state));
  const isLoading = useAppSelector((state) => LoadingSelectors.isLoading(state, LoadingTypes.FETCH_STORES));
  // Waits while a fetch is already under way, so that no second one starts beside it.
  const isAsking = useMissingData(isMissing && !isLoading, () => getAndFetchStores(true));

  return {
    stores,
    /** Nobody knows yet which stores there are. */
    isMissing,
    isLoading: isLoading || isAsking,
    reload: () => dispatch(checkNetworkConnection(() => dispatch(getAndFetchStores(true)))),
  };
};
