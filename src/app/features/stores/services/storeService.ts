import type { APIResponse } from '@/services/apiResponse';
import { mapData } from '@/services/mapData';
import { mapRecords, readRecords } from '@/services/outsideData';
import type { Store, StoreOpeningHours } from '@/store/data/storeRecords';

import { lumoAPI } from './lumoAPI';
import { mapFetchStoresOpeningHoursResponse } from './openingHoursMapper';
import { mapFetchStoreResponse, mapFetchVORTStoresResponse } from './storeMappers';
import { StoreOpeningStatus } from './StoreOpeningStatus';
import type { DirectoryStore, StoreDetails, StoreDTO, StoresOpeningHoursDTO } from './storeRecords';
import { vortAPI } from './vortAPI';

/** Capitals before small letters, accented letters last: the order in which the device keeps the stores. */
const byName = (one: Store, other: Store) => Number(one.name > other.name) - Number(one.name < other.name);

const toStores = (stores: StoreDTO[]): DirectoryStore[] =>
  mapRecords(stores, mapFetchVORTStoresResponse)
    .filter(({ openingStatusMotive }) => openingStatusMotive !== StoreOpeningStatus.CLOSED)
    .sort(byName);

/** One line for each schedule of each store: its first row. */
const toOpeningHours = (answer: StoresOpeningHoursDTO): StoreOpeningHours[] => {
  const firstRows = Object.values(answer)
    .flatMap((schedules) => Object.values(schedules ?? {}))
    .flatMap((rows) => readRecords(rows).slice(0, 1));
  return mapRecords(firstRows, mapFetchStoresOpeningHoursResponse);
};

/** What the app asks about stores, in its own records. */
export const storeService = {
  fetchVORTStores: (propertyId: string | number): Promise<APIResponse<DirectoryStore[]>> =>
    mapData(vortAPI.fetchAllStores(propertyId), toStores),
  fetchStore: (storeId: string | number): Promise<APIResponse<StoreDetails>> =>
    mapData(vortAPI.fetchStore(storeId), ([store]) => mapFetchStoreResponse(store)),
  fetchStoresOpeningHours: (): Promise<APIResponse<StoreOpeningHours[]>> =>
    mapData(lumoAPI.fetchStoresOpeningHours(), toOpeningHours),
};
