import { type ContentListFilters, wordPressAPI } from '@/features/content/services/wordPressAPI';
import { toBase64 } from '@/features/userAuth/services/urlEncoding';
import type { APIResponse } from '@/services/apiResponse';
import { mapData } from '@/services/mapData';
import { mapRecords } from '@/services/outsideData';
import type { StoreTask } from '@/store/appStore';

import { mapVantorHubDeal, mapWordPressDeal, mapWordPressDealDetails, VantorHubDealMapper } from './dealMappers';
import {
  type VantorHubDeal,
  VantorHubDealStatus,
  VantorHubDealType,
  type WordPressDealDetailsDTO,
  type WordPressDealDTO,
} from './dealRecords';
import { vantorHubDealsAPI } from './vantorHubDealsAPI';
import { vantorHubTokenService } from './vantorHubTokenService';

interface DealsFilter {
  /** Deals of the loyalty programme in place of the stores' own. */
  fetchLoyaltyRewards?: boolean;
  /** Names of categories. */
  categories?: readonly string[];
  search?: string;
  stores?: readonly string[];
  /** The channel's id at the hub. */
  exclusiveChannel?: string | number;
  /** The hub always sends all: what is beyond this many is left out. */
  limitResults?: number;
}

const unlessEmpty = <Value extends { length: number }>(value?: Value) => (value?.length ? value : undefined);

/** Deals come from two places: the platform's hub, whose calls are tasks, and the centre's own site. */
export const dealsService = {
  fetchVantorHubDeals: ({
    fetchLoyaltyRewards,
    categories,
    search,
    stores,
    exclusiveChannel,
    limitResults,
  }: DealsFilter = {}): StoreTask<Promise<APIResponse<VantorHubDeal[]>>> =>
    vantorHubTokenService.makeRequest(async () => {
      const answer = await mapData(
        vantorHubDealsAPI.fetchDeals({
          status: VantorHubDealMapper.mapStatusEnumToID(VantorHubDealStatus.PUBLISHED),
          type: VantorHubDealMapper.mapTypeEnumToID(
            fetchLoyaltyRewards ? VantorHubDealType.LOYALTY : VantorHubDealType.IN_STORE,
          ),
          categories: unlessEmpty(categories),
          base64Search: search ? toBase64(search) : undefined,
          stores: unlessEmpty(stores),
          exclusiveChannel,
        }),
        (deals) => mapRecords(deals, mapVantorHubDeal).slice(0, limitResults),
      );
      return answer.isSuccessful ? { ...answer, data: answer.data || [] } : answer;
    }),

  fetchVantorHubDealDetails: (promotionId: string | number): StoreTask<Promise<APIResponse<VantorHubDeal>>> =>
    vantorHubTokenService.makeRequest(() => mapData(vantorHubDealsAPI.fetchDealDetails(promotionId), mapVantorHubDeal)),

  /** Makes a coupon of the signed-in visitor out of a deal. */
  applyCoupon: (promotionId: string | number, tokenUser: string): StoreTask<Promise<APIResponse>> =>
    vantorHubTokenService.makeRequest(() => vantorHubDealsAPI.applyCoupon(promotionId, tokenUser)),

  fetchWordPressDeals: (filters: ContentListFilters) =>
    mapData(wordPressAPI.fetchDeals(filters) as Promise<APIResponse<WordPressDealDTO[]>>, (posts) =>
      mapRecords(posts, mapWordPressDeal),
    ),
  fetchWordPressDealDetails: (id: string) =>
    mapData(
      wordPressAPI.fetchDealDetails(id) as Promise<APIResponse<WordPressDealDetailsDTO>>,
      mapWordPressDealDetails,
    ),
};
