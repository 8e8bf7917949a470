import { CONTENT_LIST_RESULTS_PER_PAGE } from '@/constants/content';
import type { APIResponse } from '@/services/apiResponse';
import type { StoreTask } from '@/store/appStore';
import { DataSelectors } from '@/store/data/dataSlice';
import { LoadingActions } from '@/store/loading/loadingSlice';
import { LoadingTypes } from '@/store/loading/loadingTypes';

import type { VantorHubDeal } from '../services/dealRecords';
import { dealsService } from '../services/dealsService';

/** One page of the deals, counted from 1. The hub knows no pages: it is asked for all, and the earlier ones are left out. */
export const fetchVantorHubDealsPage =
  (
    page: number,
    categoryIds: readonly string[],
    exclusiveChannel?: string | number,
  ): StoreTask<Promise<APIResponse<VantorHubDeal[]>>> =>
  async (dispatch, getState) => {
    const known = DataSelectors.vantorHubDealCategories(getState());
    // The hub goes by names.
    const categories = categoryIds.flatMap((id) => known.find((category) => category.id === id)?.name ?? []);
    const answer = dispatch(
      dealsService.fetchVantorHubDeals({
        categories,
        exclusiveChannel,
        limitResults: page * CONTENT_LIST_RESULTS_PER_PAGE,
      }),
    );
    const { value } = await dispatch(
      LoadingActions.load(LoadingTypes.FETCH_VANTOR_HUB_DEALS_LIST, answer, String(Math.random())),
    );
    return value.isSuccessful
      ? { ...value, data: value.data?.slice((page - 1) * CONTENT_LIST_RESULTS_PER_PAGE) }
      : value;
  };
