import { wordPressAPI } from '@/features/content/services/wordPressAPI';
import type { APIResponse } from '@/services/apiResponse';
import { mapData } from '@/services/mapData';
import { mapRecords } from '@/services/outsideData';
import type { ShoppingInfo } from '@/store/shopping/shoppingRecords';

import { mapFetchShoppingInfoResponse } from '../info/shoppingInfoMapper';
import { mapFetchShoppingServiceDetailsResponse, mapFetchShoppingServicesResponse } from './shoppingServiceMapper';

/** What the centre tells about itself and the services that it offers. */
export const shoppingService = {
  /** In the site's order, the invisible ones included. */
  fetchShoppingServices: (exclusiveOnly: boolean) =>
    mapData(wordPressAPI.fetchShoppingServices(), (posts) =>
      mapRecords(posts, mapFetchShoppingServicesResponse).filter(({ isExclusive }) => isExclusive || !exclusiveOnly),
    ),

  fetchShoppingServiceDetails: (id: number) =>
    mapData(wordPressAPI.fetchShoppingServiceDetails(id), mapFetchShoppingServiceDetailsResponse),

  /** Fails with an error when the answer lacks what the app cannot do without. */
  fetchShoppingInfo: async (): Promise<APIResponse<ShoppingInfo>> => {
    const { data, ...result } = await wordPressAPI.fetchShoppingInfo();
    return result.isSuccessful && data ? { ...result, data: mapFetchShoppingInfoResponse(data) } : result;
  },
};
