import { CONTENT_LIST_RESULTS_PER_PAGE } from '@/constants/content';
import type { APIResponse } from '@/services/apiResponse';
import type { StoreTask } from '@/store/appStore';
import { DataSelectors } from '@/store/data/dataSlice';
import { LoadingActions } from '@/store/loading/loadingSlice';
import { LoadingTypes } from '@/store/loading/loadingTypes';

import type { VantorHubDeal } from '../services/dealRecords';
import { dealsService } from '../services/dealsService';

type DealsAnswer = Promise<APIResponse<VantorHubDeal[]>>;

const fetchDeals =
  (categoryIds: readonly string[], exclusiveChannel?: string | number): StoreTask<DealsAnswer> =>
  async (dispatch, getState) => {
    const known = DataSelectors.vantorHubDealCategories(getState());
    // The hub goes by names.
    const categories = categoryIds.flatMap((id) => known.find((category) => category.id === id)?.name ?? []);
    const answer = dispatch(dealsService.fetchVantorHubDeals({ categories, exclusiveChannel }));
    const { value } = await dispatch(
      LoadingActions.load(LoadingTypes.FETCH_VANTOR_HUB_DEALS_LIST, answer, String(Math.random())),
    );
    return value;
  };

/**
 * Gives the deals of one list page by page, counted from 1. The hub knows no pages and sends all: a first page asks it,
 * the others are cut from the same answer, so that none is left out between two pages when a deal ends meanwhile.
 */
export const pageVantorHubDeals = () => {
  let all: DealsAnswer;
  return (page: number, categoryIds: readonly string[], exclusiveChannel?: string | number): StoreTask<DealsAnswer> =>
    async (dispatch) => {
      if (page === 1) all = dispatch(fetchDeals(categoryIds, exclusiveChannel));
      const answer = await all;
      const end = page * CONTENT_LIST_RESULTS_PER_PAGE;
      return answer.isSuccessful
        ? { ...answer, data: answer.data?.slice(end - CONTENT_LIST_RESULTS_PER_PAGE, end) }
        : answer;
    };
};
