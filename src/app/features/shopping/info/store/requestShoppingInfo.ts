import type { StoreTask } from '@/store/appStore';
import { LoadingActions } from '@/store/loading/loadingSlice';
import { LoadingTypes } from '@/store/loading/loadingTypes';

import { getAndFetchShoppingInfo } from './getAndFetchShoppingInfo';

/** Loads the centre's information behind the visitor's back. What shows it tells that it is on its way. */
export const requestShoppingInfo = (): StoreTask<Promise<unknown>> => (dispatch) =>
  dispatch(LoadingActions.load(LoadingTypes.GET_FETCH_SHOPPING_INFO, dispatch(getAndFetchShoppingInfo())));
