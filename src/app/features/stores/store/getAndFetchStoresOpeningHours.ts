/*
 * Binds the shared show-then-refresh routine to the opening hours: the rows on the device are
 * shown first, and a successful answer replaces them.
 */
import { DataActions } from '@/store/data/dataSlice';
import type { StoreOpeningHours } from '@/store/data/storeRecords';
import { LocalStorage } from '@/store/storage/LocalStorage';

import { storeService } from '../services/storeService';
import { showThenRefresh } from './showThenRefresh';

export const getAndFetchStoresOpeningHours = showThenRefresh<StoreOpeningHours>({
  read: LocalStorage.getStoresOpeningHours,
  write: LocalStorage.storeStoresOpeningHours,
  show: DataActions.setStoresOpeningHours,
  // A task in form only, since `showThenRefresh` dispatches what this returns; no loading type is
  // set here.
  fetch: () => () => storeService.fetchStoresOpeningHours(),
});
