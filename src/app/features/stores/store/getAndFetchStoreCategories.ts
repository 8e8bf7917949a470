/*
 * Binds the shared show-then-refresh routine to the categories: the list on the device is shown
 * first, and a fetch under its own loading type replaces it, on screen and on the device, once it
 * succeeds.
 */
import { DataActions } from '@/store/data/dataSlice';
import { LoadingActions } from '@/store/loading/loadingSlice';
import { LoadingTypes } from '@/store/loading/loadingTypes';
import type { Category } from '@/store/data/storeRecords';
import { LocalStorage } from '@/store/storage/LocalStorage';

import { categoriesService } from '../services/categoriesService';
import { showThenRefresh } from './showThenRefresh';

export const getAndFetchStoreCategories = showThenRefresh<Category>({
  read: LocalStorage.getStoreCategories,
  write: LocalStorage.storeStoreCategories,
  show: DataActions.setStoreCategories,
  fetch: () => async (dispatch) => {
    // The loading task hands back the answer under `value`, while `showThenRefresh` reads
    // `isSuccessful` and `data` from the bare answer.
    const { value } = await dispatch(
      LoadingActions.load(LoadingTypes.FETCH_STORE_CATEGORIES, categoriesService.fetchStoreCategories()),
    );
    return value;
  },
});
