import { CONTENT_LIST_RESULTS_PER_PAGE } from '@/constants/content';
import type { APIResponse } from '@/services/apiResponse';
import type { StoreTask } from '@/store/appStore';
import type { Category } from '@/store/data/storeRecords';
import { LoadingActions } from '@/store/loading/loadingSlice';
import type { LoadingKey } from '@/store/loading/loadingTypes';

import type { ContentListFilters } from '../services/wordPressAPI';

/** Asks for a page of a paged list. Each call has a tag of its own, so that the key stays busy until all have ended. */
export const fetchArticles =
  <Item>(
    fetchList: (filters: ContentListFilters) => Promise<APIResponse<Item[]>>,
    loadingType: LoadingKey,
    page: number,
    categories: string[],
    exclusiveChannel?: string | number,
  ): StoreTask<Promise<APIResponse<Item[]>>> =>
  async (dispatch) => {
    const answer = fetchList({ categories, resultsPerPage: CONTENT_LIST_RESULTS_PER_PAGE, page, exclusiveChannel });
    return (await dispatch(LoadingActions.load(loadingType, answer, String(Math.random())))).value;
  };

/** Asks for what the filter of such a list offers. */
export const fetchArticleCategories =
  (
    fetchCategories: () => Promise<APIResponse<Category[]>>,
    loadingType: LoadingKey,
  ): StoreTask<Promise<APIResponse<Category[]>>> =>
  async (dispatch) =>
    (await dispatch(LoadingActions.load(loadingType, fetchCategories()))).value;
